namespace Brivo.Weapons;

/// <summary>Drives the blade along the aim, and takes its owner along.</summary>
public sealed class SwordDash : ABILITY_CLASS
{
    private SceneObject flow = null!;
    private float ahead;

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 32;

    /// <summary>How far the hilt is ahead of its owner.</summary>
    private float Ahead => Vector2.Dot(weapon.Rb!.Position - Owner.Chest.Position, PowerHit);

    protected override void Make() => flow = Make(Sword.Flow(), weapon.Rb!, weapon.Object);

    protected override void Begin()
    {
        Play(Sword.Dash);
        flow.Stream(true);
        ahead = Ahead;
    }

    protected override void Step()
    {
        // A last drive would only be carried out after the end, and drag the limbs along again.
        if (time == 0)
            return;
        // However short the push was, the blade leads.
        weapon.Point(PowerHit);
        Drive(weapon.Rb!, speedDash);
        // The blade is too light to pull its owner. He goes along, but not past a blade that is stopped.
        if (Ahead >= ahead - 0.5f)
            DriveOwner(speedDash);
    }

    /// <summary>The limbs that were dragged along would carry him on, over every edge: he comes out of the dash at a run.</summary>
    protected override void End()
    {
        flow.Stream(false);
        SlowDown();
    }
}
