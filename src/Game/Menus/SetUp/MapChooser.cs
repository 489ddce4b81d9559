using Brivo.Arena;
using Brivo.Duel;
using static Brivo.Menus.Kit;

namespace Brivo.Menus;

/// <summary>Shows where the match will be fought. Arrows step through the arenas, and a switch decides whether the random choice may draw this one.</summary>
public sealed class MapChooser : Component
{
    public const int RandomMap = -1;

    /// <summary>Seconds for which the random choice shows each of its arenas.</summary>
    private const float Glance = 0.7f;

    private static readonly int[] Choices = [RandomMap, .. Arenas.Numbers];

    private readonly MenuManager menu;
    private readonly Image map = new("icon-dice");
    private readonly Label mapTxt = new("", Words(26) with { Align = Align.Left });
    private readonly SceneObject dice, mapRandButton;
    private readonly Toggle toggleCheck;
    private int shown;

    public MapChooser(MenuManager menu)
    {
        this.menu = menu;
        var frame = new Slab(Hue.Purple);
        _ = new SceneObject("Arena")
        {
            this, new Place { Size = new(440, 318) }, frame,
            frame.Content(
                new SceneObject("Map") { new Place { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = Anchor.Top, At = new(0, -4), Size = new(-8, 232) }, map },
                Picture("icon-dice", 110, 110).At(Anchor.Top, 0, -66).As(out dice),
                new SceneObject("Name") { Place.Fixed(Anchor.BottomLeft, 18, 8, 258, 46), mapTxt },
                Across(8, Picture("icon-dice", 40, 40), Switch(setRandMap).As(out toggleCheck)).At(Anchor.BottomRight, -10, 8).As(out mapRandButton)),
            Arrow("icon-previous", mapMinus).At(Anchor.Left, -46, 24),
            Arrow("icon-next", mapPlus).At(Anchor.Right, 46, 24),
        };
    }

    private static GameManager Game => GameManager.instance;

    public void mapMinus() => Step(-1);

    public void mapPlus() => Step(1);

    /// <summary>Shows the chosen arena.</summary>
    public void SetMap()
    {
        var random = Game.map == RandomMap;
        dice.Active = random;
        mapRandButton.Active = !random;
        mapTxt.Text = random ? Texts.RandomArena : Arenas.Find(Game.map)!.Name.ToUpperInvariant();
        map.Drawing = ArenaPicture.Of(random ? ArenaDraw.InDraw(World)[0] : Game.map);
        if (!random)
            toggleCheck.On = menu.unlocks.Maps[Game.map];
    }

    protected override void OnStart() => Repeat(Riffle, Glance, Glance);

    private void Step(int way)
    {
        menu.Play(MenuSounds.ButtonPress7, 0.5f);
        Game.map = Choices[(Array.IndexOf(Choices, Game.map) + way + Choices.Length) % Choices.Length];
        SetMap();
    }

    private void setRandMap(bool on)
    {
        if (menu.unlocks.Maps[Game.map] == on)
            return;
        menu.Play(CommonSounds.Click, 0.4f);
        menu.Say(on ? Texts.InDraw(mapTxt.Text) : Texts.OutOfDraw(mapTxt.Text));
        menu.unlocks.Maps[Game.map] = on;
        menu.unlocks.Maps.Save();
    }

    /// <summary>The random choice shows one after the other what it draws from.</summary>
    private void Riffle()
    {
        if (Game.map != RandomMap)
            return;
        var drawn = ArenaDraw.InDraw(World);
        map.Drawing = ArenaPicture.Of(drawn[++shown % drawn.Count]);
    }

    private static SceneObject Arrow(string icon, Action step)
    {
        var button = RoundButton(icon);
        button.Add(new switchMaps(step));
        return button;
    }
}
