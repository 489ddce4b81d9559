using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Says how many coins are missing, and offers some for an advert.</summary>
public sealed class S_ConfirmPopup : Component
{
    private readonly MenuManager menu;
    private readonly PopUp holder;
    private readonly Label missing = new("", Words(28));
    private readonly SceneObject advert;

    public S_ConfirmPopup(MenuManager menu)
    {
        this.menu = menu;
        _ = new SceneObject("Missing coins")
        {
            this,
            PopUp(Hue.Amber, Texts.Coins, 560, 300,
                new SceneObject("Missing") { Place.Fixed(Anchor.Middle, 0, 36, 480, 50), missing },
                Button(Hue.Green, $"+{Reward.Coins}", "icon-film", WatchRewardedAd).Sized(240, 90).At(Anchor.Bottom, 0, 34).As(out advert)).As(out holder),
        };
    }

    private TimedReward Reward => menu.Rewards[^1];

    private static AdManager Adverts => GameServices.Instance.Adverts;

    public void ShowNotEnoughPopup(int coins)
    {
        missing.Text = Texts.TooFewCoins(coins);
        advert.Active = Adverts.Available && Reward.Left > 0;
        holder.Show();
    }

    public void ClosePopup() => holder.Hide();

    private void WatchRewardedAd()
    {
        ClosePopup();
        Adverts.ShowRewardVideo(() => Reward.Collect());
    }
}
