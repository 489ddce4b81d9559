using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Offers double coins and double experience for a while, and some coins at once, each for watching an advert. Without adverts nothing is seen of it.</summary>
public sealed class Bonuses : Component
{
    /// <summary>Matches that an advert doubles.</summary>
    private const int Coins = 13,
        Experience = 21;

    private readonly SceneObject coins,
        experience,
        atOnce;

    public Bonuses() =>
        _ = new SceneObject("Bonuses")
        {
            this,
            new Place(),
            new Row { Gap = 14 },
            SmallButton(Hue.Amber, Texts.DoubleCoins, () => Services.Adverts.ShowForReward(() => Own.Double(Coins, 0)))
                .Sized(210, 62)
                .As(out coins),
            SmallButton(Hue.Green, Texts.DoubleExperience, () => Services.Adverts.ShowForReward(() => Own.Double(0, Experience)))
                .Sized(210, 62)
                .As(out experience),
            SmallButton(
                    Hue.Blue,
                    $"+{Texts.SomeCoins(TimedReward.RepeatedCoins)}",
                    () => Services.Adverts.ShowForReward(() => Reward.Collect())
                )
                .Sized(150, 62)
                .As(out atOnce),
        };

    /// <summary>The one that pays several times, also found in the shop.</summary>
    private TimedReward Reward => Menu.Instance!.Rewards[^1];

    private static LocalProfile Own => LocalProfile.Instance;

    private static GameServices Services => GameServices.Instance;

    protected override void OnFrame()
    {
        coins.Active = Services.Adverts.Available && Own.DoubleCoinMatches <= 1;
        experience.Active = Services.Adverts.Available && Own.DoubleExperienceMatches <= 1;
        atOnce.Active = Services.Adverts.Available && Reward.Left > 0;
    }
}
