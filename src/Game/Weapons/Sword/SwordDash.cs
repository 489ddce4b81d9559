namespace Brivo.Weapons;

/// <summary>Drives the blade along the aim, and its owner behind it.</summary>
public sealed class SwordDash : ABILITY_CLASS
{
    private SceneObject flow = null!;

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 30;

    protected override void Make() => flow = Make(Sword.Flow(), weapon.Rb!, weapon.Object);

    protected override void Begin()
    {
        Play(Sword.Dash);
        flow.Active = true;
    }

    protected override void Step() => weapon.Rb!.MoveTo(weapon.Rb.Position + PowerHit * (speedDash * World.Time.Step));

    protected override void End() => flow.Active = false;
}
