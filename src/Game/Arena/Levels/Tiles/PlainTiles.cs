namespace Brivo.Arena;

/// <summary>The pieces that need no rules of their own.</summary>
internal static class PlainTiles
{
    private const int StepsPerWay = 160;

    private const float ShuttleSpeed = 3;

    /// <summary>Ground that stays where it is.</summary>
    public static SceneObject Still(TileData data)
    {
        var piece = new SceneObject($"Tile {data.Id}", Layer.Ground, data.Position, data.Rotation, Tags.Ground)
        {
            Shape(data.Kind),
            new TileVisual(data),
        };
        piece.LocalScale = data.Scale;
        return piece;
    }

    /// <summary>Ground that throws feet up.</summary>
    public static SceneObject Springy(TileData data)
    {
        var piece = Still(data);
        piece.Tag = Tags.SpringGround;
        return piece;
    }

    /// <summary>Ground that falls where nothing holds it. Larger pieces weigh more.</summary>
    /// <param name="share">Divides their squared width and height together.</param>
    public static SceneObject Heavy(TileData data, float share = 10, float least = 0.5f, float most = 200)
    {
        var piece = Still(data);
        piece.Add(new Body { Mass = Math.Clamp(data.Scale.LengthSquared() / share, least, most) });
        return piece;
    }

    public static SceneObject Falling(TileData data) => Heavy(data);

    /// <summary>Swings around its middle, which stays.</summary>
    public static SceneObject Seesaw(TileData data)
    {
        var piece = Heavy(data);
        piece.Add(new Hinge());
        return piece;
    }

    /// <summary>Ground that weapons and shots don't go through either.</summary>
    public static SceneObject Wall(TileData data)
    {
        var piece = Still(data);
        piece.Add(new SceneObject("Armour", Layer.Default, tag: Tags.Wall) { Shape(data.Kind) });
        return piece;
    }

    /// <summary>Goes along one of its own axes, and back.</summary>
    public static SceneObject Shuttle(TileData data)
    {
        var way = ShuttleSpeed * AxisOf(data);
        return Still(data)
            .Moved(
                new Shuttle
                {
                    FirstVelocity = way,
                    SecondVelocity = -way,
                    FirstSteps = StepsPerWay,
                    FirstStepsLeft = StepsPerWay,
                    SecondSteps = StepsPerWay,
                    Phase = ShuttlePhase.FirstWay,
                    IsPreset = true,
                }
            );
    }

    /// <summary>From where it begins to where it turns back; zero for what stays.</summary>
    public static Vector2 WayOf(TileData data) => StepsPerWay * ShuttleSpeed / 50 * AxisOf(data).Turned(data.Rotation);

    private static Vector2 AxisOf(TileData data) =>
        data.Id switch
        {
            TileKind.Shuttle => new(data.Side.X, 0),
            TileKind.Lift => new(0, data.Side.Y),
            _ => Vector2.Zero,
        };

    public static Collider Shape(TileKind kind) => kind.IsRound ? new Circle(kind.Size.X / 2) : new Box(kind.Size.X, kind.Size.Y);
}
