using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Sound;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The board between two fighters, from which a player picks a weapon, a look and colours. What is closed is bought here; the fighter on the hills shows each choice at once.</summary>
public sealed class EquipmentBoard : Component
{
    private const int WeaponTab = 0,
        LookTab = 1,
        ColourTab = 2;

    private const float Width = 736;

    /// <summary>From the page's edges.</summary>
    private const float Margin = 28;

    /// <summary>How much larger it is in a high and narrow window.</summary>
    private const float TallScale = 1.6f;

    /// <summary>What it leaves to the fighters there.</summary>
    private const float RoomBelow = 740;

    /// <summary>Over the cards: whose board it is, and the tabs.</summary>
    private const float HeadHeight = 130;

    private const float LeastCardHeight = 146;
    private const float CardGap = 12;

    /// <summary>Seconds after which a finger that rests on a weapon has asked what it does.</summary>
    private const double Asking = 0.45;

    /// <summary>Gives a weapon that is drawn anew for each match.</summary>
    private const int Random = 0;

    private readonly Menu menu;
    private readonly SceneObject board,
        purse,
        advert,
        cells,
        list;
    private readonly SceneObject[] tabs = new SceneObject[3];
    private readonly Label title = new("", Words(30) with { Align = Align.Left }),
        coins = new("", Words(28) with { Align = Align.Right }),
        trick = new("", Plain(21));
    private readonly ScrollView view;
    private readonly BodyPainter painter;
    private readonly Offer offer = new(Texts.YoursFor);
    private int slot,
        tab,
        coinsShown;

    /// <summary>Whoever plays with keys goes back there.</summary>
    private Control? before;

    /// <summary>The card on which a finger rests, and since when.</summary>
    private (Button? Card, double Since) touched;

    /// <summary>What a finger has asked for last.</summary>
    private Weapon? asked;

    /// <summary>In their order while the board is open: what is bought stays where it was.</summary>
    private EquipmentItem[] weapons = [],
        looks = [];

    public EquipmentBoard(Menu menu)
    {
        this.menu = menu;
        painter = new(Fill);
        _ = new SceneObject("Board")
        {
            this,
            new Group { Modal = true },
            Panel(
                    Width,
                    0,
                    new SceneObject("Player") { Place.Fixed(Anchor.TopLeft, 44, -14, 240, 40), title },
                    Across(6, MoreCoins().As(out advert), Picture("coin", 34, 34), new SceneObject("Coins") { new Place(), coins })
                        .At(Anchor.TopRight, -80, -14)
                        .As(out purse),
                    Across(12, Tab(WeaponTab, Texts.Weapon), Tab(LookTab, Texts.Look), Tab(ColourTab, Texts.Colours))
                        .At(Anchor.Top, 0, -60),
                    Scroll(Cells(4, 155, LeastCardHeight, CardGap).As(out cells)).As(out list).As(out view),
                    new SceneObject("Trick") { Place.Fixed(Anchor.Bottom, 0, 16, 660, 34), trick },
                    new SceneObject("Paints") { new Place(), painter.Object }.Within(0, 24, 0, HeadHeight),
                    RoundButton("icon-close", Close, Hue.Red).At(Anchor.TopRight, 18, 18).Back()
                )
                .As(out board),
        }.Hidden();
        Object.Add(offer.Object);
    }

    /// <summary>Looks or colours are chosen, for which the head has to be seen.</summary>
    public bool ShowsLooks => tab != WeaponTab;

    /// <summary>In a wide window it leaves the other side to the fighter.</summary>
    public bool IsOnRight => slot % 2 == 0;

    private static LocalProfile Own => LocalProfile.Instance;

    private MatchChoices Choices => menu.SetUp.Choices;

    private PlayerChoices Player => Choices.Players[slot];

    /// <summary>Whose weapon is chosen here: not always his own, as all may have the same.</summary>
    private PlayerChoices Armed => menu.SetUp.Game.WhoseWeapon(Choices, slot);

    /// <summary>The weapon at which the player points, or else his own; none where that is drawn.</summary>
    private Weapon? Pointed =>
        (World.Pages.Hovered ?? World.Pages.Selected) is { } card && card.Object.Parent == cells
            ? WeaponOn(card)
            : asked ?? Weapon.Find(Armed.Weapon);

