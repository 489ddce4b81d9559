using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>All clothes, beside the fighter who tries them on: a list each for the head, the upper and the lower body. What is only tried on comes off when the wardrobe is closed.</summary>
public sealed class WardrobeBoard : Component
{
    /// <summary>From the middle, away from the fighter.</summary>
    private const float Aside = 232;

    /// <summary>How much larger it is in a high and narrow window.</summary>
    private const float Tall = 1.5f;

    /// <summary>Of a column of cards, the room between two, and how far the first is from the left edge.</summary>
    private const float Width = 134,
        Gap = 9,
        Left = 30;

    /// <summary>There, it is higher, too.</summary>
    private static readonly Vector2 Size = new(784, 550),
        TallSize = new(784, 740);

    private readonly SetUpPage page;
    private readonly SceneObject board,
        cells,
        wear;
    private readonly SceneObject[] tabs = new SceneObject[3];
    private readonly Label title = new("", Words(30) with { Align = Align.Left }),
        wearLabel;
    private IReadOnlyList<SceneObject> cards = [];
    private int slot,
        tab;
    private Clothes tried;

    public WardrobeBoard(SetUpPage page)
    {
        this.page = page;
        _ = new SceneObject("Wardrobe")
        {
            this,
            Place.Fill(),
            Panel(
                    Size.X,
                    Size.Y,
                    new SceneObject("Player") { Place.Fixed(Anchor.TopLeft, 30, -22, 180, 40), title },
                    // They stand over the last three columns, so that keys go straight from one to the other.
                    Across(Gap, Tab(0, WardrobeTexts.Head), Tab(1, WardrobeTexts.UpperBody), Tab(2, WardrobeTexts.LowerBody))
                        .At(Anchor.TopLeft, Left + 2 * (Width + Gap), -14),
                    Scroll(744, 372, Cells(5, Width, 134, Gap).As(out cells)).Within(Left, 96, 14, 84),
                    SmallButton(Hue.Blue, WardrobeTexts.Shuffle, Shuffle).Sized(210, 70).At(Anchor.BottomLeft, 28, 16),
                    SmallButton(Hue.Green, WardrobeTexts.Wear, Use)
                        .Sized(330, 70)
                        .At(Anchor.BottomRight, -34, 16)
                        .As(out wear)
                        .As(out wearLabel),
                    RoundButton("icon-close", Close, Hue.Red).At(Anchor.TopRight, 18, 18).Back()
                )
                .As(out board),
        }.Hidden();
    }

    public bool IsOpen => Object.Active;

    private PlayerChoices Player => page.Choices.Players[slot];

    private Clothes Worn
    {
        get => Player.Outfit.Clothes;
        set => Player.Outfit = Player.Outfit with { Clothes = value };
    }

    private IReadOnlyList<Garment> Garments =>
        tab switch
        {
            0 => Wardrobe.Heads,
            1 => Wardrobe.UpperBodies,
            _ => Wardrobe.LowerBodies,
        };

    /// <summary>Opens it for a player.</summary>
    public void Show(int player)
    {
        (slot, tab) = (player, 0);
        Object.Active = true;
        title.Text = Texts.Player(slot);
        title.Lettering = title.Lettering with { Colour = TeamColour.Bright[Player.Team] };
        // The other would stand behind it.
        page.Menu.Scenery.Cast = [slot];
        Fill();
        TryOn(Worn);
        var full = Fit();
        board.LocalScale = new(0.8f);
        board.ScaleTo(full, 0.25f).Ease(Ease.OutBack);
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        Object.Active = false;
        page.Menu.Scenery.Cast = [0, 1];
        page.Menu.Play(MenuSounds.Back);
    }

    /// <summary>All that is tried on is the fighter's.</summary>
    public void Use()
    {
        if (!IsOpen || tried == Worn)
            return;
        Worn = tried;
        page.Choices.Save();
        page.Menu.Play(CommonSounds.LevelUp, 0.4f);
        Mark();
    }

    protected override void OnDisable() => page.Menu.Scenery.Fitting = null;

    protected override void OnFrame()
    {
        if (board.LocalScale.X is 1 or Tall && World.Pages.Tall != (board.LocalScale.X == Tall))
            board.LocalScale = new(Fit());
    }

    /// <summary>Stands where whoever is dressed stays in sight.</summary>
    /// <returns>How large it is there.</returns>
    private float Fit()
    {
        if (World.Pages.Tall)
            board.At(Anchor.Top, 0, -130);
        else
            board.At(Anchor.Top, slot == 0 ? Aside : -Aside, -12);
        board.Need<Place>().Size = World.Pages.Tall ? TallSize : Size;
        return World.Pages.Tall ? Tall : 1;
    }

    private SceneObject Tab(int number, string text) => tabs[number] = SmallButton(Hue.Purple, text, () => Turn(number)).Sized(Width, 58);

    private void Turn(int list)
    {
        tab = list;
        Fill();
        Mark();
    }

    private void Fill() =>
        cards = cells.Refill(
            Garments.Select(garment =>
                ItemCard.Build(new Image(garment.Picture) { KeepsShape = true }, garment.Title, false, null, () => Press(garment.Set))
            )
        );

    /// <summary>Tries a piece on. Pressed again, it is worn.</summary>
    private void Press(SkinSet set)
    {
        var now = tab switch
        {
            0 => tried with { Head = set },
            1 => tried with { UpperBody = set },
            _ => tried with { LowerBody = set },
        };
        if (now == tried)
            Use();
        else
            TryOn(now);
    }

    private void Shuffle() => TryOn(new Clothes(SkinSet.Random).Drawn(World.EffectRandom));

    private void TryOn(Clothes clothes)
    {
        tried = clothes;
        page.Menu.Scenery.Fitting = (slot, tried);
        Mark();
    }

    /// <summary>Shows what is worn, and what is only tried on.</summary>
    private void Mark()
    {
        for (var one = 0; one < tabs.Length; one++)
            tabs[one].Need<Slab>().Hue = one == tab ? Hue.Amber : Hue.Purple;
        var (worn, fitted) = (PieceOf(Worn), PieceOf(tried));
        for (var place = 0; place < Garments.Count; place++)
        {
            var garment = Garments[place];
            cards[place].Need<Slab>().Hue = Framed(
                garment.Rarity,
                garment.Set == worn ? Hue.Green
                    : garment.Set == fitted ? Hue.Amber
                    : Hue.Purple
            );
        }
        var isNew = tried != Worn;
        wear.Need<Slab>().Hue = isNew ? Hue.Green : Hue.Closed;
        wearLabel.Text =
            isNew ? WardrobeTexts.Wear
            : tried == default ? WardrobeTexts.Choose
            : WardrobeTexts.Worn;
    }

    private SkinSet PieceOf(Clothes clothes) =>
        tab switch
        {
            0 => clothes.Head,
            1 => clothes.UpperBody,
            _ => clothes.LowerBody,
        };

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
