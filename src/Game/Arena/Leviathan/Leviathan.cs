using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>On the back of a whale that carries a lighthouse. Now and then it sings, dives, and leaps out of the sea with all its guests.</summary>
public sealed class Leviathan() : ArenaPlan(11, "Leviathan", "Cá voi khổng lồ")
{
    private const float Surface = -4;

    private static readonly HitSounds Glow = new()
    {
        Hit =
        [
            new(
                "glowing sea",
                s =>
                    s.Noise(0.5f)
                        .Band(600, 2600)
                        .Rise(0.02f)
                        .And.Sine(0.5f, 420, 1260)
                        .Room(0.3f)
                        .Volume(0.4f)
                        .And.Sine(0.25f, 150, 480)
                        .Volume(0.7f)
            ),
            new(
                "glowing sea low",
                s =>
                    s.Noise(0.55f)
                        .Band(450, 2100)
                        .Rise(0.02f)
                        .And.Sine(0.5f, 340, 1010)
                        .Room(0.3f)
                        .Volume(0.4f)
                        .And.Sine(0.28f, 120, 400)
                        .Volume(0.7f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-5, 0), new(6, 0), new(-11.5f, 0), new(11.5f, 0)];

    public override Sky Sky { get; } = new(new(0, 0.239f, 0.51f), new(0, 0.82f, 0.298f), Moon.Full);

    public override SceneObject Build() =>
        new(Name)
        {
            Aurora.Stars(),
            Scenery.Haze(new(120, 255, 200, 120), foot: -6, height: 13, speed: 0.99f),
            Scenery.Ridge("whale-fjords", foot: -13.4f, height: 14, speed: 0.95f, Color.White),
            Sea.Waves("whale-waves-far", new(3, Surface + 0.9f), height: 1.6f, speed: 0.5f, order: -80),
            Sea.Inside("whale-depth", top: Surface + 0.55f, order: -79),
            Whale.Build(Surface),
            new SceneObject("Sea", at: new(0, Surface))
            {
                Sea.Waves("whale-waves", Vector2.Zero, height: 1.6f, speed: 1.2f, order: 50),
                Sea.Inside("whale-depth", top: -0.35f, order: 50),
                Sea.Zone(Glow, Sea.Drops("whale-drop")),
            },
            Scenery.Drift("firefly", size: 0.7f, angle: 80, speed: 1),
        };
}
