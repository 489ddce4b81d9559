using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Two rolls with teeth at the end of a belt. Parcels become confetti; fighters are spat out again.</summary>
internal static class Shredder
{
    private static readonly HitSounds Teeth = new()
    {
        Hit =
        [
            new(
                "shredder bites",
                s => s.Saw(0.5f, 240, 130).Tremble(34).Drive(4).Low(2600).And.Noise(0.45f).Band(1800, 900).Tremble(34).Volume(0.8f)
            ),
        ],
    };

    public static SceneObject Build(float x)
    {
        var scraps = new Particles("parcel-scrap")
        {
            Speed = (6, 18),
            Drag = 1.5f,
            Gravity = 0.8f,
            Life = (0.6f, 1.4f),
            Size = (0.25f, 0.6f),
            Tint = new(255, 214, 150),
            SortLayer = 10,
        };
        return new("Shredder", Layer.Lava, new(x, -0.7f))
        {
            new Box(4.4f, 1.6f),
            new Box(4.4f, 8) { At = new(0, -4) },
            new KillZone
            {
                ThrowDirection = new(-0.07f * MathF.Sign(x), 0.1f),
                Harm = 0.2f,
                HitSounds = Teeth,
                Spray = scraps,
            },
            new SceneObject("Scraps") { scraps },
            new Sprite("parcel-shredder") { At = new(0, -3.3f), Order = 3 },
            Roll(-1.05f, -160),
            Roll(1.05f, 160),
        };
    }

    private static SceneObject Roll(float x, float speed) =>
        new("Roll", at: new(x, 0))
        {
            new Sprite("parcel-teeth") { Order = 2 },
            new TurningScenery { Speed = speed },
        };
}
