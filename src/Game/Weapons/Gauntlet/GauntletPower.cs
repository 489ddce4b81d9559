using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>The tricks of the glove: it grows, throws a charge, a hand or a mine, or shines.</summary>
public sealed class GauntletPower : ABILITY_CLASS
{
    /// <summary>Steps for which the ray shines.</summary>
    public const int Shine = 45;

    /// <summary>How large the glove gets, and how much harder it hits then.</summary>
    private const float Giant = 2, Harder = 1.6f;

    /// <summary>Steps in which it grows.</summary>
    private const int Swelling = 8;

    /// <summary>Degrees by which the ray turns in a step.</summary>
    private const float Turning = 7;

    /// <summary>Where a charge and a hand begin, before their owner.</summary>
    private const float Ahead = 1.6f;

    private Vector2 size;
    private SceneObject charge = null!, hand = null!, mine = null!, ray = null!;

    /// <summary>The palm, where the ray begins.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 27;

    protected override void Make()
    {
        (charge, hand, mine) = (Make(Gauntlet.Charge(), weapon.Rb!), Make(Gauntlet.Hand(), weapon.Rb!), Make(Trap.Build(), weapon.Rb!));
        ray = Make(Gauntlet.Ray(), weapon.Rb!, SpawnPoint);
    }

    protected override void Begin()
    {
        Play(numAb == 0 ? Gauntlet.Grow : Gauntlet.Snap, 0.8f);
        var start = Owner.Chest.Position + PowerHit * Ahead;
        switch (numAb)
        {
            case 0:
                size = weapon.Object.LocalScale;
                Changes.Scale(Trait.Damage, weapon.colWeap[0], Harder);
                break;
            case 1:
                Shoot(charge, start, PowerHit * SpeedBullet);
                break;
            case 2:
                Shoot(hand, start, PowerHit * SpeedBullet);
                break;
            case 3:
                ray.Active = true;
                break;
            case 4:
                Send(mine, start, PowerHit * 9);
                break;
        }
    }

    protected override void Step()
    {
        if (numAb == 0 && Elapsed <= Swelling)
            Changes.Set(Trait.Size, weapon.Object, size * (1 + (Giant - 1) * Elapsed / Swelling));
        // The ray follows the stick.
        else if (numAb == 3)
            Point(Owner.direction == Vector2.Zero ? PowerHit : Owner.direction, Turning);
    }

    protected override void End() => ray.Active = false;
}
