using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>A button with a thing in it, and what that costs if the player hasn't got it.</summary>
public static class ItemCard
{
    /// <summary>Against its width.</summary>
    private const float Long = 1.5f;

    /// <param name="price">None: it is the player's.</param>
    public static SceneObject Build(string drawing, string title, bool chosen, Price? price, Action choose)
    {
        var own = LocalProfile.Instance;
        var slab = new Slab(
            chosen ? Hue.Green
                : price == null ? Hue.Purple
                : Hue.Night,
            18,
            0.6f
        );
        var picture = new SceneObject("Picture")
        {
            new Place
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.One,
                At = new(0, 14),
                Size = new(-28, -46),
            },
            new Image(drawing) { KeepsShape = true, Tint = price == null ? Color.White : new Color(170, 170, 205) },
        };
        // What is long lies across the card.
        if (Drawings.SizeOf(drawing) is var size && size.Y > Long * size.X)
            (picture.LocalRotation, picture.LocalScale) = (-50, new(1.45f));
        return new(title)
        {
            new Place { Size = new(154, 148) },
            Click(choose),
            slab,
            slab.Content(
                picture,
                price == null ? Caption(title, Color.White)
                    : own.Level < price.Level ? Caption(Texts.Level(price.Level), Hue.Amber.Light)
                    : Across(4, Cost(price, own.Coins)).At(Anchor.Bottom, 0, 4)
            ),
        };
    }

    /// <summary>In coins, or an advert.</summary>
    private static IEnumerable<SceneObject> Cost(Price price, int purse)
    {
        if (Offer.CanBeWatchedFor(price))
            yield return Picture("icon-film", 32, 32);
        yield return Picture("coin", 26, 26);
        yield return Text($"{price.Coins}", Words(22) with { Colour = purse < price.Coins ? Hue.Red.Light : Color.White });
    }

    private static SceneObject Caption(string text, Color colour) =>
        new("Name")
        {
            new Place
            {
                AnchorMin = Anchor.BottomLeft,
                AnchorMax = Anchor.BottomRight,
                Pivot = Anchor.Bottom,
                At = new(0, 4),
                Size = new(-10, 26),
            },
            new Label(text, Words(19) with { Colour = colour }),
        };
}
