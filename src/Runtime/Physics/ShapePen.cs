using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;

namespace Brivo.Runtime;

/// <summary>Turns a collider's outline into the solver's convex shapes, placed and scaled as the body sees them.</summary>
/// <remarks>Where it drew the same kind of shape before, that is reshaped: what grows or shrinks leaves no garbage.</remarks>
internal sealed class ShapePen
{
    /// <summary>Anything thinner is a shape of no size, which is absent.</summary>
    private const float Thinnest = 0.002f;

    private const int MostCorners = 8;

    private readonly List<Shape> drawnBefore = [];
    private readonly Vertices corners = [];
    private Vector2 at;
    private float angle;
    private (Vector2 Position, float Rotation, Vector2 Scale) pose;

    public List<Shape> Shapes { get; } = [];

    /// <summary>All shapes are those that it had drawn before.</summary>
    public bool HasOnlyReshaped
    {
        get
        {
            for (var i = 0; i < Shapes.Count; i++)
                if (i >= drawnBefore.Count || Shapes[i] != drawnBefore[i])
                    return false;
            return Shapes.Count == drawnBefore.Count;
        }
    }

    public void Begin(Vector2 at, float angle, (Vector2 Position, float Rotation, Vector2 Scale) pose, List<Fixture> before)
    {
        (this.at, this.angle, this.pose) = (at, angle, pose);
        Shapes.Clear();
        drawnBefore.Clear();
        foreach (var fixture in before)
            drawnBefore.Add(fixture.Shape);
    }

    public void Circle(float radius)
    {
        var size = Math.Abs(radius) * Math.Max(Math.Abs(pose.Scale.X), Math.Abs(pose.Scale.Y));
        if (!(size > Thinnest / 2 && float.IsFinite(size)))
            return;
        var circle = Before<CircleShape>() ?? new CircleShape(size, 1);
        (circle.Radius, circle.Position) = (size, Place(Vector2.Zero));
        Shapes.Add(circle);
    }

    public void Outline(params ReadOnlySpan<Vector2> points)
    {
        corners.Clear();
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var point in points)
        {
            corners.Add(Place(point));
            var sized = SceneObject.Turn(point, angle) * pose.Scale;
            (low, high) = (Vector2.Min(low, sized), Vector2.Max(high, sized));
        }
        // Written so that a size that is no number is absent too.
        if (
            points.Length < 3
            || !(high.X - low.X > Thinnest && high.Y - low.Y > Thinnest && Math.Abs(corners.GetSignedArea()) > Thinnest * Thinnest)
        )
            return;
        corners.ForceCounterClockWise();
        if (corners.Count > MostCorners || !corners.IsConvex())
            foreach (var piece in Triangulate.ConvexPartition(new Vertices(corners), TriangulationAlgorithm.Bayazit))
                Shapes.Add(new PolygonShape(piece, 1));
        else if (Before<PolygonShape>() is { } polygon && polygon.Vertices.Count == corners.Count)
            Shapes.Add(Reshape(polygon));
        else
            Shapes.Add(new PolygonShape(new Vertices(corners), 1));
    }

    private T? Before<T>()
        where T : Shape => Shapes.Count < drawnBefore.Count ? drawnBefore[Shapes.Count] as T : null;

    private PolygonShape Reshape(PolygonShape polygon)
    {
        for (var i = 0; i < corners.Count; i++)
        {
            var edge = corners[(i + 1) % corners.Count] - corners[i];
            (polygon.Vertices[i], polygon.Normals[i]) = (corners[i], Vector2.Normalize(new(edge.Y, -edge.X)));
        }
        // That makes it weigh itself anew.
        polygon.Density = 1;
        return polygon;
    }

    private Vector2 Place(Vector2 point) =>
        pose.Position + SceneObject.Turn((at + SceneObject.Turn(point, angle)) * pose.Scale, pose.Rotation);
}
