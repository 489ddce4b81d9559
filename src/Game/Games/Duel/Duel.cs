using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Games;

/// <summary>Two to four fighters, and the last team that lives wins.</summary>
public sealed class Duel : GamePlan
{
    public override IReadOnlyList<Door> Doors { get; } =
    [
        new(
            0,
            Modes.OnePlayer,
            Hue.Blue,
            static () => Texts.OnePlayer,
            "icon-one",
            AnalyticsGameMode.OnePlayer,
            static choices =>
            {
                choices.SlotKinds = [Door.BotOr(choices, 0, 0), Door.BotOr(choices, 1, 1), -1, -1];
                (choices.Players[0].Team, choices.Players[1].Team) = (0, 1);
            }
        ),
        new(
            1,
            Modes.TwoPlayers,
            Hue.Amber,
            static () => Texts.TwoPlayers,
            "icon-two",
            AnalyticsGameMode.TwoPlayers,
            static choices =>
            {
                if (!Door.KeepsTwo(choices, Modes.TwoPlayers))
                    choices.SlotKinds = [0, 0, -1, -1];
                (choices.Players[0].Team, choices.Players[1].Team) = (0, 1);
            }
        )
        {
            LeadsToNetwork = true,
        },
        // Three players, or four again if there were four.
        new(
            2,
            Modes.MorePlayers,
            Hue.Green,
            static () => Texts.MorePlayers,
            "icon-many",
            AnalyticsGameMode.ThreeFourPlayers,
            static choices =>
            {
                choices.SlotKinds =
                [
                    Door.BotOr(choices, 0, 0),
                    Door.BotOr(choices, 1, 0),
                    Door.BotOr(choices, 2, 1),
                    choices.IsPresent(3) ? choices.Players[3].Kind : choices.FourthKind,
                ];
                choices.SlotTeams = choices.ChosenTeams;
                // Somebody has to fight.
                if (choices.Teams.Distinct().Count() == 1)
                    choices.Players[1].Team = (choices.Players[0].Team + 1) % 4;
            }
        )
        {
            Places = 4,
        },
    ];

    public override bool TeamsLookAlike => true;

    public override MatchGains Worth(MatchRecord match, int winner, Random random) =>
        Payment.Of(match, winner, random, oneOnOne: match.Mode == Modes.TwoPlayers);
}
