namespace Brivo.Runtime;

// Its part in FrameInterpolation: where it is shown between two frames.
public sealed partial class SceneObject
{
    /// <summary>Further than this in one frame, an object was put elsewhere and did not travel.</summary>
    private const float LongestWay = 5;

    private Snapshot before;
    private Snapshot now;

    /// <summary>How long one unit of the world is for what hangs on it, in its own units; none: as long as where it hangs itself.</summary>
    internal float? WorldUnit { get; set; }

    /// <summary>Puts what repeats itself where it looks just the same. That is no travel, so nobody sees it between two frames either.</summary>
    public void JumpUnseen(Vector2 way)
    {
        position += way;
        before = before with { Position = before.Position + way };
        PlaceChanged();
    }

    internal static bool HasTravelled(Vector2 before, Vector2 now, float worldUnit = 1) =>
        Vector2.DistanceSquared(before, now) < LongestWay * LongestWay * worldUnit * worldUnit;

    /// <param name="note">The number under which all places are noted.</param>
    internal void Remember(long note)
    {
        before = new Snapshot(note, Parent, driven, position, rotation, scale);
        for (var i = 0; i < children.Count; i++)
            children[i].Remember(note);
    }

    internal void ShowBetween(long note, float share, float worldUnit = 1)
    {
        now = new Snapshot(note, Parent, driven, position, rotation, scale);
        if (before.Note != note || before.Parent != Parent || before.Driven != driven)
            before = now;
        var shown = Between(before, now, share, worldUnit);
        (position, rotation, scale) = (shown.Position, shown.Rotation, shown.Scale);
        if (Parent != null && !driven && before.Position != now.Position)
        {
            var (from, to) = (InWorld(static one => one.before), InWorld(static one => one.now));
            // What moves less in the world than on what it hangs is kept there, as a sign over a head is.
            if ((to.Position - from.Position).LengthSquared() < ((now.Position - before.Position) * Parent.Scale).LengthSquared())
            {
                shown = Between(from, to, share, worldUnit);
                Put(shown.Position, shown.Rotation);
            }
        }
        worldUnit = WorldUnit ?? worldUnit;
        for (var i = 0; i < children.Count; i++)
            children[i].ShowBetween(note, share, worldUnit);
    }

    internal void ShowNow()
    {
        (position, rotation, scale) = (now.Position, now.Rotation, now.Scale);
        for (var i = 0; i < children.Count; i++)
            children[i].ShowNow();
    }

    private static Snapshot Between(in Snapshot from, in Snapshot to, float share, float worldUnit) =>
        HasTravelled(from.Position, to.Position, worldUnit)
            ? to with
            {
                Position = Vector2.Lerp(from.Position, to.Position, share),
                Rotation = from.Rotation + MathF.IEEERemainder(to.Rotation - from.Rotation, 360) * share,
                Scale =
                    from.Scale.X * to.Scale.X > 0 && from.Scale.Y * to.Scale.Y > 0 ? Vector2.Lerp(from.Scale, to.Scale, share) : to.Scale,
            }
            : to;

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

    private readonly record struct Snapshot(long Note, SceneObject? Parent, bool Driven, Vector2 Position, float Rotation, Vector2 Scale);
}
