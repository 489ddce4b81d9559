using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Throws the spear, which hits harder the longer it flies. Where it has hit, its owner takes it up again.</summary>
public sealed class SpearThrow : ABILITY_CLASS
{
    /// <summary>Steps from a hit until its owner is there: stuck in the arena, and elsewhere.</summary>
    private const int Stuck = 10, Loose = 20;

    /// <summary>By how much each step of the flight makes it hit harder.</summary>
    private const float Sharper = 0.001f;

    /// <summary>How far before whom it has struck he arrives, how far above the ground, and how fast he hops.</summary>
    private const float Before = 1.6f, Above = 3, Hop = 4;

    private SceneObject Flow = null!, Leaves = null!, Comes = null!;
    private Vector2? posToTeleport;
    private float damage;

    /// <summary>In units a second.</summary>
    public float LaunchSpeed { get; init; } = 30;

    protected override void Make()
    {
        Flow = Make(Spear.Flow(), weapon.Rb!, weapon.Object);
        (Leaves, Comes) = (Make(Spear.Rift(), weapon.Rb!), Make(Spear.Rift(), weapon.Rb!));
    }

    protected override void Begin()
    {
        Play(Spear.Cast);
        (posToTeleport, damage) = (null, weapon.colWeap[0].DAMAGE);
        Flow.Stream(true);
        ThrowStraight(LaunchSpeed);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0.8f);
        PutInAction(weapon.Object);
    }

    protected override void Step()
    {
        if (posToTeleport is { } there)
        {
            if (time == 1)
                teleportToSpear(there);
            return;
        }
        Heading.Face(weapon.Rb!);
        Changes.Set(Trait.Damage, weapon.colWeap[0], damage + Elapsed * Sharper);
    }

    protected override void End() => Flow.Stream(false);

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || posToTeleport != null)
            return;
        var arena = contact.OtherObject.Layer == Layer.Ground;
        // On top of an island whose side it has struck, or he would only fall.
        posToTeleport = contact.Point + (arena ? new(MathF.Sign(PowerHit.X) * 0.5f, Above) : -PowerHit * Before);
        time = arena ? Stuck : Loose;
        if (arena)
            Changes.Hold(weapon.Rb!, Holds.All);
    }

    private void teleportToSpear(Vector2 there)
    {
        if (!Owner.Fights())
            return;
        Play(Spear.Arrive, 0.7f);
        Send(Leaves, Owner.Chest.Position);
        Journey.Move(Owner, there);
        Fly(new(0, Hop));
        Send(Comes, Owner.Chest.Position);
    }
}
