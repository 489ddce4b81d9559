using Brivo.Match;

namespace Brivo.Profile;

/// <summary>What has been chosen for a match, by slot where it is a player's own.</summary>
internal sealed class MatchChoices
{
    public int[] Kinds = [0, 1, -1, -1];
    public int[] Teams = [0, 1, 2, 3];
    public int[] Weapons = new int[4];
    public int[] Accessories = [1, 1, 1, 1];
    public int[] Outlines = [1, 1, 1, 1];
    public string[] Colours = [.. Enumerable.Repeat(Ink, 4)];
    public int Arena = GameBegin.SafeArena;
    public float Damage = 1;

    private const string Ink = "FFFFFFFFFFF";

    public MatchChoices Copy() => new()
    {
        Kinds = [.. Kinds], Teams = [.. Teams], Weapons = [.. Weapons], Accessories = [.. Accessories],
        Outlines = [.. Outlines], Colours = [.. Colours], Arena = Arena, Damage = Damage,
    };
}
