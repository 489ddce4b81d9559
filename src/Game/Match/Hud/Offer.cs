using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>Holds something out that the player hasn't got yet: for watching an advert, or for its price.</summary>
public sealed class Offer : Component
{
    private readonly PopUp panel;
    private readonly Image picture = new("icon-lock") { KeepsShape = true };
    private readonly Label name = new("", Words(36)),
        coins;
    private readonly SceneObject advert;
    private readonly Button price;
    private Action watched = null!,
        buy = null!;
    private int weapon;

    public Offer(string title) =>
        _ = new SceneObject("Offer")
        {
            this,
            PopUp(
                    Hue.Pink,
                    title,
                    600,
                    410,
                    new SceneObject("Light") { Place.Fixed(Anchor.Top, 0, -56, 190, 190), new Plate(Hue.Purple.Face.Fade(0.5f), 100) },
                    new SceneObject("Picture") { Place.Fixed(Anchor.Top, 0, -46, 300, 206), picture },
                    new SceneObject("Name") { Place.Fixed(Anchor.Bottom, 0, 120, 520, 46), name },
                    Across(
                            24,
                            Button(Hue.Green, Texts.Watch, "icon-film", Watch).Sized(240, 88).As(out advert),
                            Button(Hue.Amber, "Price", "coin", Buy).Sized(200, 88).As(out coins).As(out price)
                        )
                        .At(Anchor.Bottom, 0, 28)
                )
                .As(out panel),
        };

    /// <summary>A thing of that price can be had for an advert now.</summary>
    public static bool CanBeWatchedFor(Price price) => price.ForAdvert && price.Level <= LocalProfile.Instance.Level && Adverts.Available;

    private static Adverts Adverts => GameServices.Instance.Adverts;

    /// <param name="number">That of a weapon; 0 for anything else.</param>
    /// <param name="onWatched">Makes it his, once he has watched an advert to its end.</param>
    /// <param name="onBought">Sells it to him.</param>
    public void Show(string drawing, string title, Price cost, int number, Action onWatched, Action onBought)
    {
        (picture.Drawing, name.Text, coins.Text) = (drawing, title.ToUpperInvariant(), $"{cost.Coins}");
        (weapon, watched, buy) = (number, onWatched, onBought);
        (advert.Active, price.Enabled) = (Adverts.Available, cost.Coins <= LocalProfile.Instance.Coins);
        panel.Show();
    }

    private void Watch()
    {
        panel.Hide();
        Adverts.ShowForReward(watched, weapon);
    }

    private void Buy()
    {
        panel.Hide();
        buy();
    }
}
