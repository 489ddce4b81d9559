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

    /// <summary>Real seconds after the last blow from which on nobody means the fight any more, and where a way on may lose something.</summary>
    private const double LongestFight = 3,
        LongestBeforeLoss = 4.5;

    /// <summary>The share of the page's height that gains and ways may take: there is ground in the picture, or a podium.</summary>
    private const float GroundShare = 0.275f;

    /// <summary>How much larger they become at most where a window has room.</summary>
    private const float Largest = 2;

    /// <summary>Plays how it ended. It is longer than whoever fights again at once waits, and so it fades with the picture.</summary>
    private readonly SoundSource tune = new();

    private readonly GainsPanel gains = new();
    private readonly SceneObject ways = Across(22);

    /// <summary>Gains and ways.</summary>
    private readonly SceneObject foot = new SceneObject("Foot")
    {
        new Place(),
        new Fold { Gap = 22 },
    }.At(Anchor.Bottom, 0, 26);

    /// <summary>In real time.</summary>
    private double lastBlow;

    public required MatchButtons Buttons { get; init; }

    private static LocalProfile Own => LocalProfile.Instance;

    public SceneObject Build() => new("End") { Place.Fill(), this, tune, foot };

    protected override void OnStart()
    {
        GameServices.Instance.Adverts.Failed.Add(RegretAdvert);
        Referee.Instance!.Decided.Add(() =>
        {
            lastBlow = World.Time.Real;
            if (World.Find<Joystick>() is { } stick)
                stick.Object.Root.Active = false;
            if (Referee.Instance!.LastWord is { } word)
            {
                // Over the winner's hands, or under his feet.
                var height = MatchOpening.Instance!.Arena.HasScoreboard ? -200 : 255;
                Banners.Instance?.Say(word, 170, Hue.Red.Face, 0.5f, height);
            }
            Later(Show, Applause);
        });
    }

    /// <summary>Gains and ways are as large as the window allows.</summary>
    protected override void OnFrame()
    {
        var page = World.Pages.Size;
        var room = new Vector2(page.X - 60, GroundShare * page.Y) / Vector2.Max(Vector2.One, foot.Need<Place>().Size);
        foot.LocalScale = new(Math.Min(Math.Min(room.X, room.Y), Math.Min(page.Y / Pages.Height, Largest)));
        Object.LocalScale = Vector2.One;
        tune.Volume = 1 - Buttons.Cover.Alpha;
    }

    protected override void OnDestroy() => GameServices.Instance.Adverts.Failed.Remove(RegretAdvert);

    private void Show()
    {
        if (Referee.Instance?.Result is not { } result)
            return;
        Banners.Instance?.ClearFoot();
        // What comes now has its place and size only in the next frame.
        Object.LocalScale = Vector2.Zero;
        var game = result.Record.Game;
        var comfort = new ConsolationOffer(Buttons, result);
        comfort.Await(over: Object);
        MusicPlayer.Source?.Volume = 0.25f;
        tune.Clip = game.IsLost(result) ? CommonSounds.Lose : CommonSounds.Win;
        tune.Play();
        var isCounted =
            result.Record.LineUp.Count(static entrant => entrant?.Kind == 0) > 1 && game is { ShowsWins: true, WinsStandAside: false };
        Object.Add(
            game.Verdict(result).At(Anchor.Top, 0, -34).InTall(Anchor.Top, 0, isCounted ? -190 : -130, 2.2f, growth: isCounted ? 1 : 1.3f)
        );
        if (isCounted)
            Object.Add(new Standings().Build().At(Anchor.TopRight, -24, -24).InTall(Anchor.TopRight, -24, -24, 1.3f));
        if (game.Pays)
            foot.Add(gains.Build());
        foot.Add(ways);
        var asksForRating = game.Pays && result.Gains.HumanWon && !comfort.IsDue && Rating.IsDue;
        SceneObject[] on = [.. asksForRating ? Rating.Ways(Buttons) : game.WaysOn(result, Buttons)];
        if (game.Pays && MatchButtons.HasMenu && JustOpened(result.Gains) is { } door)
            // There is room for three.
            on = [.. on.Take(2), ArenaCard.Build(null, Texts.Opened(door.Title), door.Hue, () => Buttons.Visit(door), door.Icon)];
        ways.Add(on);
        // Where one has to choose what it costs, enter shows the choice first, and whoever still fights has longer.
        var first = on[0].GetAllBelow<Button>() is [var only] ? only : null;
        var latest = lastBlow + (first == null ? LongestBeforeLoss : LongestFight);
        ways.Guarded(ended: lastBlow, latest: latest).Need<PressGuard>().Opened.Add(() => World.Pages.BeginAt(first, lastBlow));
        if (game.Pays)
        {
            gains.Show(result.Gains);
            WarnIfOffline();
        }
        Buttons.OfferWays();
        if (MatchButtons.HasMenu)
            Object.Add(
                RoundButton("icon-home", Buttons.GoHome)
                    .At(Anchor.TopLeft, 32, -20)
                    .InTall(Anchor.TopLeft, 32, -24, 1.5f)
                    .Guarded(ended: lastBlow, latest: latest)
                    .Back()
            );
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

    private static void RegretAdvert() => Banners.Note(Texts.NoAdvert);
}
