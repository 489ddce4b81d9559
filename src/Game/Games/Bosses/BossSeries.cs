using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Five boss fights under one theme.</summary>
/// <param name="Suit">The colour that its bosses wear, see <see cref="ColourCode"/>.</param>
/// <param name="Belt">The colour that shows their rank: each boss wears more of it than the one before.</param>
/// <param name="Looks">The number of what each of them wears, see <see cref="Look.All"/>.</param>
public sealed record BossSeries(string English, string Vietnamese, char Suit, char Belt, int[] Looks, params Boss[] Bosses)
{
    public const int FightCount = 5;

    /// <summary>How many parts of the body show the rank: the hands, then also the arms, the head, the torso, the legs.</summary>
    private static readonly int[][] Ranks =
    [
        [5, 6],
        [3, 4, 5, 6],
        [0, 3, 4, 5, 6],
        [0, 1, 2, 3, 4, 5, 6],
        [0, 1, 2, 3, 4, 5, 6, 7, 8],
    ];

    public string Theme => Texts.In(English, Vietnamese);

    /// <summary>How the boss at a place is dressed, from 0 to 4.</summary>
    public Outfit Outfit(int place)
    {
        var colours = new string(Suit, 11).ToCharArray();
        foreach (var part in Ranks[place])
            colours[part] = Belt;
        return new(new string(colours), LookNumber: Looks[place]);
    }
}

/// <summary>One opponent: what it carries in its first hand, its second hand and on a foot.</summary>
public sealed record Boss(string English, string Vietnamese, params WeaponKind[] Weapons)
{
    public string Name => Texts.In(English, Vietnamese);

    /// <summary>As its series says; in a match a boss is a fifth smaller, so that the usual one is as large as a player.</summary>
    public float Size { get; init; } = Usual;

    public const float Usual = 1.25f;
}
