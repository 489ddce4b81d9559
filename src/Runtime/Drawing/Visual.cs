namespace Brivo.Runtime;

/// <summary>Something that cameras see. Drawn by layer, then order, then depth (the nearer, smaller one later), then age.</summary>
public abstract class Visual : Component, IComparable<Visual>
{
    /// <summary>Coarse order: sky −10, world 0, effects 10, marks over everything 20.</summary>
    public int SortLayer { get; set; }

    public int Order { get; set; }

    /// <summary>Multiplies every colour; its alpha fades.</summary>
    public Color Tint { get; set; } = Color.White;

    public float Alpha
    {
        get => Tint.A / 255f;
        set => Tint = new Color(Tint.R, Tint.G, Tint.B, (byte)(Math.Clamp(value, 0, 1) * 255));
    }

    /// <summary>The camera has it in its view.</summary>
    public bool InView => World.Stage.Camera is { } camera && camera.View.Touches(Bounds);

    /// <summary>An area of the world that holds all of it.</summary>
    public abstract Area Bounds { get; }

    /// <summary>Paints it in measures of the world.</summary>
    protected internal abstract void Paint(Painter painter);

    protected internal override void OnEnable() => World.Stage.Add(this);

    protected internal override void OnDisable() => World.Stage.Remove(this);

    public int CompareTo(Visual? other)
    {
        if (other == null)
            return 1;
        if (SortLayer != other.SortLayer)
            return SortLayer.CompareTo(other.SortLayer);
        if (Order != other.Order)
            return Order.CompareTo(other.Order);
        var (depth, otherDepth) = (Object.Depth, other.Object.Depth);
        return depth != otherDepth ? otherDepth.CompareTo(depth) : Serial.CompareTo(other.Serial);
    }
}
