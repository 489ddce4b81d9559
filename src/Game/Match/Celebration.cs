using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>Lets a winner stand in front of everything and throw up his arms. Where there is no ground under him, none that stays, or no room to stand up, a podium comes up under his feet.</summary>
public sealed class Celebration : Component
{
    /// <summary>Above this part of the world's drawings, and below the marks over them.</summary>
    private const int Foremost = 12;

    private const float WavingDegrees = 22,
        WavesPerSecond = 1.6f;

    /// <summary>From the feet down, of a fighter of normal size.</summary>
    private const float StandingReach = 1.3f;

    /// <summary>From what he treads on up to the middle of his head, at least, if he stands.</summary>
    private const float LowestHead = 3;

    /// <summary>From the middle of a foot down to what it treads on.</summary>
    private const float Sole = 1.05f;

    /// <summary>Whoever is moved faster than that, for so many seconds of play, gets a podium.</summary>
    private const float CalmSpeed = 1,
        Patience = 0.8f;

    private const float ThrownSpeed = 8;

    /// <summary>Whoever was flung up harder as he won would be celebrated in the sky.</summary>
    private const float HighestSpeed = 9;

    /// <summary>On his podium. Whoever was pressed flat until then would shoot up off it as he gets up.</summary>
    private const float RisingSpeed = 3;

    /// <summary>Of what is left of his speed in the air, in a step.</summary>
    private const float BrakeShare = 0.08f;

    /// <summary>Out of the ground or of water.</summary>
    private const float HighestRise = 12,
        RisePerStep = 0.2f;

    private const float WinnerDistance = 4,
        SpeedAside = 3;

    /// <summary>A trick of his that is still running gives back what it has changed itself, and not this.</summary>
    private readonly Changes freedom = new();

    private Fighter fighter = null!;
    private SceneObject? podium;

    /// <summary>How far he still rises with his podium.</summary>
    private float riseLeft;

    /// <summary>Seconds of play for which he may still be moved about.</summary>
    private float patience = Patience;

    private bool hasFallen;

    /// <summary>How far down he falls to ground, if he has normal size: where it is farther, he gets a podium in the air.</summary>
    public float FallingReach { get; init; } = 8;

    private float Size => fighter.Object.Scale.Y;

    protected override void OnCreate() => fighter = Object.Need<Fighter>();

    protected override void OnStart()
    {
        foreach (var drawing in Object.GetAllBelow<Visual>())
            if (drawing.SortLayer < Foremost)
                drawing.SortLayer = Foremost;
        fighter.Health.Bar.IsWavedOver = true;
        BreakFree();
    }

    protected override void OnStep()
    {
        // Nobody steers him any more, and yet he may have been stunned when he won.
        fighter.Stretch();
        Cheer();
        var stepsAside = MakesRoom();
        if (podium != null)
            Slow(RisingSpeed);
        if (riseLeft > 0)
            Rise();
        else if (podium == null && !Array.Exists(fighter.Footings, static foot => foot.IsLifting))
            // Nobody flies on over the next edge.
            fighter.Health.Sweep(new(0, fighter.Belly.Velocity.Y), BrakeShare);
        // On two devices his own one decides.
        if (Object.Elsewhere || (podium != null ? IsOnPodium() : IsCalm()))
            return;
        // Whoever was thrown up has time to land, but not to be thrown up again; and whoever makes room has time for that.
        patience -= HasGround(StandingReach) && !stepsAside ? World.Time.Step : World.Time.Step / 3;
        var speed = fighter.Belly.Velocity.Y;
        hasFallen |= speed < 0;
        if (patience < 0 || hasFallen && speed > ThrownSpeed || speed < 0 && !HasGround(FallingReach))
            Elevate(FreePlace());
    }

    /// <summary>The arena has done with him: it neither throws nor grasps him, and no edge holds him by his arms.</summary>
    private void BreakFree()
    {
        Meet(Layer.Passing);
        foreach (var limb in fighter.Arms.Concat(fighter.Hands))
            freedom.Set(Trait.Layer, limb.Object, Layer.Aloof);
        // Nor does it matter what weighs on him: he stands.
        fighter.Controls.Free(fighter.Balance);
        Slow(HighestSpeed);
        // However heavy his weapon is, he swings it lightly.
        foreach (var part in Object.GetAllBelow<Body>())
            if (part.Object.Tag == Tags.WeaponPart)
                freedom.Set(Trait.Gravity, part, 0);
    }

    private void Slow(float speed)
    {
        foreach (var part in fighter.Health.Parts)
            part.Velocity = part.Velocity.AtMost(speed);
    }

    /// <summary>Puts his body on a layer, with what he wears under his feet.</summary>
    private void Meet(int layer)
    {
        foreach (var part in fighter.Health.Parts)
            freedom.Set(Trait.Layer, part.Object, layer);
        foreach (var sole in Object.GetAllBelow<Sole>())
            freedom.Set(Trait.Layer, sole.Object, layer);
    }