    /// <summary>How large it is in this window.</summary>
    private float Scale => World.Pages.Tall ? TallScale : 1;

    /// <summary>Some games hand the weapons out themselves.</summary>
    private bool GivesWeapons => menu.SetUp.Game.Gives != null;

    /// <summary>Opens the board for a player.</summary>
    public void Show(int player, bool atWeapons)
    {
        (slot, before) = (player, World.Pages.Selected);
        title.Text = Texts.Player(slot);
        title.Lettering = title.Lettering with { Colour = TeamColour.Bright[Player.Team] };
        Object.Active = true;
        tabs[WeaponTab].Active = !GivesWeapons;
        purse.Active = Choices.Unlocks != null;
        painter.Show(Choices, slot);
        (weapons, looks) = (EquipmentItem.Weapons(Choices), EquipmentItem.Looks(Choices));
        var chosen = Turn(atWeapons && !GivesWeapons ? WeaponTab : LookTab);
        World.Pages.Lead(chosen.Get<Control>());
        board.LocalScale = new(0.8f);
        board.ScaleTo(Scale, 0.25f).Ease(Ease.OutBack);
    }

    public void Close()
    {
        World.Pages.Lead(before);
        Object.Active = false;
        menu.Play(MenuSounds.Back);
    }

    protected override void OnFrame()
    {
        if (World.Pages.AreResized)
        {
            board.LocalScale = new(Scale);
            Fit();
        }
        advert.Active = menu.PaysAtOnce;
        // An advert may have paid, and then more is within reach.
        if (coinsShown != Own.Coins)
            Fill();
        HearFinger();
        trick.Text =
            tab != WeaponTab ? ""
            : Pointed is { } weapon
                ? Texts.LetGo(Choices.Rules.HasOtherTricks ? weapon.OtherTrick : weapon.Trick, Own.HasButtonsAlone && Choices.OffersButtons)
            : Texts.AnyWeapon;
    }

    /// <summary>A finger can't point without pressing: where it rests on a weapon, it learns what that does, and then lets go without taking it.</summary>
    private void HearFinger()
    {
        var card =
            tab == WeaponTab && World.Input.Pointer == null && World.Pages.Selected == null
                ? cells.Children.Select(static card => card.Get<Button>()).FirstOrDefault(static card => card is { Pressed: true })
                : null;
        if (card != touched.Card)
            touched = (card, World.Time.Real);
        else if (card != null && World.Time.Real - touched.Since > Asking)
        {
            asked = WeaponOn(card);
            card.Forget();
        }
    }

    private Weapon? WeaponOn(Control card) => weapons.FirstOrDefault(weapon => weapon.Title == card.Object.Name)?.Weapon;

    /// <summary>Stands where whoever is dressed stays in sight, as high as there is room, and shows whole rows of cards.</summary>
    private void Fit()
    {
        var (isTall, page) = (World.Pages.Tall, World.Pages.Size);
        if (isTall)
            board.At(Anchor.Top, 0, -2 * Margin);
        else
            board.At(IsOnRight ? Anchor.TopRight : Anchor.TopLeft, IsOnRight ? -Margin : Margin, -Margin);
        var height = (page.Y - (isTall ? RoomBelow : 2 * Margin)) / Scale;
        board.Sized(Width, height);
        painter.Fit(height - HeadHeight - 40);
        // Under the weapons stands what they do.
        var foot = tab == WeaponTab ? 56 : 34;
        var room = height - HeadHeight - foot;
        var rows = (int)((room + CardGap) / (LeastCardHeight + CardGap));
        var grid = cells.Need<Grid>();
        grid.Cell = grid.Cell with { Y = ItemCard.HeightIn(room, rows, CardGap) };
        list.Within(36, foot, 14, HeadHeight);
    }

    /// <summary>Some at once, for an advert.</summary>
    private SceneObject MoreCoins()
    {
        var (slab, coins) = (new Slab(Hue.Blue, 14, 0.4f), $"+{TimedReward.RepeatedCoins}");
        return new(coins)
        {
            new Place(112, 42),
            Click(menu.WatchForCoins),
            slab,
            slab.Content(Across(5, Picture("icon-film", 26, 26), Text(coins, Words(22))).At(Anchor.Middle)),
        };
    }

