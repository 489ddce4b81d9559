namespace Brivo.Runtime;

/// <summary>A line of text that the player types. It gets the keys when it is touched.</summary>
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
            Caret = now.Length;
            Changed.Tell(now);
        }
    } = "";

    /// <summary>The most characters that it takes.</summary>
    public int Limit { get; set; } = 40;

    /// <summary>How many characters stand before the place where the next one goes.</summary>
    public int Caret { get; private set; }

    public Signal<string> Changed { get; } = new();

    /// <summary>The player has confirmed the text.</summary>
    public Signal<string> Entered { get; } = new();

    internal override bool WantsText => true;

    internal override void Type(string typed)
    {
        foreach (var character in typed)
            if (character == '\r')
            {
                World.Pages.Select(null);
                Entered.Tell(Text);
                return;
            }
            else if (character == '\b')
                Replace(Math.Max(0, Caret - 1), "");
            // Of a letter that takes two characters, half could be deleted, and no file can be named like the rest.
            else if (!char.IsControl(character) && !char.IsSurrogate(character) && Text.Length < Limit)
                Replace(Caret, character.ToString());
    }

    internal override bool Nudge(Vector2 direction)
    {
        Caret = Math.Clamp(Caret + (int)direction.X, 0, Text.Length);
        return direction.X != 0;
    }

    /// <summary>Puts something in place of what stands between there and the caret.</summary>
    private void Replace(int from, string with)
    {
        var rest = Text[Caret..];
        Text = Text[..from] + with + rest;
        Caret = Text.Length - rest.Length;
    }
}
