using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Offers double coins and double experience for a while, each for watching an advert. Without adverts nothing is seen of it.</summary>
public sealed class Bonuses : Component
{
    /// <summary>Matches that an advert doubles.</summary>
    private const int Coins = 13, Experience = 21;

    private readonly SceneObject coins, experience;

    public Bonuses() => _ = new SceneObject("Bonuses")
    {
        this, new Place(), new Row { Gap = 14 },
        SmallButton(Hue.Amber, Texts.DoubleCoins, () => Services.Adverts.ShowRewardVideo(() => Pay(Coins, 0))).Sized(230, 62).As(out coins),
        SmallButton(Hue.Green, Texts.DoubleExperience, () => Services.Adverts.ShowRewardVideo(() => Pay(0, Experience))).Sized(230, 62).As(out experience),
    };

    private static GameManager Game => GameManager.instance;

    private static GameServices Services => GameServices.Instance;

    private void Pay(int coinMatches, int experienceMatches)
    {
        World.Saves.Set(StoreKey.BonusCoins, Game.bonusCoinsMatch += coinMatches);
        World.Saves.Set(StoreKey.BonusExperience, Game.bonusExpMatch += experienceMatches);
        World.Saves.Flush();
    }

    protected override void OnFrame()
    {
        coins.Active = Services.Adverts.Available && Game.bonusCoinsMatch <= 1;
        experience.Active = Services.Adverts.Available && Game.bonusExpMatch <= 1;
    }
}
