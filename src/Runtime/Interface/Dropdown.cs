namespace Brivo.Runtime;

/// <summary>One choice out of a list that opens when it is pressed.</summary>
public sealed class Dropdown : Control
{
    /// <summary>More options than this are scrolled.</summary>
    private const int MostSeen = 6;

    /// <summary>Room around the options on their panel.</summary>
    private const float Margin = 8;

    private readonly List<string> options = [];
    private SceneObject? list;

    private int value;

    /// <summary>Builds the panel on which the options lie, without a place.</summary>
    public required Func<SceneObject> Panel { get; init; }

    /// <summary>Builds one option; it must carry a button, and its place must have a size.</summary>
    public required Func<string, SceneObject> Option { get; init; }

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

    public bool IsOpen => list.IsAlive();

    public void Add(params IEnumerable<string> more) => options.AddRange(more);

    /// <summary>Takes all options away and goes back to 0 without telling anybody.</summary>
    public void Clear()
    {
        Close();
        options.Clear();
        value = 0;
    }

    public void Close()
    {
        list?.Destroy();
        list = null;
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Close();
    }

    protected internal override void OnFrame()
    {
        if (IsOpen && World.Pages.AreResized)
            Leave();
    }

    private protected override void Release(bool meant)
    {
        if (meant && options.Count > 0 && !IsOpen)
            Unfold();
    }

    private void Unfold()
    {
        var mine = Place.On(Object);
        var (low, high) = mine.Bounds;
        // The list is as large as the control on which it hangs.
        var (scale, width) = (mine.Up.Length(), mine.Size.X);
        var rows = new SceneObject("Rows") { new Place(), new Column() };
        var height = 0f;
        for (var i = 0; i < options.Count; i++)
        {
            var (row, number) = (Option(options[i]), i);
            var place = row.Need<Place>();
            place.Size = new Vector2(width - 2 * Margin, place.Size.Y);
            height += i < MostSeen ? place.Size.Y : 0;
            row.Need<Button>().Clicked.Add(() => Choose(number));
            rows.Add(row);
        }
        height += 2 * Margin;
        var panel = Panel();
        panel.Add(Place.Fixed(Anchor.BottomLeft, low.X, low.Y >= height * scale ? low.Y - height * scale : high.Y, width, height));
        panel.LocalScale = new(scale);
        var view = new ScrollView();
        panel.Add(new SceneObject("View") { Place.Fill(Margin), view, rows });
        var outside = new Button { IsBack = true, Skipped = true };
        outside.Clicked.Add(Leave);
        list = World.Spawn(
            new SceneObject("Options")
            {
                new Page { Order = (Object.GetAbove<Page>()?.Order ?? 0) + 1 },
                new Group { Modal = true },
                new SceneObject("Outside") { outside },
                panel,
            }
        );
        Layout.Arrange(list);
        view.Reveal(rows.Children[value]);
        if (Selected)
            World.Pages.Select(rows.Children[value].Need<Button>());
    }

    private void Choose(int number)
    {
        Leave();
        Value = number;
    }

    /// <summary>Closes the list; keys that were in it come back.</summary>
    private void Leave()
    {
        World.Pages.Lead(this);
        Close();
    }
}
