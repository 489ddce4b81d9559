using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A sea so cold that it throws fighters out again in a lump of ice.</summary>
public sealed class IceSea : Component
{
    private static readonly HitSounds Plunge = new()
    {
        Hit =
        [
            new(
                "cold plunge",
                s => s.Noise(0.4f).Band(600, 2400).Rise(0.02f).And.Triangle(0.5f, 2900, 3900).Ring(2.7f, 1.5f).At(0.08f).Volume(0.5f)
            ),
            new(
                "cold plunge low",
                s => s.Noise(0.45f).Band(450, 1900).Rise(0.02f).And.Triangle(0.5f, 2500, 3400).Ring(2.7f, 1.5f).At(0.1f).Volume(0.5f)
            ),
        ],
    };

    /// <summary>He has thawed by half of them, and gets ashore.</summary>
    private const float SecondsSpared = 3;

    private readonly Mercy mercy = new();

    /// <summary>As many as can fall in at once.</summary>
    public required IceLump[] Lumps { get; init; }

    public static SceneObject Build(float surface)
    {
        SceneObject[] lumps = [IceLump.Build(), IceLump.Build(), IceLump.Build(), IceLump.Build()];
        var zone = Sea.Zone(Plunge, Sea.Drops());
        zone.Add(new IceSea { Lumps = [.. lumps.Select(lump => lump.Need<IceLump>())] });
        return new("Ice sea", at: new(0, surface))
        {
            Sea.Waves("glacier-swell-far", new(3, 0.3f), height: 1.5f, speed: 0.7f, order: -200),
            Sea.Waves("glacier-swell", Vector2.Zero, height: 1.5f, speed: 1.5f, order: 51),
            Sea.Inside("glacier-depth", top: -0.25f, order: 50),
            zone,
            lumps,
        };
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (Guests.Of(other.Object) is not { } fighter || mercy.Spares(fighter))
            return;
        mercy.Spare(fighter, SecondsSpared);
        Array.Find(Lumps, static lump => lump.IsFree)?.Close(fighter);
    }
}
