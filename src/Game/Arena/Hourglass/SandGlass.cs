using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>The hourglass itself. Sand runs from its upper half into the lower one; then it turns over.</summary>
public sealed class SandGlass : Component
{
    private const float SecondsToRun = 6.5f,
        SecondsToTurn = 4.2f;

    /// <summary>From its middle.</summary>
    private const float FloorDistance = 11.8f,
        ShelfDistance = 5.4f;

    private const float Thickness = 5;

    /// <summary>Whoever is farther from its middle has been pressed through the glass, and would fall for ever.</summary>
    private const float Farthest = 19.5f;

    /// <summary>Its right side from below up to its waist; the rest mirrors it.</summary>
    private static readonly Vector2[] Side =
    [
        new(13.4f, -FloorDistance),
        new(15, -8.8f),
        new(14.2f, -5.2f),
        new(10.4f, -2.8f),
        new(4.9f, -1),
    ];

    private static readonly Clip Chime = new(
        "hourglass turns",
        s =>
            s.Metal(1.6f, 523)
                .Volume(0.6f)
                .And.Metal(1.6f, 392)
                .At(0.25f)
                .Volume(0.6f)
                .And.Saw(2.4f, 60, 84)
                .Low(500)
                .Drive(2)
                .Rise(0.4f)
                .Hold(0.6f)
                .And.Noise(3)
                .Band(2600, 1500)
                .Rise(0.9f)
                .Hold(0.6f)
                .Volume(0.4f)
    );
    private static readonly Clip Trickle = new("sand runs", s => s.Noise(1.8f).High(4200).Rise(0.5f).Hold(0.6f).Tremble(13, 0.3f));

    private float time,
        turned;

    /// <summary>The sand on both floors and on both sides of the waist; the half that is below at first comes first.</summary>
    public required SceneObject[] Heaps { get; init; }

    public required SceneObject[] Funnels { get; init; }

    public required Particles Stream { get; init; }

    public static SceneObject Build(Vector2 middle)
    {
        SceneObject[] heaps = [Sand("sand-heap", -FloorDistance), Sand("sand-heap", FloorDistance)];
        SceneObject[] funnels = [Sand("sand-funnel", -0.7f), Sand("sand-funnel", 0.7f)];
        var stream = new Particles("sand-grain")
        {
            Spread = 12,
            Speed = (3, 6),
            Gravity = 1.5f,
            Life = (0.5f, 0.95f),
            Size = (0.25f, 0.5f),
            Rate = 70,
            Order = 7,
        };
        var glass = new SceneObject("Glass", Layer.Ground, middle, tag: Tags.Ground)
        {
            new Sprite("hourglass-back") { Order = -60 },
            new Sprite("hourglass") { Order = 20 },
            new Box(2 * Side[0].X + 2, Thickness) { At = new(0, -FloorDistance - Thickness / 2) },
            new Box(2 * Side[0].X + 2, Thickness) { At = new(0, FloorDistance + Thickness / 2) },
            new Capsule(6.6f, 0.7f) { At = new(0, -ShelfDistance - 0.35f) },
            new Capsule(6.6f, 0.7f) { At = new(0, ShelfDistance + 0.35f) },
            heaps,
            funnels,
        };
        foreach (var (x, y) in ((int, int)[])[(1, 1), (-1, 1), (1, -1), (-1, -1)])
            Wall(glass, new(x, y));
        return new("Hourglass")
        {
            glass.Moved(
                new SandGlass
                {
                    Heaps = heaps,
                    Funnels = funnels,
                    Stream = stream,
                }
            ),
            new SceneObject("Stream", at: middle, turn: -90) { stream },
        };
    }

    protected override void OnStart() => Repeat(PlayTrickle, 0.5f, 1.5f);

    protected override void OnStep()
    {
        var before = time;
        time += World.Time.Step;
        if (before < SecondsToRun && time >= SecondsToRun)
            Object.PlaySound(Chime, 0.5f);
        foreach (var fighter in Brawl.Here.Living)
            if (Vector2.Distance(fighter.Chest.Position, Object.Position) > Farthest)
                Teleport.Move(fighter, Object.Position);
        var share = Math.Clamp((time - SecondsToRun) / SecondsToTurn, 0, 1);
        Object.TravelTurn(turned + 180 * share * share * (3 - 2 * share));
        if (share < 1)
            return;
        (time, turned) = (0, turned + 180);
    }

    protected override void OnFrame()
    {
        var fallen = Math.Clamp(time / SecondsToRun, 0, 1);
        Stream.Rate = time < SecondsToRun ? 70 : 0;
        // While it turns, what lay on the floor slides to the waist.
        var slid = Math.Clamp((time - SecondsToRun) / SecondsToTurn * 2 - 0.7f, 0, 1);
        var lower = turned % 360 == 0 ? 0 : 1;
        Fill(lower, fallen * (1 - slid), slid);
        Fill(1 - lower, 0, 1 - fallen);
    }

    private void Fill(int half, float heap, float funnel)
    {
        var up = half == 0 ? 1 : -1;
        Heaps[half].LocalScale = new(1, up * heap);
        Funnels[half].LocalScale = new(1, -up * funnel);
    }

    private void PlayTrickle()
    {
        if (time < SecondsToRun)
            Object.PlaySound(Trickle, 0.2f);
    }

    private static void Wall(SceneObject glass, Vector2 mirror)
    {
        for (var i = 1; i < Side.Length; i++)
            glass.Add(
                new Polygon(
                    mirror * Side[i - 1],
                    mirror * Side[i],
                    mirror * (Side[i] + Outside(i)),
                    mirror * (Side[i - 1] + Outside(i - 1))
                )
            );
        // Between the two halves.
        if (mirror.Y > 0)
            glass.Add(new Box(Thickness, 2.4f) { At = new(mirror.X * (Side[^1].X + Thickness / 2), 0) });
    }

    private static Vector2 Outside(int corner) =>
        corner switch
        {
            0 or 1 => new(Thickness, 0),
            2 => new(Thickness, 2),
            3 => new(Thickness / 2, 2.6f),
            _ => new(Thickness, 1),
        };

    private static SceneObject Sand(string drawing, float y) =>
        new("Sand", at: new(0, y))
        {
            new Sprite(drawing) { At = new(0, 1), Order = 6 },
        };
}
