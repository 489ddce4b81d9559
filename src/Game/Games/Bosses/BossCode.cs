using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>A coded fighter: one line of text in which every character has its place.</summary>
/// <param name="Colours">11 characters, see <see cref="ColourCode"/>.</param>
/// <param name="Weapons">Up to three, for the first hand, the second hand and a foot.</param>
/// <param name="Level">1 to 9.</param>
public sealed record BossCode(string Colours, WeaponKind[] Weapons, int LookNumber, float Size, int Level, string Name)
{
    private const int WeaponAt = 12,
        LookAt = 21,
        SizeAt = 26,
        LevelAt = 28,
        NameAt = 32;

    private const string SizeCodes = "lgnohHmM";

    private static readonly float[] Sizes = [0.5f, 0.75f, 1, 1.25f, 1.5f, 2, 2.5f, 3];

    /// <summary>Reads a line. Whatever is missing or means nothing counts as 0.</summary>
    public static BossCode Read(string text)
    {
        text = text.PadRight(NameAt);
        var size = SizeCodes.IndexOf(text[SizeAt]);
        return new(
            text[..11],
            [
                .. Enumerable
                    .Range(0, 3)
                    .Select(place => (WeaponKind)Number(text, WeaponAt + 3 * place))
                    .Where((weapon, place) => place == 0 || weapon != 0),
            ],
            Number(text, LookAt),
            size < 0 ? 1 : Sizes[size],
            Digit(text[LevelAt]),
            text[NameAt..]
        );
    }

    /// <summary>The line that means this fighter. The places for its health and its arena are always 0: the match decides them.</summary>
    public override string ToString() =>
        $"{Colours} {Weapon(0):00} {Weapon(1):00} {Weapon(2):00} {LookNumber:00} 0 {SizeCodes[Array.IndexOf(Sizes, Size)]} {Level} 00{Name}";

    private int Weapon(int place) => place < Weapons.Length ? (int)Weapons[place] : 0;

    private static int Number(string text, int at) => 10 * Digit(text[at]) + Digit(text[at + 1]);

    private static int Digit(char character) => character is >= '1' and <= '9' ? character - '0' : 0;
}
