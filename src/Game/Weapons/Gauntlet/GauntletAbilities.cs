using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The tricks of the glove: it grows and knocks everybody back, throws a charge, a hand or a mine, or shines.</summary>
public sealed class GauntletAbilities : Ability
{
    /// <summary>The kinds.</summary>
    private const int Growth = 0,
        Charge = 1,
        Hand = 2,
        Ray = 3,
        Mine = 4;

    public const int ShineSteps = 45;

    private const float GloveGrowth = 1.55f,
        DamageGrowth = 1.6f;

    private const int GrowthSteps = 8;

    private const float RayDegreesPerStep = 7;

    /// <summary>Where a charge and a hand begin, before their owner.</summary>
    private const float Ahead = 1.6f;

    private const float ShotSpeed = 27;

    private Vector2 size;
    private SceneObject charge = null!,
        hand = null!,
        mine = null!,
        ray = null!;

    /// <summary>The palm, where the ray begins.</summary>
    public required SceneObject SpawnPoint { get; init; }

    protected override void Make()
    {
        (charge, hand, mine) = (
            Make(Gauntlet.Charge(), Weapon.Body!),
            Make(Gauntlet.Hand(), Weapon.Body!),
            Make(Trap.Build(), Weapon.Body!)
        );
        ray = Make(Gauntlet.Ray(), Weapon.Body!, SpawnPoint);
    }

    protected override void Begin()
    {
        Play(Kind == Growth ? Gauntlet.Grow : Gauntlet.Snap, 0.8f);
        var start = Owner.Chest.Position + Aim * Ahead;
        switch (Kind)
        {
            case Growth:
                size = Weapon.Object.LocalScale;
                Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], DamageGrowth);
                Changes.Set(Trait.On, Weapon.Object.Need<KnocksBack>(), true);
                break;
            case Charge:
                Shoot(charge, start, Aim * ShotSpeed);
                break;
            case Hand:
                Shoot(hand, start, Aim * ShotSpeed);
                break;
            case Ray:
                ray.Active = true;
                break;
            case Mine:
                Send(mine, start, Aim * 9);
                break;
        }
    }

    protected override void Step()
    {
        if (Kind == Growth && Elapsed <= GrowthSteps)
            Changes.Set(Trait.Size, Weapon.Object, size * (1 + (GloveGrowth - 1) * Elapsed / GrowthSteps));
        // The ray follows the stick.
        else if (Kind == Ray)
            Point(Owner.Direction == Vector2.Zero ? Aim : Owner.Direction, RayDegreesPerStep);
    }

    protected override void End() => ray.Active = false;
}
