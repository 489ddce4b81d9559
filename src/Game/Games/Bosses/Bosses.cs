using System.Collections;
using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Games;

/// <summary>One boss after the other, in series of five. The players are one team.</summary>
public sealed class Bosses : GamePlan
{
    /// <summary>The slot that the boss takes, and its team.</summary>
    public const int BossSlot = 2;

    /// <summary>What a lost fight costs to fight again.</summary>
    public const int ContinuePrice = 30;

    /// <summary>A boss is a little smaller than its code says.</summary>
    private const float BossSize = 0.8f;

    /// <summary>The share of every damage that the first boss takes, and the last.</summary>
    private const float Tender = 1.05f, Tough = 0.7f;

    /// <summary>What a blow costs a bot on the player's side, who is new to this: the player is to win, and not his ally.</summary>
    private const float AllysPain = 4;

    public override IReadOnlyList<Door> Doors { get; } =
    [
        new(4, Modes.Boss, Hue.Violet, static () => Texts.BossFight, "icon-crown", AnalyticsGameMode.BossFight, static own =>
        {
            if (own.Mode != Modes.Boss)
                own.TypePl = [0, 1, -1, -1];
            (own.TeamPl[0], own.TeamPl[1]) = (0, 0);
        }) { Level = 4 },
    ];

    public override bool ShowsWins => false;

    public override bool PlayersChooseArena => false;

    public override int Music(MatchRecord match) => 3;

    public override string? Objection(GameManager own) => null;

    public override SceneObject Chooser() => new SeriesChooser().Object;

    public override MatchRecord Prepare(GameManager own)
    {
        var stage = own.b1 < BossFights.Count ? own.b1 : 0;
        var boss = BossCode.Read(BossFights.Text(stage));
        var match = base.Prepare(own);
        var arenas = Arenas.All.Where(static arena => arena.Number != Arenas.Safe).ToArray();
        return match with
        {
            Stage = stage,
            Arena = null,
            ArenaDraw = arenas.Length > 0 ? arenas : Arenas.All,
            Rules = match.Rules with { Damage = Math.Min(match.Rules.Damage, 2) },
            LineUp =
            [
                match.LineUp[0] == null ? null : match.LineUp[0]! with { Team = 0 },
                // A boss stands where the opponent of a duel does.
                match.LineUp[1] == null ? null : match.LineUp[1]! with { Team = 0, Start = BossSlot, Tenderness = match.LineUp[1]!.Kind > 0 ? AllysPain : 1 },
                new Entrant
                {
                    Kind = boss.Level < 2 ? 1 : boss.Level < 3 ? 2 : 3,
                    Team = BossSlot,
                    Outfit = new(boss.Colours, Outline: 1, boss.Accessory),
                    Weapons = [.. boss.Weapons.Select(static weapon => (int)weapon)],
                    Size = BossSize * boss.Size,
                    Tenderness = MathHelper.Lerp(Tender, Tough, MathF.Sqrt(stage / (BossFights.Count - 1f))),
                    Start = 1,
                },
                null,
            ],
        };
    }

    /// <summary>Won: the next fight. Lost: the same again.</summary>
    public override MatchRecord Again(MatchRecord last, GameManager own) => Prepare(own) with { Wins = last.Wins };

    public override string Restart => Texts.SeriesAnew;

    /// <summary>A fight that was given up is lost: the series begins anew.</summary>
    public override void GiveUp(MatchRecord match, GameManager own) => own.b1 = match.Stage - match.Stage % 5;

    public override MatchGains Settle(MatchResult result, GameManager own)
    {
        if (result.Winner == 0)
            own.BossBeaten(result.Record.Stage);
        else
            GiveUp(result.Record, own);
        return base.Settle(result, own);
    }

    public override IEnumerator Announce(Banners banners, MatchRecord match)
    {
        var series = BossFights.Series[match.Stage / 5];
        yield return Wait.Seconds(0.1f);
        banners.Say(series.Theme.ToUpperInvariant(), 44, Color.White, 1.6f, 200);
        banners.Say(BossName(match.Stage), 92, Hue.Amber.Light, 1.6f, 120);
        banners.Say(Rank(match.Stage), 40, Hue.Red.Light, 1.6f, 40);
        soundEffectManag.Play(CommonSounds.Go, 0.7f);
    }

    /// <summary>Won: the next of the series. Lost: the series from its start for nothing, or the same fight again for a price.</summary>
    public override IEnumerable<SceneObject> WaysOn(MatchResult result, inGameManag buttons)
    {
        var (fight, own, won) = (result.Record.Stage, GameManager.instance, result.Winner == 0);
        var place = fight % 5;
        var track = new essergorp();
        track.activate(place, won ? place + 1 : 0);
        List<SceneObject> ways = [];
        if (won)
            ways.Add(Button(Hue.Green, fight + 1 == BossFights.Count ? Texts.FromTheFirst : place == 4 ? Texts.NextSeries : Texts.NextFight, null, () => buttons.Replay()));
        else
            ways.Add(Way(Hue.Amber, Texts.SeriesAnew, Text(Texts.Free, Words(24)), buttons.Restart));
        if (!won && place > 0 && own.rescusit)
        {
            ways.Add(Way(Hue.Green, Texts.SameFight, Across(6, Picture("coin", 34, 34), Text($"{ContinuePrice}", Words(28))), () => Continue(fight, ContinuePrice, buttons)));
            if (GameServices.Instance.Adverts.Available)
                ways.Add(Way(Hue.Blue, Texts.SameFight, Text(Texts.ForAdvert, Words(24)), () => GameServices.Instance.Adverts.ShowRewardVideo(() => Continue(fight, 0, buttons))));
        }
        yield return Down(12, new SceneObject("Series") { new Place { Size = new(330, 56) }, track }, Across(18, ways));
    }

    /// <summary>A button that says what it does, and below that what it costs.</summary>
    private static SceneObject Way(Hue hue, string what, SceneObject cost, Action go)
    {
        var slab = new Slab(hue);
        return new(what)
        {
            new Place { Size = new(286, 124) }, Click(go), slab,
            slab.Content(new SceneObject("What") { Place.Fixed(Anchor.Top, 0, -12, 250, 36), new Label(what, Words(27)) }, cost.At(Anchor.Bottom, 0, 12)),
        };
    }

    private static void Continue(int fight, int price, inGameManag buttons)
    {
        if (!buttons.Charge(price))
            return;
        GameManager.instance.b1 = fight;
        buttons.Replay();
    }

    private static string BossName(int fight) => BossFights.Series[fight / 5].Bosses[fight % 5].Name.ToUpperInvariant();

    private static string Rank(int fight) => (fight + 1 == BossFights.Count, fight % 5) switch
    {
        (true, _) => Texts.LastFight,
        (_, 4) => Texts.Champion,
        (_, 3) => Texts.LastButOne,
        (_, var place) => Texts.Fight(place + 1),
    };
}
