using Brivo.Arena;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Games;

/// <summary>Everybody has a weapon in each hand: a pair that some boss fights with.</summary>
public sealed class DoubleTrouble() : BattleMode(0)
{
    /// <summary>What bosses hold in both hands.</summary>
    private static readonly int[][] Pairs =
    [
        .. BossFights
            .Series.SelectMany(static series => series.Bosses)
            .Where(static boss => boss.Weapons.Length == 2)
            .Select(static boss => boss.Weapons.Select(static weapon => (int)weapon).ToArray()),
    ];

    public override string Title => Texts.In("DOUBLE TROUBLE", "SONG ĐẤU");

    public override string About => Texts.In("A weapon in each hand.", "Mỗi tay một vũ khí.");

    public override IEnumerable<MatchRule> OpenRules => base.OpenRules.Except([MatchRule.SameWeapon]);

    public override MatchRecord Prepare(MatchChoices choices) => Deal(base.Prepare(choices), World.Current.Random);

    public override MatchRecord Again(MatchRecord last, LocalProfile own) => Deal(last, World.Current.Random);

    /// <summary>Gives everybody a pair.</summary>
    internal static MatchRecord Deal(MatchRecord match, Random chance) =>
        match.ForAll(entrant => entrant with { Weapons = chance.Pick(Pairs) });
}

/// <summary>Double trouble among the mini-games: here weapons do harm, too.</summary>
public sealed class DoubleTroubleGame() : MiniGame(4)
{
    private static DoubleTrouble Same => The<DoubleTrouble>();

    public override string Title => Same.Title;

    public override string About => Same.About;

    public override MatchRecord Prepare(MatchChoices choices)
    {
        var match = base.Prepare(choices);
        return DoubleTrouble.Deal(match with { Arena = null, RandomArenas = Arenas.BuiltIn, Rules = new() }, World.Current.Random);
    }

    public override MatchRecord Again(MatchRecord last, LocalProfile own) => Same.Again(last, own);
}
