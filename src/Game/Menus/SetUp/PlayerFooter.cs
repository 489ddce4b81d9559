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
        letters,
        arrows,
        buttons,
        emptyPlace;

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
                Click(() => page.Menu.EquipmentBoard.Show(slot, weapons: true)),
                new Row { Gap = 6, Padding = new(8, 0) },
                new Highlight(),
                Picture("icon-plus", 24, 24).As(out plus),
                Text("", Words(24)).As(out weapon),
            }
                .At(Anchor.Top)
                .As(out arms)
                .As(out choose),
            RoundButton("icon-brush", () => page.Menu.EquipmentBoard.Show(slot, weapons: false), Hue.Pink)
                .Sized(54, 58)
                .At(side == 0 ? Anchor.BottomLeft : Anchor.BottomRight, side == 0 ? -62 : 62, 2)
                .As(out brush),
            new SceneObject("Note") { Place.Fixed(Anchor.Bottom, 0, 4, 300, 28), note },
            Across(
                    16,
                    KeyCaps.Build(Key.W, Key.A, Key.S, Key.D).As(out letters),
                    KeyCaps.Build(Key.Up, Key.Left, Key.Down, Key.Right).As(out arrows),
                    KeyCaps.Build(Key.J, Key.K, Key.L).As(out buttons)
                )
                .At(Anchor.Bottom),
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
        // Whoever plays alone has all of them.
        var (isHere, alone) = (choices.IsHere(slot), choices.People == 1);
        letters.Active = isHere && (slot == 0 || alone);
        buttons.Active = LocalProfile.Instance.HasButtons(choices, slot);
        arrows.Active = isHere && (slot == 1 || alone) && !buttons.Active;
    }
}
