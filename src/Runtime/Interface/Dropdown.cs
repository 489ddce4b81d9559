namespace Brivo.Runtime;

/// <summary>One choice out of a list that opens when it is pressed.</summary>
public sealed class Dropdown : Control
{
    private readonly List<string> options = [];
    private int value;

    public IReadOnlyList<string> Options => options;

    /// <summary>The number of the chosen option, kept inside the list. Setting it tells the listeners only when it changes.</summary>
    public int Value
    {
        get => value;
        set
        {
            var now = Math.Clamp(value, 0, Math.Max(0, options.Count - 1));
            if (now == this.value)
                return;
            this.value = now;
            Changed.Tell(now);
        }
    }

    public string Chosen => value < options.Count ? options[value] : "";

    public Signal<int> Changed { get; } = new();

    public void Add(params IEnumerable<string> more) => options.AddRange(more);

    /// <summary>Takes all options away and goes back to 0 without telling anybody.</summary>
    public void Clear()
    {
        options.Clear();
        value = 0;
    }
}
