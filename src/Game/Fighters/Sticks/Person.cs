namespace Brivo.Fighters;

/// <summary>A person: pushes the fighter's stick as the one on the screen is pushed, by a finger, by keys or a pad.</summary>
public sealed class Person : Driver
{
    /// <summary>A fight that rests because the other device isn't heard says so by then.</summary>
    private const float SecondsToNotice = 0.3f;

    /// <summary>On the side of the other hand; shown while the player wants them.</summary>
    private StickButtons? buttons;

    /// <summary>He has taken his hand off while the fight rested, or was called away: unlike letting go, that fires nothing, until he has had the stick again.</summary>
    private bool keepsHold;

    /// <summary>For how long the play has stood still.</summary>
    private float secondsAtRest;

    /// <summary>False for the player of slot 0, true for that of slot 1.</summary>
    public bool IsSecond { get; init; }

    /// <summary>The only person: all keys are his, and his stick stands where he wants it.</summary>
    public bool Alone { get; init; }

    /// <summary>He wants his stick on the left.</summary>
    public bool LeftHanded { get; init; }

    /// <summary>The stick in use.</summary>
    public Joystick? Stick { get; private set; }

    protected override void OnEnable() => World.Input.Heard.Add(Steer);

    protected override void OnStart() => Later(ShowStick, 0.02f);

    protected override void OnDisable() => World.Input.Heard.Remove(Steer);

    private void Steer()
    {
        if (Stick == null)
            return;
        Stick.Object.Active = !Fighter.Health.IsDead;
        buttons?.Object.Active = Fighter.HasButtons && !Fighter.Health.IsDead;
        buttons?.FadeWith(Stick);
        if (!Fighter.Health.IsDead)
            Stick.Push(PlayerKeys.Push(World.Input, IsSecond, Alone), PlayerKeys.AreHeld(World.Input, IsSecond, Alone));
        secondsAtRest = World.Time.Delta == 0 ? secondsAtRest + World.Time.RealDelta : 0;
        var isInterrupted = World.Time.Scale == 0 || secondsAtRest > SecondsToNotice || !World.Input.HasFocus;
        keepsHold = !Stick.IsTouched && (keepsHold || isInterrupted && Fighter.HoldsStick);
        Fighter.Push(Stick.Direction, Stick.IsTouched || keepsHold);
        if (Fighter.HasButtons)
            PlayerKeys.Press(World.Input, Fighter);
    }

    /// <summary>Chooses, colours and shows the player's stick.</summary>
    private void ShowStick()
    {
        var left = Alone ? LeftHanded : !IsSecond;
        Stick = left ? World.Find<LeftJoystick>(withInactive: true) : World.Find<RightJoystick>(withInactive: true);
        var colour = Fighter.MarkColour;
        Stick?.SetColours(colour, colour);
        if (!Alone)
            return;
        buttons = World.Find<StickButtons>(withInactive: true);
        buttons?.Serve(Fighter, !left);
    }
}
