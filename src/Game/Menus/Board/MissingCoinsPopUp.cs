using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Says how many coins are missing, and offers some for an advert.</summary>
public sealed class MissingCoinsPopUp : Component
{
    private readonly Menu menu;
    private readonly PopUp panel;
    private readonly Label missing = new("", Words(28));
    private readonly SceneObject advert;

    public MissingCoinsPopUp(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Missing coins")
        {
            this,
            PopUp(
                    Hue.Amber,
                    Texts.Coins,
                    560,
                    300,
                    new SceneObject("Missing") { Place.Fixed(Anchor.Middle, 0, 36, 480, 50), missing },
                    Button(Hue.Green, $"+{TimedReward.RepeatedCoins}", "icon-film", WatchAdvert)
                        .Sized(240, 90)
                        .At(Anchor.Bottom, 0, 34)
                        .As(out advert)
                )
                .As(out panel),
        };
    }

    public void Show(int coins)
    {
        missing.Text = Texts.TooFewCoins(coins);
        advert.Active = menu.PaysAtOnce;
        menu.Play(CommonSounds.Wrong, 0.6f);
        panel.Show();
    }

    public void Hide() => panel.Hide();

    private void WatchAdvert()
    {
        Hide();
        menu.WatchForCoins();
    }
}
