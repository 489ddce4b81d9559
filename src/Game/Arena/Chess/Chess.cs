namespace Brivo.Arena;

/// <summary>Small on a large chess board. Its pieces make their moves, and the squares over which one goes light up before.</summary>
public sealed class Chess() : ArenaPlan(27, "Checkmate", "Chiếu tướng")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-4, 0), new(4, 0), new(-12, 0), new(12, 0)];

    public override SceneObject Build() => new(Name)
    {
        Scenery.Night(new(18, 62, 66), foot: -4, height: 22),
        Scenery.Ridge("chess-hall", foot: -6, height: 20, speed: 0.93f, Color.White),
        Scenery.Under(new(40, 66, 76), top: -5.9f, speed: 0.92f),

        Board.Build(),
        new SceneObject("Clock", Layer.Ground, new(0, 7.6f), tag: Tags.Ground)
        {
            new Box(7.6f, 0.7f) { At = new(0, -0.35f) },
            new OneWay(),
            new Sprite("chess-clock") { At = new(0, -1.55f), Order = -20 },
        },
        Scenery.Mist(new(168, 190, 186), -8),
    };
}
