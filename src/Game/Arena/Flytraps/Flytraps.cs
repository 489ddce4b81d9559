using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A jungle that bites: whoever lingers in one of the giant flowers is chewed and spat up into the canopy.</summary>
public sealed class Flytraps() : ArenaPlan(23, "Flytraps", "Hoa ăn thịt")
{
    private const float Swamp = -4.6f;

    private static readonly GroundMaterial Moss = new("#e6ff9a", "#7fcf4a", "#4d5a3c", "#22302e");

    private static readonly HitSounds Mud = new()
    {
        Hit =
        [
            new(
                "swamp",
                s =>
                    s.Sine(0.35f, 320, 70)
                        .Drive(2)
                        .And.Noise(0.4f)
                        .Low(900, 250)
                        .Rise(0.03f)
                        .And.Sine(0.12f, 180, 420)
                        .At(0.3f)
                        .Volume(0.7f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-8.6f, 0), new(8.6f, 0), new(-20.4f, 0), new(20.4f, 0)];

    public override Sky Sky { get; } = new(new(0.196f, 0.549f, 0.196f), new(0.392f, 0.392f, 0.392f));

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(196, 255, 150, 150), foot: -6, height: 20, speed: 0.99f),
            Scenery.Wall("jungle-far", foot: -9, height: 24, speed: 0.93f),
            Scenery.Haze(new(150, 230, 150, 110), foot: -8, height: 12, speed: 0.9f),
            Scenery.Wall("jungle-near", foot: -13, height: 32, speed: 0.8f),
            // They close up to the middle flower: whoever fell in beside it wouldn't get out any more.
            Ground.Island(Moss, -13, 0, 19, 8),
            Ground.Island(Moss, 13, 0, 19, 8),
            Leaf(-9.6f, 9, 1),
            Leaf(9.6f, 9, -1),
            Ground.Block(Moss, 0, 14.4f, 7, 0.9f),
            Flytrap.Build(new(0, -0.7f), stem: true),
            Flytrap.Build(new(-14.5f, 0.5f), stem: false),
            Flytrap.Build(new(14.5f, 0.5f), stem: false),
            Vine(-19, 19),
            Vine(-4.6f, 18),
            Vine(16.5f, 19.5f),
            Scenery.On("jungle-fern", -22, 0),
            Scenery.On("jungle-fern", 10.9f, 0),
            Scenery.On("jungle-fern", 22, 0),
            new SceneObject("Swamp", at: new(0, Swamp))
            {
                Sea.Waves("swamp-wave", new(3, 0.3f), height: 1, speed: 0.3f, order: -70),
                Sea.Waves("swamp-wave", Vector2.Zero, height: 1, speed: 0.5f, order: 50),
                Sea.Inside("swamp-depth", top: -0.2f, order: 50),
                Sea.Zone(
                    Mud,
                    new Particles("swamp-drop")
                    {
                        Speed = (5, 14),
                        Spread = 130,
                        Gravity = 2,
                        Life = (0.4f, 0.9f),
                        Size = (0.3f, 0.7f),
                        Order = 52,
                    }
                ),
            },
            Scenery.Drift("pollen", size: 0.4f, angle: 30, speed: 1.2f),
        };

    private static SceneObject Leaf(float x, float top, int side) =>
        Ground.Board(
            x,
            top,
            7.6f,
            new("jungle-leaf")
            {
                At = new(-0.4f * side, -0.55f),
                FlipX = side < 0,
                Order = -10,
            }
        );

    private static SceneObject Vine(float x, float top) => Scenery.On("jungle-vine", x, top, new Sway());
}