    private void Cheer()
    {
        var wave = WavingDegrees * MathF.Sin(Brawl.Here.Age * MathF.Tau * WavesPerSecond);
        for (var side = 0; side < 2; side++)
        {
            var up = 180 + (side == 0 ? -1 : 1) * (24 + wave / 2);
            fighter.Arms[side].TurnTo(up, 12);
            fighter.Hands[side].TurnTo(up + wave, 12);
        }
    }

    /// <summary>Those who have won together don't stand in one place: they step aside until there is room between them.</summary>
    private bool MakesRoom()
    {
        var stepsAside = false;
        foreach (var other in Brawl.Here.Living)
        {
            var way = fighter.Chest.Position - other.Chest.Position;
            if (
                other == fighter
                || other.Team != fighter.Team
                || MathF.Abs(way.X) > WinnerDistance * Size
                || MathF.Abs(way.Y) > WinnerDistance * Size
            )
                continue;
            var first = Brawl.Here.Living.IndexOf(fighter) < Brawl.Here.Living.IndexOf(other);
            var side = MathF.Abs(way.X) < 0.1f ? (first ? -1 : 1) : MathF.Sign(way.X);
            fighter.Health.Sweep(new(side * SpeedAside, fighter.Belly.Velocity.Y), 0.2f);
            stepsAside = true;
        }
        return stepsAside;
    }

    /// <summary>There is something to stand on below him, no farther down than that.</summary>
    private bool HasGround(float down) => Array.Exists(fighter.Health.Parts, part => HasGround(part.Position, down * Size));

    private bool HasGround(Vector2 from, float down) =>
        World.Physics.Ray(from, -Vector2.UnitY, down, Layer.Mask(Layer.Ground, Layer.Lava)) is { Collider.Object: var thing }
        && thing is { Layer: Layer.Ground, Tag: Tags.Ground };

    /// <summary>He stands, and what is under him hardly moves.</summary>
    private bool IsCalm() =>
        fighter.Belly.Velocity.Length() < CalmSpeed
        && HasGround(StandingReach)
        && TreadPoint() is var place
        && fighter.Head.Position.Y > place.Y + LowestHead * Size
        && !IsUnderWater(place);

    private bool IsOnPodium()
    {
        var way = TreadPoint() - podium!.Position;
        return MathF.Abs(way.X) < Podium.Width / 2 * Size && way.Y > -Sole * Size && way.Y < StandingReach * Size;
    }

    /// <summary>Puts a podium under his feet, with which he rises to a place. From now on he touches nothing else, so that nothing takes him off it.</summary>
    public void Elevate(Vector2 place)
    {
        Meet(Layer.Aloof);
        // What he holds may hang lower than his feet, and would stay below the podium.
        foreach (var weapon in Object.GetAllBelow<HeldWeapon>())
        foreach (var shape in weapon.Object.GetAllBelow<Collider>())
            if (shape.Object.Get<Sole>() == null)
                freedom.Set(Trait.On, shape, false);
        fighter.Health.Throw(Vector2.Zero);
        fighter.FallAnew();
        patience = Patience;
        // One that was moved would take him along.
        podium?.Destroy();
        podium = Spawn(Podium.Build(fighter), new(place.X, Math.Min(place.Y, TreadPoint().Y)));
        // It carries him alone: whoever has lost right there would be caught in it, and hang at the winner's feet.
        foreach (var other in World.FindAll<Fighter>())
            if (other != fighter)
                other.GoThrough([podium.Need<Collider>()]);
        riseLeft = place.Y - podium.Position.Y;
        Brawl.Here.Elevated.Tell((fighter, place));
    }

    /// <summary>Where he treads, or the first place above that is neither in the ground nor under water.</summary>
    private Vector2 FreePlace()
    {
        var place = TreadPoint();
        for (var rise = 0f; rise < HighestRise; rise += RisePerStep)
            if (IsFree(place + new Vector2(0, rise)))
                return place + new Vector2(0, rise);
        return place;
    }

    /// <summary>His podium comes up with him, out of what it would stand in.</summary>
    private void Rise()
    {
        var way = new Vector2(0, Math.Min(RisePerStep, riseLeft));
        Object.Carry(way);
        podium!.Position += way;
        riseLeft -= way.Y;
    }

    /// <summary>A podium stands there in the open; a wall beside him is no matter.</summary>
    private bool IsFree(Vector2 place)
    {
        var room = new Vector2(1, Podium.Height) * Size;
        return !IsUnderWater(place)
            && World.Physics.InBox(place - new Vector2(0, room.Y / 2), room, mask: Layer.Mask(Layer.Ground)).Count == 0;
    }

    /// <summary>A sea covers the place, be it of water, of lava or of whatever else the arena stands in.</summary>
    private bool IsUnderWater(Vector2 place) =>
        World.Physics.Point(place, Layer.Mask(Layer.Lava), triggers: true)?.Object.Get<KillZone>() is { ThrowsToGround: true };

    /// <summary>Below his belly, as far down as the lowest part of him: whoever was thrown about as he won may stand on his head at first.</summary>
    private Vector2 TreadPoint() => new(fighter.Belly.Position.X, fighter.Health.Parts.Min(static part => part.Position.Y) - Sole * Size);
}
