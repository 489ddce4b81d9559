using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Shows where the match will be fought. Arrows step through the arenas, a press on the picture shows all of them, and a switch decides whether the random choice may draw this one.</summary>
public sealed class ArenaChooser : Component
{
    public const int RandomArena = -1;

    /// <summary>Seconds for which the random choice shows each of its arenas.</summary>
    private const float Glance = 1.6f;

    private readonly Menu menu;
    private readonly WorldView picture = new();
    private readonly Label nameLabel = new("", Words(30) with { Align = Align.Left });
    private readonly Label drawLabel = new("", Words(21) with { Align = Align.Left });
    private readonly SceneObject dice,
        drawSwitch;
    private readonly Toggle drawToggle;
    private int shown;

    public ArenaChooser(Menu menu)
    {
        this.menu = menu;
        Board = new(menu, Choose);
        var frame = new Slab(Hue.Purple);
        _ = new SceneObject("Arena")
        {
            this,
            new Place { Size = new(496, 352) },
            frame,
            frame.Content(
                new SceneObject("Picture")
                {
                    new Place
                    {
                        AnchorMin = new(0, 1),
                        AnchorMax = Vector2.One,
                        Pivot = Anchor.Top,
                        At = new(0, -4),
                        Size = new(-8, 256),
                    },
                    Click(() => Board.Show(Own.ArenaNumber)),
                    new Pane(8),
                    new SceneObject("Map") { Place.Fill(4), picture },
                    Picture("icon-dice", 110, 110).As(out dice),
                    Picture("icon-blocks", 54, 54).At(Anchor.TopRight, -6, -6),
                },
                new SceneObject("Name") { Place.Fixed(Anchor.BottomLeft, 14, 29, 340, 36), nameLabel },
                new SceneObject("Draw") { Place.Fixed(Anchor.BottomLeft, 14, 3, 340, 28), drawLabel },
                Across(4, Picture("icon-dice", 46, 46), Switch(SetInDraw).As(out drawToggle))
                    .At(Anchor.BottomRight, -10, 10)
                    .As(out drawSwitch)
            ),
            RepeatingButton.Arrow(menu, -1, ShowPrevious),
            RepeatingButton.Arrow(menu, 1, ShowNext),
        };
    }

    /// <summary>Lies over the whole page.</summary>
    public ArenaBoard Board { get; }

    private static LocalProfile Own => LocalProfile.Instance;

    public static string NameOf(int arena) => Arenas.Find(arena)?.Title.ToUpperInvariant() ?? Texts.RandomArena;

    public void ShowPrevious() => Step(-1);

    public void ShowNext() => Step(1);

    /// <summary>Shows the chosen arena.</summary>
    public void ShowChosen()
    {
        var random = Own.ArenaNumber == RandomArena;
        dice.Active = random;
        drawSwitch.Active = Own.ArenaNumber >= 0 && Own.ArenaNumber < Arenas.FirstOwn;
        nameLabel.Text = NameOf(Own.ArenaNumber);
        if (!random)
            drawToggle.On = menu.Unlocks.InDraw(Own.ArenaNumber);
        ShowDraw();
        Show(random ? RandomArenas.Of(Own)[0] : Arenas.Find(Own.ArenaNumber)!);
    }

    protected override void OnStart() => Repeat(Riffle, Glance, Glance);

    private void Step(int way) => Choose(RepeatingButton.Beside([RandomArena, .. Arenas.Numbers], Own.ArenaNumber, way));

    private void Choose(int arena)
    {
        Own.ArenaNumber = arena;
        ShowChosen();
    }

    private void SetInDraw(bool on)
    {
        if (menu.Unlocks.InDraw(Own.ArenaNumber) == on)
            return;
        menu.Unlocks.RandomArenas.Put(Own.ArenaNumber, on);
        ShowDraw();
    }

    private void ShowDraw() =>
        drawLabel.Text =
            Own.ArenaNumber == RandomArena ? Texts.Surprise
            : menu.Unlocks.InDraw(Own.ArenaNumber) ? Texts.InDraw
            : Texts.OutOfDraw;

    /// <summary>The random choice shows one after the other what it draws from.</summary>
    private void Riffle()
    {
        if (Own.ArenaNumber != RandomArena)
            return;
        var drawn = RandomArenas.Of(Own);
        Show(drawn[++shown % drawn.Count]);
    }

    private void Show(ArenaPlan arena) => picture.Show(() => ArenaPicture.Of(arena));
}
