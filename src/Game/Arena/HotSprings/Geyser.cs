using System.Collections;
using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A geyser with a flat stone on it. It rattles, shoots the stone up, holds it there on boiling water, and lets it sink again.</summary>
public sealed class Geyser : Component
{
    private const float SecondsToRest = 6,
        SecondsToRattle = 1.1f,
        SecondsToRise = 0.7f,
        SecondsToHold = 1.9f;

    private const float SinkingSpeed = 8;

    private const float RestHeight = 0.95f,
        WaterHeight = 10;

    private static readonly Clip Hiss = new(
        "geyser rattles",
        s =>
            s.Noise(1.1f)
                .Band(500, 2600)
                .Rise(0.7f)
                .Tremble(16, 0.8f)
                .And.Triangle(1, 70, 130)
                .Tremble(16, 0.9f)
                .Drive(3)
                .Rise(0.4f)
                .Volume(0.6f)
    );
    private static readonly Clip Burst = new(
        "geyser bursts",
        s =>
            s.Noise(1.6f)
                .Band(700, 3200)
                .Rise(0.02f)
                .Hold(0.3f)
                .And.Sine(0.5f, 90, 320)
                .Drive(2)
                .Volume(0.9f)
                .And.Noise(0.3f)
                .Low(500, 120)
                .Drive(3)
    );

    private bool sinks;

    public required float First { get; init; }

    public required SceneObject Stone { get; init; }

    public required SceneObject Water { get; init; }

    public required SceneObject Column { get; init; }

    public required Particles Steam { get; init; }

    public static SceneObject Build(float x, HitSounds scald, float first)
    {
        var stone = new SceneObject("Stone", Layer.Ground, new(0, RestHeight), tag: Tags.Ground)
        {
            new Polygon(new(-3.1f, -0.2f), new(-2.2f, 0.33f), new(2.2f, 0.33f), new(3.1f, -0.2f), new(2.6f, -0.33f), new(-2.6f, -0.33f)),
            new Sprite("springs-stone") { Order = 4 },
        }.Moved();
        var steam = new Particles("puff")
        {
            Spread = 60,
            Speed = (3, 9),
            Drag = 2,
            Life = (0.5f, 1.2f),
            Size = (0.5f, 1.3f),
            Shrink = 1.8f,
            Order = 3,
        };
        var column = new SceneObject("Column", at: new(0, 0.3f))
        {
            new Sprite("springs-column") { At = new(0, 4.6f), Order = 2 },
        };
        var water = new SceneObject("Water", Layer.Lava)
        {
            new Box(2.4f, WaterHeight - 2) { At = new(0, WaterHeight / 2 - 0.4f), IsTrigger = true },
            new KillZone
            {
                Harm = 0.1f,
                Speed = 24,
                HitSounds = scald,
                Spray = new Particles("water-drop")
                {
                    Speed = (5, 14),
                    Gravity = 2,
                    Size = (0.25f, 0.6f),
                    Order = 6,
                },
            },
        }.Hidden();
        water.Add(new SceneObject("Drops") { water.Need<KillZone>().Spray! });
        return new("Geyser", at: new(x, 0))
        {
            new SceneObject("Cone", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(new(-3.6f, 0), new(-2.7f, 0.55f), new(2.7f, 0.55f), new(3.6f, 0)),
                new Sprite("springs-cone") { At = new(0, 0.28f), Order = 5 },
            },
            column,
            water,
            stone,
            new SceneObject("Steam", at: new(0, 0.6f), turn: 90) { steam },
            new Geyser
            {
                First = first,
                Stone = stone,
                Water = water,
                Column = column,
                Steam = steam,
            },
        };
    }

    protected override void OnStart() => Run(Work());

    protected override void OnStep()
    {
        if (!sinks)
            return;
        var under = Stone.Position - new Vector2(0, 1.1f);
        if (World.Physics.InBox(under, new(5.4f, 1.2f), mask: Layer.Everybody).Count == 0)
            sinks = !Stone.TravelTowards(Object.ToWorld(new(0, RestHeight)), SinkingSpeed);
    }

    /// <summary>The water reaches up to the stone, wherever that is.</summary>
    protected override void OnFrame() =>
        Column.LocalScale = new(1, (Stone.LocalPosition.Y - RestHeight + 0.3f) / (WaterHeight - RestHeight));

    private IEnumerator Work()
    {
        yield return Wait.Seconds(First);
        while (true)
        {
            Object.PlaySound(Hiss, 0.6f);
            Steam.Rate = 24;
            for (var left = SecondsToRattle; left > 0; left -= 0.1f)
            {
                Stone.TravelTurn(OwnRandom.Range(-3f, 3f));
                yield return Wait.Seconds(0.1f);
            }
            Stone.TravelTurn(0);
            sinks = false;
            Object.PlaySound(Burst, 0.5f);
            Brawl.Here.Shaken.Tell(0.15f);
            Stone.TravelLocalYTo(WaterHeight, SecondsToRise).Ease(Ease.Linear);
            yield return Wait.Seconds(SecondsToRise);
            Water.Active = true;
            yield return Wait.Seconds(SecondsToHold);
            Water.Active = false;
            Steam.Rate = 0;
            sinks = true;
            yield return Wait.Seconds(SecondsToRest);
        }
    }
}
