namespace Brivo.Runtime;

/// <summary>What a moving object leaves behind it for a moment.</summary>
public sealed class Trail : Visual
{
    private const int Most = 128;

    private readonly List<(Vector2 Place, double Time)> points = [];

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

    public override Area Bounds
    {
        get
        {
            Span<Vector2> places = stackalloc Vector2[points.Count];
            for (var i = 0; i < places.Length; i++)
                places[i] = points[i].Place;
            return Area.Around(places).Grow(Math.Max(StartWidth, EndWidth) / 2);
        }
    }

    public void Clear() => points.Clear();

    protected internal override void OnEnable()
    {
        points.Clear();
        base.OnEnable();
    }

    protected internal override void OnLateFrame()
    {
        var now = World.Time.Now;
        var old = 0;
        while (old < points.Count && (now - points[old].Time > Life || points.Count - old >= Most))
            old++;
        points.RemoveRange(0, old);
        if (Emitting && World.Time.Delta > 0)
            points.Add((Object.ToWorld(At), now));
    }

    protected internal override void Paint(Painter painter)
    {
        if (points.Count < 2)
            return;
        Span<Vector2> places = stackalloc Vector2[points.Count];
        Span<(float, Color)> stops = stackalloc (float, Color)[points.Count];
        var now = World.Time.Now;
        for (var i = 0; i < places.Length; i++)
        {
            var (place, time) = points[^(i + 1)];
            var age = Math.Clamp((float)(now - time) / Life, 0, 1);
            places[i] = i == 0 && Emitting ? Object.ToWorld(At) : place;
            stops[i] = (StartWidth + (EndWidth - StartWidth) * age, Colours.At(age).Times(Tint));
        }
        painter.Ribbon(places, stops, roundEnds: false);
    }
}
