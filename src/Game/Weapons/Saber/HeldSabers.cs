namespace Brivo.Weapons;

/// <summary>Holds a saber in each hand, or both as one. Five seconds after a special the next one is charged, and the edges shine in its colour.</summary>
public sealed class HeldSabers : HeldWeapon
{
    private const int FirstChargeSteps = 10,
        ChargeSteps = 250;

    private int stepsToSpecial = FirstChargeSteps;

    /// <summary>A hidden blade below the first grip, which takes the second one's place when they are joined.</summary>
    public required SceneObject OtherEnd { get; init; }

    /// <summary>They are joined; else there is one in each hand.</summary>
    public bool IsJoined { get; private set; }

    private SceneObject Other => SecondGripJoint!.Object;

    protected override void Attach()
    {
        base.Attach();
        Lights = [.. Object.Tree().Where(part => part.Name == "Edge").Select(part => part.Need<Sprite>())];
    }

    protected override int NextAbility() => stepsToSpecial > 0 ? 0 : Luck.Range(1, PowerCount);

    protected override void OnStep()
    {
        if (!Waiting && --stepsToSpecial == 0 && CooldownStepsLeft <= 0)
        {
            AbilityNumber = NextAbility();
            ShowReady();
        }
        base.OnStep();
    }

    protected override void FireAbility(int ability)
    {
        if (ability > 0)
            stepsToSpecial = ChargeSteps;
        SetJoined(!IsJoined);
        base.FireAbility(ability);
    }

    protected override void Steer()
    {
        base.Steer();
        if (!IsJoined)
            Other.Need<Body>().Push(Direction * (SteeringForce * World.Time.Step));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SetJoined(false);
    }

    private void SetJoined(bool joined)
    {
        if (joined == IsJoined)
            return;
        IsJoined = joined;
        OtherEnd.Active = joined;
        Other.Active = !joined;
        if (!joined)
            Grip(SecondGripJoint);
    }
}
