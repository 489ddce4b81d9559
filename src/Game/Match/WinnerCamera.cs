using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Ends a round: slows the last blow down and glides onto the winner.</summary>
public sealed class WinnerCamera : Component
{
    private const float SlowMotion = 0.5f,
        Impact = 0.15f;

    /// <summary>Half the height of the close-up, of a fighter of normal size: over him is room for his weapon and the verdict.</summary>
    private const float Close = 9.2f;

    /// <summary>How far below the middle his feet are, as a share of half the picture's height: what comes next covers the picture below them.</summary>
    private const float Low = 0.24f;

    /// <summary>How high in the picture his feet are, as a share of its height.</summary>
    public const float Feet = (1 - Low) / 2;

    /// <summary>Who has won together is shown together, up to so far apart.</summary>
    private const float Together = 14;

    /// <summary>From a winner to the edge of an upright window, which is narrow.</summary>
    private const float Margin = 1.8f;

    /// <summary>Whoever is beaten is seen, too, where he lies below the winner's feet.</summary>
    private const float FarthestDown = 5,
        FarthestAside = 13;

    /// <summary>From the belly of somebody who lies to what he lies on.</summary>
    private const float Lying = 0.8f;

    private const float LyingSpeed = 1.5f;

    /// <summary>The picture doesn't follow somebody who falls past.</summary>
    private const int StepsToLie = 10;

    private const float ZoomPerStep = 0.02f;

    /// <summary>Counts the steps; the slow motion ends at 0.</summary>
    private int steps = -35;

    private float speed;

    public WinnerCamera() => Enabled = false;

    /// <summary>Whom it glides to.</summary>
    private IReadOnlyList<Fighter> winners = [];

    /// <summary>The players who fell, the last one at the end.</summary>
    private readonly List<Fighter> beaten = [];
    private int stepsLastLies;

    private Camera Lens => Object.Need<Camera>();

    /// <summary>Lets time almost stand still on the last blow, until the winner is certain.</summary>
    public void Dwell() => Slow(Impact);

    /// <summary>Takes the picture over and glides to those who have won.</summary>
    public void Show(IReadOnlyList<Fighter> those)
    {
        if (Enabled)
            return;
        winners = those;
        MatchOpening.Instance!.Backdrop.FadeLimits();
        foreach (var leader in Object.Components)
            if (leader is not (Camera or CameraShake))
                leader.Enabled = leader == this;
    }

    /// <summary>No player is left: glides to the last two who fell.</summary>
    public void ShowBeaten() => Show([.. beaten.TakeLast(2)]);

    /// <summary>Lets time go on, and the picture be as it is.</summary>
    public void Skip() => Slow(1);

    protected override void OnCreate() =>
        Brawl.Here.Fell.Add(one =>
        {
            // Enemies who come and go in waves are gone soon after.
            if (MatchOpening.Instance!.Players.Contains(one.Object))
                beaten.Add(one.Fighter);
        });

    protected override void OnEnable() => Slow(SlowMotion);

    protected override void OnStep()
    {
        if (++steps == 0)
            Slow(1);
        // Nobody looks after a body that falls out of the world.
        if (winners.FirstOrDefault(HasPlace) is not { } first)
            return;
        if (steps == 0 && !first.Health.IsDead)
            Spawn(Confetti.Build(TeamColour.Bright[first.Team]), first.Belly.Position);
        var (low, high, tallest) = (first.Belly.Position, first.Belly.Position, first.Object.Scale.Y);
        foreach (var winner in winners)
            if (HasPlace(winner) && Vector2.Distance(winner.Belly.Position, first.Belly.Position) < Together)
            {
                (low, high) = (Vector2.Min(low, winner.Belly.Position), Vector2.Max(high, winner.Belly.Position));
                tallest = Math.Max(tallest, winner.Object.Scale.Y);
            }
        var feet = low.Y - (first.Health.IsDead ? Lying : FighterTemplate.HipHeight) * tallest;
        var depth = DepthOfBeaten(new((low.X + high.X) / 2, feet));
        feet -= depth;
        var size = Math.Max(
            Close * tallest + 1.1f * (high.Y - low.Y + depth),
            ((high.X - low.X) / 2 + Margin * tallest) * World.Input.Screen.Y / World.Input.Screen.X
        );
        speed = Math.Clamp(speed + 0.15f, 0, 7);
        Object.Position += (new Vector2((low.X + high.X) / 2, feet + Low * size) - Object.Position) * (speed * World.Time.Step);
        Lens.Size = Math.Clamp(size, Lens.Size * (1 - ZoomPerStep), Lens.Size * (1 + ZoomPerStep));
    }

    /// <summary>He stands, or lies on something.</summary>
    private bool HasPlace(Fighter fighter) => !fighter.Health.IsDead || Footing.IsBelow(World.Physics, fighter.Belly.Position);

    /// <summary>How far below the winner's feet he lies; 0 where he lies no lower, or out of the picture.</summary>
    private float DepthOfBeaten(Vector2 feet)
    {
        if (beaten.LastOrDefault() is not { } last || !last.IsAlive() || winners.Contains(last))
            return 0;
        stepsLastLies = MathF.Abs(last.Belly.Velocity.Y) < LyingSpeed ? stepsLastLies + 1 : 0;
        var way = last.Belly.Position - feet;
        var depth = Lying * last.Object.Scale.Y - way.Y;
        return stepsLastLies > StepsToLie && MathF.Abs(way.X) < FarthestAside && depth is > 0 and < FarthestDown ? depth : 0;
    }

    /// <summary>The physics steps shrink with the time, so that slow motion stays smooth.</summary>
    private void Slow(float scale)
    {
        World.Time.Scale = scale;
        World.Time.Step = WorldTime.UsualStep * scale;
    }
}
