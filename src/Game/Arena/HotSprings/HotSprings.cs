using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Three flat stones lie on three geysers. One after the other shoots up with whoever stands on it, and the boiling water under it throws off the rest.</summary>
public sealed class HotSprings() : ArenaPlan(12, "Hot Springs", "Suối nước nóng")
{
    private const float Lake = -5.4f;

    private static readonly GroundMaterial Sinter = new("#ffffff", "#ffe3bd", "#e0a582", "#9a5f68");

    private static readonly HitSounds Scald = new()
    {
        Hit =
        [
            new(
                "springs scald",
                s =>
                    s.Noise(0.45f)
                        .Band(900, 3600)
                        .Rise(0.02f)
                        .And.Sine(0.24f, 170, 560)
                        .Volume(0.7f)
                        .And.Noise(0.8f)
                        .At(0.1f)
                        .High(3500)
                        .Volume(0.35f)
            ),
            new(
                "springs scald low",
                s =>
                    s.Noise(0.5f)
                        .Band(700, 2900)
                        .Rise(0.02f)
                        .And.Sine(0.27f, 130, 450)
                        .Volume(0.7f)
                        .And.Noise(0.8f)
                        .At(0.12f)
                        .High(3000)
                        .Volume(0.35f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-7.2f, 0), new(7.2f, 0), new(-20, 0), new(20, 0)];

    public override Sky Sky { get; } = new(new(0, 0.381f, 0.98f), new(0.435f, 0.822f, 0.953f));

    public override Limits Limits { get; } = new() { Floor = null };

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 255, 255, 170), foot: -6, height: 14, speed: 0.98f),
            Scenery.Ridge("springs-peaks", foot: -1, height: 8, speed: 0.94f, Color.White),
            Scenery.Ridge("springs-pines", foot: -6.4f, height: 8, speed: 0.85f, Color.White),
            new SceneObject("Terraces", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(
                    new(-23.5f, 0),
                    new(23.5f, 0),
                    new(23.2f, -1.4f),
                    new(20.5f, -3),
                    new(18, -7.5f),
                    new(-18, -7.5f),
                    new(-20.5f, -3),
                    new(-23.2f, -1.4f)
                ),
                new Sprite("springs-terraces") { At = new(0, -3.7f) },
            },
            Ground.Island(Sinter, -7.2f, 10.6f, 5.6f, 1.5f),
            Ground.Island(Sinter, 7.2f, 10.6f, 5.6f, 1.5f),
            Geyser.Build(-14, Scald, first: 3),
            Geyser.Build(0, Scald, first: 6),
            Geyser.Build(14, Scald, first: 9),
            new SceneObject("Lake", at: new(0, Lake))
            {
                Sea.Waves("springs-wave", new(3, 0.3f), height: 1.2f, speed: 0.6f, order: -200),
                Sea.Waves("springs-wave", Vector2.Zero, height: 1.2f, speed: 1.2f, order: 31),
                Sea.Inside("springs-depth", top: -0.2f, order: 30),
                Sea.Zone(Scald, Sea.Drops(), harm: 0.1f),
            },
            Scenery.Drift("puff", size: 1.6f, angle: 80, speed: 1.5f),
        };
}
