namespace Brivo.Weapons;

/// <summary>A dance with both fans: it gathers while the stick still aims, then lets the wind go. Meanwhile the dancer hardly falls.</summary>
public abstract class FanDance : Ability
{
    protected const int BlowStep = 30;

    private SceneObject aimMark = null!;

    /// <summary>How the dancer gathers.</summary>
    protected abstract Pose Gather { get; }

    protected override void Make() => aimMark = Make(AimMark.Build(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Fan.Unfold);
        Send(aimMark, Owner.Chest.Position);
    }

    protected override void Step()
    {
        if (Elapsed > BlowStep)
        {
            Dance();
            return;
        }
        AimAnew();
        Strike(Gather, 18);
        Owner.Brake(Owner.Belly.Velocity.Y < 0 ? 0.5f : 0.9f, Owner.Belly, Owner.Chest);
        if (Elapsed < BlowStep)
            return;
        aimMark.Active = false;
        Blow();
    }

    protected override void End() => aimMark.Active = false;

    /// <summary>Lets the wind go.</summary>
    protected abstract void Blow();

    /// <summary>In every step after that.</summary>
    protected abstract void Dance();
}
