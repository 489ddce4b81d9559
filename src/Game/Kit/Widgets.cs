using Brivo.Sound;

namespace Brivo.Kit;

/// <summary>The parts of which this game's pages are written: each call makes one, ready to stand in a tree.</summary>
public static class Widgets
{
    /// <summary>Outlined letters, as on buttons and titles.</summary>
    public static Lettering Words(float size) => new(size, Color.White) { Outline = 0.11f };

    /// <summary>Letters without an outline, for reading.</summary>
    public static Lettering Plain(float size) => new(size, Color.White) { Weight = Weight.Bold };

    /// <summary>Seconds that a text stands which goes away by itself: time enough for slow readers.</summary>
    public static float ReadingTime(string text) => Math.Max(2.5f, text.Length / 12f);

    public static SceneObject Text(string text, Lettering lettering) =>
        new("Text")
        {
            new Place(),
            new Label(text, lettering) { Fits = true },
        };

    /// <summary>A paragraph of some width that takes the height it needs.</summary>
    public static SceneObject Text(string text, Lettering lettering, float width) =>
        new("Text")
        {
            new Place(width, 0),
            new Label(text, lettering) { Wraps = true, Fits = true },
        };

    public static SceneObject Picture(string drawing, float width, float height) =>
        new(drawing) { new Place(width, height), new Image(drawing) };

    /// <summary>The large button: a picture on the left where there is one, and words.</summary>
    public static SceneObject Button(Hue hue, string text, string? icon = null, Action? click = null) =>
        Block(new Slab(hue), 328, 112, text, 28, icon, click);

    /// <summary>A square button: words, and over them a picture as large as the room there.</summary>
    public static SceneObject Tile(Hue hue, string text, string icon, Action? click = null)
    {
        var slab = new Slab(hue);
        return new(text)
        {
            new Place(215, 156),
            Click(click),
            slab,
            slab.Content(
                new SceneObject("Picture")
                {
                    new Place(),
                    new Image(icon) { KeepsShape = true },
                }.Within(0, 39, 0, 3),
                new SceneObject("Text") { Place.Fixed(Anchor.Bottom, 0, 6, 192, 34), new Label(text, Words(25)) }
            ),
        };
    }

    /// <summary>A button for panels and rows.</summary>
    public static SceneObject SmallButton(Hue hue, string text, Action? click = null) =>
        Block(new Slab(hue, 16, 0.6f), 190, 64, text, 22, null, click);

    /// <summary>A round button with a picture.</summary>
    public static SceneObject RoundButton(string icon, Action? click = null, Hue? hue = null, float width = 62)
    {
        var size = width * 40 / 62;
        return new(icon)
        {
            new Place(width, width + 5),
            Click(click),
            new Disc(hue ?? Hue.Purple),
            new SceneObject("Icon") { Place.Fixed(Anchor.Top, 0, (size - width) / 2, size, size), new Image(icon) },
        };
    }

    public static SceneObject Slider(Action<float>? change = null, float max = 1)
    {
        var slider = new Slider { Max = max };
        return new("Slider") { new Place(300, 46), HeardBy(slider, slider.Changed, change), new SliderFace(Hue.Blue) };
    }

    public static SceneObject Switch(Action<bool>? change = null)
    {
        var toggle = new Toggle();
        toggle.Used.Add(PlayClick);
        return new("Switch") { new Place(84, 46), HeardBy(toggle, toggle.Changed, change), new SwitchFace() };
    }

    /// <summary>A quiet button without a block: one line of a list, a tab.</summary>
    public static SceneObject Line(string text, float width, Action? click = null) =>
        new(text)
        {
            new Place(width, 44),
            Click(click),
            new Highlight(),
            new SceneObject("Text") { new Place(), new Label(text, Words(21) with { Align = Align.Left }) }.Within(15, 0, 10, 0),
        };

    public static SceneObject Choice(Action<int>? change = null, params IEnumerable<string> options)
    {
        var dropdown = new Dropdown
        {
            Panel = () => new("Options") { new Slab(Hue.Night, 16, 0) { Solid = true } },
            Option = text => Line(text, 0),
        };
        dropdown.Add(options);
        dropdown.Used.Add(PlayClick);
        var chosen = new Label(dropdown.Chosen, Words(21) with { Align = Align.Left });
        var face = new ChoiceFace(Hue.Slate, chosen);
        return new("Choice")
        {
            new Place(260, 60),
            HeardBy(dropdown, dropdown.Changed, change),
            face,
            face.Content(new SceneObject("Chosen") { new Place(), chosen }.Within(16, 0, 38, 0)),
        };
    }

    public static SceneObject Field(string hint, Action<string>? enter = null)
    {
        var field = new TextField();
        return new("Field") { new Place(320, 60), HeardBy(field, field.Entered, enter), new FieldFace(hint) };
    }

    /// <summary>A window onto something higher, with a bar at its side.</summary>
    public static SceneObject Scroll(float width, float height, SceneObject content) => Scroll(content).Sized(width, height);

