namespace Brivo.Fighter;

/// <summary>A person: pushes the fighter's stick as the one on the screen is pushed, by a finger, by keys or a pad.</summary>
public sealed class humCont : Driver
{
    /// <summary>False for the player of slot 0, true for that of slot 1.</summary>
    public bool PlayerOneOrTwo { get; init; }

    /// <summary>The only person: all keys are his, and his stick stands where he wants it.</summary>
    public bool Alone { get; init; }

    /// <summary>He wants it on the left.</summary>
    public bool LeftHanded { get; init; }

    /// <summary>The stick in use.</summary>
    public Joystick? JoystickInput { get; private set; }

    /// <summary>On the side of the other hand; shown while the player wants them.</summary>
    private StickButtons? buttons;

    /// <summary>Chooses, colours and shows the player's stick.</summary>
    public void Init()
    {
        var left = Alone ? LeftHanded : !PlayerOneOrTwo;
        JoystickInput = left ? World.Find<LeftJoystick>(withInactive: true) : World.Find<RightJoystick>(withInactive: true);
        var colour = Fighter.Mark;
        JoystickInput?.SetColor(colour, colour);
        if (!Alone)
            return;
        buttons = World.Find<StickButtons>(withInactive: true);
        buttons?.Serve(Fighter, !left);
    }

    protected override void OnStart() => Later(Init, 0.02f);

    protected override void OnFrame()
    {
        if (JoystickInput == null)
            return;
        JoystickInput.Object.Active = !Fighter.Health.death;
        buttons?.Object.Active = Fighter.HasButtons && !Fighter.Health.death;
        if (!Fighter.Health.death)
            JoystickInput.Push(PlayerKeys.Push(World.Input, PlayerOneOrTwo, Alone));
        Fighter.Push(JoystickInput.GetInputDirection() / Joystick.Full, JoystickInput.IsTouching);
        if (Fighter.HasButtons)
            PlayerKeys.Press(World.Input, Fighter);
    }
}
