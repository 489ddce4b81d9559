namespace Brivo.Arena;

/// <summary>A small piece that gives the one under it a motion. Nothing is seen of it in play.</summary>
public abstract class FunctionTile : Component
{
    internal abstract void Attach(Drive piece);

    protected static SceneObject Build(TileData data, FunctionTile function) => new($"Tile {data.Id}", at: data.Position, turn: data.Rotation) { function };
}

/// <summary>Pushes it the way that it points.</summary>
public sealed class avanceFunc(Vector2 direction) : FunctionTile
{
    /// <summary>Units a second.</summary>
    private const float Speed = 5;

    public static SceneObject Build(TileData data) => Build(data, new avanceFunc(new Vector2(0, data.Side.Y).Turned(data.Rotation)));

    internal override void Attach(Drive piece) => piece.Push(Speed * direction);
}

/// <summary>Turns it.</summary>
/// <param name="speed">Degrees a second, to the left.</param>
public sealed class rotateFunc(float speed) : FunctionTile
{
    public static SceneObject Build(TileData data, float speed) => Build(data, new rotateFunc(speed * data.Side.X * data.Side.Y));

    internal override void Attach(Drive piece) => piece.Spin(speed);
}

/// <summary>Holds it where it is; it can still turn.</summary>
public sealed class stopFunc : FunctionTile
{
    public static SceneObject Build(TileData data) => Build(data, new stopFunc());

    internal override void Attach(Drive piece) => piece.Pin();
}
