namespace Brivo.Runtime;

/// <summary>A value on a track, set by pulling or by arrow keys. With a <see cref="Span"/> it is a scroll bar.</summary>
public sealed class Slider : Control
{
    private float value;

    public float Min { get; init; }

    public float Max { get; init; } = 1;

    /// <summary>Only whole numbers.</summary>
    public bool Whole { get; init; }

    /// <summary>It grows upwards and not to the right.</summary>
    public bool Upright { get; init; }

    /// <summary>Share of the track that the handle covers.</summary>
    public float Span { get; set; }

    /// <summary>Kept between the ends. Setting it tells the listeners only when it changes.</summary>
    public float Value
    {
        get => float.IsNaN(value) ? Min : Math.Clamp(Whole ? MathF.Round(value) : value, Min, Math.Max(Min, Max));
        set
        {
            var before = Value;
            this.value = value;
            if (Value != before)
                Changed.Tell(Value);
        }
    }

    /// <summary>The value from 0 to 1 along the track.</summary>
    public float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

    public Signal<float> Changed { get; } = new();

    public override bool KeepsDrag => true;

    /// <summary>Shows a value without telling anybody.</summary>
    public void Show(float shown) => value = shown;

    internal override bool Nudge(Vector2 direction)
    {
        var along = Upright ? direction.Y : direction.X;
        if (along == 0)
            return false;
        Value += along * (Whole ? 1 : (Max - Min) / 20);
        return true;
    }

    private protected override void Press(Vector2? at)
    {
        if (at is { } point)
            Drag(point);
    }

    private protected override void Drag(Vector2 at)
    {
        var placement = Place.On(Object);
        var own = placement.ToOwn(at) / placement.Size;
        if (Span < 1)
            Value = Min + (Max - Min) * Math.Clamp(((Upright ? own.Y : own.X) - Span / 2) / (1 - Span), 0, 1);
    }
}
