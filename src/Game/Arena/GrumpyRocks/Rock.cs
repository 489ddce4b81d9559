using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A rock with a face, and the heap of dry grass on which it lands.</summary>
internal static class Rock
{
    /// <summary>How high the rocks' own measures begin: whoever lies under one has a little room.</summary>
    private const float Foot = 3.2f;

    private static readonly Clip Thud = new(
        "rock lands",
        s =>
            s.Sine(0.5f, 110, 32)
                .Drive(4)
                .And.Noise(0.35f)
                .Low(900, 120)
                .Volume(0.9f)
                .And.Noise(0.5f)
                .At(0.06f)
                .Band(2200, 900)
                .Volume(0.25f)
    );

    private static readonly HitSounds Crunch = new()
    {
        Hit = [new("rock crunch", s => s.Noise(0.2f).Low(1800, 300).Drive(4).And.Triangle(0.18f, 240, 60).Drive(3))],
    };

    /// <param name="skin">The colour of its eyelids.</param>
    /// <param name="firstDrop">Seconds until it falls for the first time.</param>
    public static SceneObject Build(string drawing, float x, Color skin, float firstDrop)
    {
        var shadow = Threat.Build(new(0, -Foot), width: 7, height: 9);
        var lids = new SceneObject("Lids", at: new(0, 0.421f))
        {
            new Sprite("rock-lids")
            {
                Size = new(1.1f, 0.31f),
                Tint = skin,
                Order = 2,
            },
        };
        var face = new SceneObject("Face") { lids };
        face.LocalScale = new(4);
        var zone = new Box(5, 0.5f) { IsTrigger = true };
        var dust = Threat.Dust();
        var rock = new SceneObject("Rock", Layer.Ground, new(0, 12.15f), tag: Tags.Ground)
        {
            new Polygon(
                new(-2.1f, -2.8f),
                new(2.1f, -2.8f),
                new(2.75f, -1.9f),
                new(3, -0.2f),
                new(2.8f, 1.6f),
                new(2.2f, 2.8f),
                new(-2.2f, 2.8f),
                new(-2.85f, 1.5f),
                new(-3, -0.4f),
                new(-2.7f, -2)
            ),
            new Sprite(drawing),
            new SceneObject("Eyes", at: new(0, 0.87f)) { new Sprite("rock-eyes") { Order = 1 } },
            new SceneObject("Brows", at: new(0, 1.78f)) { new Sprite("rock-brows") { Order = 3 } },
            face,
            new SceneObject("Zone", Layer.Lava, new(0, -2.95f))
            {
                zone,
                new KillZone
                {
                    Harm = 0.2f,
                    Crushes = (1.5f, float.PositiveInfinity),
                    Speed = 32,
                    HitSounds = Crunch,
                },
            },
            new Stamp
            {
                Zone = zone,
                Dust = dust,
                Thud = Thud,
            },
        };
        return new("Rock's place", at: new(x, Foot))
        {
            rock.Moved(
                new DroppingRock
                {
                    FirstDrop = firstDrop,
                    Eyelids = lids,
                    Threat = shadow,
                }
            ),
            shadow,
            new SceneObject("Nest", at: new(0, -Foot)) { new Sprite("rock-nest") { Order = 5 } },
            new SceneObject("Dust", at: new(0, -Foot), turn: 90) { dust },
        };
    }
}
