using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>A button with a thing in it, and what that costs if the player hasn't got it.</summary>
public static class ItemCard
{
    /// <summary>How high cards are of which so many rows fill a room.</summary>
    public static float HeightIn(float room, int rows, float gap) => MathF.Floor((room + gap) / rows) - gap;

    /// <param name="price">None: it is the player's.</param>
    /// <param name="margin">Around the picture.</param>
    /// <param name="letters">The size of those in its name, which may take two lines.</param>
    public static SceneObject Build(
        Graphic picture,
        string title,
        bool chosen,
        Price? price,
        Action choose,
        float margin = 9,
        float letters = 18.5f
    )
    {
        var own = LocalProfile.Instance;
        // What it costs hides nothing of it.
        var top = 1 + margin / 2 + (price == null ? 0 : 15);
        var slab = new Slab(
            chosen ? Hue.Green
                : price == null ? Hue.Purple
                : Hue.Night,
            18,
            0.6f
        );
        var card = new SceneObject(title)
        {
            new Place(),
            Click(choose),
            slab,
            slab.Content(
                new SceneObject("Picture") { new Place(), picture }.Within(margin, 2 * letters + margin / 2, margin, top),
                new SceneObject("Name")
                {
                    Place.Wide(Anchor.Bottom, 1, 2.4f * letters, 3),
                    new Label(title, Words(letters)) { Wraps = true },
                }
            ),
        };
        if (price != null)
            card.Add(
                Tag(
                    own.Level < price.Level
                        ? [Text(Texts.Level(price.Level), Words(18) with { Colour = Hue.Amber.Light })]
                        : Cost(price, own.Coins)
                )
            );
        return card;
    }

    /// <summary>What is still between the player and the thing.</summary>
    private static SceneObject Tag(IEnumerable<SceneObject> words)
    {
        var row = Across(3, words);
        var width = row.Children.Count switch
        {
            1 => 98,
            2 => 82,
            _ => 104,
        };
        return new("Price") { Place.Fixed(Anchor.TopLeft, 2, 0, width, 28), new Plate(Hue.Ink, 14), row };
    }

    /// <summary>In coins, or an advert.</summary>
    private static IEnumerable<SceneObject> Cost(Price price, int purse)
    {
        if (Offer.CanBeWatchedFor(price))
            yield return Picture("icon-film", 26, 26);
        yield return Picture("coin", 23, 23);
        yield return Text($"{price.Coins}", Words(20) with { Colour = purse < price.Coins ? Hue.Red.Light : Color.White });
    }
}
