using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Glowing metal, which throws back and burns.</summary>
internal static class MoltenMetal
{
    internal static readonly HitSounds Burns = new()
    {
        Hit =
        [
            new("metal burns", s => s.Noise(0.8f).High(2400).Rise(0.01f).And.Noise(0.3f).Band(900, 300).Drive(3).Volume(0.8f)),
            new("metal burns low", s => s.Noise(0.9f).High(1800).Rise(0.01f).And.Noise(0.35f).Band(700, 240).Drive(3).Volume(0.8f)),
        ],
    };

    public static SceneObject Build(float surface) =>
        new("Molten metal", at: new(0, surface))
        {
            Sea.Waves("molten", new(0, 0.35f), height: 1.6f, speed: 0.7f, order: -205),
            Sea.Inside("molten-depth", top: -1, order: 30),
            Sea.Waves("molten", Vector2.Zero, height: 1.6f, speed: 1.3f, order: 31),
            Sea.Zone(Burns, Sparks(), harm: 0.14f),
        };

    public static Particles Sparks() =>
        new("ember")
        {
            Speed = (8, 24),
            Gravity = 1.5f,
            Life = (0.5f, 1.2f),
            Size = (0.4f, 1),
            SortLayer = 10,
        };
}
