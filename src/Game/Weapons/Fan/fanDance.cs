namespace Brivo.Weapons;

/// <summary>A dance with both fans: it gathers while the stick still aims, then lets the wind go. Meanwhile the dancer hardly falls.</summary>
public abstract class fanDance : ABILITY_CLASS
{
    private SceneObject gradientIndic = null!;

    /// <summary>The step in which the wind leaves.</summary>
    public int timeAttack { get; init; } = 24;

    /// <summary>How the dancer gathers.</summary>
    protected abstract Pose Gather { get; }

    protected override void Make() => gradientIndic = Make(AimMark.Build(), weapon.Rb!);

    protected override void Begin()
    {
        Play(Fan.Unfold);
        Send(gradientIndic, Owner.Chest.Position);
    }

    protected override void Step()
    {
        if (Elapsed > timeAttack)
        {
            Dance();
            return;
        }
        AimAnew();
        Strike(Gather, 18);
        var slower = Owner.Belly.Velocity.Y < 0 ? 0.5f : 0.9f;
        Owner.Belly.Velocity *= slower;
        Owner.Chest.Velocity *= slower;
        if (Elapsed < timeAttack)
            return;
        gradientIndic.Active = false;
        Blow();
    }

    protected override void End() => gradientIndic.Active = false;

    /// <summary>Lets the wind go.</summary>
    protected abstract void Blow();

    /// <summary>In every step after that.</summary>
    protected abstract void Dance();
}
