using Brivo.Duel;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>A sea so cold that it throws fighters out again in a lump of ice.</summary>
public sealed class IceSea : Component
{
    private const float Width = 200, Depth = 15, Seen = 40;

    private static readonly ArmeObject Plunge = new()
    {
        soundHit =
        [
            new("cold plunge", s => s.Noise(0.4f).Band(600, 2400).Rise(0.02f).And.Triangle(0.5f, 2900, 3900).Ring(2.7f, 1.5f).At(0.08f).Volume(0.5f)),
            new("cold plunge low", s => s.Noise(0.45f).Band(450, 1900).Rise(0.02f).And.Triangle(0.5f, 2500, 3400).Ring(2.7f, 1.5f).At(0.1f).Volume(0.5f)),
        ],
    };

    /// <summary>One for each team.</summary>
    public required IceLump[] Lumps { get; init; }

    public static SceneObject Build(float surface)
    {
        SceneObject[] lumps = [IceLump.Build(), IceLump.Build(), IceLump.Build(), IceLump.Build()];
        return new("Sea", at: new(0, surface))
        {
            Swell("glacier-swell-far", new(3, 0.3f), speed: 0.7f, order: -200),
            Swell("glacier-swell", Vector2.Zero, speed: 1.5f, order: 51),
            new Sprite("glacier-depth") { At = new(0, -0.25f - Seen / 2), Size = new(Width, Seen), Order = 50 },
            Half(-1, lumps),
            Half(1, lumps),
            lumps,
        };
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (Layer.IsBody(other.Object.Layer) && other.Object.GetAbove<CharHP>() is { } fighter)
            Lumps[fighter.TeamP].Close(fighter);
    }

    private static SceneObject Swell(string drawing, Vector2 at, float speed, int order) => new("Swell", at: at)
    {
        new BackgroundScroller { scrollSpeed = speed },
        new Sprite(drawing) { At = new(0, -0.4f), Size = new(Width, 1.5f), Tiled = true, Order = order },
    };

    private static SceneObject Half(int side, SceneObject[] lumps)
    {
        var drops = new Particles("water-drop") { Speed = (7, 18), Spread = 120, Gravity = 2, Life = (0.4f, 0.9f), Size = (0.25f, 0.6f), Order = 52 };
        return new("Half", Layer.Lava)
        {
            new Box(Width / 2, Depth) { At = new(side * Width / 4, -0.6f - Depth / 2), IsTrigger = true },
            new endgame { dirKnockBack = new(-0.14f * side, 0.36f), Harm = 0.25f, Arme_Data = Plunge, explosion = drops },
            new IceSea { Lumps = [.. lumps.Select(lump => lump.Need<IceLump>())] },
            new SceneObject("Drops", turn: 90) { drops },
        };
    }
}
