using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>Holds something out that the player hasn't got yet: for watching an advert, or for its price.</summary>
public sealed class Offer : Component
{
    private readonly PopUp panel;
    private readonly Label name = new("", Words(36)),
        trick = new("", Plain(21)),
        coins;
    private readonly SceneObject picture,
        advert;
    private readonly Button price;
    private Action watched = null!,
        buy = null!;
    private Weapon? weapon;

    /// <summary>He has pressed one of the two.</summary>
    private bool taken;

    public Offer(string title) =>
        _ = new SceneObject("Offer")
        {
            this,
            PopUp(
                    Hue.Pink,
                    title,
                    600,
                    450,
                    new SceneObject("Light") { Place.Fixed(Anchor.Top, 0, -56, 190, 190), new Plate(Hue.Purple.Face.Fade(0.5f), 100) },
                    new SceneObject("Picture") { Place.Fixed(Anchor.Top, 0, -66, 270, 170) }.As(out picture),
                    new SceneObject("Name") { Place.Fixed(Anchor.Bottom, 0, 170, 520, 44), name },
                    new SceneObject("Trick") { Place.Fixed(Anchor.Bottom, 0, 140, 560, 28), trick },
                    Across(
                            24,
                            Button(Hue.Green, Texts.Watch, "icon-film", Watch).Sized(240, 98).As(out advert),
                            Button(Hue.Amber, "Price", "coin", Buy).Sized(200, 98).As(out coins).As(out price)
                        )
                        .At(Anchor.Bottom, 0, 28)
                        .Guarded()
                )
                .As(out panel),
        };

    /// <summary>He doesn't want it, or hasn't watched the advert.</summary>
    public Signal Declined { get; } = new();

    private static LocalProfile Own => LocalProfile.Instance;

    private static Adverts Adverts => GameServices.Instance.Adverts;

    /// <summary>A thing of that price can be had for an advert now.</summary>
    public static bool CanBeWatchedFor(Price price) => price.ForAdvert && price.Level <= Own.Level && Adverts.Available;

    /// <param name="weapon">None for anything else.</param>
    /// <param name="onWatched">Makes it his, once he has watched an advert to its end.</param>
    /// <param name="onBought">Sells it to him.</param>
    public void Show(Graphic shown, string title, Price cost, Weapon? weapon, Action onWatched, Action onBought)
    {
        picture.Refill(new SceneObject("Thing") { Place.Fill(), shown });
        (name.Text, coins.Text) = (title.ToUpperInvariant(), $"{cost.Coins}");
        trick.Text = weapon == null ? "" : Texts.LetGo(weapon.Trick, Own.HasButtonsAlone && Own.Choices.OffersButtons);
        (this.weapon, watched, buy) = (weapon, onWatched, onBought);
        taken = false;
        (advert.Active, price.Open) = (Adverts.Available, cost.Coins <= Own.Coins);
        panel.Show();
    }

    protected override void OnCreate() =>
        panel.Closing.Add(() =>
        {
            if (!taken)
                Declined.Tell();
        });

    private void Watch()
    {
        Take();
        Adverts.ShowForReward(watched, weapon?.Number ?? 0, Declined.Tell);
    }

    private void Buy()
    {
        Take();
        buy();
    }

    private void Take()
    {
        taken = true;
        panel.Hide();
    }
}
