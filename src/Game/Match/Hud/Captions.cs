using System.Globalization;
using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Writes over the fighters what their colours don't tell: who plays them, where others of their team look the same, or the rounds that they have won.</summary>
public sealed class Captions : Component
{
    protected override void OnStart()
    {
        Write();
        if (Referee.Instance!.Record.Here != null)
            return;
        Referee.Instance.Decided.Add(Write);
        Enabled = false;
    }

    /// <summary>On a device of one's own, one reads until the fight begins which fighter is one's own.</summary>
    protected override void OnStep()
    {
        if (!MatchOpening.Instance!.HasBegun)
            return;
        foreach (var player in MatchOpening.Instance.Players)
            player.OrNone()?.Need<Health>().Bar.Caption("");
        Enabled = false;
    }

    private static void Write()
    {
        var referee = Referee.Instance!;
        var match = referee.Result?.Record ?? referee.Record;
        for (var slot = 0; slot < 4; slot++)
            if (match.LineUp[slot] is { } entrant && MatchOpening.Instance!.Players[slot].OrNone()?.Need<Health>().Bar is { } bar)
                if (match.Here == slot)
                    bar.Caption($"{Texts.You}  {match.TeamWins(entrant.Team)}");
                else if (entrant.Kind == 0 && match.LineUp.Count(one => one?.Team == entrant.Team) > 1)
                    bar.Caption(Texts.Player(slot));
                else if (match.Game is { ShowsWins: false } && entrant.Kind == 0 && match.LineUp.Count(one => one != null) > 1)
                    // Alone, he reads on the ribbon that it was he.
                    bar.Caption(
                        match.People > 1 ? Texts.Player(slot)
                        : referee.Result == null ? Texts.You
                        : ""
                    );
                else if (match.Game is { ShowsWins: true, WinsStandAside: false })
                    bar.Caption(match.TeamWins(entrant.Team).ToString(CultureInfo.InvariantCulture));
    }
}
