using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;

namespace Brivo.Runtime;

/// <summary>Turns a collider's outline into the solver's convex shapes, placed and scaled as the body sees them.</summary>
internal sealed class ShapePen(Vector2 at, float angle, Vector2 position, float rotation, Vector2 scale)
{
    /// <summary>Anything thinner is a shape of no size, which is absent.</summary>
    private const float Thinnest = 0.002f;

    private const int MostCorners = 8;

    public List<Shape> Shapes { get; } = [];

    public void Circle(float radius)
    {
        var size = Math.Abs(radius) * Math.Max(Math.Abs(scale.X), Math.Abs(scale.Y));
        if (size > Thinnest / 2 && float.IsFinite(size))
            Shapes.Add(new CircleShape(size, 1) { Position = Place(Vector2.Zero) });
    }

    public void Outline(params ReadOnlySpan<Vector2> points)
    {
        var corners = new Vertices(points.Length);
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var point in points)
        {
            corners.Add(Place(point));
            var sized = SceneObject.Turn(point, angle) * scale;
            (low, high) = (Vector2.Min(low, sized), Vector2.Max(high, sized));
        }
        // Written so that a size that is no number is absent too.
        if (
            points.Length < 3
            || !(high.X - low.X > Thinnest && high.Y - low.Y > Thinnest && Math.Abs(corners.GetSignedArea()) > Thinnest * Thinnest)
        )
            return;
        corners.ForceCounterClockWise();
        if (corners.Count <= MostCorners && corners.IsConvex())
            Shapes.Add(new PolygonShape(corners, 1));
        else
            foreach (var piece in Triangulate.ConvexPartition(corners, TriangulationAlgorithm.Bayazit))
                Shapes.Add(new PolygonShape(piece, 1));
    }

    private Vector2 Place(Vector2 point) => position + SceneObject.Turn((at + SceneObject.Turn(point, angle)) * scale, rotation);
}
