namespace Brivo.Runtime;

// Its part in FrameInterpolation: where it is shown between two frames.
public sealed partial class SceneObject
{
    /// <summary>Further than this in one frame, an object was put elsewhere and did not travel.</summary>
    private const float LongestWay = 5;

    private Snapshot before;
    private Snapshot now;

    internal static bool HasTravelled(Vector2 before, Vector2 now) => Vector2.DistanceSquared(before, now) < LongestWay * LongestWay;

    internal void Remember(long frame)
    {
        before = new Snapshot(frame, Parent, driven, position, rotation, scale);
        for (var i = 0; i < children.Count; i++)
            children[i].Remember(frame);
    }

    internal void ShowBetween(long frame, float share)
    {
        now = new Snapshot(frame, Parent, driven, position, rotation, scale);
        if (before.Frame == frame - 1 && before.Parent == Parent && before.Driven == driven && HasTravelled(before.Position, position))
        {
            position = Vector2.Lerp(before.Position, position, share);
            rotation = before.Rotation + MathF.IEEERemainder(rotation - before.Rotation, 360) * share;
            if (before.Scale.X * scale.X > 0 && before.Scale.Y * scale.Y > 0)
                scale = Vector2.Lerp(before.Scale, scale, share);
        }
        for (var i = 0; i < children.Count; i++)
            children[i].ShowBetween(frame, share);
    }

    internal void ShowNow()
    {
        (position, rotation, scale) = (now.Position, now.Rotation, now.Scale);
        for (var i = 0; i < children.Count; i++)
            children[i].ShowNow();
    }

    private readonly record struct Snapshot(long Frame, SceneObject? Parent, bool Driven, Vector2 Position, float Rotation, Vector2 Scale);
}
