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
            Watch(Hue.Amber, Texts.DoubleCoins, Texts.ForMatches(Coins), 218, () => Own.Double(Coins, 0)).As(out coins),
            Watch(Hue.Green, Texts.DoubleExperience, Texts.ForMatches(Experience), 218, () => Own.Double(0, Experience)).As(out experience),
            Watch(Hue.Blue, $"+{Texts.SomeCoins(TimedReward.RepeatedCoins)}", Texts.AtOnce, 186, () => Reward.Collect()).As(out atOnce),
        };

    /// <summary>The one that pays several times, also found in the shop.</summary>
    private TimedReward Reward => Menu.Instance!.Rewards[^1];

    private static LocalProfile Own => LocalProfile.Instance;

    private static GameServices Services => GameServices.Instance;

    /// <summary>Says that there is an advert first, and what comes of it.</summary>
    private static SceneObject Watch(Hue hue, string what, string howLong, float width, Action paid)
    {
        var slab = new Slab(hue, 16, 0.6f);
        return new(what)
        {
            new Place { Size = new(width, 76) },
            Click(() => Services.Adverts.ShowForReward(paid)),
            slab,
            slab.Content(
                Picture("icon-film", 38, 38).At(Anchor.Left, 6, 0),
                new SceneObject("What") { Place.Fixed(Anchor.TopRight, -4, 0, width - 62, 28), new Label(what, Words(20)) },
                new SceneObject("How long") { Place.Fixed(Anchor.BottomRight, -4, 2, width - 62, 20), new Label(howLong, Words(16)) }
            ),
        };
    }

    protected override void OnFrame()
    {
        coins.Active = Services.Adverts.Available && Own.DoubleCoinMatches <= 1;
        experience.Active = Services.Adverts.Available && Own.DoubleExperienceMatches <= 1;
        atOnce.Active = Services.Adverts.Available && Reward.Left > 0;
    }
}
