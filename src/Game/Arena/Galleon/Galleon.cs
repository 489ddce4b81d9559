using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A ship in a swell: great waves run under it, lift it and tilt it, and everybody slides, and so does a cannon that nobody has tied down.</summary>
public sealed class Galleon() : ArenaPlan(2, "Galleon", "Thuyền buồm")
{
    private const float Surface = -3.4f;

    private static readonly HitSounds Splashes = new()
    {
        Hit =
        [
            new(
                "overboard",
                s =>
                    s.Noise(0.5f)
                        .Band(600, 2800)
                        .Rise(0.02f)
                        .And.Sine(0.25f, 160, 540)
                        .Volume(0.8f)
                        .And.Noise(0.6f)
                        .At(0.15f)
                        .High(3000)
                        .Volume(0.3f)
            ),
            new(
                "overboard low",
                s =>
                    s.Noise(0.55f)
                        .Band(450, 2200)
                        .Rise(0.02f)
                        .And.Sine(0.3f, 120, 420)
                        .Volume(0.8f)
                        .And.Noise(0.6f)
                        .At(0.18f)
                        .High(2600)
                        .Volume(0.3f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-5.5f, 0), new(5.5f, 0), new(-16, 2.14f), new(16, 2.25f)];

    public override Sky Sky { get; } = new(new(0.3f, 0.48f, 0.87f), new(0.6f, 0.7f, 1));

    public override SceneObject Build()
    {
        var breaker = new SceneObject("Breaker", at: new(-90, Surface))
        {
            new Sprite("galleon-breaker") { At = new(0, 0.4f), Order = -70 },
        };
        var ship = Ship.Build(breaker);
        return new(Name)
        {
            Scenery.Haze(new(255, 255, 255, 150), foot: -6, height: 12, speed: 0.99f),
            Scenery.Distant("galleon-sun", new(-14, 11), speed: 0.98f),
            Scenery.Ridge("galleon-clouds", foot: -0.5f, height: 9, speed: 0.96f, Color.White),
            Scenery.Ridge("galleon-isles", foot: -11.2f, height: 14, speed: 0.9f, Color.White),
            Sea.Waves("galleon-waves-far", new(3, Surface + 0.7f), height: 1.6f, speed: 0.8f, order: -80),
            Sea.Inside("white", top: Surface, order: -79, new(44, 112, 206)),
            breaker,
            ship,
            LooseCannon.Build(ship, new(0, 0.8f)),
            new SceneObject("Sea", at: new(0, Surface))
            {
                Sea.Waves("galleon-waves", Vector2.Zero, height: 1.6f, speed: 1.7f, order: 50),
                Sea.Inside("galleon-depth", top: -0.35f, order: 50),
                Sea.Zone(Splashes, Sea.Drops()),
            },
        };
    }
}
