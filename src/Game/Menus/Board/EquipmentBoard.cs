using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Sound;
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
    private readonly SceneObject cells,
        list,
        paints;
    private readonly SceneObject[] tabs = new SceneObject[3];
    private readonly Label title = new("", Words(30)),
        coins = new("", Words(28) with { Align = Align.Right });
    private readonly BodyPainter painter;
    private readonly Offer offer = new(Texts.YoursFor);
    private int slot,
        tab,
        purse;

    /// <summary>In their order while the board is open: what is bought stays where it was.</summary>
    private EquipmentItem[] armoury = [],
        wardrobe = [];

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
                    new SceneObject("Player") { Place.Fixed(Anchor.TopLeft, 32, -18, 240, 40), title },
                    Across(
                            6,
                            Picture("coin", 34, 34),
                            new SceneObject("Coins")
                            {
                                new Place { Size = new(80, 40) },
                                coins,
                            }
                        )
                        .At(Anchor.TopRight, -80, -18),
                    Across(12, Tab(WeaponTab, Texts.Weapon), Tab(LookTab, Texts.Look), Tab(ColourTab, Texts.Colours))
                        .At(Anchor.Top, 0, -70),
                    Scroll(672, 470, Cells(4, 154, 148, 10).As(out cells)).At(Anchor.Bottom, 8, 22).As(out list),
                    new SceneObject("Paints") { Place.Fixed(Anchor.Bottom, 0, 22, 672, 470), painter.Object.At(Anchor.Left, 10, 0) }.As(
                        out paints
                    ),
                    RoundButton("icon-close", Close, Hue.Red).At(Anchor.TopRight, 18, 18).Back()
                )
                .At(Anchor.Middle)
                .InTall(Anchor.Top, 0, Below, Tall),
        }.Hidden();
        Object.Add(offer.Object);
    }

    private static LocalProfile Own => LocalProfile.Instance;

    /// <summary>Some games hand the weapons out themselves.</summary>
    private static bool GivesWeapons => SetUpPage.Chosen.Gives != null;

    /// <summary>Opens the board for a player.</summary>
    public void Show(int player, bool weapons)
    {
        (slot, tab) = (player, weapons && !GivesWeapons ? WeaponTab : LookTab);
        title.Text = Texts.Player(slot);
        title.Lettering = title.Lettering with { Colour = TeamColour.Bright[Own.SlotTeams[slot]] };
        // Whoever is dressed stays in sight.
        Object.Children[0].Need<Place>().At = World.Pages.Tall ? new(0, Below) : new(slot % 2 == 0 ? Aside : -Aside, -30);
        Object.Active = true;
        menu.SetUp.ShowFooters();
        tabs[WeaponTab].Active = !GivesWeapons;
        painter.Show(slot);
        (armoury, wardrobe) = (EquipmentItem.Weapons(menu.Unlocks), EquipmentItem.Looks(menu.Unlocks));
        Fill();
        Object.Children[0].LocalScale = new(0.8f);
        Object.Children[0].ScaleTo(World.Pages.Tall ? Tall : 1, 0.25f).Ease(Ease.OutBack);
        if (World.Pages.Selected != null)
            World.Pages.Select(cells.GetBelow<Control>());
    }

    public void Close()
    {
        Object.Active = false;
        menu.SetUp.ShowFooters();
        menu.Play(MenuSounds.Back);
    }

    /// <summary>An advert may have paid, and then more is within reach.</summary>
    protected override void OnFrame()
    {
        if (purse != Own.Coins)
            Fill();
    }

    private SceneObject Tab(int number, string text) =>
        tabs[number] = SmallButton(
                Hue.Purple,
                text,
                () =>
                {
                    tab = number;
                    Fill();
                }
            )
            .Sized(206, 58);

    private void Fill()
    {
        coins.Text = $"{purse = Own.Coins}";
        for (var one = 0; one < tabs.Length; one++)
            tabs[one].Need<Slab>().Hue = one == tab ? Hue.Amber : Hue.Purple;
        (list.Active, paints.Active) = (tab != ColourTab, tab == ColourTab);
        if (tab == ColourTab)
            painter.Refresh(menu.Unlocks.Colours, place => Take(EquipmentItem.Colour(menu.Unlocks, place), () => painter.Paint(place)));
        else
            cells.Refill(tab == WeaponTab ? Weapons() : Looks());
    }

    private IEnumerable<SceneObject> Weapons() =>
        armoury
            .Select(Weapon)
            .Prepend(ItemCard.Build("icon-dice", Texts.RandomWeapon, Own.Weapons[slot] == Random, null, () => Wield(Random)));

    private IEnumerable<SceneObject> Looks() =>
        wardrobe
            .Select(look => Card(look, Own.Looks[slot], Wear))
            .Prepend(ItemCard.Build("icon-close", Texts.NoLook, Own.Looks[slot] == Look.None, null, () => Wear(Look.None)));

    private SceneObject Weapon(EquipmentItem weapon)
    {
        var card = Card(weapon, Own.Weapons[slot], Wield);
        if (weapon.IsOwned)
            card.Add(
                RandomDrawButton
                    .Build(menu.Unlocks.RandomWeapons, weapon.Index, () => Own.RandomWeapons().Count > 1)
                    .At(Anchor.TopRight, 4, 4)
            );
        return card;
    }

    private SceneObject Card(EquipmentItem ware, int chosen, Action<int> choose) =>
        ItemCard.Build(
            ware.Picture,
            ware.Title,
            ware.Number == chosen,
            ware.IsOwned ? null : ware.Price,
            () => Take(ware, () => choose(ware.Number))
        );

    private void Wield(int weapon)
    {
        Own.Weapons[slot] = weapon;
        menu.SetUp.ShowFooters();
    }

    private void Wear(int look) => Own.Looks[slot] = look;

    /// <summary>Chooses what the player has, or lets him buy it, or watch an advert for it where that can be done.</summary>
    private void Take(EquipmentItem ware, Action choose)
    {
        if (!ware.IsOwned && Offer.CanBeWatchedFor(ware.Price))
            offer.Show(
                ware.Picture,
                ware.Title,
                ware.Price,
                ware.Owned == menu.Unlocks.Weapons ? ware.Number : 0,
                () =>
                {
                    ware.Owned.Put(ware.Index, true);
                    menu.Play(CommonSounds.Coin, 0.5f);
                    Choose();
                },
                Buy
            );
        else
            Buy();

        void Buy()
        {
            if (menu.Acquire(ware.Owned, ware.Index, ware.Price))
                Choose();
        }

        void Choose()
        {
            choose();
            Fill();
        }
    }
}
