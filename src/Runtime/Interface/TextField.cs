namespace Brivo.Runtime;

/// <summary>A line of text that the player types.</summary>
public sealed class TextField : Control
{
    /// <summary>Setting it tells the listeners only when it changes.</summary>
    public string Text
    {
        get;
        set
        {
            var now = value.Length > Limit ? value[..Limit] : value;
            if (field == now)
                return;
            field = now;
            Changed.Tell(now);
        }
    } = "";

    /// <summary>The most characters that it takes.</summary>
    public int Limit { get; init; } = 40;

    public Signal<string> Changed { get; } = new();

    /// <summary>The player has finished the text.</summary>
    public Signal<string> Entered { get; } = new();
}
