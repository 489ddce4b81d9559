using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Holds a saber in each hand, or both as one. Five seconds after a special the next one is charged, and the edges shine in its colour.</summary>
public sealed class HeldSabers : HeldWeapon
{
    private const int FirstChargeSteps = 10,
        ChargeSteps = 250;

    /// <summary>Each shown while its special is charged.</summary>
    private SceneObject[] signs = [];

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
        signs = [Sign("saber-wave", new(0.95f, 0.6f), 1), Sign("saber-whirl", new(0.85f), 2)];

        SceneObject Sign(string drawing, Vector2 size, int number) =>
            Make(Floating.Sign(drawing, size, Data.ReadyColours[number]), Body!, Object);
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
        SoundEffects.Play(IsJoined ? Saber.Join : Saber.Part, 0.7f);
        base.FireAbility(ability);
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        ShowSign(AbilityNumber);
    }

    protected override void ShowCooldown()
    {
        base.ShowCooldown();
        ShowSign(0);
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

    private void ShowSign(int ability)
    {
        for (var i = 0; i < signs.Length; i++)
            signs[i].Active = ability == i + 1;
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
