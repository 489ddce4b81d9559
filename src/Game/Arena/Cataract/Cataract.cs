using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A rock parts a waterfall. Trunks come down on both sides of it: steps for who is quick, and a way into the depth for who isn't.</summary>
public sealed class Cataract() : ArenaPlan(16, "Cataract", "Thác nước")
{
    private const float Pool = -7;

    private static readonly GroundMaterial Wet = new("#c8fff0", "#4fa88a", "#3a5068", "#1c2a3c");

    private static readonly HitSounds Plunge = new()
    {
        Hit =
        [
            new(
                "plunge pool",
                s =>
                    s.Noise(0.6f)
                        .Band(500, 2400)
                        .Rise(0.02f)
                        .And.Sine(0.28f, 140, 470)
                        .Volume(0.8f)
                        .And.Noise(0.9f)
                        .At(0.1f)
                        .Low(900)
                        .Volume(0.5f)
            ),
            new(
                "plunge pool low",
                s =>
                    s.Noise(0.65f)
                        .Band(400, 1900)
                        .Rise(0.02f)
                        .And.Sine(0.32f, 110, 390)
                        .Volume(0.8f)
                        .And.Noise(0.9f)
                        .At(0.12f)
                        .Low(700)
                        .Volume(0.5f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-3.2f, 0), new(3.2f, 0), new(-21, 2.6f), new(21, 2.6f)];

    /// <summary>Rock, on and on behind the cliffs.</summary>
    public override Sky Sky { get; } = new(new(37, 77, 105), new(37, 77, 105));

    public override Limits Limits { get; } = new() { Ceiling = 66.5f, Floor = null };

    public override SceneObject Build() =>
        new(Name)
        {
            Waterfall.Build(),
            new SceneObject("Rock", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(new(-4.9f, 0), new(4.9f, 0), new(5.4f, -2), new(6.6f, -9), new(-6.6f, -9), new(-5.4f, -2)),
                new Sprite("falls-rock") { At = new(0, -3.5f) },
            },
            Scenery.On("falls-pine", 0.4f, 0),
            Ground.Island(Wet, -21.8f, 2.6f, 8, 6),
            Ground.Island(Wet, 21.8f, 2.6f, 8, 6),
            Scenery.On("falls-fern", -23.4f, 2.6f),
            Scenery.On("falls-fern", 19.6f, 2.6f),
            Cliff(-1),
            Cliff(1),
            new SceneObject("Pool", at: new(0, Pool))
            {
                Sea.Waves("falls-foam", new(3, 0.8f), height: 2.2f, speed: 0.9f, order: 40),
                Sea.Waves("falls-foam", Vector2.Zero, height: 2.2f, speed: 2, order: 50),
                Sea.Inside("falls-depth", top: -1.6f, order: 50),
                Sea.Zone(Plunge, Sea.Drops(), harm: 0.1f),
                Spray(-14),
                Spray(-8),
                Spray(8),
                Spray(14),
            },
        };

    private static Sprite Cliff(int side) =>
        new("falls-cliff")
        {
            At = new(34 * side, 30),
            Size = new(32, 120),
            Tiled = true,
            FlipX = side < 0,
            Order = -150,
        };

    private static SceneObject Spray(float x) =>
        new("Spray", at: new(x, 0), turn: 90)
        {
            new Particles("puff")
            {
                Rate = 9,
                Spread = 150,
                Speed = (2, 7),
                Drag = 2,
                Life = (0.8f, 1.6f),
                Size = (0.8f, 2),
                Shrink = 1.6f,
                Tint = new(226, 250, 255, 150),
                Order = 45,
            },
        };
}
