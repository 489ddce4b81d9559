namespace Brivo.Fighters;

/// <summary>A fighter's own colours as text: a character for each part of its body.</summary>
public static class ColourCode
{
    /// <summary>The characters of all colours, in their order. A new one comes last: players keep by its place whether they have it.</summary>
    public const string All = "0123456789aAbBcCdDeEfF";

    private static readonly Color[] Colours =
    [
        new(0.4528f, 0.1728f, 0),
        new(0.7f, 0, 0),
        new(1f, 0, 0),
        new(1, 0.384f, 0),
        new(1, 0.7f, 0),
        new(1f, 1, 0),
        new(0.5f, 1, 0.5f),
        new(0f, 1, 0),
        new(0, 0.5283f, 0),
        new(0f, 1, 1),
        new(0, 0.5f, 1),
        new(0f, 0, 1),
        new(0.1f, 0.2f, 0.5f),
        new(0.5f, 0, 1),
        new(0.5f, 0, 0.5f),
        new(1f, 0, 1),
        new(1, 0.514151f, 1),
        new(1, 0.6557f, 0.45754f),
        new(1f, 1, 1),
        new(0.8f, 0.8f, 0.8f),
        new(0.368f, 0.368f, 0.368f),
        new(0f, 0, 0),
    ];

    /// <summary>The colour of a character; none where it stands for nothing.</summary>
    public static Color? Of(char code) => All.IndexOf(code) is >= 0 and var place ? Colours[place] : null;
}
