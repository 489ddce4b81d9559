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

    /// <summary>From the middle, away from the fighter.</summary>
    private const float Aside = 200;

    /// <summary>How much larger it is in a high and narrow window, and how far below the top.</summary>
    private const float Tall = 1.65f,
        Below = -130;

    /// <summary>Gives a weapon that is drawn anew for each match.</summary>
    private const int Random = 0;

    private readonly Menu menu;
    private readonly SceneObject board,
        purse,
        cells,
        list,
        paints;
    private readonly SceneObject[] tabs = new SceneObject[3];
    private readonly Label title = new("", Words(30) with { Align = Align.Left }),
        coins = new("", Words(28) with { Align = Align.Right }),
        trick = new("", Plain(21));
    private readonly ScrollView view;
    private readonly BodyPainter painter;
    private readonly Offer offer = new(Texts.YoursFor);
    private int slot,
        tab,
        counted;
    private bool isTall;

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
                    720,
                    640,
                    new SceneObject("Player") { Place.Fixed(Anchor.TopLeft, 44, -18, 240, 40), title },
                    Across(
                            6,
                            Picture("coin", 34, 34),
                            new SceneObject("Coins")
                            {
                                new Place { Size = new(80, 40) },
                                coins,
                            }
                        )
                        .At(Anchor.TopRight, -80, -18)
                        .As(out purse),
                    Across(12, Tab(WeaponTab, Texts.Weapon), Tab(LookTab, Texts.Look), Tab(ColourTab, Texts.Colours))
                        .At(Anchor.Top, 0, -70),
                    Scroll(672, 426, Cells(4, 154, 148, 10).As(out cells)).At(Anchor.Bottom, 8, 66).As(out list).As(out view),
                    new SceneObject("Trick") { Place.Fixed(Anchor.Bottom, 0, 22, 660, 34), trick },
                    new SceneObject("Paints") { Place.Fixed(Anchor.Bottom, 0, 22, 672, 470), painter.Object.At(Anchor.Left, 10, 0) }.As(
                        out paints
                    ),
                    RoundButton("icon-close", Close, Hue.Red).At(Anchor.TopRight, 18, 18).Back()
                )
                .As(out board),
        }.Hidden();
        Object.Add(offer.Object);
    }

    private static LocalProfile Own => LocalProfile.Instance;

    private MatchChoices Choices => menu.SetUp.Choices;

    private PlayerChoices Player => Choices.Players[slot];

    /// <summary>The weapon at which the player points, or else his own; none where that is drawn.</summary>
    private Weapon? Pointed =>
        (World.Pages.Hovered ?? World.Pages.Selected) is { } card && card.Object.Parent == cells
            ? weapons.FirstOrDefault(weapon => weapon.Title == card.Object.Name)?.Weapon
            : Weapon.Find(Player.Weapon);

    /// <summary>Some games hand the weapons out themselves.</summary>
    private bool GivesWeapons => menu.SetUp.Game.Gives != null;

    /// <summary>Opens the board for a player.</summary>
    public void Show(int player, bool atWeapons)
    {
        slot = player;
        title.Text = Texts.Player(slot);
        title.Lettering = title.Lettering with { Colour = TeamColour.Bright[Player.Team] };
        Object.Active = true;
        tabs[WeaponTab].Active = !GivesWeapons;
        purse.Active = Choices.Unlocks != null;
        painter.Show(Choices, slot);
        (weapons, looks) = (EquipmentItem.Weapons(Choices), EquipmentItem.Looks(Choices));
        var full = Fit();
        board.LocalScale = new(full);
        var chosen = Turn(atWeapons && !GivesWeapons ? WeaponTab : LookTab);
        if (World.Pages.Selected != null)
            World.Pages.Select(chosen.Get<Control>());
        board.LocalScale = new(0.8f);
        board.ScaleTo(full, 0.25f).Ease(Ease.OutBack);
    }

    public void Close()
    {
        Object.Active = false;
        menu.Play(MenuSounds.Back);
    }

    protected override void OnFrame()
    {
        if (World.Pages.Tall != isTall)
            board.LocalScale = new(Fit());
        // An advert may have paid, and then more is within reach.
        if (counted != Own.Coins)
            Fill();
        trick.Text =
            tab == WeaponTab && Pointed is { } weapon ? Texts.LetGo(Choices.Rules.HasOtherTricks ? weapon.OtherTrick : weapon.Trick) : "";
    }

    /// <summary>Stands where whoever is dressed stays in sight.</summary>
    /// <returns>How large it is there.</returns>
    private float Fit()
    {
        isTall = World.Pages.Tall;
        if (isTall)
            board.At(Anchor.Top, 0, Below);
        else
            board.At(Anchor.Middle, slot % 2 == 0 ? Aside : -Aside, -30);
        return isTall ? Tall : 1;
    }

    private SceneObject Tab(int number, string text) => tabs[number] = SmallButton(Hue.Purple, text, () => Turn(number)).Sized(206, 58);

    /// <summary>Opens one of the lists, with what is chosen in sight.</summary>
    /// <returns>That card, or the first.</returns>
    private SceneObject Turn(int list)
    {
        tab = list;
        Fill();
        var cards = cells.Children.Where(static card => card.Active);
        var chosen = cards.FirstOrDefault(static card => card.Need<Slab>().Hue == Hue.Green) ?? cards.First();
        view.Position = 0;
        view.Reveal(chosen);
        return chosen;
    }

    private void Fill()
    {
        coins.Text = $"{counted = Own.Coins:N0}";
        for (var one = 0; one < tabs.Length; one++)
            tabs[one].Need<Slab>().Hue = one == tab ? Hue.Amber : Hue.Purple;
        (list.Active, paints.Active) = (tab != ColourTab, tab == ColourTab);
        if (tab == ColourTab)
            painter.Refresh(place => Take(EquipmentItem.Colour(Choices, place), () => painter.Paint(place)));
        else
            cells.Refill(tab == WeaponTab ? WeaponCards() : LookCards());
    }

    private IEnumerable<SceneObject> WeaponCards() =>
        weapons
            .Select(WeaponCard)
            .Prepend(ItemCard.Build(Icon("icon-dice"), Texts.RandomWeapon, Player.Weapon == Random, null, () => Wield(Random)));

    private IEnumerable<SceneObject> LookCards() =>
        looks
            .Select(look => Card(look, Player.Outfit.LookNumber, Wear))
            .Prepend(ItemCard.Build(Icon("icon-close"), Texts.NoLook, Player.Outfit.LookNumber == Look.None, null, () => Wear(Look.None)));

    private SceneObject WeaponCard(EquipmentItem weapon)
    {
        var card = Card(weapon, Player.Weapon, Wield);
        if (weapon.IsOwned && Choices.Unlocks?.RandomWeapons is { } drawn)
            card.Add(RandomDrawButton.Build(() => drawn[weapon.Index], isIn => Draw(drawn, weapon.Index, isIn)).At(Anchor.TopRight, 4, 4));
        return card;
    }

    private static Image Icon(string drawing) => new(drawing) { KeepsShape = true };

    private SceneObject Card(EquipmentItem item, int chosen, Action<int> choose) =>
        ItemCard.Build(
            item.Picture(),
            item.Title,
            item.Number == chosen,
            item.IsOwned ? null : item.Price,
            () => Take(item, () => choose(item.Number))
        );

    /// <summary>Something must be left to draw.</summary>
    private void Draw(Flags drawn, int index, bool isIn)
    {
        if (isIn || Choices.RandomWeapons().Count > 1)
            drawn.Put(index, isIn);
    }

    private void Wield(int weapon) => Player.Weapon = weapon;

    private void Wear(int look) => Player.Outfit = Player.Outfit with { LookNumber = look };

    /// <summary>Chooses what the player has, or lets him buy it, or watch an advert for it where that can be done.</summary>
    private void Take(EquipmentItem item, Action choose)
    {
        if (item.IsOwned || item.Owned is not { } owned)
            Choose();
        else if (Offer.CanBeWatchedFor(item.Price))
            offer.Show(
                item.Picture(),
                item.Title,
                item.Price,
                item.Weapon,
                () =>
                {
                    owned.Put(item.Index, true);
                    menu.Play(CommonSounds.Coin, 0.5f);
                    Choose();
                },
                () => Buy(owned)
            );
        else
            Buy(owned);

        void Buy(Flags owned)
        {
            if (menu.Acquire(owned, item.Index, item.Price))
                Choose();
        }

        void Choose()
        {
            choose();
            Fill();
        }
    }
}
