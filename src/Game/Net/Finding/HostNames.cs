using System.Globalization;

namespace Brivo.Net;

/// <summary>What hosts are called: by a noise of a fight, unless they choose a name themselves. Noises are understood everywhere.</summary>
public static class HostNames
{
    /// <summary>Letters that a page has room for.</summary>
    public const int Longest = 20;

    private static readonly string[] Noises =
    [
        "BADABOOM",
        "BIM BAM",
        "BOING",
        "BONK",
        "BUMBUM",
        "CLING CLANG",
        "CLONK",
        "CRASH",
        "DING DONG",
        "FLIP FLOP",
        "HOPPLA",
        "HUIII",
        "KABOOM",
        "KLACK",
        "KRAWUMM",
        "OOMPH",
        "PAFF",
        "PATATRAS",
        "PENG",
        "PING",
        "PLING PLONG",
        "PLOP",
        "POFF",
        "POING",
        "RATATATA",
        "RUMBLE",
        "SPLASH",
        "SPLAT",
        "SWISH",
        "SWOOSH",
        "TADAA",
        "THUMP",
        "TICK TOCK",
        "TOCK TOCK",
        "TWANG",
        "UFFF",
        "WHAM",
        "WHOOSH",
        "WUMM",
        "YOINK",
        "ZACK",
        "ZIGZAG",
        "ZOING",
        "ZOOM",
    ];

    public static string Draw(Random chance) => chance.Pick(Noises);

    /// <summary>A name as it fits into a line of a page, wherever it comes from.</summary>
    public static string Clean(string name)
    {
        var letters = name.Where(static letter =>
            char.GetUnicodeCategory(letter)
                is not (
                    UnicodeCategory.Control
                    or UnicodeCategory.Format
                    or UnicodeCategory.Surrogate
                    or UnicodeCategory.PrivateUse
                    or UnicodeCategory.OtherNotAssigned
                    or UnicodeCategory.LineSeparator
                    or UnicodeCategory.ParagraphSeparator
                )
        );
        return string.Concat(letters.SkipWhile(char.IsWhiteSpace).Take(Longest)).TrimEnd();
    }
}
