using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Who is knocked out first has lost, whatever would have become of the other: there is no draw.</summary>
internal sealed class FirstKnockOutReferee : Referee
{
    protected override void FighterFell(Health fighter)
    {
        // Nothing hurts the other any more.
        Brawl.Here.Decided = true;
        base.FighterFell(fighter);
    }

    protected override int Winner() => WinningTeam;
}
