using Brivo.Fighters;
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

    private readonly GainsPanel gains = new();
    private readonly FightHands hands = new();
    private readonly SceneObject ways = Across(22).At(Anchor.Bottom, 0, 26);

    public required MatchButtons Buttons { get; init; }

    private static LocalProfile Own => LocalProfile.Instance;

    public SceneObject Build() => new("End") { Place.Fill(), this, hands, ways };

    protected override void OnStart()
    {
        GameServices.Instance.Adverts.Failed.Add(RegretAdvert);
        Referee.Instance!.Decided.Add(() =>
        {
            hands.End();
            if (World.Find<Joystick>() is { } stick)
                stick.Object.Root.Active = false;
            if (Referee.Instance!.LastWord is { } word)
            {
                // Over the winner's hands, or under his feet.
                var height = MatchOpening.Instance!.Arena.HasFigures ? -200 : 255;
                Banners.Instance?.Say(word, 170, Hue.Red.Face, 0.5f, height);
            }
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
        if (Referee.Instance?.Result is not { } result)
            return;
        var game = result.Record.Game;
        var comfort = new ConsolationOffer(Buttons, result);
        comfort.Await(over: Object);
        MusicPlayer.Source?.Volume = 0.25f;
        SoundEffects.Play(game.IsLost(result) ? CommonSounds.Lose : CommonSounds.Win);
        Object.Add(game.Verdict(result).At(Anchor.Top, 0, -34).InTall(Anchor.Top, 0, -150, 1.6f));
        if (result.Record.LineUp.Count(static entrant => entrant?.Kind == 0) > 1 && game is { ShowsWins: true, WinsStandAside: false })
            Object.Add(new Standings().Build().At(Anchor.TopRight, -24, -24).InTall(Anchor.Top, 0, -290, 1.5f));
        if (game.Pays)
            (World.Pages.Tall ? Object : ways).Add(gains.Build().At(Anchor.Bottom, 0, AboveWays).InTall(Anchor.Bottom, 0, AboveWays, 1.5f));
        var asksForRating = game.Pays && result.Gains.HumanWon && !comfort.IsDue && Rating.IsDue;
        SceneObject[] on = [.. asksForRating ? Rating.Ways(Buttons) : game.WaysOn(result, Buttons)];
        // Where one has to choose what it costs, enter shows the choice first.
        var first = on[0].GetAllBelow<Button>() is [var only] ? only : null;
        ways.Add(on.Select(way => way.Guarded(after: first == null ? null : hands)));
        on[0].Need<PressGuard>().Opened.Add(() => World.Pages.BeginAt(first, hands.Until));
        if (game.Pays)
            ShowGains(result.Gains);
        Buttons.OfferWays();
        if (MatchButtons.HasMenu)
            Object.Add(
                RoundButton("icon-home", Buttons.GoHome)
                    .At(Anchor.TopLeft, 32, -20)
                    .InTall(Anchor.TopLeft, 32, -24, 1.5f)
                    .Guarded(after: first == null ? null : hands)
                    .Back()
            );
    }

    private void ShowGains(MatchGains paid)
    {
        if (JustOpened(paid) is { } door && MatchButtons.HasMenu)
            ways.Add(
                Button(door.Hue, Texts.Opened(door.Title), door.Icon, () => Buttons.Visit(door)).Sized(400, 112).Guarded(after: hands)
            );
        gains.Show(paid);
        WarnIfOffline();
    }

    /// <summary>A way to play that opens with the level that was reached just now.</summary>
    private static Door? JustOpened(MatchGains gains)
    {
        var (before, now) = (PlayerLevel.Of(Own.Experience - gains.Experience), PlayerLevel.Of(Own.Experience));
        return Door.All.FirstOrDefault(door => door.Level > before && door.Level <= now);
    }

    /// <summary>Once after the start, and now and then: where a match pays only in a network, and there is none.</summary>
    private void WarnIfOffline()
    {
        if (GameServices.Instance.Pays || Own.WasToldOffline && !World.EffectRandom.Chance(1 / 30f))
            return;
        Own.WasToldOffline = true;
        Banners.Note(Texts.Offline);
    }

    protected override void OnDestroy() => GameServices.Instance.Adverts.Failed.Remove(RegretAdvert);

    private static void RegretAdvert() => Banners.Note(Texts.NoAdvert);
}
