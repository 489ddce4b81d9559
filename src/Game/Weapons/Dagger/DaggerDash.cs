namespace Brivo.Weapons;

/// <summary>Darts along the aim, the blade ahead: first as a fighter, then as a shadow, whom only the ground stops.</summary>
public sealed class DaggerDash : Ability
{
    /// <summary>By kind.</summary>
    private static readonly float[] DashSpeeds = [36, 48];

    /// <summary>The kind that goes through everybody.</summary>
    private const int Shadow = 1;

    /// <summary>Each brake leaves him half of his speed.</summary>
    private const int BrakeStep = 10;

    private const int SecondBrakeStep = 15;

    private SceneObject flow = null!,
        haze = null!;

    protected override void Make()
    {
        flow = Make(Dagger.Flow(), Weapon.Body!, Weapon.Object);
        haze = Make(Dagger.Haze(), Owner.Chest, Owner.Chest.Object);
    }

    protected override void Begin()
    {
        Play(Kind == Shadow ? Dagger.Shadow : Dagger.Dart, 0.8f);
        flow.Stream(true);
        if (Kind != Shadow)
            return;
        haze.Stream(true);
        Changes.Veil(Owner.Health, 0.45f);
    }

    protected override void Step()
    {
        Weapon.Point(Aim, 45);
        if (Elapsed == 1)
            Dash(DashSpeeds[Kind]);
        else if (Elapsed is BrakeStep or SecondBrakeStep)
            Fly(Owner.Chest.Velocity / 2);
    }

    protected override void End()
    {
        flow.Stream(false);
        haze.Stream(false);
    }
}
