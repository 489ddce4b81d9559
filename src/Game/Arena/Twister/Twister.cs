using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A whirlwind goes up and down a prairie. It takes along fighters, a cow and all that isn't nailed down, and throws them out at its top.</summary>
public sealed class Twister() : ArenaPlan(6, "Twister", "Lốc xoáy")
{
    private static readonly GroundMaterial Prairie = new("#fff3a0", "#d8b84a", "#8a5a4a", "#3f2a40");

    private static readonly HitSounds Updraft = new()
    {
        Hit =
        [
            new(
                "wind lifts",
                s =>
                    s.Noise(0.9f)
                        .Band(260, 2400, 3)
                        .Rise(0.2f)
                        .Tremble(9, 0.7f)
                        .And.Sine(0.7f, 160, 640)
                        .Rise(0.2f)
                        .Vibrato(9, 1)
                        .Volume(0.35f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-20, 0), new(20, 0)];

    public override Sky Sky { get; } = new(new(0.2f, 0.4f, 0.9f), new(0.6f, 0.7f, 0.9f)) { Span = (-158, 390) };

    public override Limits Limits { get; } = Limits.None;

    public override SceneObject Build()
    {
        var cow = Cow.Build(new(0, 1.3f));
        return new(Name)
        {
            Scenery.Haze(new(255, 226, 150, 200), foot: -8, height: 18, speed: 0.99f),
            Scenery.Ridge("prairie-clouds", foot: 3, height: 10, speed: 0.97f, Color.White),
            Scenery.Ridge("prairie-far", foot: -6, height: 5, speed: 0.93f, new(226, 196, 120)),
            Scenery.Ridge("prairie-near", foot: -13, height: 12, speed: 0.82f, Color.White),
            Whirlwind.Build(cow.Need<Body>()),
            Ground.Island(Prairie, 0, 0, 48, 8),
            Haystack(-13.4f),
            Haystack(13.4f),
            cow,
            Scenery.On("prairie-fence", -21, 0),
            Scenery.On("prairie-fence", 6.4f, 0),
            Scenery.On("prairie-wheat", -7.4f, 0),
            Scenery.On("prairie-wheat", 19.6f, 0),
            new SceneObject("Depth", at: new(0, -9)) { Sea.Zone(Updraft, Sea.Puffs()) },
            Scenery.Mist(new(244, 222, 170), top: -7.2f),
            Scenery.Drift("prairie-straw", size: 0.6f, angle: 12, speed: 8),
        };
    }

    private static SceneObject Haystack(float x) =>
        new("Haystack", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            new Polygon(new(-4.4f, -0.1f), new(-3.5f, 1.1f), new(-1.9f, 2.2f), new(1.9f, 2.2f), new(3.5f, 1.1f), new(4.4f, -0.1f))
            {
                Friction = 0.8f,
            },
            new Sprite("haystack") { At = new(0, 1.1f), Order = -1 },
        };
}
