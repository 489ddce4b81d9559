namespace Brivo.Profile;

/// <summary>A stored set: of each thing, by its number from 0, whether it is in.</summary>
/// <param name="first">What is in before anything was stored.</param>
/// <remarks>What a newer game has stored of things that this one doesn't know stays.</remarks>
public sealed class Flags(Saves saves, string key, IEnumerable<int> first)
{
    private bool[] flags = saves.GetList(key, [.. Enumerable.Range(0, first.Max() + 1).Select(first.Contains)]);

    /// <summary>Things that came into the game after the set was stored are in, too.</summary>
    public bool TakesNew { get; init; }

    /// <summary>A change lasts once <see cref="Save"/> has been called, or the player's things have been written otherwise.</summary>
    public bool this[int index]
    {
        get => index < flags.Length ? flags[index] : TakesNew;
        set
        {
            // Another copy of the game may have put something in meanwhile.
            flags = saves.GetList(key, flags);
            if (flags.Length is var known && index >= known)
            {
                Array.Resize(ref flags, index + 1);
                Array.Fill(flags, TakesNew, known, index - known);
            }
            flags[index] = value;
            saves.SetList(key, flags, FirstOnes(flags.Length));
        }
    }

    /// <summary>A change that lasts at once.</summary>
    public void Put(int index, bool isIn)
    {
        this[index] = isIn;
        Save();
    }

    public void Save() => saves.Flush();

    private bool[] FirstOnes(int count) => [.. Enumerable.Range(0, count).Select(index => TakesNew || first.Contains(index))];
}
