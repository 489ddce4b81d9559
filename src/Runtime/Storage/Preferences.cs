namespace Brivo.Runtime;

/// <summary>The player's settings and counters: whole numbers, numbers and texts by key.</summary>
public sealed class Preferences
{
    internal Preferences(string? folder, Log log) { }

    public bool Has(string key) => throw new NotImplementedException();

    public int GetInt(string key, int fallback = 0) => throw new NotImplementedException();

    public float GetFloat(string key, float fallback = 0) => throw new NotImplementedException();

    public string GetText(string key, string fallback = "") => throw new NotImplementedException();

    public void Set(string key, int value) => throw new NotImplementedException();

    public void Set(string key, float value) => throw new NotImplementedException();

    public void Set(string key, string value) => throw new NotImplementedException();

    public void Remove(string key) => throw new NotImplementedException();

    /// <summary>Writes the file now, whole or not at all.</summary>
    public void Flush() { }
}

/// <summary>The player's progress: values and arrays by key.</summary>
public sealed class SaveData
{
    internal SaveData(string? folder, Log log) { }

    public bool Has(string key) => throw new NotImplementedException();

    /// <summary>The stored value; the fallback where there is none or it is of another type.</summary>
    public T Get<T>(string key, T fallback) => throw new NotImplementedException();

    public void Set<T>(string key, T value) => throw new NotImplementedException();

    public void Remove(string key) => throw new NotImplementedException();

    public void Flush() { }
}
