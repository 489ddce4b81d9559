namespace Brivo.Runtime;

/// <summary>The pages of one world from back to front, and what the players' hands do on them.</summary>
public sealed class Pages
{
    private readonly List<Page> shown = [];

    /// <summary>From back to front.</summary>
    public IReadOnlyList<Page> Shown => shown;

    /// <summary>The control under the mouse.</summary>
    public Control? Hovered { get; private set; }

    /// <summary>The control that keys and pads work with; none until one of them is used.</summary>
    public Control? Selected { get; private set; }

    internal void Add(Page page)
    {
        var after = shown.FindIndex(other => other.Order > page.Order);
        shown.Insert(after < 0 ? shown.Count : after, page);
    }

    internal void Remove(Page page) => shown.Remove(page);
}
