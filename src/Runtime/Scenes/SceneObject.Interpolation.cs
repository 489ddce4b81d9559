namespace Brivo.Runtime;

// Its part in FrameInterpolation: where it is shown between two frames.
public sealed partial class SceneObject
{
    /// <summary>Further than this in one frame, an object was put elsewhere and did not travel.</summary>
    private const float LongestWay = 5;

    private Snapshot before;
    private Snapshot now;

    /// <summary>How many of the units that hold for what hangs on it are one of the world's; none: as many as where it hangs itself.</summary>
    internal float? Units { get; set; }

    internal static bool HasTravelled(Vector2 before, Vector2 now, float units = 1) =>
        Vector2.DistanceSquared(before, now) < LongestWay * LongestWay * units * units;

    internal void Remember(long frame)
    {
        before = new Snapshot(frame, Parent, driven, position, rotation, scale);
        for (var i = 0; i < children.Count; i++)
            children[i].Remember(frame);
    }

    /// <param name="turns">What it hangs on is turned by the frame.</param>
    internal void ShowBetween(long frame, float share, bool turns = false, float units = 1)
    {
        now = new Snapshot(frame, Parent, driven, position, rotation, scale);
        if (before.Frame != frame - 1 || before.Parent != Parent || before.Driven != driven)
            before = now;
        turns &= !driven;
        // What moves and turns on something that turns is kept somewhere in the world, as a sign over a head is.
        var isOnItsOwn = turns && before.Position != position && before.Rotation != rotation;
        var (from, to) = isOnItsOwn ? (InWorld(static one => one.before), InWorld(static one => one.now)) : (before, now);
        if (HasTravelled(from.Position, to.Position, units))
        {
            to = to with
            {
                Position = Vector2.Lerp(from.Position, to.Position, share),
                Rotation = from.Rotation + MathF.IEEERemainder(to.Rotation - from.Rotation, 360) * share,
            };
            if (before.Scale.X * scale.X > 0 && before.Scale.Y * scale.Y > 0)
                scale = Vector2.Lerp(before.Scale, scale, share);
        }
        if (isOnItsOwn)
            Put(to.Position, to.Rotation);
        else
            (position, rotation) = (to.Position, to.Rotation);
        turns |= before.Rotation != now.Rotation;
        units = Units ?? units;
        for (var i = 0; i < children.Count; i++)
            children[i].ShowBetween(frame, share, turns, units);
    }

    internal void ShowNow()
    {
        (position, rotation, scale) = (now.Position, now.Rotation, now.Scale);
        for (var i = 0; i < children.Count; i++)
            children[i].ShowNow();
    }

    /// <summary>Its place, turn and scale in the world at one of the two frames.</summary>
    private Snapshot InWorld(Func<SceneObject, Snapshot> at)
    {
        var own = at(this);
        if (Parent == null)
            return own;
        var above = Parent.InWorld(at);
        return own with
        {
            Position = own.Driven ? own.Position : above.Position + Turn(own.Position * above.Scale, above.Rotation),
            Rotation =
                own.Driven ? own.Rotation
                : above.Scale.X * above.Scale.Y < 0 ? above.Rotation - own.Rotation
                : above.Rotation + own.Rotation,
            Scale = above.Scale * own.Scale,
        };
    }

    private readonly record struct Snapshot(long Frame, SceneObject? Parent, bool Driven, Vector2 Position, float Rotation, Vector2 Scale);
}
