namespace Brivo.Profile;

/// <summary>A stored set: of each thing, by its number from 0, whether it is in.</summary>
/// <param name="first">What is in before anything was stored.</param>
public sealed class Flags(string key, int count, Func<int, bool> first)
{
    private Saves saves = null!;
    private bool[] flags = [];

    /// <summary>Things that came into the game after the set was stored are in, too.</summary>
    public bool TakesNew { get; init; }

    /// <summary>A change lasts once <see cref="Save"/> has been called.</summary>
    public bool this[int index]
    {
        get => flags[index];
        set => flags[index] = value;
    }

    /// <summary>What a newer game has stored beyond this one's count stays.</summary>
    public void Load(Saves from)
    {
        saves = from;
        flags = saves.Get(key, Enumerable.Range(0, count).Select(first).ToArray());
        var stored = flags.Length;
        if (stored >= count)
            return;
        Array.Resize(ref flags, count);
        Array.Fill(flags, TakesNew, stored, count - stored);
        Save();
    }

    public void Save()
    {
        saves.Set(key, flags);
        saves.Flush();
    }

    /// <summary>Puts one in for good.</summary>
    public void Unlock(int index)
    {
        flags[index] = true;
        Save();
    }
}
