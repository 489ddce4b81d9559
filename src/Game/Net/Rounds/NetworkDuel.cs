using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Net;

/// <summary>The duel of two players on two devices, round after round, until one of them has had enough.</summary>
public sealed class NetworkDuel : GamePlan
{
    public override IReadOnlyList<Door> Doors { get; } =
    [
        new(
            -1,
            Modes.Network,
            Hue.Amber,
            static () => Texts.TwoPlayers,
            "icon-two",
            AnalyticsGameMode.Multiplayer,
            static choices => (choices.Players[0].Kind, choices.Players[1].Kind) = (0, 0)
        )
        {
            Choices = static () => Rounds.Instance.Choices,
        },
    ];

    public override bool Pays => false;

    /// <summary>They come between rounds that both want: see <see cref="Rounds.AfterAdvert"/>.</summary>
    public override int MatchesPerAdvert => 0;

    public override string Restart => "";

    public override float SecondsToGo => 1.7f;

    public override bool PausesWhenAway => Session.Instance is { IsConnected: true, IsOnOneDevice: false };

    /// <summary>What both devices have agreed on.</summary>
    public override MatchRecord Prepare(MatchChoices choices) =>
        choices is NetworkChoices && Rounds.Instance.Current is { } agreed ? agreed : base.Prepare(choices);

    public override IEnumerable<SceneObject> Extras(MatchRecord match) =>
        match.Here is { } here
            ?
            [
                new("Other device")
                {
                    new DuelLink { Here = here, Office = Session.Instance.Office },
                    new Remains(),
                    new RoundStart(),
                    new SharedPause(),
                    new Courier(),
                },
                CutOffSign.Build(),
                LossWatch.Build(),
            ]
            : [];

    public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) =>
        result.Record.Here == null ? base.WaysOn(result, buttons) : [new Rematch(buttons).Object];
}
