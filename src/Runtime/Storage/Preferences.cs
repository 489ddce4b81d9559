using System.Text.Json;

namespace Brivo.Runtime;

/// <summary>The player's settings: whole numbers, numbers and texts by key.</summary>
public sealed class Preferences
{
    private readonly Store store;

    internal Preferences(string? folder, Log log) => store = new Store(folder, "preferences.json", log);

    /// <summary>The file couldn't be read whole, and something may be lost.</summary>
    public bool Damaged => store.Damaged;

    /// <summary>Nothing can be written now: the disk is full, or the folder closed.</summary>
    public bool Failing => store.Failing;

    /// <summary>A stored value as it is.</summary>
    internal JsonElement this[string key] => store.TryGet(key, out var value) ? value : default;

    public bool Has(string key) => store.TryGet(key, out _);

    public int GetInt(string key, int fallback = 0) =>
        store.TryGet(key, out var value) && value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number)
            ? number
            : fallback;

    public float GetFloat(string key, float fallback = 0) =>
        store.TryGet(key, out var value)
        && value.ValueKind == JsonValueKind.Number
        && value.TryGetSingle(out var number)
        && float.IsFinite(number)
            ? number
            : fallback;

    public string GetText(string key, string fallback = "") =>
        store.TryGet(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : fallback;

    public void Set(string key, int value) => store.Set(key, JsonSerializer.SerializeToElement(value));

    /// <summary>Stores a finite number; anything else is an error of the caller.</summary>
    public void Set(string key, float value) => store.Set(key, JsonSerializer.SerializeToElement(value));

    public void Set(string key, string value) => store.Set(key, JsonSerializer.SerializeToElement(value));

    public void Remove(string key) => store.Remove(key);

    /// <summary>Writes the file now, whole or not at all.</summary>
    public void Flush() => store.Flush();

    /// <summary>Writes the file while the play goes on.</summary>
    public void FlushAside() => store.FlushAside();
}
