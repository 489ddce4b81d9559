namespace Brivo.Arena;

/// <summary>Solid ground to stand on, in any size and stuff.</summary>
public static class Ground
{
    /// <summary>Friction with which a moving piece takes a standing fighter along.</summary>
    private const float Grip = 2;

    /// <param name="x">Its middle.</param>
    /// <param name="top">The height on which feet stand.</param>
    public static SceneObject Block(GroundMaterial stuff, float x, float top, float width, float height = 0.8f) =>
        new("Ground", Layer.Ground, new(x, top - height / 2), tag: Tags.Ground)
        {
            new Box(width, height),
            new Sprite(BlockDrawing.Block(stuff, width, height)),
        };

    /// <summary>A block that hangs in the air, with a rugged underside.</summary>
    public static SceneObject Island(GroundMaterial stuff, float x, float top, float width, float height)
    {
        var below = Underside(width, height);
        return new("Ground", Layer.Ground, new(x, top - height / 2), tag: Tags.Ground)
        {
            new Polygon([new(-width / 2, height / 2), .. below.Reverse(), new(width / 2, height / 2)]),
            new Sprite(BlockDrawing.Island(stuff, width, height, below)),
        };
    }

    /// <summary>A thin floor: one lands on it, and passes through from below. A bough, a beam, a shelf.</summary>
    /// <param name="face">Its drawing, where nothing else shows it.</param>
    public static SceneObject Board(float x, float top, float width, Sprite? face = null)
    {
        var board = new SceneObject("Board", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(width, 0.5f) { At = new(0, -0.25f), Friction = 0.8f },
            new OneWay(),
        };
        if (face != null)
            board.Add(face);
        return board;
    }

    /// <summary>Lets a piece move, so that it carries, pushes and crushes what it meets.</summary>
    /// <param name="motion">What moves it, where it does so itself.</param>
    public static SceneObject Moved(this SceneObject piece, params ReadOnlySpan<Component> motion)
    {
        piece.Add(new Body { Kind = BodyKind.Kinematic });
        foreach (var collider in piece.GetAll<Collider>())
            collider.Friction = Math.Max(collider.Friction, Grip);
        foreach (var component in motion)
            piece.Add(component);
        return piece;
    }

    /// <summary>Where somebody would land who falls from a place; none if there is no ground within reach.</summary>
    public static Vector2? GroundBelow(this Physics physics, Vector2 place, float reach) =>
        physics.Ray(place, -Vector2.UnitY, reach, Layer.Mask(Layer.Ground))?.Point;

    /// <summary>From its right end to its left, the deepest in the middle.</summary>
    private static Vector2[] Underside(float width, float height)
    {
        var points = new Vector2[Math.Max(4, (int)(width / 1.3f)) | 1];
        var edge = Math.Min(0.55f, height / 2);
        for (var i = 0; i < points.Length; i++)
        {
            var share = i / (points.Length - 1f);
            var belly = MathF.Sqrt(Math.Max(0, MathF.Sin(share * MathF.PI)));
            var rugged = i % 2 == 0 ? 0.7f + i * 0.37f % 0.3f : 1;
            points[i] = new(width * (0.5f - share), height / 2 - edge - (height - edge) * belly * rugged);
        }
        return points;
    }
}
