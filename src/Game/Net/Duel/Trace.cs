namespace Brivo.Net;

/// <summary>Where a body was seen in the last steps, and how much room it took there.</summary>
/// <param name="pace">Units a step that it doesn't exceed for long.</param>
/// <param name="lead">Units by which it may be ahead of that: after a stall it is seen elsewhere at once.</param>
internal sealed class Trace(Body body, float pace, float lead)
{
    /// <summary>Seconds in a step of the fight.</summary>
    public const double Step = 0.02;

    private const int StepsRemembered = 50;

    /// <summary>Steps for which something may be on its way after it was seen here.</summary>
    private const int StepsOnTheWay = 20;

    /// <summary>Steps by which it may have been there sooner or later than it seems here.</summary>
    private const int Blur = 8;

    /// <summary>Units a step that are no way any more: it was put elsewhere.</summary>
    private const float Leap = 5;

    private readonly Collider[] colliders = [.. body.Object.GetAllBelow<Collider>(withInactive: true).Where(part => part.Body == body)];
    private readonly (Vector2 Low, Vector2 High)[] boxes = new (Vector2, Vector2)[StepsRemembered];
    private int count;
    private long lastFrame = -1;
    private float ahead;
    private float firstSpeed;

    /// <summary>Where, and in which step, it has last turned up without having gone there.</summary>
    private (Vector2 At, int Step) leap;

    /// <summary>How often it has done so, and no portal explains it.</summary>
    private int leaps;

    /// <summary>The step in which the first of these leaps ended.</summary>
    private int firstLeap;

    /// <summary>Where, and in which step, portals have taken it, as long as that explains no leap.</summary>
    private readonly List<(Vector2 At, int Step)> exits = [];

    /// <summary>Steps since its last leap; 0 if there was none that no portal explains.</summary>
    public int StepsOutOfNowhere => leaps > 0 ? count - leap.Step + 1 : 0;

    /// <summary>Units a second with which it has just been sent out, though it may not have moved here yet; 0 later on.</summary>
    public float FirstSpeed => count < StepsOnTheWay ? firstSpeed : 0;

    /// <summary>In units a second, in the fastest of the last steps.</summary>
    public float Speed
    {
        get
        {
            var furthest = 0f;
            for (var i = Math.Max(1, count - StepsOnTheWay); i < count; i++)
                furthest = Math.Max(furthest, IsLeap(i) ? 0 : Way(i));
            return furthest / (float)Step;
        }
    }

    /// <summary>It is sent out, and was nowhere before.</summary>
    /// <param name="speed">In units a second.</param>
    public void Begin(Vector2 at, float speed)
    {
        (boxes[0], count, lastFrame, ahead, leaps, firstSpeed) = ((at, at), 1, -1, 0, 0, speed);
        exits.Clear();
    }

    /// <summary>Notes where it is in this step, once.</summary>
    public void Add()
    {
        if (lastFrame == body.World.Time.Frame)
            return;
        lastFrame = body.World.Time.Frame;
        var box = (Low: body.Position, High: body.Position);
        foreach (var collider in colliders)
            if (collider.Running)
                box = Around(box, collider.Bounds);
        boxes[count++ % StepsRemembered] = box;
        ahead = Math.Max(0, ahead + (count > 1 ? Way(count - 1) : 0) - pace);
        if (ahead <= lead)
            return;
        if (leaps == 0)
            firstLeap = count - 1;
        (ahead, leap, leaps) = (0, (Middle(count - 1), count), leaps + 1);
        Explain();
    }

    /// <summary>A portal takes it there. That may be told before it is seen, or after it.</summary>
    public void Expect(Vector2 there)
    {
        exits.RemoveAll(exit => exit.Step < count - StepsRemembered || exit.At == there);
        exits.Add((there, count));
        Explain();
    }

    /// <summary>However it has got there, there it is.</summary>
    public void Pardon() => leaps = 0;

    /// <summary>It is in somebody's hand: it has got there as he has.</summary>
    public void Follow(Trace holder) => (leaps, leap) = (holder.leaps, (holder.leap.At, count));

    /// <summary>Around all of it at about a moment.</summary>
    /// <param name="ago">In seconds.</param>
    public (Vector2 Low, Vector2 High) Around(double ago) => Box(End(ago) - 2 * Blur, End(ago));

    /// <summary>How far it was from there at about a moment.</summary>
    /// <inheritdoc cref="Around(double)"/>
    public float Apart((Vector2 Low, Vector2 High) there, double ago) => Apart(there, End(ago) - 2 * Blur, End(ago));

    /// <summary>How far it has been from there of late; endlessly if it was never in play. Where it has leapt to doesn't count until a portal explains it.</summary>
    public float ApartOfLate(Vector2 there) => Apart((there, there), count - StepsOnTheWay, leaps > 0 ? firstLeap : count);

    public static float Apart((Vector2 Low, Vector2 High) one, (Vector2 Low, Vector2 High) other) =>
        Vector2.Max(Vector2.Zero, Vector2.Max(one.Low - other.High, other.Low - one.High)).Length();

    /// <summary>Whatever was put elsewhere was nowhere in between.</summary>
    private float Apart((Vector2 Low, Vector2 High) there, int first, int end)
    {
        var nearest = float.PositiveInfinity;
        for (var i = first = Math.Max(0, first); i < end; i++)
            if (i + 1 == end || IsLeap(i + 1))
            {
                nearest = Math.Min(nearest, Apart(Box(first, i + 1), there));
                first = i + 1;
            }
        return nearest;
    }

    private void Explain()
    {
        var way =
            leaps == 0 ? -1 : exits.FindIndex(exit => Vector2.Distance(exit.At, leap.At) < Leap && exit.Step > leap.Step - StepsRemembered);
        if (way < 0)
            return;
        exits.RemoveAt(way);
        leaps--;
    }

    private int End(double ago) => count - (int)Math.Clamp(ago / Step - Blur, 0, Math.Max(0, Math.Min(count, StepsRemembered) - 2 * Blur));

    private (Vector2 Low, Vector2 High) Box(int first, int end)
    {
        var box = (Low: new Vector2(float.PositiveInfinity), High: new Vector2(float.NegativeInfinity));
        for (var i = Math.Max(0, first); i < end; i++)
            box = Around(box, boxes[i % StepsRemembered]);
        return box;
    }

    private bool IsLeap(int step) => Way(step) > Leap;

    /// <summary>How far it went to where it was in a step.</summary>
    private float Way(int step) => Vector2.Distance(Middle(step), Middle(step - 1));

    private Vector2 Middle(int step) => (boxes[step % StepsRemembered].Low + boxes[step % StepsRemembered].High) / 2;

    private static (Vector2 Low, Vector2 High) Around((Vector2 Low, Vector2 High) one, (Vector2 Low, Vector2 High) other) =>
        (Vector2.Min(one.Low, other.Low), Vector2.Max(one.High, other.High));
}
