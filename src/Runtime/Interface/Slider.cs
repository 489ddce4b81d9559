namespace Brivo.Runtime;

/// <summary>A value on a track, set by pulling or by arrow keys.</summary>
public sealed class Slider : Control
{
    private float value;

    public float Min { get; init; }

    public float Max { get; init; } = 1;

    /// <summary>Only whole numbers.</summary>
    public bool Whole { get; init; }

    /// <summary>It grows upwards and not to the right.</summary>
    public bool Upright { get; init; }

    /// <summary>Kept between the ends. Setting it tells the listeners only when it changes.</summary>
    public float Value
    {
        get => value;
        set
        {
            if (!Put(value))
                return;
            Changed.Tell(this.value);
        }
    }

    /// <summary>The value from 0 to 1 along the track.</summary>
    public float Share => Max > Min ? (value - Min) / (Max - Min) : 0;

    public Signal<float> Changed { get; } = new();

    public override bool KeepsDrag => true;

    /// <summary>Shows a value without telling anybody.</summary>
    public void Show(float shown) => Put(shown);

    protected internal override void OnCreate() => Put(value);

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
        var rect = Place.On(Object);
        var own = rect.ToOwn(at) / rect.Size;
        Value = Min + (Max - Min) * Math.Clamp(Upright ? own.Y : own.X, 0, 1);
    }

    private bool Put(float wanted)
    {
        var now = float.IsNaN(wanted) ? Min : Math.Clamp(Whole ? MathF.Round(wanted) : wanted, Min, Math.Max(Min, Max));
        var changed = now != value;
        value = now;
        return changed;
    }
}
