using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>All clothes, beside the fighter who tries them on: a list each for the head, the upper and the lower body, and two for colours and weapons. What is only tried on comes off when the wardrobe is closed.</summary>
public sealed class WardrobeBoard : Component
{
    private const int WeaponTab = 4;

    /// <summary>From the middle, away from the fighter.</summary>
    private const float Aside = 232;

    /// <summary>How much larger it is in a high and narrow window.</summary>
    private const float TallScale = 1.5f;

    /// <summary>What it leaves of the page's height to the buttons on the ground.</summary>
    private const float FreeHeight = 182;

    /// <summary>What it leaves of a high and narrow page: there the fighter stands below it, too, and the page's title over it.</summary>
    private const float FreeInTall = 1176;

    private const float CardWidth = 134;

    /// <summary>At least: what is lower shows clothes too small.</summary>
    private const float CardHeight = 126;
    private const float CardGap = 9;

    /// <summary>How much higher than wide a large card is at most.</summary>
    private const float Longest = 1.5f;

    /// <summary>Of the line on what a weapon does, over the buttons.</summary>
    private const float TrickHeight = 46;

    /// <summary>Beside the cards: the scroll bar and the board's edges.</summary>
    private const float SideWidth = 78;

    /// <summary>Over the cards: the tabs.</summary>
    private const float HeadHeight = 84;

    /// <summary>Under the cards: the buttons.</summary>
    private const float FootHeight = 84;

    private readonly SetUpPage page;
    private readonly SceneObject board,
        cells,
        wear;
    private readonly ScrollView view;
    private readonly SceneObject[] tabs;
    private readonly Label title = new("", Words(30)),
        trick = new("", Plain(22)),
        wearLabel;
    private IReadOnlyList<SceneObject> cards = [];
    private Rack[] racks = [];
    private int slot,
        tab;

    /// <summary>Whoever plays with keys goes back there.</summary>
    private Control? before;
    private Fitting tried = new(new(Outfit.Ink), 0);

    public WardrobeBoard(SetUpPage page)
    {
        this.page = page;
        tabs = [.. Rack.Titles.Select((text, number) => SmallButton(Hue.Purple, text, () => Turn(number)))];
        // One size for all: what is long takes two lines.
        foreach (var label in tabs.Select(static tab => tab.GetBelow<Label>()!))
            (label.Lettering, label.Wraps) = (Words(18), true);
        _ = new SceneObject("Wardrobe")
        {
            this,
            Place.Fill(),
            Panel(
                    0,
                    0,
                    Across(CardGap, tabs).At(Anchor.TopLeft, 30, -11),
                    Scroll(Cells(CardGap).As(out cells)).Within(30, FootHeight, 14, HeadHeight).As(out view),
                    new SceneObject("Trick") { Place.Fixed(Anchor.Bottom, 0, FootHeight, 700, 40), trick },
                    SmallButton(Hue.Blue, WardrobeTexts.Shuffle, Shuffle).Sized(200, 64).At(Anchor.BottomLeft, 28, 12),
                    new SceneObject("Player") { Place.Fixed(Anchor.Bottom, -69, 26, 170, 40), title },
                    SmallButton(Hue.Green, WardrobeTexts.Wear, Use)
                        .Sized(330, 64)
                        .At(Anchor.BottomRight, -36, 12)
                        .As(out wear)
                        .As(out wearLabel),
                    RoundButton("icon-close", Close, Hue.Red, width: 54).At(Anchor.TopRight, 8, 4).Back()
                )
                .As(out board),
        }.Hidden();
    }

    public bool IsOpen => Object.Active;

    /// <summary>The card of what he has on, or the first.</summary>
    private SceneObject CardOn =>
        racks[tab].Items.Zip(cards).FirstOrDefault(one => one.First.Number == racks[tab].On(tried)).Second ?? cards[0];

    private PlayerChoices Player => page.Choices.Players[slot];

    /// <summary>How large it is in this window.</summary>
    private float Scale => World.Pages.Tall ? TallScale : 1;

    /// <summary>The open list has so little in it that it fills one row with large cards.</summary>
    private bool HasFew => racks[tab].Items.Count <= tabs.Length;

    /// <summary>Opens it for a player.</summary>
    public void Show(int player, bool atWeapons = false)
    {
        // What the one before has tried on stays on him.
        Use();
        (slot, before) = (player, World.Pages.Selected);
        Object.Active = true;
        title.Text = Texts.Player(slot);
        title.Lettering = title.Lettering with { Colour = TeamColour.Bright[Player.Team] };
        // The other would stand behind it.
        page.Menu.Scenery.Cast = [slot];
        racks = Rack.All(page.Choices, Player.Team);
        tried = new(Player);
        page.Menu.Scenery.TriedOn = (slot, tried);
        Turn(atWeapons ? WeaponTab : 0);
        World.Pages.Lead(CardOn.Get<Control>());
        board.LocalScale = new(0.8f);
        board.ScaleTo(Scale, 0.25f).Ease(Ease.OutBack);
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        World.Pages.Lead(before);
        Object.Active = false;
        page.Menu.Scenery.Cast = [0, 1];
        page.Menu.Play(MenuSounds.Back);
        if (tried != new Fitting(Player))
            page.Menu.Say(WardrobeTexts.TakenOff);
    }

