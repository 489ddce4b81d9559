using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Offers double coins and double experience for a while, each for watching an advert. Without adverts nothing is seen of it.</summary>
public sealed class Bonuses : Component
{
    /// <summary>The reward codes of the two adverts.</summary>
    private const int Coins = -1, Experience = -2;

    private readonly SceneObject coins, experience;

    public Bonuses() => _ = new SceneObject("Bonuses")
    {
        this, new Place(), new Row { Gap = 14 },
        SmallButton(Hue.Amber, Texts.DoubleCoins, () => Services.Adverts.ShowReward(Coins)).Sized(230, 62).As(out coins),
        SmallButton(Hue.Green, Texts.DoubleExperience, () => Services.Adverts.ShowReward(Experience)).Sized(230, 62).As(out experience),
    };

    private static GameManager Game => GameManager.instance;

    private static GameServices Services => GameServices.Instance;

    protected override void OnStart()
    {
        Services.Rewarded.Add(Pay);
        Offer();
    }

    protected override void OnDestroy() => Services.Rewarded.Remove(Pay);

    private void Pay(int code)
    {
        if (code == Coins)
            World.Preferences.Set(StoreKey.BonusCoins, Game.bonusCoinsMatch += 13);
        if (code == Experience)
            World.Preferences.Set(StoreKey.BonusExperience, Game.bonusExpMatch += 21);
        World.Preferences.Flush();
        Offer();
    }

    private void Offer()
    {
        coins.Active = Services.Adverts.Available && Game.bonusCoinsMatch <= 1;
        experience.Active = Services.Adverts.Available && Game.bonusExpMatch <= 1;
    }
}
