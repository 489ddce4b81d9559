using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Offers double coins and double experience for a while, and some coins at once, each for watching an advert. Where there are no adverts, nothing is offered.</summary>
public sealed class Bonuses : Component
{
    private readonly Doubling coins = new(Hue.Amber, 13, static () => Own.DoubleCoinMatches, static matches => Own.Double(matches, 0)),
        experience = new(Hue.Green, 21, static () => Own.DoubleExperienceMatches, static matches => Own.Double(0, matches));

    private readonly SceneObject atOnce;

    /// <summary>There was an advert. Until the next one is there, what it is offered for stays where it is.</summary>
    private bool hasAdverts;

    public Bonuses() =>
        _ = new SceneObject("Bonuses")
        {
            this,
            new Place(),
            new Row { Gap = 14 },
            Build(coins.Slab, Texts.DoubleCoins, coins.HowLong, 250, coins.Press),
            Build(experience.Slab, Texts.DoubleExperience, experience.HowLong, 266, experience.Press),
            Build(
                    new(Hue.Blue, 16, 0.6f),
                    $"+{Texts.SomeCoins(TimedReward.RepeatedCoins)}",
                    new(Texts.AtOnce, Words(19)),
                    220,
                    static () => Menu.Instance!.WatchForCoins()
                )
                .As(out atOnce),
        };

    private static LocalProfile Own => LocalProfile.Instance;

    private static Adverts Adverts => GameServices.Instance.Adverts;

    protected override void OnFrame()
    {
        hasAdverts |= Adverts.Available;
        coins.Show(hasAdverts);
        experience.Show(hasAdverts);
        atOnce.Active = hasAdverts && Menu.Instance!.Rewards[^1].Left > 0;
    }

    /// <summary>Says that there is an advert first, and what comes of it.</summary>
    private static SceneObject Build(Slab slab, string what, Label howLong, float width, Action press) =>
        new(what)
        {
            new Place(width, 76),
            Click(press),
            slab,
            slab.Content(
                Picture("icon-film", 42, 42).At(Anchor.Left, 6, 0),
                new SceneObject("What") { Place.Fixed(Anchor.TopRight, -6, 0, width - 76, 28), new Label(what, Words(22)) },
                new SceneObject("How long") { Place.Fixed(Anchor.BottomRight, -6, 2, width - 76, 22), howLong }
            ),
        };

    /// <summary>Something that pays twice for some matches. While it does, its button keeps its place, stands back and says how long that lasts.</summary>
    /// <param name="offered">Matches that an advert doubles.</param>
    /// <param name="after">Of those that are doubled already, how many come after the next one.</param>
    private sealed class Doubling(Hue hue, int offered, Func<int> after, Action<int> add)
    {
        private int? shown;

        public Slab Slab { get; } = new(hue, 16, 0.6f);

        public Label HowLong { get; } = new("", Words(19));

        private bool Lasts => after() > 1;

        private string Left => Texts.MatchesLeft(after() + 1);

        public void Show(bool hasAdverts)
        {
            Slab.Object.Active = hasAdverts || Lasts;
            if (shown == after())
                return;
            shown = after();
            Slab.Hue = Lasts ? Hue.Closed : hue;
            HowLong.Text = Lasts ? Left : Texts.ForMatches(offered);
        }

        public void Press()
        {
            if (Lasts)
                Menu.Instance!.Refuse($"{Slab.Object.Name}: {Left}");
            else
                Adverts.ShowForReward(() => add(offered));
        }
    }
}
