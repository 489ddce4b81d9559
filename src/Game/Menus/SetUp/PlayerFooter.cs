using Brivo.Kit;
using Brivo.Profile;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>What stands under a fighter: its weapon, and the keys that move it. Where there is no fighter, one can be called.</summary>
public sealed class PlayerFooter : Component
{
    private readonly Label weapon,
        note = new("", Words(22) with { Colour = Hue.Blue.Light });
    private readonly Button choose;
    private readonly SceneObject arms,
        plus,
        brush,
        clothes,
        disc,
        weaponPicture,
        emptyPlace;
    private readonly KeyRow keys = new();

    private readonly SetUpPage page;
    private int slot;

    /// <param name="side">0 left, 1 right; the brush lies towards the window's edge.</param>
    /// <param name="call">Brings a fighter to the empty place.</param>
    public PlayerFooter(SetUpPage page, int side, Action call)
    {
        this.page = page;
        _ = new SceneObject("Fighter")
        {
            this,
            new Place { Size = new(300, 64) },
            new SceneObject("Weapon")
            {
                new Place(),
                Click(() => page.Menu.EquipmentBoard.Show(slot, atWeapons: true)),
                new Row { Gap = 6, Padding = new(8, 0) },
                new Highlight(),
                Picture("icon-plus", 24, 24).As(out plus),
                Text("", Words(24)).As(out weapon),
            }
                .At(Anchor.Top)
                .As(out arms)
                .As(out choose),
            RoundButton("icon-brush", () => page.Menu.EquipmentBoard.Show(slot, atWeapons: false), Hue.Pink)
                .Sized(54, 58)
                .At(side == 0 ? Anchor.BottomLeft : Anchor.BottomRight, side == 0 ? -62 : 62, 2)
                .As(out brush),
            new SceneObject("Arms")
            {
                new Place { Size = new(72, 77) },
                Click(() => page.Wardrobe.Show(slot, atWeapons: true)),
                new Disc(Hue.Purple),
                new SceneObject("Picture") { Place.Fixed(Anchor.Top, 0, -10, 52, 50) }.As(out weaponPicture),
            }
                .At(side == 0 ? Anchor.BottomLeft : Anchor.BottomRight, side == 0 ? -68 : 68, 0)
                .As(out disc),
            Button(Hue.Pink, Texts.Clothes, "icon-clothes", () => page.Wardrobe.Show(slot))
                .Sized(264, 82)
                .At(Anchor.Bottom, 0, -4)
                .As(out clothes),
            new SceneObject("Note") { Place.Fixed(Anchor.Bottom, 0, 4, 300, 28), note },
            keys.Object.At(Anchor.Bottom),
            new SceneObject("Nobody")
            {
                Place.Fixed(Anchor.Bottom, 0, 76, 180, 312),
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
        arms.Active = kind >= 0;
        brush.Active = kind >= 0 && mayChange;
        emptyPlace.Active = kind < 0;
        choose.Enabled = plus.Active = game.Gives == null && mayChange;
        weapon.Text = Weapon.Find(game.WeaponOf(choices, slot))?.Title ?? Texts.RandomWeapon;
        note.Text =
            kind <= 0 ? ""
            : slot > 1 ? Texts.BotsOnly
            : game.AboutBots;
        clothes.Active = disc.Active = choices.HasClothes && mayChange;
        if (clothes.Active)
        {
            // The weapon makes room for them, and is chosen beside them.
            arms.Active = brush.Active = false;
            weaponPicture.Refill(new SceneObject("Weapon") { Place.Fill(), PictureOf(game.WeaponOf(choices, slot)) });
        }
        keys.Show(choices, slot, !clothes.Active);
    }

    private static Graphic PictureOf(int weapon) =>
        Weapon.Find(weapon) is { } known ? new WeaponPicture(known) : new Image("icon-dice") { KeepsShape = true };
}
