namespace Brivo.Runtime;

/// <summary>What a moving object leaves behind it for a moment: a line along its way, or all that an edge of it sweeps.</summary>
public sealed class Trail : Visual
{
    private const int MostMarks = 64,
        PointsPerMark = 4;

    /// <summary>An edge that sweeps less is the paler for it: what hardly moves would else be crossed by a hairline.</summary>
    private const float FullSweep = 0.5f;

    private readonly List<Mark> marks = [];

    /// <summary>Where the object was at the newest mark.</summary>
    private Vector2 reached;

    /// <summary>Seconds that a point of it stays.</summary>
    public float Life { get; set; } = 0.3f;

    public float StartWidth { get; set; } = 0.5f;

    public float EndWidth { get; set; }

    /// <summary>From the object to the tail.</summary>
    public Gradient Colours { get; set; } = new((0, Color.White), (1, Color.Transparent));

    /// <summary>Off, what is there fades and nothing new comes.</summary>
    public bool Emitting { get; set; } = true;

    /// <summary>Where on the object it begins, in the object's own units.</summary>
    public Vector2 At { get; set; }

    /// <summary>The other end of an edge that sweeps, such as a blade's foot when <see cref="At"/> is its tip. The widths mean nothing then.</summary>
    public Vector2? Edge { get; set; }

    public override Area Bounds
    {
        get
        {
            Span<Vector2> places = stackalloc Vector2[marks.Count * 2];
            for (var i = 0; i < marks.Count; i++)
                (places[2 * i], places[2 * i + 1]) = (marks[i].Place, marks[i].Edge);
            return Area.Around(places).Grow(Math.Max(StartWidth, EndWidth) / 2);
        }
    }

    public void Clear() => marks.Clear();

    protected internal override void OnEnable()
    {
        marks.Clear();
        base.OnEnable();
    }

    protected internal override void OnLateFrame()
    {
        var now = World.Time.Now;
        var old = 0;
        while (old < marks.Count && (now - marks[old].Time > Life || marks.Count - old >= MostMarks))
            old++;
        marks.RemoveRange(0, old);
        if (!Emitting || World.Time.Delta <= 0)
            return;
        // Nothing is drawn along a way that nobody went.
        if (!SceneObject.HasTravelled(reached, Object.Position))
            marks.Clear();
        reached = Object.Position;
        var mark = new Mark(now, Object.ToWorld(At), Object.ToWorld(Edge ?? At));
        // Points closer together than the line is wide would fold it.
        if (marks.Count > 1 && Edge == null && Vector2.DistanceSquared(mark.Place, marks[^2].Place) < StartWidth * StartWidth / 16)
            marks[^1] = mark;
        else
            marks.Add(mark);
    }

    protected internal override void Paint(Painter painter)
    {
        if (marks.Count < 2)
            return;
        // Only this picture may show it on its way there: the curve would have a bend from then on.
        var newest = marks[^1];
        if (Emitting)
            marks[^1] = newest with { Place = Object.ToWorld(At), Edge = Object.ToWorld(Edge ?? At) };
        Span<Vector2> places = stackalloc Vector2[(marks.Count - 1) * PointsPerMark + 1];
        Span<Vector2> edges = stackalloc Vector2[places.Length];
        Span<(float Width, Color Colour)> looks = stackalloc (float, Color)[places.Length];
        // One that has just begun is short, but ends as thin and pale as any.
        var oldest = Math.Min(Life, World.Time.Now - marks[0].Time);
        var strength = Edge == null ? 1 : MathF.Pow(Swept() / FullSweep, 2);
        for (var i = 0; i < places.Length; i++)
        {
            var (place, edge, age) = Between(i / PointsPerMark, i % PointsPerMark / (float)PointsPerMark, oldest);
            places[i] = place;
            edges[i] = Vector2.Lerp(edge, place, age);
            looks[i] = (StartWidth + (EndWidth - StartWidth) * age, Colours.At(age).Times(Tint).Fade(strength));
        }
        if (Edge == null)
            painter.Ribbon(places, looks, roundEnds: false);
        else
            painter.Band(places, edges, looks);
        marks[^1] = newest;
    }

    /// <summary>How far either end of the edge has come at most.</summary>
    private float Swept()
    {
        var (now, far) = (marks[^1], 0f);
        foreach (var mark in marks)
            far = Math.Max(far, Math.Max(Vector2.Distance(mark.Place, now.Place), Vector2.Distance(mark.Edge, now.Edge)));
        return far;
    }

    /// <summary>A place on the smooth curve through the marks, counted from the newest, and its age from 0 to 1 for the oldest.</summary>
    private (Vector2 Place, Vector2 Edge, float Age) Between(int mark, float share, double oldest)
    {
        var (before, from, to, after) = (Mark(mark - 1), Mark(mark), Mark(mark + 1), Mark(mark + 2));
        var age = (World.Time.Now - from.Time) * (1 - share) + (World.Time.Now - to.Time) * share;
        return (
            Vector2.CatmullRom(before.Place, from.Place, to.Place, after.Place, share),
            Vector2.CatmullRom(before.Edge, from.Edge, to.Edge, after.Edge, share),
            (float)Math.Clamp(age / oldest, 0, 1)
        );

        Mark Mark(int number) => marks[Math.Clamp(marks.Count - 1 - number, 0, marks.Count - 1)];
    }

    private readonly record struct Mark(double Time, Vector2 Place, Vector2 Edge);
}
