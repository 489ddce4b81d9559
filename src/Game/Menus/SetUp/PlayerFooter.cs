using Brivo.Kit;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>What stands at a fighter's feet: its weapon, its looks, and the keys that move it. Where there is no fighter, one can be called.</summary>
public sealed class PlayerFooter : Component
{
    /// <summary>The width at which a weapon's name goes on in a second line.</summary>
    private const float NameWidth = 176;

    /// <summary>So far aside, nothing of it is seen in any window.</summary>
    private const float Outside = 800;

    private readonly Label weapon = new("", Words(27)) { Fits = true },
        note = new("", Words(22) with { Colour = Hue.Blue.Light });
    private readonly Button arms;
    private readonly Slab slab = new(Hue.Purple);
    private readonly SceneObject weaponPicture,
        brush,
        clothes,
        smallArms,
        smallPicture,
        emptyPlace;
    private readonly KeyRow keys = new();

    private readonly SetUpPage page;
    private readonly int side;
    private int slot;

    /// <param name="side">0 left, 1 right; the round buttons lie towards the window's edge.</param>
    /// <param name="call">Brings a fighter to the empty place.</param>
    public PlayerFooter(SetUpPage page, int side, Action call)
    {
        (this.page, this.side) = (page, side);
        var (outside, inside) = side == 0 ? (Anchor.TopLeft, Anchor.TopRight) : (Anchor.TopRight, Anchor.TopLeft);
        _ = new SceneObject("Fighter")
        {
            this,
            new Place(390, 98),
            new SceneObject("Weapon")
            {
                new Place(310, 98),
                Click(() => page.Menu.EquipmentBoard.Show(slot, atWeapons: true)),
                slab,
                slab.Content(
                    Across(
                            12,
                            new SceneObject("Picture") { new Place(84, 62) }.As(out weaponPicture),
                            new SceneObject("Name") { new Place(), weapon }
                        )
                        .At(Anchor.Middle)
                ),
            }
                .At(inside)
                .As(out arms),
            RoundButton("icon-brush", () => page.Menu.EquipmentBoard.Show(slot, atWeapons: false), Hue.Pink, width: 70)
                .At(outside, 0, -11)
                .As(out brush),
            Button(Hue.Pink, Texts.Clothes, "icon-clothes", () => page.Wardrobe.Show(slot)).Sized(310, 98).At(inside).As(out clothes),
            new SceneObject("Arms")
            {
                new Place(70, 75),
                Click(() => page.Wardrobe.Show(slot, atWeapons: true)),
                new Disc(Hue.Purple),
                new SceneObject("Picture") { Place.Fixed(Anchor.Top, 0, -10, 50, 50) }.As(out smallPicture),
            }
                .At(outside, 0, -11)
                .As(out smallArms),
            // In a high window they stand beside Go.
            new SceneObject("Below")
            {
                new Place(),
                new SceneObject("Note") { new Place(200, 28), note },
                keys.Object,
            }
                .At(Anchor.Bottom, 0, -22)
                .InTall(outside with { Y = 0 }, side == 0 ? 100 : -100, -66),
            new SceneObject("Nobody")
            {
                Place.Fixed(Anchor.Bottom, 0, 108, 145, 250),
                new Image("player-ghost"),
                RoundButton("icon-plus", call, Hue.Green).At(Anchor.Middle, 0, 24),
            }.As(out emptyPlace),
        };
    }

    public void Show(int player)
    {
        slot = player;
        var (choices, game) = (page.Choices, page.Game);
        var (kind, mayChange) = (choices.Players[slot].Kind, choices.MayChange(slot));
        var armed = Weapon.Find(game.WeaponOf(choices, slot));
        clothes.Active = smallArms.Active = choices.HasClothes && mayChange;
        arms.Object.Active = kind >= 0 && !clothes.Active;
        brush.Active = arms.Object.Active && mayChange;
        emptyPlace.Active = kind < 0;
        arms.Enabled = game.Gives == null && mayChange;
        slab.Hue = arms.Enabled ? Hue.Purple : Hue.Night;
        weapon.Text = weapon.Lettering.Wrap(armed?.Title ?? Texts.RandomWeapon, NameWidth);
        (clothes.Active ? smallPicture : weaponPicture).Refill(
            new SceneObject("Weapon")
            {
                Place.Fill(),
                armed == null
                    ? new Image("icon-dice") { KeepsShape = true }
                    : new WeaponPicture(armed, choices.Players[slot].Team),
            }
        );
        note.Text =
            kind <= 0 ? ""
            : slot > 1 ? Texts.BotsOnly
            : game.AboutBots;
        keys.Show(choices, slot);
    }

    /// <summary>It comes with the page, after the name over the fighter. With a swing, both would meet in the middle of an upright window.</summary>
    protected override void OnEnable()
    {
        Object.LocalPosition = new(side == 0 ? -Outside : Outside, 0);
        Object.MoveLocalTo(Vector2.Zero, 0.5f).Ease(Ease.OutCubic).After(0.2f);
    }
}
