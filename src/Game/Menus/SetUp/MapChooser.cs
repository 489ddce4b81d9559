using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Shows where the match will be fought. Arrows step through the arenas, a press on the picture shows all of them, and a switch decides whether the random choice may draw this one.</summary>
public sealed class MapChooser : Component
{
    public const int RandomMap = -1;

    /// <summary>Seconds for which the random choice shows each of its arenas.</summary>
    private const float Glance = 1.6f;

    private readonly MenuManager menu;
    private readonly Vista map = new();
    private readonly Label mapTxt = new("", Words(30) with { Align = Align.Left });
    private readonly Label drawTxt = new("", Words(21) with { Align = Align.Left });
    private readonly SceneObject dice, mapRandButton;
    private readonly Toggle toggleCheck;
    private int shown;

    public MapChooser(MenuManager menu)
    {
        this.menu = menu;
        Board = new(menu, Choose);
        var frame = new Slab(Hue.Purple);
        _ = new SceneObject("Arena")
        {
            this, new Place { Size = new(496, 352) }, frame,
            frame.Content(
                new SceneObject("Picture")
                {
                    new Place { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = Anchor.Top, At = new(0, -4), Size = new(-8, 256) },
                    Click(() => Board.Show(Game.map)), new Pane(8),
                    new SceneObject("Map") { Place.Fill(4), map },
                    Picture("icon-dice", 110, 110).As(out dice),
                    Picture("icon-blocks", 54, 54).At(Anchor.TopRight, -6, -6),
                },
                new SceneObject("Name") { Place.Fixed(Anchor.BottomLeft, 14, 29, 340, 36), mapTxt },
                new SceneObject("Draw") { Place.Fixed(Anchor.BottomLeft, 14, 3, 340, 28), drawTxt },
                Across(4, Picture("icon-dice", 46, 46), Switch(setRandMap).As(out toggleCheck)).At(Anchor.BottomRight, -10, 10).As(out mapRandButton)),
            switchMaps.Arrow(menu, -1, mapMinus),
            switchMaps.Arrow(menu, 1, mapPlus),
        };
    }

    /// <summary>Lies over the whole page.</summary>
    public ArenaBoard Board { get; }

    private static GameManager Game => GameManager.instance;

    public static string NameOf(int arena) => Arenas.Find(arena)?.Title.ToUpperInvariant() ?? Texts.RandomArena;

    public void mapMinus() => Step(-1);

    public void mapPlus() => Step(1);

    /// <summary>Shows the chosen arena.</summary>
    public void SetMap()
    {
        var random = Game.map == RandomMap;
        dice.Active = random;
        mapRandButton.Active = Game.map >= 0 && Game.map < Arenas.FirstOwn;
        mapTxt.Text = NameOf(Game.map);
        if (!random)
            toggleCheck.On = menu.unlocks.InDraw(Game.map);
        ShowDraw();
        Show(random ? ArenaDraw.Of(Game)[0] : Arenas.Find(Game.map)!);
    }

    protected override void OnStart() => Repeat(Riffle, Glance, Glance);

    private void Step(int way) => Choose(switchMaps.Beside([RandomMap, .. Arenas.Numbers], Game.map, way));

    private void Choose(int arena)
    {
        Game.map = arena;
        SetMap();
    }

    private void setRandMap(bool on)
    {
        if (menu.unlocks.InDraw(Game.map) == on)
            return;
        menu.unlocks.Maps.Put(Game.map, on);
        ShowDraw();
    }

    private void ShowDraw() =>
        drawTxt.Text = Game.map == RandomMap ? Texts.Surprise : menu.unlocks.InDraw(Game.map) ? Texts.InDraw : Texts.OutOfDraw;

    /// <summary>The random choice shows one after the other what it draws from.</summary>
    private void Riffle()
    {
        if (Game.map != RandomMap)
            return;
        var drawn = ArenaDraw.Of(Game);
        Show(drawn[++shown % drawn.Count]);
    }

    private void Show(ArenaPlan arena) => map.Show(() => ArenaPicture.Of(arena));
}
