using Brivo.Fighter;
using Brivo.Games;
using Brivo.Kit;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>Comes when a round is decided: who won, what it pays, and the ways on.</summary>
public sealed class EndScreen : Component
{
    /// <summary>Seconds that belong to the winner before anything covers the picture.</summary>
    private const float Applause = 1.3f;

    /// <summary>Matches after which somebody knows the game well enough to rate it.</summary>
    private const int Regular = 10;

    private readonly AfterGameUpgrade gains = new();
    private readonly SceneObject ways = Across(22).At(Anchor.Bottom, 0, 26);

    /// <summary>The boss fight that this match is.</summary>
    private int fight;

    public required inGameManag Manager { get; init; }

    private static GameManager Game => GameManager.instance;

    private bool AsksForRating =>
        Game.nombreParty >= Regular && GameServices.Instance.OpenStorePage != null && World.Preferences.GetInt(StoreKey.Rated) == 0;

    public SceneObject Build() => new("End") { Place.Fill(), this, ways };

    protected override void OnStart()
    {
        fight = Game.b1;
        StickmanManag.Instance!.Decided.Add(() =>
        {
            // Long before the ways on stand in their place: nobody should press those by mistake.
            if (World.Find<Joystick>() is { } stick)
                stick.Object.Root.Active = false;
            Banners.Instance?.Say(Texts.KnockedOut, 170, Hue.Red.Face, 0.5f, 210);
            Later(Show, Applause);
        });
    }

    private void Show()
    {
        if (StickmanManag.Instance is not { Result: { } paid } match)
            return;
        if (musicManagAdress.instance is { } music)
            music.musicPlayer.Volume = 0.25f;
        soundEffectManag.Play(paid.HumanPresent && !paid.HumanWon ? CommonSounds.Lose : CommonSounds.Win);
        Object.Add(Title(match.WinningTeam, paid).At(Anchor.Top, 0, -34));
        ways.Add(gains.Build());
        ways.Add(AsksForRating ? RatingWays() : Game.Mode == Modes.Boss ? BossWays(match.WinningTeam == 0) : ReplayWays());
        gains.Show(paid);
        WarnIfOffline();
        Manager.OfferWays();
        if (inGameManag.HasMenu)
            Object.Add(RoundButton("icon-home", Manager.HomeG).At(Anchor.TopLeft, 32, -20).Back());
        World.Pages.BeginAt(ways.GetBelow<Button>()!);
    }

    /// <summary>Once after the start, and now and then: without a connection a match pays nothing.</summary>
    private void WarnIfOffline()
    {
        if (GameServices.Instance.Online || Game.warnWifi && !World.Random.Chance(1 / 30f))
            return;
        Game.warnWifi = true;
        Banners.Instance?.Say(Texts.Offline, 40, Color.White, 2.5f, 200);
    }

    /// <summary>Speaks to the player where only one plays.</summary>
    private static SceneObject Title(int team, MatchGains result) => (team, Game.TypePl.Count(kind => kind == 0)) switch
    {
        (< 0, _) => Banner(Hue.Slate, Texts.Draw),
        (_, 1) => result.HumanWon ? Banner(Hue.Green, Texts.Victory) : Banner(Hue.Red, Texts.Defeat),
        _ => Banner(Hue.Teams[team], Texts.Wins(team)),
    };

    private IEnumerable<SceneObject> RatingWays() =>
    [
        Button(Hue.Amber, Texts.RateIt, "icon-star", () => Manager.Rate(true)),
        Button(Hue.Blue, Texts.NotNow, null, () => Manager.Rate(false)),
    ];

    private IEnumerable<SceneObject> ReplayWays()
    {
        if (Game.map is < 0 or > 40 || Game.Mode == Modes.MiniGame)
            return [Button(Hue.Green, Texts.Again, null, Manager.Replay)];
        var (one, other) = ArenaDraw.Next(Game.map, World.Random);
        int[] next = one == Game.map ? [Game.map] : one == other ? [Game.map, one] : [Game.map, one, other];
        return next.Select(arena =>
        {
            var (text, hue) = arena == Game.map ? (Texts.Again, Hue.Green) : (MapChooser.NameOf(arena), Hue.Purple);
            return ArenaCard.Build(arena, 250, 172, text, hue, () =>
            {
                Game.map = arena;
                Manager.Replay();
            });
        });
    }

    /// <summary>Won: the next of the series. Lost: the series from its start, or the same fight again for a price.</summary>
    private IEnumerable<SceneObject> BossWays(bool won)
    {
        var place = fight % 5;
        var track = new essergorp();
        track.activate(place, won ? place + 1 : 0);
        List<SceneObject> above = [new("Series") { new Place { Size = new(330, 56) }, track }], ways = [];
        if (won)
            ways.Add(Button(Hue.Green, fight + 1 == BossFights.Count ? Texts.FromTheFirst : place == 4 ? Texts.NextSeries : Texts.NextFight, null, Manager.Replay));
        else
            ways.Add(Button(Hue.Amber, Texts.OnceMore, null, () =>
            {
                Game.b1 -= place;
                Manager.Replay();
            }));
        if (!won && place > 0 && Game.rescusit)
        {
            ways.Add(Button(Hue.Green, $"{Texts.GoOn}  {inGameManag.ContinuePrice}", "coin", () => Manager.ContinueForCoins(inGameManag.ContinuePrice)));
            if (GameServices.Instance.Adverts.Available)
                above.Add(SmallButton(Hue.Blue, Texts.WatchAndGoOn, () => GameServices.Instance.Adverts.ShowReward(0)).Sized(326, 60));
        }
        yield return Down(12, Across(22, above), Across(22, ways));
    }
}
