using System.Collections;
using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;

namespace Brivo.Games;

/// <summary>One boss after the other, in series of five. The players are one team.</summary>
public sealed class Bosses : GamePlan
{
    /// <summary>The slot that the boss takes, and its team.</summary>
    public const int BossSlot = 2;

    /// <summary>What a lost fight costs to fight again.</summary>
    public const int ContinuePrice = 30;

    /// <summary>What a blow costs a bot on the player's side, who is new to this: the player is to win, and not his ally.</summary>
    private const float AllysPain = 7;

    public override IReadOnlyList<Door> Doors { get; } =
    [
        new(
            4,
            Modes.Boss,
            Hue.Violet,
            static () => Texts.BossFight,
            "icon-crown",
            AnalyticsGameMode.BossFight,
            static choices =>
            {
                if (choices.Mode != Modes.Boss)
                    choices.SlotKinds = [0, 1, -1, -1];
                (choices.Players[0].Team, choices.Players[1].Team) = (0, 0);
            }
        )
        {
            Level = 4,
        },
    ];

    public override bool ShowsWins => false;

    public override bool PlayersChooseArena => false;

    public override Clip Music(MatchRecord match) => Sound.Music.Boss;

    public override string? Objection(MatchChoices choices) => null;

    public override string AboutBots => Texts.Ally;

    public override SceneObject Chooser(MatchChoices choices) => new SeriesChooser(choices).Object;

    public override MatchRecord Prepare(MatchChoices choices) => Begin(base.Prepare(choices), choices.Stage ?? BossProgress.Next);

    /// <summary>Won: the next fight. Lost: the same again.</summary>
    public override MatchRecord Again(MatchRecord last, LocalProfile own) => Begin(last, BossProgress.Next);

    /// <summary>The same players against the boss of a fight.</summary>
    private static MatchRecord Begin(MatchRecord players, int number)
    {
        var fight = new BossFight(number);
        var match = players.ForAll(player => player with { Team = 0, DamageTaken = fight.PlayersPain });
        return match with
        {
            Stage = fight.Number,
            Arena = null,
            RandomArenas = [.. Arenas.BuiltIn.Where(static arena => arena.Number != Arenas.Safe)],
            Rules = match.Rules with { DamageFactor = Math.Min(match.Rules.DamageFactor, 2) },
            LineUp = [match.LineUp[0], Friend(match.LineUp[1]), Armed(fight.Opponent(), match), null],
        };
    }

    public override string Restart => BossTexts.SeriesAnew;

    public override string? LostByLeaving(MatchRecord match) =>
        new BossFight(match.Stage).Place is > 0 and var beaten ? BossTexts.LostByLeaving(beaten) : null;

    /// <summary>A fight that was given up is lost: the series begins anew.</summary>
    public override void GiveUp(MatchRecord match, LocalProfile own) => BossProgress.GoTo(match.Stage - new BossFight(match.Stage).Place);

    public override MatchGains Settle(MatchResult result, LocalProfile own)
    {
        if (result.Winner == 0)
            BossProgress.Win(new(result.Record.Stage));
        else
            GiveUp(result.Record, own);
        return base.Settle(result, own);
    }

    public override IEnumerator Announce(Banners banners, MatchRecord match)
    {
        var fight = new BossFight(match.Stage);
        yield return Wait.Seconds(0.1f);
        // Low enough for the pause, and high enough for fighters who begin on an island.
        banners.Say($"{fight.Series.Theme.ToUpperInvariant()}  ·  {fight.Rank}", 40, Color.White, 1.6f, 332);
        banners.Say(fight.BossName, 92, Hue.Amber.Light, 1.6f, 250);
        SoundEffects.Play(CommonSounds.Go, 0.7f);
    }

    public override SceneObject Verdict(MatchResult result) => AfterBossFight.Verdict(result);

    public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) => [AfterBossFight.Build(result, buttons)];

    /// <summary>Where all have the same weapon, the boss has it in his first hand, too.</summary>
    private static Entrant Armed(Entrant boss, MatchRecord match) =>
        match is { SameWeapon: true, LineUp: [{ Weapons: [var same, ..] }, ..] }
            ? boss with
            {
                Weapons = [same, .. boss.Weapons.Skip(1)],
            }
            : boss;

    /// <summary>Whoever fights beside the player. The boss has taken the usual place of a second fighter.</summary>
    private static Entrant? Friend(Entrant? second) =>
        second == null ? null : second with { Start = BossSlot, DamageTaken = second.Kind > 0 ? AllysPain : second.DamageTaken };
}
