using Brivo.Match;

namespace Brivo.Net;

/// <summary>Holds a fight up until it stands on both devices.</summary>
public sealed class RoundStart : Component
{
    private bool told;

    protected override void OnCreate()
    {
        MatchOpening.Instance!.Waits = true;
        Referee.Instance!.Decided.Add(static () => Rounds.Instance.Decide(Referee.Instance!.Result!));
    }

    protected override void OnFrame()
    {
        var opening = MatchOpening.Instance!;
        if (!told && opening.IsArenaReady)
        {
            Session.Instance.Office.Send(new StandsMessage((long)Referee.Instance!.Record.Seed));
            told = true;
        }
        opening.Waits = !told || !Rounds.Instance.StandsThere;
        // The arena waits, too, so that it begins on both at once.
        if (told && opening.Waits)
            World.Time.Extra = -1;
        Enabled = opening.Waits;
    }
}
