using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Games;

/// <summary>The ways on from a boss fight, under a track of the series. Won: the next fight. Lost: the series from its start for nothing, or the same fight again for a price.</summary>
internal static class AfterBossFight
{
    /// <summary>Where only bots have fought, too, a boss is called by his name.</summary>
    public static SceneObject Verdict(MatchResult result) =>
        result is { Winner: Bosses.BossSlot, Record.People: 0 }
            ? Banner(Hue.Teams[result.Winner], Texts.Wins(new BossFight(result.Record.Stage).BossName))
            : Match.Verdict.Build(result);

    public static SceneObject Build(MatchResult result, MatchButtons buttons)
    {
        var (fight, won) = (new BossFight(result.Record.Stage), result.Winner == 0);
        var track = new SeriesProgress();
        track.Show(fight.Place, won ? fight.Place + 1 : 0);
        return Down(
            8,
            Across(
                14,
                Text(BossTexts.Series(fight.Number / BossSeries.FightCount + 1), Words(24)),
                new SceneObject("Series") { new Place(300, 40), track },
                new SceneObject("Wins") { new Place(56, 40), track.Number }
            ),
            Across(18, won ? [Onwards(fight, buttons)] : Retries(fight, buttons))
        );
    }

    private static SceneObject Onwards(BossFight fight, MatchButtons buttons) =>
        Button(
            Hue.Green,
            fight.IsLast ? BossTexts.FromTheFirst
                : fight.Place == BossSeries.FightCount - 1 ? BossTexts.NextSeries
                : BossTexts.NextFight,
            null,
            () => buttons.PlayAgain()
        );

    private static IEnumerable<SceneObject> Retries(BossFight fight, MatchButtons buttons)
    {
        yield return Way(Hue.Amber, BossTexts.SeriesAnew, Text(BossTexts.Free, Words(24)), () => buttons.PlayAgain());
        if (fight.Place == 0)
            yield break;
        yield return Way(
                LocalProfile.Instance.Coins < Bosses.ContinuePrice ? Hue.Closed : Hue.Green,
                BossTexts.SameFight,
                Across(6, Picture("coin", 34, 34), Text($"{Bosses.ContinuePrice}", Words(28))),
                () => Continue(fight, Bosses.ContinuePrice, buttons)
            )
            .Guarded(isDear: true);
        if (GameServices.Instance.Adverts.Available)
            yield return Way(
                    Hue.Blue,
                    BossTexts.SameFight,
                    Text(BossTexts.ForAdvert, Words(24)),
                    () => GameServices.Instance.Adverts.ShowForReward(() => Continue(fight, 0, buttons))
                )
                .Guarded(isDear: true);
    }

    /// <summary>A button that says what it does, and below that what it costs.</summary>
    private static SceneObject Way(Hue hue, string what, SceneObject cost, Action go)
    {
        var slab = new Slab(hue);
        return new(what)
        {
            new Place(286, 124),
            Click(go),
            slab,
            slab.Content(
                new SceneObject("What") { Place.Fixed(Anchor.Top, 0, -12, 250, 36), new Label(what, Words(27)) },
                cost.At(Anchor.Bottom, 0, 12)
            ),
        };
    }

    private static void Continue(BossFight fight, int price, MatchButtons buttons)
    {
        if (!buttons.Charge(price))
            return;
        BossProgress.GoTo(fight.Number);
        buttons.PlayAgain();
    }
}
