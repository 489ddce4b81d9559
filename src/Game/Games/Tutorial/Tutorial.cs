using Brivo.Arena;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>The first match of a new player, who is led through it step by step.</summary>
public sealed class Tutorial : GamePlan
{
    public override MatchRecord Prepare(GameManager own)
    {
        var match = base.Prepare(own);
        return match with
        {
            Arena = Arenas.Find(Arenas.Tutorial) ?? Arenas.Find(Arenas.Safe),
            LineUp = [.. match.LineUp.Select(static (entrant, slot) => slot == 0 && entrant != null ? entrant with { Weapons = [(int)WeaponKind.Sword] } : entrant)],
        };
    }

    public override StickmanManag Referee(MatchRecord match) => new TutData { Record = match };
}
