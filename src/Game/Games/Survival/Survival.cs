using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Games;

/// <summary>Alone, or with a friend, against ever more enemies on a long course. What counts is how many fall.</summary>
public abstract class Survival(int number, Country country) : SideGame(Door, number)
{
    /// <summary>What it costs to go on once after a death.</summary>
    public const int RevivalPrice = 30;

    /// <summary>The share of every damage that a player takes: he has many before him.</summary>
    private const float DamageTaken = 0.72f;

    private static readonly Door Door = new(
        3,
        Modes.Survival,
        Hue.Red,
        static () => Texts.Survival,
        "icon-survival",
        AnalyticsGameMode.Survival,
        static choices =>
        {
            if (choices.Mode != Modes.Survival)
                choices.SlotKinds = [0, -1, -1, -1];
            (choices.Players[0].Team, choices.Players[1].Team) = (0, 0);
        }
    )
    {
        Level = 5,
        BeginsWithFirst = true,
        Tune = Sound.Music.Survival,
    };

    public override string Title => country.Title;

    public override string About => Texts.In($"How many can you beat? Your best: {Best}", $"Bạn hạ được bao nhiêu? Kỷ lục: {Best}");

    public override bool ShowsWins => false;

    public override int MatchesPerAdvert => 1;

    /// <summary>Every run ends with a death.</summary>
    public override bool ComfortsLosers => false;

    /// <summary>Health counts here, nobody can fall out, and everybody has a weapon of his own.</summary>
    public override IEnumerable<MatchRule> OpenRules =>
        base.OpenRules.Except([MatchRule.HealthBars, MatchRule.FallsKill, MatchRule.SameWeapon]);

    /// <summary>A second player is welcome, and fights on the same side.</summary>
    public override string? Objection(MatchChoices choices) => null;

    private static SurvivalReferee Run => (SurvivalReferee)Referee.Instance!;

    private static int Best => World.Current.Saves.Get(StoreKey.BestSurvival, 0);

    public override Clip Music(MatchRecord match) => Sound.Music.Survival;

    public override MatchRecord Prepare(MatchChoices choices)
    {
        var match = base.Prepare(choices).ForAll(static hero => hero with { Team = 0, DamageTaken = DamageTaken });
        return match with
        {
            Arena = new Course(country),
            // Nobody falls out of this arena: without blows a run would never end.
            Rules = match.Rules with
            {
                BlowsHurt = true,
                ShowsHealth = true,
            },
            LineUp = [match.LineUp[0], match.LineUp[1], null, null],
        };
    }

    /// <summary>A run begins as it was set up: whoever has gone on after a death kept the weapon that was drawn for him.</summary>
    public override MatchRecord Again(MatchRecord last, LocalProfile own) => Prepare(last.Choices!);

    public override Referee AppointReferee(MatchRecord match) => new SurvivalReferee { Record = match };

    public override Component Camera() =>
        new FollowCamera
        {
            Room = new(32, 18),
            Below = -2.6f,
            Floor = -12,
        };

    public override MatchGains Settle(MatchResult result, LocalProfile own) =>
        own.Earn(Worth(Run.Score, result.Gains, result.Record.Score));

    /// <summary>What a run pays, by its score.</summary>
    /// <param name="before">The score with which it went on after a death: that is paid already.</param>
    public static MatchGains Worth(int score, MatchGains gains, int before = 0)
    {
        return gains with { Coins = Share(3, 20), Experience = Share(2, 30) };

        int Share(int part, int most) => Math.Min(score / part, most) - Math.Min(before / part, most);
    }

    public override bool IsLost(MatchResult result) => !Run.IsRecord;

    /// <summary>Why it is over, unless there is something better to tell.</summary>
    public override SceneObject Verdict(MatchResult result) =>
        Run switch
        {
            { IsRecord: true } => Banner(Hue.Green, SurvivalTexts.NewRecord),
            { BeatenSlot: var slot } when result.Record.LineUp.Count(static one => one != null) > 1 => Banner(
                Hue.Red,
                SurvivalTexts.IsDown(Texts.Player(slot))
            ),
            { Killer: { } killer } => Banner(Hue.Red, SurvivalTexts.BeatenBy(killer.Title)),
            _ => Banner(Hue.Red, SurvivalTexts.BeatenBy(country.DangerTitle())),
        };

    public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons)
    {
        List<SceneObject> ways = [UsualWaysOn.Build(buttons)];
        // Once, and only where there is something to save.
        if (result.Record.Score == 0 && Run.Score > 0)
            ways.Add(
                Down(
                        8,
                        Revivals(
                            buttons,
                            () =>
                                buttons.PlayAgain(
                                    result.Record with
                                    {
                                        Stage = Run.WaveNumber - 1,
                                        Score = Run.Score,
                                        LineUp = Armourer.Instance!.Armed(),
                                        Arena = new Course(country),
                                    }
                                )
                        )
                    )
                    .Guarded(isDear: true)
            );
        yield return Down(
            14,
            Text($"{SurvivalTexts.Wave(Run.WaveNumber)}    {SurvivalTexts.Beaten(Run.Score)}    {SurvivalTexts.Best(Best)}", Words(32)),
            Across(18, ways)
        );
    }

    private static IEnumerable<SceneObject> Revivals(MatchButtons buttons, Action goOn)
    {
        yield return SmallButton(
                LocalProfile.Instance.Coins < RevivalPrice ? Hue.Closed : Hue.Amber,
                $"{SurvivalTexts.Revive}: {Texts.SomeCoins(RevivalPrice)}",
                () =>
                {
                    if (buttons.Charge(RevivalPrice))
                        goOn();
                }
            )
            .Sized(360, 54);
        if (GameServices.Instance.Adverts.Available)
            yield return SmallButton(Hue.Blue, SurvivalTexts.ReviveForAdvert, () => GameServices.Instance.Adverts.ShowForReward(goOn))
                .Sized(360, 54);
    }
}

/// <summary>By the last light.</summary>
public sealed class DuskSurvival() : Survival(0, Country.Dusk);

/// <summary>In the snow.</summary>
public sealed class SnowSurvival() : Survival(1, Country.Snow);

/// <summary>In the heat.</summary>
public sealed class DesertSurvival() : Survival(2, Country.Desert);