    /// <summary>A window onto something higher, for a page that lets it fill its room.</summary>
    public static SceneObject Scroll(SceneObject content)
    {
        var bar = new Slider { Upright = true, Skipped = true };
        return new("Scroll")
        {
            new Place(),
            new SceneObject("View")
            {
                new Place(),
                new ScrollView { Bar = bar, Overhang = 6 },
                content,
            }.Within(0, 0, 20, 0),
            new SceneObject("Bar")
            {
                new Place
                {
                    AnchorMin = Anchor.BottomRight,
                    AnchorMax = Anchor.TopRight,
                    Pivot = Anchor.Right,
                    Size = new(12, 0),
                },
                bar,
                new ScrollFace(),
            },
        };
    }

    /// <summary>A dark panel that fingers don't reach through.</summary>
    public static SceneObject Panel(float width, float height, params IEnumerable<SceneObject> things) =>
        new("Panel")
        {
            new Place(width, height),
            new Slab(Hue.Night, 28) { Solid = true },
            things,
        };

    /// <summary>A title on a ribbon.</summary>
    public static SceneObject Banner(Hue hue, string title, float width = 420) =>
        new(title)
        {
            new Place(width, 76),
            new Ribbon(hue),
            new SceneObject("Title") { Place.Fill(16), new Label(title, Words(34)) },
        };

    /// <summary>A panel with a banner and a way to close it, over the whole page; closed at first.</summary>
    public static SceneObject PopUp(Hue hue, string title, float width, float height, params IEnumerable<SceneObject> things)
    {
        var shade = new Group { Alpha = 0 };
        var panel = Panel(width, height, things);
        var popUp = new PopUp { Panel = panel, Shade = shade };
        var banner = Banner(hue, title).At(Anchor.Top, 0, 34);
        // It keeps to the panel's width, whatever that becomes. On a narrow one its ends leave room for the cross.
        var place = banner.Need<Place>();
        (place.AnchorMin, place.AnchorMax, place.Size) = (new(0.15f, 1), new(0.85f, 1), new(Math.Min(0, 0.3f * width - 166), place.Size.Y));
        panel.Add(banner);
        panel.Add(RoundButton("icon-close", popUp.Hide, Hue.Red).At(Anchor.TopRight, 18, 18).Back());
        return new SceneObject(title)
        {
            popUp,
            new Group { Modal = true },
            new SceneObject("Shade")
            {
                shade,
                new Plate(Hue.Ink.Fade(0.72f), 0) { Solid = true },
            },
            panel,
        }.Hidden();
    }

    /// <summary>A line of a panel: what can be set, and the control that sets it.</summary>
    public static SceneObject Setting(string name, SceneObject control) =>
        new(name) { new Place(500, 60), Text(name, Words(24)).At(Anchor.Left), control.At(Anchor.Right) };

    /// <summary>Things side by side.</summary>
    public static SceneObject Across(float gap, params IEnumerable<SceneObject> things) =>
        new("Row")
        {
            new Place(),
            new Row { Gap = gap },
            things,
        };

    /// <summary>Things one below the other.</summary>
    public static SceneObject Down(float gap, params IEnumerable<SceneObject> things) =>
        new("Column")
        {
            new Place(),
            new Column { Gap = gap },
            things,
        };

    /// <summary>Things of one size in so many columns.</summary>
    public static SceneObject Cells(int columns, float width, float height, float gap, params IEnumerable<SceneObject> things) =>
        new("Cells")
        {
            new Place(),
            new Grid(columns, width, height) { Gap = gap },
            things,
        };

    /// <summary>Things of one size, for a page that lays them out by the room that it has.</summary>
    public static SceneObject Cells(float gap) => Cells(1, 0, 0, gap);

    /// <summary>A button that can be heard.</summary>
    internal static Button Click(Action? click)
    {
        var button = new Button();
        button.Clicked.Add(PlayClick);
        if (click != null)
            button.Clicked.Add(click);
        return button;
    }

    private static SceneObject Block(Slab slab, float width, float height, string text, float size, string? icon, Action? click)
    {
        var words = new SceneObject("Text") { new Place(), new Label(text, Words(size)) }.Within(icon == null ? 10 : 74, 0, 10, 0);
        return new(text)
        {
            new Place(width, height),
            Click(click),
            slab,
            icon == null ? slab.Content(words) : slab.Content(Sign(icon), words),
        };
    }

    /// <summary>The picture on a block, smaller where that is low.</summary>
    private static SceneObject Sign(string icon) =>
        new(icon)
        {
            new Place
            {
                AnchorMin = Anchor.BottomLeft,
                AnchorMax = Anchor.TopLeft,
                Pivot = Anchor.Left,
                At = new(12, 0),
                Size = new(64, -8),
            },
            new Image(icon) { KeepsShape = true },
        };

    private static void PlayClick() => SoundEffects.Play(CommonSounds.Click);

    private static Control HeardBy<T>(Control control, Signal<T> signal, Action<T>? listener)
    {
        if (listener != null)
            signal.Add(listener);
        return control;
    }
}
