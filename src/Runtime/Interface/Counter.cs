namespace Brivo.Runtime;

/// <summary>A number on its object's label that counts to its value and never jumps, but for the first.</summary>
public sealed class Counter : Component
{
    /// <summary>Real seconds that a change takes.</summary>
    private const float Seconds = 0.7f;

    private double start;
    private double shown;
    private float passed;

    /// <summary>The number to which it counts.</summary>
    public int Value
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            (start, passed) = (shown, 0);
        }
    }

    /// <summary>The number that can be read now.</summary>
    public int Shown => (int)Math.Round(shown);

    protected internal override void OnStart() => Write(Value);

    protected internal override void OnFrame()
    {
        if (shown == Value)
            return;
        passed += World.Time.RealDelta;
        Write(passed >= Seconds ? Value : start + (Value - start) * Ease.OutCubic.At(passed / Seconds));
    }

    private void Write(double number)
    {
        var before = Shown;
        shown = number;
        if (Shown != before || Object.Need<Label>().Text.Length == 0)
            Object.Need<Label>().Text = Shown.ToString("N0", System.Globalization.CultureInfo.InvariantCulture);
    }
}
