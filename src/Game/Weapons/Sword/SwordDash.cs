namespace Brivo.Weapons;

/// <summary>Drives the blade along the aim, and takes its owner along.</summary>
public sealed class SwordDash : Ability
{
    private const float DashSpeed = 32;

    private SceneObject flow = null!;
    private float ahead;

    /// <summary>How far the hilt is ahead of its owner.</summary>
    private float Ahead => Vector2.Dot(Weapon.Body!.Position - Owner.Chest.Position, Aim);

    protected override void Make() => flow = Make(Sword.Flow(), Weapon.Body!, Weapon.Object);

    protected override void Begin()
    {
        Play(Sword.Dash);
        flow.Stream(true);
        ahead = Ahead;
    }

    protected override void Step()
    {
        // A last drive would only be carried out after the end, and drag the limbs along again.
        if (StepsLeft == 0)
            return;
        // However short the push was, the blade leads.
        Weapon.Point(Aim);
        Drive(Weapon.Body!, DashSpeed);
        // The blade is too light to pull its owner. He goes along, but not past a blade that is stopped.
        if (Ahead >= ahead - 0.5f)
            DriveOwner(DashSpeed);
    }

    /// <summary>The limbs that were dragged along would carry him on, over every edge: he comes out of the dash at a run.</summary>
    protected override void End()
    {
        flow.Stream(false);
        SlowDown();
    }
}
