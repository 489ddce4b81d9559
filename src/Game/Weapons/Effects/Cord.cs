using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A tight string between two things. It is gone when one of them is, or when its owner is dead.</summary>
public sealed class Cord : Component
{
    private readonly Line rim = new();
    private readonly Line fibre = new();

    /// <summary>A place on each of the things, in their own units.</summary>
    private (SceneObject Thing, Vector2 At) from,
        to;

    private Fighter? owner;

    public float Width { get; init; } = 0.1f;

    public Color Colour { get; set; } = new(0xf4, 0xe6, 0xc8);

    /// <summary>Whom or what it has caught between its ends, and is bent by; none: it is straight.</summary>
    public SceneObject? Caught { get; set; }

    /// <summary>A string that shows once it is <see cref="Tie">tied</see>.</summary>
    /// <param name="order">In the world: 0 is among weapons, below it behind them.</param>
    public static SceneObject Build(float width = 0.1f, Color? colour = null, int order = -1)
    {
        var cord = new Cord { Width = width };
        cord.Colour = colour ?? cord.Colour;
        cord.rim.Order = cord.fibre.Order = order;
        return new SceneObject("Cord") { cord, cord.rim, cord.fibre }.Hidden();
    }

    /// <summary>Stretches it between two things, each held at a place in its own units.</summary>
    public void Tie(Fighter holder, SceneObject one, Vector2 oneAt, SceneObject other, Vector2 otherAt)
    {
        (owner, from, to, Caught) = (holder, (one, oneAt), (other, otherAt), null);
        Object.Active = true;
        Hang();
    }

    protected override void OnCreate()
    {
        foreach (var (line, width, colour) in new[] { (rim, Width + 0.12f, Lettering.Ink), (fibre, Width, Colour) })
            (line.Width, line.Colour) = (width, colour);
    }

    protected override void OnLateFrame()
    {
        if (owner.Fights() && from.Thing is { ActiveInTree: true } && to.Thing is { ActiveInTree: true })
            Hang();
        else
            Object.Active = false;
    }

    private void Hang()
    {
        foreach (var line in (ReadOnlySpan<Line>)[rim, fibre])
        {
            line.Points.Clear();
            line.Points.Add(from.Thing.ToWorld(from.At));
            if (Caught.IsAlive())
                line.Points.Add(Caught.Position);
            line.Points.Add(to.Thing.ToWorld(to.At));
        }
    }
}