    private SceneObject Tab(int number, string text) => tabs[number] = SmallButton(Hue.Purple, text, () => Turn(number)).Sized(206, 58);

    /// <summary>Opens one of the lists, with what is chosen in sight.</summary>
    /// <returns>That card, or the first.</returns>
    private SceneObject Turn(int number)
    {
        (tab, asked) = (number, null);
        Fit();
        Fill();
        var cards = cells.Children.Where(static card => card.Active);
        var chosen = cards.FirstOrDefault(static card => card.Need<Slab>().Hue == Hue.Green) ?? cards.First();
        view.Position = 0;
        view.Reveal(chosen);
        return chosen;
    }

    private void Fill()
    {
        coins.Text = $"{coinsShown = Own.Coins:N0}";
        coins.Object.Sized(Math.Max(80, coins.Lettering.Measure(coins.Text).X), 40);
        for (var one = 0; one < tabs.Length; one++)
            tabs[one].Need<Slab>().Hue = one == tab ? Hue.Amber : Hue.Purple;
        (list.Active, painter.Object.Active) = (tab != ColourTab, tab == ColourTab);
        if (tab == ColourTab)
            painter.Refresh(place => Take(EquipmentItem.Colour(Choices, place), () => painter.Paint(place)));
        else
            cells.Refill(tab == WeaponTab ? WeaponCards() : LookCards());
    }

    private IEnumerable<SceneObject> WeaponCards() =>
        weapons
            .Select(WeaponCard)
            .Prepend(
                ItemCard.Build(Icon("icon-dice"), Texts.RandomWeapon, Armed.Weapon == Random, null, () => Choose(() => Wield(Random)))
            );

    private IEnumerable<SceneObject> LookCards() =>
        looks
            .Select(look => Card(look, Player.Outfit.LookNumber, Wear))
            .Prepend(
                ItemCard.Build(
                    Icon("icon-close"),
                    Texts.NoLook,
                    Player.Outfit.LookNumber == Look.None,
                    null,
                    () => Choose(() => Wear(Look.None))
                )
            );

    private SceneObject WeaponCard(EquipmentItem weapon)
    {
        var card = Card(weapon, Armed.Weapon, Wield);
        if (weapon.IsOwned && Choices.Unlocks?.RandomWeapons is { } drawn)
            card.Add(
                new RandomDrawButton(() => drawn[weapon.Index], isIn => Draw(drawn, weapon.Index, isIn)).Object.At(Anchor.TopRight, 4, 4)
            );
        return card;
    }

    private static Image Icon(string drawing) => new(drawing) { KeepsShape = true };

    private SceneObject Card(EquipmentItem item, int chosen, Action<int> choose) =>
        ItemCard.Build(
            item.Picture(Player),
            item.Title,
            item.Number == chosen,
            item.IsOwned ? null : item.Price,
            () => Take(item, () => choose(item.Number)),
            // Its head stays clear of the die.
            margin: item is { Weapon: not null, IsOwned: true } ? 14 : 9
        );

    /// <summary>Something must be left to draw.</summary>
    private void Draw(Flags drawn, int index, bool isIn)
    {
        if (isIn || Choices.RandomWeapons().Count > 1)
            drawn.Put(index, isIn);
    }

    private void Wield(int weapon) => Armed.Weapon = weapon;

    private void Wear(int look) => Player.Outfit = Player.Outfit with { LookNumber = look };

    /// <summary>Does so, and marks it.</summary>
    private void Choose(Action choose)
    {
        choose();
        asked = null;
        Fill();
    }

    /// <summary>Chooses what the player has, or lets him buy it, or watch an advert for it where that can be done.</summary>
    private void Take(EquipmentItem item, Action choose)
    {
        if (item.IsOwned || item.Owned is not { } owned)
            Choose(choose);
        else if (Offer.CanBeWatchedFor(item.Price))
            offer.Show(
                item.Picture(Player),
                item.Title,
                item.Price,
                item.Weapon,
                () =>
                {
                    owned.Put(item.Index, true);
                    menu.Play(CommonSounds.Coin, 0.5f);
                    Choose(choose);
                },
                () => Buy(owned)
            );
        else
            Buy(owned);

        void Buy(Flags owned)
        {
            if (menu.Acquire(owned, item.Index, item.Price))
                Choose(choose);
        }
    }
}
