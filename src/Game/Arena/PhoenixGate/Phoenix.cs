using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A bird of fire. It sweeps low over the whole bridge once, and throws off everybody who isn't of the team that called it.</summary>
public sealed class Phoenix : Component
{
    private const float SecondsFromCall = 1,
        Speed = 26,
        StartDistance = 46;

    private const float Reach = 4,
        Harm = 0.25f;

    private static readonly Vector2 Throw = new(15, 11);

    private static readonly Clip Cry = new(
        "phoenix",
        s =>
            s.Sine(0.9f, 900, 1900)
                .Vibrato(7, 0.8f)
                .Rise(0.1f)
                .Hold(0.2f)
                .Room(0.5f)
                .And.Saw(0.8f, 880, 1780)
                .Band(2600, 3400)
                .Rise(0.1f)
                .Volume(0.3f)
                .And.Noise(2.4f)
                .Band(500, 2200)
                .Rise(1.1f)
                .Hold(0.3f)
                .Volume(0.8f)
                .And.Sine(1.2f, 1500, 820)
                .Vibrato(8, 0.9f)
                .At(0.9f)
                .Room(0.5f)
                .Volume(0.7f)
    );

    private readonly HashSet<Health> struck = [];
    private float way;
    private int team,
        side;

    public required Visual[] Fire { get; init; }

    public static SceneObject Build()
    {
        var (body, back, front) = (new Sprite("phoenix") { SortLayer = 10, Order = 2 }, Wing(order: 1), Wing(order: 3));
        var sparks = new Particles("gate-glow")
        {
            Rate = 60,
            Speed = (1, 4),
            Life = (0.3f, 0.8f),
            Size = (0.5f, 1.4f),
            Shrink = 0.2f,
            SortLayer = 10,
        };
        return new SceneObject("Phoenix")
        {
            body,
            sparks,
            new SceneObject("Far wing", at: new(0.6f, 0.5f))
            {
                back,
                new Sway { Degrees = 26, Seconds = 0.5f },
            },
            new SceneObject("Near wing", at: new(0, 0.3f))
            {
                front,
                new Sway { Degrees = 30, Seconds = 0.5f },
            },
            new Phoenix { Fire = [body, back, front, sparks] },
        }.Hidden();
    }

    public void Come(int forTeam)
    {
        (team, side, way) = (forTeam, OwnRandom.Chance(0.5f) ? 1 : -1, -SecondsFromCall * Speed);
        struck.Clear();
        Object.LocalScale = new(side, 1);
        Place();
        Object.Active = true;
        foreach (var piece in Fire)
            piece.Tint = TeamColour.Bright[team];
        Object.PlaySound(Cry, 0.6f);
    }

    protected override void OnStep()
    {
        way += Speed * World.Time.Step;
        Place();
        if (way > 2 * StartDistance)
            Object.Active = false;
        // One in a step: whoever it strikes may decide the match.
        if (Brawl.Here.Prey.Find(Reaches) is not { } fighter)
            return;
        struck.Add(fighter.Health);
        fighter.Health.Throw(new(side * Throw.X, Throw.Y));
        fighter.Health.Hurt(Harm, null, Object);
    }

    private bool Reaches(Fighter fighter) =>
        fighter.Team != team && Vector2.Distance(fighter.Chest.Position, Object.Position) < Reach && !struck.Contains(fighter.Health);

    /// <summary>Comes down from the sky, and goes up into it.</summary>
    private void Place()
    {
        var share = way / StartDistance - 1;
        Object.Position = new(side * StartDistance * share, 2.6f + 22 * share * share);
        Object.Rotation = side * MathHelper.ToDegrees(MathF.Atan2(44 * share, StartDistance));
    }

    private static Sprite Wing(int order) =>
        new("phoenix-wing")
        {
            At = new(-0.9f, 2.5f),
            SortLayer = 10,
            Order = order,
        };
}
