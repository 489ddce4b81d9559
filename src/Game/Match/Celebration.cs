using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Lets a winner stand in front of everything and throw up his arms. Where there is no ground under him, or none that stays, a podium comes up under his feet.</summary>
public sealed class Celebration : Component
{
    /// <summary>Above this part of the world's drawings, and below the marks over them.</summary>
    private const int Foremost = 12;

    private const float WavingDegrees = 22,
        WavesPerSecond = 1.6f;

    /// <summary>From the feet down, of a fighter of normal size.</summary>
    private const float StandingReach = 1.3f,
        FallingReach = 8;

    /// <summary>From the middle of a foot down to what it treads on.</summary>
    private const float Sole = 1.05f;

    private const int MostStepsInAir = 30;

    private const float ThrownSpeed = 3;

    /// <summary>Out of lava or water.</summary>
    private const int HighestLift = 12;

    private const float WinnerDistance = 4,
        SpeedAside = 3;

    private Fighter fighter = null!;
    private SceneObject? podium;

    /// <summary>He has had ground under him since the fight was decided.</summary>
    private bool stood;

    /// <summary>Steps that he may still spend in the air.</summary>
    private int airLeft = MostStepsInAir;

    private float Size => fighter.Object.Scale.Y;

    /// <summary>What he comes down on: whoever was thrown about as he won may stand on his head at first.</summary>
    private Body[] Lowest => fighter.Head.Position.Y < fighter.AtFeet.Y ? [fighter.Head] : fighter.Feet;

    protected override void OnStart()
    {
        fighter = Object.Need<Fighter>();
        foreach (var drawing in Object.GetAllBelow<Visual>())
            if (drawing.SortLayer < Foremost)
                drawing.SortLayer = Foremost;
        fighter.Health.Bar.IsWavedOver = true;
        BreakFree();
    }

    protected override void OnStep()
    {
        Cheer();
        MakeRoom();
        if (!IsCovered(TreadPoint()) && (podium != null ? IsOnPodium() : HasGround(StandingReach)))
            (stood, airLeft) = (true, MostStepsInAir);
        else if (
            !IsLanding() && --airLeft <= 0
            || stood && fighter.Belly.Velocity.Y > ThrownSpeed
            || fighter.Belly.Velocity.Y < 0 && !HasGround(FallingReach)
        )
            Catch();
    }

    /// <summary>The arena has done with him: it neither throws nor grasps him, and no edge holds him by his arms.</summary>
    private void BreakFree()
    {
        foreach (var part in fighter.Health.Parts)
            part.Object.Layer = Layer.Passing;
        foreach (var limb in fighter.Arms.Concat(fighter.Hands))
            limb.Object.Layer = Layer.Weapon(fighter.Team);
        // However heavy his weapon is, he swings it lightly.
        foreach (var part in Object.GetAllBelow<Body>())
            if (part.Object.Tag == Tags.WeaponPart)
                part.Gravity = 0;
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

    /// <summary>Those who have won together don't stand in one place.</summary>
    private void MakeRoom()
    {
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
        }
    }

    /// <summary>There is something to stand on below him, no farther down than that.</summary>
    private bool HasGround(float down) => Array.Exists(Lowest, part => HasGround(part.Position, down * Size));

    private bool HasGround(Vector2 from, float down) =>
        World.Physics.Ray(from, -Vector2.UnitY, down, Layer.Mask(Layer.Ground, Layer.Lava)) is { Collider.Object: var thing }
        && thing.Layer == Layer.Ground
        && thing.Tag != Tags.Hazard;

    /// <summary>He was thrown up, and comes down on solid ground by himself.</summary>
    private bool IsLanding() =>
        podium == null && fighter.Belly.Velocity.Y is > 0 or < -ThrownSpeed && !IsCovered(TreadPoint()) && HasGround(FallingReach);

    private bool IsOnPodium()
    {
        var way = fighter.Belly.Position - podium!.Position;
        return MathF.Abs(way.X) < Podium.Width / 2 * Size && way.Y > 0 && way.Y < (FighterTemplate.HipHeight + StandingReach) * Size;
    }

    /// <summary>From now on he touches nothing but the podium, so that nothing takes him off it.</summary>
    private void Catch()
    {
        foreach (var part in fighter.Health.Parts)
            part.Object.Layer = Layer.Weapon(fighter.Team);
        for (var i = 0; i < HighestLift && IsCovered(TreadPoint()); i++)
            Object.Carry(Vector2.UnitY);
        fighter.Health.Throw(Vector2.Zero);
        fighter.FallAnew();
        // One that was moved would take him along.
        podium?.Destroy();
        podium = Spawn(Podium.Build(fighter), TreadPoint());
        airLeft = MostStepsInAir;
    }

    /// <summary>Lava or water covers it.</summary>
    private bool IsCovered(Vector2 place) => World.Physics.Point(place, Layer.Mask(Layer.Lava), triggers: true) != null;

    /// <summary>Below his belly, as far down as the lower one of his soles, or as his head where that is lower.</summary>
    private Vector2 TreadPoint() => new(fighter.Belly.Position.X, Lowest.Min(static part => part.Position.Y) - Sole * Size);
}
