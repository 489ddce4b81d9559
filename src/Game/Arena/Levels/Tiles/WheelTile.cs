namespace Brivo.Arena;

/// <summary>A wheel: it turns on the bodywork that it touches, or rolls away on its own.</summary>
public sealed class WheelTile : Component
{
    /// <summary>With which it pulls a loaded car uphill.</summary>
    private const float Grip = 2.5f;

    public static SceneObject Build(TileData data)
    {
        var wheel = PlainTiles.Heavy(data, 20, 1, 20);
        wheel.Need<Body>().AngularDrag = 0.5f;
        wheel.Need<Collider>().Friction = Grip;
        wheel.Add(new WheelTile());
        return wheel;
    }

    public static void Mount(SceneObject wheel, SceneObject bodywork) => wheel.Add(new Hinge { Other = bodywork.Need<Body>() });
}
