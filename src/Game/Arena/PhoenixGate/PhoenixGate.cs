using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A gate on a bridge over the clouds, made for a fair duel. Whoever lights all its lanterns in his own colour calls the phoenix.</summary>
public sealed class PhoenixGate() : ArenaPlan(7, "Phoenix Gate", "Cổng phượng hoàng")
{
    private const float BeamHeight = 8.6f,
        LintelHeight = 13.4f;

    private const float Clouds = -7.2f;

    private static readonly Color Cloud = new(196, 132, 140);

    private static readonly HitSounds Whirl = new()
    {
        Hit =
        [
            new(
                "clouds throw back",
                s =>
                    s.Noise(0.8f)
                        .Band(500, 1500)
                        .Rise(0.15f)
                        .Volume(0.7f)
                        .And.Triangle(0.8f, 294, 587)
                        .Thick(0.2f)
                        .Rise(0.15f)
                        .Room(0.4f)
                        .And.Triangle(0.8f, 440, 880)
                        .Thick(0.2f)
                        .Rise(0.2f)
                        .Room(0.4f)
                        .Volume(0.6f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-7, 0), new(7, 0), new(-15.5f, 0), new(15.5f, 0)];

    public override Sky Sky { get; } = new(new(0.235f, 0.118f, 0.196f), new(0.588f, 0.392f, 0.392f));

    public override Limits Limits { get; } = Limits.None;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 176, 130, 200), foot: -5, height: 15, speed: 0.99f),
            Scenery.Distant("gate-sun", new(0, 8.2f), speed: 0.97f),
            Scenery.Ridge("gate-peaks", foot: -4, height: 9, speed: 0.93f, new(150, 92, 112)),
            Scenery.Ridge("gate-pagodas", foot: -5.4f, height: 7.5f, speed: 0.86f, new(112, 62, 88)),
            Scenery.Ridge("clouds", foot: -9, height: 6, speed: 0.7f, new(168, 108, 122)),
            new SceneObject("Gate")
            {
                new Sprite("gate") { At = new(0, 7.2f), Order = -60 },
            },
            Ground.Board(0, BeamHeight, 15.6f),
            Ground.Board(0, LintelHeight, 20.4f),
            new SceneObject("Bridge", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(new(-21, 0), new(21, 0), new(20.4f, -9), new(-20.4f, -9)),
                new Sprite("gate-bridge") { At = new(0, -4.95f) },
            },
            Scenery.On("gate-tree", -18.6f, 0),
            Lanterns.Build(new(-9.6f, 1.75f), new(0, 5.9f), new(9.6f, 1.75f)),
            Scenery.On("gate-lantern", -9.6f, 0),
            Scenery.On("gate-lantern", 9.6f, 0),
            new SceneObject("Hanging lantern", at: new(0, BeamHeight - 0.9f))
            {
                new Sprite("gate-paper-lantern") { At = new(0, -1.8f), Order = -2 },
            },
            new SceneObject("Sea of clouds", at: new(0, Clouds)) { Sea.Clouds(Cloud, middle: -1.4f), Sea.Zone(Whirl, Sea.Puffs(Cloud)) },
            Scenery.Drift("gate-petal", size: 0.45f, angle: -155, speed: 2.4f),
        };
}
