using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>One of all boss fights: who waits there, what is said of him, and how he fights.</summary>
/// <param name="Number">In the order in which they are fought, from 0.</param>
public readonly record struct BossFight(int Number)
{
    /// <summary>A boss is a little smaller than its series says.</summary>
    private const float SizeFactor = 0.8f;

    private const float PainOfFirstBoss = 1.04f,
        PainOfLastBoss = 0.55f,
        PainFromFirstBoss = 0.70f,
        PainFromLastBoss = 0.85f;

    /// <summary>How far size and number of weapons are made up for: whoever is large is hit often, and whoever carries much hits often.</summary>
    private const float Fairness = 0.7f;

    public BossSeries Series => BossFights.Series[Number / BossSeries.FightCount];

    /// <summary>In its series, from 0.</summary>
    public int Place => Number % BossSeries.FightCount;

    public Boss Boss => Series.Bosses[Place];

    /// <summary>1 to 9, though no bot is better than 3.</summary>
    public int Level => 1 + (Number / BossSeries.FightCount + BossSeries.FightCount * Place) / 7;

    public Outfit Outfit => Series.Outfit(Place);

    /// <summary>Nobody comes after him.</summary>
    public bool IsLast => Number + 1 == BossFights.Count;

    public string BossName => Boss.Name.ToUpperInvariant();

    public string Rank =>
        Place switch
        {
            _ when IsLast => BossTexts.LastFight,
            4 => BossTexts.Champion,
            3 => BossTexts.LastButOne,
            _ => BossTexts.Fight(Place + 1),
        };

    /// <summary>The share of every damage that a player takes.</summary>
    public float PlayersPain => MathHelper.Lerp(PainFromFirstBoss, PainFromLastBoss, Progress);

    /// <summary>From 0 to 1: the first series grow harder faster than the last.</summary>
    private float Progress => MathF.Pow(Number / (BossFights.Count - 1f), 0.6f);

    /// <summary>The boss, where the first opponent of a duel stands.</summary>
    public Entrant Opponent()
    {
        var boss = Boss;
        return new()
        {
            // Only a few at the very beginning aren't at their best.
            Kind = Math.Min(Level + 1, 3),
            Team = Bosses.BossSlot,
            Outfit = Outfit,
            Weapons = [.. boss.Weapons.Select(static weapon => (int)weapon)],
            Size = SizeFactor * boss.Size,
            DamageTaken =
                MathHelper.Lerp(PainOfFirstBoss, PainOfLastBoss, Progress)
                * MathF.Pow(boss.Weapons.Length * Boss.Usual / boss.Size, Fairness),
            Start = 1,
        };
    }
}
