using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A kill zone: throws back the fighter that touches it, and hurts or kills it.</summary>
public sealed class KillZone : Component, IHarmful
{
    private const float Gentle = 0.1f;
    private const int Sparks = 24;

    private const float SecondsSpared = 1,
        SecondsSparedOnWayBack = 2.5f;

    private readonly Mercy mercy = new();

    /// <summary>Whom it throws in the next step.</summary>
    private readonly List<(Health Fighter, SceneObject Part, Vector2 Direction)> caught = [];

    public HitSounds? HitSounds { get; init; }

    /// <summary>Sparks where a fighter is caught.</summary>
    public Particles? Spray { get; init; }

    /// <summary>The health that a touch costs where zones kill by the rules; none kills indeed.</summary>
    public float? Harm { get; init; }

    /// <summary>
    /// Something heavy is behind it. In the duel on two devices it kills whoever gets under that, and not whom it only grazes.
    /// He is under it with his chest so near its middle, and so low over its foot.
    /// </summary>
    public (float Aside, float Height)? Crushes { get; init; }

    /// <summary>Units a second with which it throws away from its middle.</summary>
    public float Speed { get; init; } = 100;

    /// <summary>Throws all of him, and back to solid ground, wherever that is.</summary>
    public bool ThrowsToGround { get; init; }

    /// <summary>Whoever gets there has fallen, and wasn't only struck: that alone decides where blows don't hurt.</summary>
    public bool IsFall
    {
        get => field || ThrowsToGround || Harm == null;
        init;
    }

    /// <summary>Lets everybody be.</summary>
    public bool IsOff { get; set; }

    /// <summary>Where it throws, and how hard; zero: away from its middle.</summary>
    public Vector2 ThrowDirection { get; set; }

    protected override void OnContactBegin(in Contact contact) => Catch(contact.Other);

    protected override void OnTriggerBegin(Collider other) => Catch(other);

    protected override void OnContactStay(in Contact contact) => Linger(contact.Other);

    protected override void OnTriggerStay(Collider other) => Linger(other);

    protected override void OnStep()
    {
        foreach (var (fighter, part, direction) in caught)
            if (fighter.IsAlive() && part.IsAlive())
                Punish(fighter, part, direction);
        caught.Clear();
    }

    private void Punish(Health fighter, SceneObject part, Vector2 direction)
    {
        var cost = CostFor(fighter);
        // Whoever dies where the world ends doesn't come back from there.
        if (ThrowsToGround && (cost ?? Harm) != null)
        {
            fighter.Throw(WayBack.Throw(World.Physics, fighter.Chest.Position, Object.Position.Y));
            fighter.Fighter.FlyAsThrown();
        }
        else
            fighter.Chest.Velocity = Throw(part.Position, direction);
        if (IsSpared(fighter))
            return;
        mercy.Spare(fighter, ThrowsToGround ? SecondsSparedOnWayBack : SecondsSpared);
        if (cost is { } damage)
            fighter.Hurt(damage, null, Object, part);
        else if (IsFall)
            fighter.FallOut();
        else
            fighter.BeCrushed();
    }

    /// <summary>The health that the touch costs him by the rules of the match; none kills.</summary>
    private float? CostFor(Health fighter)
    {
        var rules = Brawl.Here.Rules;
        if (IsFall && !rules.BlowsHurt || rules.HasOtherTricks && IsUnder(fighter.Chest.Position))
            return null;
        return rules.FallsOnlyHurt ? Gentle : Harm;
    }

    /// <summary>Nobody stands about where he should be thrown back from.</summary>
    private void Linger(Collider part)
    {
        if (ThrowsToGround)
            Catch(part);
    }

    private void Catch(Collider part)
    {
        if (IsOff || Brawl.Here.IsAhead || Guests.Of(part.Object) is not { IsDead: false } fighter || IsCaught(fighter))
            return;
        var again = IsSpared(fighter);
        // Where the world ends, everybody is thrown back, whatever it costs.
        if (again && Harm != null && !(ThrowsToGround && fighter.Chest.Velocity.Y < 0))
            return;
        caught.Add((fighter, part.Object, ThrowDirection));
        if (again)
            return;
        if (Spray != null)
        {
            Spray.Object.Position = part.Object.Position;
            Spray.Emit(Sparks);
        }
        if (HitSounds is { Hit.Length: > 0 })
            part.Object.PlaySound(World.EffectRandom.Pick(HitSounds.Hit), 0.3f);
    }

    private bool IsUnder(Vector2 chest)
    {
        if (Crushes is not var (aside, height))
            return false;
        var (low, high) = Object.Need<Collider>().Bounds;
        return MathF.Abs(chest.X - (low.X + high.X) / 2) < aside && chest.Y < low.Y + height;
    }

    private bool IsCaught(Health fighter)
    {
        foreach (var one in caught)
            if (one.Fighter == fighter)
                return true;
        return false;
    }

    private bool IsSpared(Health fighter) => (Harm != null || Brawl.Here.Rules.FallsOnlyHurt) && mercy.Spares(fighter);

    private Vector2 Throw(Vector2 from, Vector2 direction) =>
        direction != Vector2.Zero ? 200 * direction : Speed * (from - Object.Position).Unit();
}
