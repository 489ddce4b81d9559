using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Throws the spear, which hits harder the longer it flies. Where it has hit, its owner takes it up again.</summary>
public sealed class SpearThrow : Ability
{
    /// <summary>From a hit until its owner is there.</summary>
    private const int StepsAfterArena = 10;

    private const int StepsAfterFighter = 25;

    private const float DamagePerStep = 0.001f;

    private const float BeforeFighter = 1.6f,
        BeforeWall = 1,
        AboveGround = 3,
        HopSpeed = 4;

    /// <summary>However high an arena is, its roof isn't further up.</summary>
    private const float HighestRoof = 60;

    private const float ThrowSpeed = 30;

    private SceneObject flow = null!,
        departure = null!,
        arrival = null!;
    private Vector2? destination;
    private float damage;

    protected override void Make()
    {
        flow = Make(Spear.Flow(), Weapon.Body!, Weapon.Object);
        (departure, arrival) = (Make(Spear.Rift(), Weapon.Body!), Make(Spear.Rift(), Weapon.Body!));
    }

    protected override void Begin()
    {
        Play(Spear.Cast);
        (destination, damage) = (null, Weapon.HurtingPieces[0].Damage);
        flow.Stream(true);
        ThrowStraight(ThrowSpeed);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0.8f);
        PutInAction(Weapon.Object);
    }

    protected override void Step()
    {
        if (destination is { } there)
        {
            if (StepsLeft == 1)
                TeleportToSpear(there);
            return;
        }
        Heading.Face(Weapon.Body!);
        Changes.Set(Trait.Damage, Weapon.HurtingPieces[0], damage + Elapsed * DamagePerStep);
    }

    protected override void End() => flow.Stream(false);

    protected override void OnContactBegin(in Contact contact)
    {
        // It leads nobody into lava, nor to where the world ends.
        if (!Enabled || destination != null || contact.OtherObject.Layer == Layer.Lava)
            return;
        var arena = Tags.IsArena(contact.OtherObject);
        destination = arena ? Arrival(contact) : contact.Point - Aim * BeforeFighter;
        StepsLeft = arena ? StepsAfterArena : StepsAfterFighter;
        if (arena)
            Changes.Hold(Weapon.Body!, Holds.All);
    }

    /// <summary>On top of an island that it has struck, or he would only fall; but beyond no wall and no roof.</summary>
    private Vector2 Arrival(in Contact contact)
    {
        var (onTop, before) = (
            contact.Point + new Vector2(MathF.Sign(Aim.X) * 0.5f, AboveGround),
            contact.Point + contact.Normal * BeforeWall
        );
        var ground = Layer.Mask(Layer.Ground);
        var isThick = World.Physics.Point(onTop, ground) != null;
        return isThick && World.Physics.Ray(before, Vector2.UnitY, HighestRoof, ground) != null ? before : onTop;
    }

    private void TeleportToSpear(Vector2 there)
    {
        if (!Owner.Fights())
            return;
        Play(Spear.Arrive, 0.7f);
        Send(departure, Owner.Chest.Position);
        Teleport.Move(Owner, there);
        Fly(new(0, HopSpeed));
        Send(arrival, Owner.Chest.Position);
    }
}
