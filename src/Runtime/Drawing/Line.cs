using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>A line through points, with a width and a colour that run from end to end.</summary>
public sealed class Line : Visual
{
    private readonly List<Vector2> before = [],
        now = [];

    /// <summary>The number under which its points were noted last.</summary>
    private long note;

    public List<Vector2> Points { get; } = [];

    /// <summary>Points are places in the world, not on the object.</summary>
    public bool InWorld { get; set; } = true;

    public float StartWidth { get; set; } = 0.1f;

    public float EndWidth { get; set; } = 0.1f;

    public Color StartColour { get; set; } = Color.White;

    public Color EndColour { get; set; } = Color.White;

    /// <summary>Off, its ends are cut straight where the first and the last point are.</summary>
    public bool RoundEnds { get; set; } = true;

    /// <summary>The width of both ends; the larger, where they differ.</summary>
    public float Width
    {
        get => Math.Max(StartWidth, EndWidth);
        set => StartWidth = EndWidth = value;
    }

    /// <summary>The colour of both ends; that of the start, where they differ.</summary>
    public Color Colour
    {
        get => StartColour;
        set => StartColour = EndColour = value;
    }

    public override Area Bounds
    {
        get
        {
            var bounds = Area.Around(CollectionsMarshal.AsSpan(Points)).Grow(Width / 2);
            if (InWorld)
                return bounds;
            var scale = Object.Scale;
            return Area.Around(Object.ToWorld(bounds.Centre), new Vector2((bounds.Size * scale).Length()));
        }
    }

    protected internal override void Paint(Painter painter)
    {
        Span<(float, Color)> ends = [(StartWidth, StartColour.Times(Tint)), (EndWidth, EndColour.Times(Tint))];
        if (!InWorld)
            painter.Within = PlacementOf(Object);
        painter.Ribbon(CollectionsMarshal.AsSpan(Points), ends, RoundEnds);
        painter.Within = null;
    }

    /// <summary>Its points lie between two frames just as what they hang on does.</summary>
    internal void Remember(long number)
    {
        note = number;
        before.Clear();
        before.AddRange(Points);
    }

    internal void ShowBetween(long number, float share)
    {
        now.Clear();
        now.AddRange(Points);
        if (note != number || before.Count != Points.Count)
            return;
        for (var i = 0; i < Points.Count; i++)
            if (SceneObject.HasTravelled(before[i], Points[i]))
                Points[i] = Vector2.Lerp(before[i], Points[i], share);
    }

    internal void ShowNow()
    {
        Points.Clear();
        Points.AddRange(now);
    }

    private static Placement PlacementOf(SceneObject thing)
    {
        var scale = thing.Scale;
        return new Placement(thing.Position, thing.Right * scale.X, thing.Up * scale.Y, Vector2.Zero);
    }
}
