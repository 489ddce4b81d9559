using Brivo.Kit;
using Brivo.Match;
using Brivo.Services;

namespace Brivo.Games;

/// <summary>Two to four fighters, and the last team that lives wins.</summary>
public sealed class Duel : GamePlan
{
    public override IReadOnlyList<Door> Doors { get; } =
    [
        new(
            0,
            1,
            Hue.Blue,
            static () => Texts.OnePlayer,
            "icon-one",
            AnalyticsGameMode.OnePlayer,
            static own =>
            {
                own.SlotKinds = [Door.BotOr(own, 0, 0), Door.BotOr(own, 1, 1), -1, -1];
                (own.SlotTeams[0], own.SlotTeams[1]) = (0, 1);
            }
        ),
        new(
            1,
            2,
            Hue.Amber,
            static () => Texts.TwoPlayers,
            "icon-two",
            AnalyticsGameMode.TwoPlayers,
            static own =>
            {
                own.SlotKinds = own.Mode == 2 ? [own.SlotKinds[0], own.SlotKinds[1], -1, -1] : [0, 0, -1, -1];
                (own.SlotTeams[0], own.SlotTeams[1]) = (0, 1);
            }
        ),
        // Three players, or four again if there were four.
        new(
            2,
            3,
            Hue.Green,
            static () => Texts.MorePlayers,
            "icon-many",
            AnalyticsGameMode.ThreeFourPlayers,
            static own =>
            {
                own.SlotKinds =
                [
                    Door.BotOr(own, 0, 0),
                    Door.BotOr(own, 1, 0),
                    Door.BotOr(own, 2, 1),
                    own.Mode == 4 ? own.SlotKinds[3] : own.FourthKind,
                ];
                if (own.SlotTeams.Take(3).Distinct().Count() == 1)
                    own.SlotTeams[1] = 1;
            }
        ),
    ];

    public override bool TeamsLookAlike => true;
}
