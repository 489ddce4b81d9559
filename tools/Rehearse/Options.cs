using System.Globalization;

namespace Brivo.Rehearse;

/// <summary>What was asked for can't be done; the message says why, or is empty where the whole line makes no sense.</summary>
public sealed class OptionException(string message = "") : Exception(message);

/// <summary>The words behind the program's name. Each is taken once, in any order; whatever is left at the end was a mistake.</summary>
public sealed class Options(IEnumerable<string> words)
{
    private readonly List<string> left = [.. words];

    /// <summary>A word that stands alone.</summary>
    public bool Has(string name) => left.Remove(name);

    /// <summary>The word behind this one, or none.</summary>
    public string? After(string name) => After(name, 1) is [var one] ? one : null;

    /// <summary>As many words as that behind this one, or none at all.</summary>
    public string[] After(string name, int count)
    {
        var at = left.IndexOf(name);
        if (at < 0)
            return [];
        if (at + count >= left.Count)
            throw new OptionException();
        string[] found = [.. left.GetRange(at + 1, count)];
        left.RemoveRange(at, count + 1);
        return found;
    }

    /// <summary>The number behind this word.</summary>
    public int Number(string name, int usual, int least = 1, int most = int.MaxValue) =>
        After(name) is not { } text ? usual
        : int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number >= least && number <= most ? number
        : throw new OptionException();

    /// <summary>The first word that is left, unless it is an option.</summary>
    public string? Word()
    {
        if (left is not [var word, ..] || word.StartsWith('-'))
            return null;
        left.RemoveAt(0);
        return word;
    }

    /// <summary>The things that a list of names means, with commas between them.</summary>
    /// <param name="usual">Where there is no list.</param>
    public static IReadOnlyList<T> Each<T>(string? names, Func<string, T?> find, string kind, IEnumerable<T> usual)
        where T : class =>
        names == null
            ? [.. usual]
            : [.. names.Split(',').Select(name => find(name) ?? throw new OptionException($"There is no {kind} '{name}'."))];

    public void End()
    {
        if (left.Count > 0)
            throw new OptionException();
    }
}
