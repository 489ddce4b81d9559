namespace Brivo.Arena;

/// <summary>A small piece that gives the one under it a motion. Nothing is seen of it in play.</summary>
public abstract class MotionTile : Component
{
    internal abstract void Attach(VehicleDrive piece);

    protected static SceneObject Build(TileData data, MotionTile function) =>
        new($"Tile {data.Id}", at: data.Position, turn: data.Rotation) { function };
}

/// <summary>Pushes it the way that it points.</summary>
public sealed class EngineTile(Vector2 direction) : MotionTile
{
    private const float Speed = 5;

    public static SceneObject Build(TileData data) => Build(data, new EngineTile(new Vector2(0, data.Side.Y).Turned(data.Rotation)));

    internal override void Attach(VehicleDrive piece) => piece.Push(Speed * direction);
}

/// <summary>Turns it.</summary>
/// <param name="speed">Degrees a second, to the left.</param>
public sealed class RotorTile(float speed) : MotionTile
{
    public static SceneObject Build(TileData data) => Build(data, new RotorTile(data.Spin));

    internal override void Attach(VehicleDrive piece) => piece.Spin(speed);
}

/// <summary>Holds it where it is; it can still turn.</summary>
public sealed class PinTile : MotionTile
{
    public static SceneObject Build(TileData data) => Build(data, new PinTile());

    internal override void Attach(VehicleDrive piece) => piece.Pin();
}
