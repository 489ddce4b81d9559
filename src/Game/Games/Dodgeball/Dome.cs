using Brivo.Arena;

namespace Brivo.Games;

/// <summary>A glass dome by night, round enough that the ball never rests.</summary>
public sealed class Dome() : ArenaPlan(Arenas.OfGame, "Dome", "Mái vòm")
{
    private static readonly Vault Walls = new(Half: 21, Bottom: -1, Shoulder: 9, Rise: 12) { Bounce = 0.9f };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-10, 0), new(10, 0), new(-14, 0), new(14, 0)];

    public override Sky Sky { get; } = new(new(0.161f, 0.133f, 0.133f), new(0.784f, 0.588f, 0.588f));

    /// <summary>Far over the glass, where an upright window doesn't show it.</summary>
    public override Limits Limits { get; } = new() { Ceiling = 90 };

    public override bool Closed => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Night(new(52, 12, 66), foot: -6, height: 26),
            new SceneObject("Glass")
            {
                new Sprite("dodge-dome")
                {
                    At = new(0, 10),
                    Size = new(46, 24),
                    SortLayer = -5,
                },
            },
            Walls.Build(),
            new SceneObject("Floor", Layer.Ground, tag: Tags.Ground)
            {
                new Box(160, 16)
                {
                    At = new(0, -8),
                    Friction = 0.6f,
                    Bounce = 0.5f,
                },
                new Sprite("dodge-floor")
                {
                    At = new(0, -8),
                    Size = new(160, 16),
                    Tiled = true,
                },
            },
            DodgeballBall.Build(new(0, 9)),
        };
}
