using System.Text.Json;
using System.Text.Json.Serialization;

namespace Brivo.Runtime;

/// <summary>The player's progress: counters, values and lists by key.</summary>
public sealed class Saves
{
    internal static readonly JsonSerializerOptions Options = new() { TypeInfoResolver = StoredTypes.Default };

    private readonly Store store;

    internal Saves(string? folder, Log log) => store = new Store(folder, "progress.json", log);

    /// <summary>The file couldn't be read whole, and something may be lost.</summary>
    public bool Damaged => store.Damaged;

    /// <summary>Nothing can be written now: the disk is full, or the folder closed.</summary>
    public bool Failing => store.Failing;

    public bool Has(string key) => store.TryGet(key, out _);

    /// <summary>A copy of the stored value; the fallback where there is none or it is of another type.</summary>
    public T Get<T>(string key, T fallback) => store.TryGet(key, out var value) ? Read(value, fallback) : fallback;

    /// <summary>A copy of a stored list. An entry that was damaged is that of the fallback, and costs no other.</summary>
    public T[] GetList<T>(string key, T[] fallback)
        where T : struct =>
        store.TryGet(key, out var list) && list.ValueKind == JsonValueKind.Array
            ? [.. list.EnumerateArray().Select((entry, place) => Read(entry, fallback.ElementAtOrDefault(place)))]
            : [.. fallback];

    /// <summary>Stores the value as it is now; a later change to an array needs another call.</summary>
    public void Set<T>(string key, T value) => store.Set(key, JsonSerializer.SerializeToElement(value, Options));

    /// <summary>Stores a list as it is now. Where several copies of the game change it at once, each entry is a value of its own.</summary>
    /// <param name="first">What the entries were before they were stored; none: nothing.</param>
    public void SetList<T>(string key, IEnumerable<T> entries, IEnumerable<T>? first = null)
        where T : struct =>
        store.Set(
            key,
            JsonSerializer.SerializeToElement(entries.ToArray(), Options),
            first: first == null ? default : JsonSerializer.SerializeToElement(first.ToArray(), Options)
        );

    /// <summary>Adds to a whole number. What several copies of the game add at once adds up.</summary>
    /// <returns>What there is now.</returns>
    public int Add(string key, int amount)
    {
        var sum = Get(key, 0) + amount;
        store.Set(key, JsonSerializer.SerializeToElement(sum), MergeRule.Sum);
        return sum;
    }

    /// <summary>Raises a whole number to another, if that is larger.</summary>
    public void Raise(string key, int to) => store.Set(key, JsonSerializer.SerializeToElement(Math.Max(Get(key, 0), to)), MergeRule.Best);

    /// <summary>Writes the file now, whole or not at all.</summary>
    public void Flush() => store.Flush();

    /// <summary>Writes the file while the play goes on.</summary>
    public void FlushAside() => store.FlushAside();

    /// <summary>Learns what other copies of the game have stored since this one last wrote.</summary>
    public void Refresh() => store.Refresh();

    /// <summary>Takes over what an older version kept among the settings. It leaves there once it is safe here.</summary>
    public void TakeFrom(Preferences settings, IEnumerable<string> keys)
    {
        var moving = keys.Where(settings.Has).ToArray();
        if (moving is [])
            return;
        foreach (var key in moving)
            if (!Has(key))
                store.Set(key, settings[key]);
        Flush();
        if (Failing)
            return;
        foreach (var key in moving)
            settings.Remove(key);
        settings.Flush();
    }

    private static T Read<T>(JsonElement value, T fallback)
    {
        try
        {
            return value.Deserialize<T>(Options) ?? fallback;
        }
        catch (JsonException)
        {
            return fallback;
        }
    }
}

/// <summary>All that can be stored; anything else is an error of the caller. Machine code can't learn at run time how to write another type.</summary>
[
    JsonSerializable(typeof(bool)),
    JsonSerializable(typeof(int)),
    JsonSerializable(typeof(float)),
    JsonSerializable(typeof(string)),
    JsonSerializable(typeof(bool[])),
    JsonSerializable(typeof(int[])),
    JsonSerializable(typeof(IEnumerable<JsonElement>))
]
internal sealed partial class StoredTypes : JsonSerializerContext;
