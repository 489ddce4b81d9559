using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Kit;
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

    /// <summary>Where the gains stand in a high and narrow window: on the ways, and not beside them.</summary>
    private const float AboveWays = 320;

    /// <summary>Matches after which somebody knows the game well enough to rate it.</summary>
    private const int Regular = 10;

    private readonly AfterGameUpgrade gains = new();
    private S_RewardWeapon? comfort;
    private readonly SceneObject ways = Across(22).At(Anchor.Bottom, 0, 26);

    public required inGameManag Manager { get; init; }

    private static GameManager Own => GameManager.instance;

    /// <summary>Only a winner is asked: whoever has lost needs his ways on.</summary>
    private bool AsksForRating(MatchResult result) =>
        result.Gains.HumanWon && comfort is not { IsActive: true } && Own.nombreParty >= Regular && GameServices.Instance.OpenStorePage != null && World.Preferences.GetInt(StoreKey.Rated) == 0;

    public SceneObject Build() => new("End") { Place.Fill(), this, ways };

    protected override void OnStart()
    {
        GameServices.Instance.Adverts.Failed.Add(RegretAdvert);
        StickmanManag.Instance!.Decided.Add(() =>
        {
            // Long before the ways on stand in their place: nobody should press those by mistake.
            if (World.Find<Joystick>() is { } stick)
                stick.Object.Root.Active = false;
            Banners.Instance?.Say(StickmanManag.Instance!.LastWord, 170, Hue.Red.Face, 0.5f, 210);
            Later(Show, Applause);
        });
    }

    /// <summary>In a high and narrow window the ways on are as large as its width allows.</summary>
    protected override void OnFrame()
    {
        if (World.Pages.Tall && ways.Need<Place>().Size.X is > 0 and var width)
            ways.LocalScale = new(Math.Clamp(1220 / width, 1, 1.5f));
    }

    private void Show()
    {
        if (StickmanManag.Instance?.Result is not { } result)
            return;
        comfort = new(Manager, result);
        if (musicManagAdress.instance is { } music)
            music.musicPlayer.Volume = 0.25f;
        soundEffectManag.Play(result.Gains is { HumanPresent: true, HumanWon: false } ? CommonSounds.Lose : CommonSounds.Win);
        Object.Add((result.Record.Game.Verdict(result) ?? Title(result)).At(Anchor.Top, 0, -34).InTall(Anchor.Top, 0, -150, 1.6f));
        var paid = gains.Build();
        (World.Pages.Tall ? Object : ways).Add(paid.At(Anchor.Bottom, 0, AboveWays).InTall(Anchor.Bottom, 0, AboveWays, 1.5f));
        ways.Add(AsksForRating(result) ? RatingWays() : result.Record.Game.WaysOn(result, Manager));
        if (JustOpened(result.Gains) is { } door && inGameManag.HasMenu)
            ways.Add(Button(door.Hue, Texts.Opened(door.Title), door.Icon, () => Manager.Visit(door)).Sized(400, 112));
        gains.Show(result.Gains);
        WarnIfOffline();
        Manager.OfferWays();
        if (inGameManag.HasMenu)
            Object.Add(RoundButton("icon-home", Manager.HomeG).At(Anchor.TopLeft, 32, -20).InTall(Anchor.TopLeft, 32, -24, 1.5f).Back());
        World.Pages.BeginAt(ways.GetBelow<Button>()!);
        comfort.OpenOffer(over: Object);
    }

    /// <summary>A way to play that opens with the level that was reached just now.</summary>
    private static Door? JustOpened(MatchGains gains)
    {
        var (before, now) = (PlayerLevel.Of(Own.exp - gains.Experience), PlayerLevel.Of(Own.exp));
        return GamePlan.All.SelectMany(static game => game.Doors).FirstOrDefault(door => door.Level > before && door.Level <= now);
    }

    /// <summary>The same arena again, or one of two others.</summary>
    public static IEnumerable<SceneObject> OtherArenas(MatchRecord match, inGameManag buttons)
    {
        if (match.Arena is not { } last || last.Number >= Arenas.FirstOwn)
            return [Button(Hue.Green, Texts.Again, null, () => buttons.Replay())];
        return ArenaDraw.Next(last, World.Current.EffectRandom).Prepend(last).Select(arena => ArenaCard.Build(
            arena, 250, 172, arena == last ? Texts.Again : arena.Title.ToUpperInvariant(), arena == last ? Hue.Green : Hue.Purple, () => buttons.Replay(arena)));
    }

    /// <summary>Once after the start, and now and then: without a connection a match pays nothing.</summary>
    private void WarnIfOffline()
    {
        if (GameServices.Instance.Online || Own.warnWifi && !World.EffectRandom.Chance(1 / 30f))
            return;
        Own.warnWifi = true;
        Banners.Instance?.Tell(Texts.Offline, Color.White);
    }

    /// <summary>Speaks to the player where only one plays.</summary>
    private static SceneObject Title(MatchResult result) => (result.Winner, result.Record.People) switch
    {
        (< 0, _) => Banner(Hue.Slate, Texts.Draw),
        (_, 1) => result.Gains.HumanWon ? Banner(Hue.Green, Texts.Victory) : Banner(Hue.Red, WentOut(result.Record) ? Texts.WentOut : Texts.Defeat),
        // As the set-up called him, unless several have won together.
        var (team, _) => Banner(Hue.Teams[team], Winners(result) is [var slot] ? Texts.Wins(Texts.Player(slot)) : Texts.Wins(team)),
    };

    /// <summary>Nobody struck the only player down: he should know that it was the edge.</summary>
    private static bool WentOut(MatchRecord match) =>
        GameBegin.Instance!.Players.Where((player, slot) => player.IsAlive() && match.LineUp[slot]!.Kind == 0).Any(static player => player!.Need<PlayerDirection>().Health.WentOut);

    private static int[] Winners(MatchResult result) => [.. Enumerable.Range(0, 4).Where(slot => result.Record.LineUp[slot]?.Team == result.Winner)];

    protected override void OnDestroy() => GameServices.Instance.Adverts.Failed.Remove(RegretAdvert);

    private static void RegretAdvert() => Banners.Instance?.Tell(Texts.NoAdvert, Color.White);

    private IEnumerable<SceneObject> RatingWays() =>
    [
        Button(Hue.Amber, Texts.RateIt, "icon-star", () => Manager.Rate(true)),
        Button(Hue.Blue, Texts.NotNow, null, () => Manager.Rate(false)),
    ];
}