    /// <summary>All that is tried on is the fighter's.</summary>
    public void Use()
    {
        if (!IsOpen || tried == new Fitting(Player))
            return;
        (Player.Outfit, Player.Weapon) = (tried.Outfit, tried.Weapon);
        page.Choices.Save();
        page.Menu.Play(MenuSounds.Wear);
        Mark();
    }

    protected override void OnDisable() => page.Menu.Scenery.TriedOn = null;

    protected override void OnFrame()
    {
        if (!World.Pages.AreResized)
            return;
        board.LocalScale = new(Scale);
        Fit();
    }

    /// <summary>Stands where whoever is dressed stays in sight.</summary>
    private void Fit()
    {
        var (isTall, size) = (World.Pages.Tall, World.Pages.Size);
        if (isTall)
            board.At(Anchor.Top, 0, -122);
        else
            board.At(Anchor.Top, slot == 0 ? Aside : -Aside, -8);
        var height = (size.Y - (isTall ? FreeInTall : FreeHeight)) / Scale;
        var columns = isTall ? (int)((size.X / Scale - SideWidth) / (CardWidth + CardGap)) : tabs.Length;
        var width = columns * (CardWidth + CardGap) - CardGap;
        board.Sized(width + SideWidth, height);
        foreach (var one in tabs)
            one.Sized((width + CardGap) / tabs.Length - CardGap, 66);
        var (room, items) = (height - HeadHeight - FootHeight, racks[tab].Items);
        // All colours are seen at once.
        var rows = items[0].IsColour ? (items.Count + columns - 1) / columns : (int)((room + CardGap) / (CardHeight + CardGap));
        var grid = cells.Need<Grid>();
        grid.Columns = HasFew ? items.Count : columns;
        var share = (width + CardGap) / grid.Columns - CardGap;
        grid.Cell = new(share, HasFew ? Math.Min(room - TrickHeight, Longest * share) : ItemCard.HeightIn(room, rows, CardGap));
    }

    private void Turn(int list)
    {
        tab = list;
        Fit();
        cards = cells.Refill(racks[tab].Items.Select(Build));
        view.Position = 0;
        view.Reveal(CardOn);
        Mark();
    }

    private SceneObject Build(RackItem item) =>
        item.IsColour
            ? new SceneObject(item.Title) { new Place(), Click(() => Press(item.Number)), item.Picture() }
            : ItemCard.Build(
                item.Picture(),
                item.Title,
                false,
                null,
                () => Press(item.Number),
                margin: HasFew ? 32 : 5,
                letters: HasFew ? 28 : 18.5f
            );

    /// <summary>Tries something on. Pressed again, it is worn.</summary>
    private void Press(int number)
    {
        if (racks[tab].On(tried) == number)
        {
            Use();
            return;
        }
        page.Menu.Play(MenuSounds.TryOn, 0.5f);
        TryOn(racks[tab].Put(tried, number));
    }

    private void Shuffle()
    {
        page.Menu.Play(MenuSounds.TryOn, 0.5f);
        TryOn(tried.With(new Clothes(SkinSet.Random).Drawn(World.EffectRandom)));
        view.Reveal(CardOn);
    }

    private void TryOn(Fitting fitting)
    {
        tried = fitting;
        page.Menu.Scenery.TriedOn = (slot, tried);
        Mark();
        if (tried == new Fitting(Player))
            return;
        // It has to catch the eye: without it, all comes off again.
        wear.LocalScale = new(1.15f);
        wear.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
    }

    /// <summary>Shows what is worn, and what is only tried on.</summary>
    private void Mark()
    {
        for (var one = 0; one < tabs.Length; one++)
            tabs[one].Need<Slab>().Hue = one == tab ? Hue.Amber : Hue.Purple;
        var (rack, worn) = (racks[tab], new Fitting(Player));
        foreach (var (item, card) in rack.Items.Zip(cards))
        {
            var (isOn, isWorn) = (item.Number == rack.On(tried), item.Number == rack.On(worn));
            if (item.IsColour)
            {
                var face = card.Need<PartFace>();
                (face.Chosen, face.RingColour) = (isOn || isWorn, isWorn ? Hue.Green.Face : Hue.Amber.Light);
            }
            else
                card.Need<Slab>().Hue = Framed(
                    item.Rarity,
                    isWorn ? Hue.Green
                        : isOn ? Hue.Amber
                        : Hue.Purple
                );
        }
        trick.Text =
            tab == WeaponTab && Weapon.Find(tried.Weapon) is { } weapon
                ? Texts.LetGo(weapon.Trick, LocalProfile.Instance.HasButtonsAlone && page.Choices.OffersButtons)
                : "";
        wear.Need<Slab>().Hue = tried != worn ? Hue.Green : Hue.Closed;
        wearLabel.Text =
            tried != worn ? WardrobeTexts.Wear
            : tried.Clothes == default ? WardrobeTexts.Choose
            : WardrobeTexts.Worn;
    }

    /// <summary>The rarer a piece is, the more its card's edge shines.</summary>
    private static Hue Framed(Rarity rarity, Hue face)
    {
        var edge = rarity switch
        {
            Rarity.Common => face,
            Rarity.Rare => Hue.Blue,
            Rarity.Epic => Hue.Pink,
            _ => Hue.Amber,
        };
        return new(face.Face, edge.Face, edge.Light);
    }
}
