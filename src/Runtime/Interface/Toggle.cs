namespace Brivo.Runtime;

/// <summary>A switch with two positions.</summary>
public sealed class Toggle : Control
{
    /// <summary>Setting it tells the listeners only when it changes.</summary>
    public bool On
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Changed.Tell(value);
        }
    }

    public Signal<bool> Changed { get; } = new();

    private protected override void Release(bool meant)
    {
        if (meant)
            On = !On;
    }
}
