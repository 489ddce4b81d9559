using System.Text.Json;

namespace Brivo.Runtime;

/// <summary>Values by key in one file, which is replaced as a whole or not at all.</summary>
internal sealed class Store
{
    private static readonly JsonWriterOptions Readable = new() { Indented = true };

    private readonly Log log;
    private readonly Dictionary<string, JsonElement> values = [];
    private readonly string? file;
    private bool changed;

    /// <param name="folder">None keeps the values in memory only.</param>
    public Store(string? folder, string name, Log log)
    {
        this.log = log;
        if (folder == null)
            return;
        file = Path.Combine(folder, name);
        try
        {
            if (File.Exists(file))
                Read(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Error($"{file} can't be opened, so nothing will be stored in it: {error.Message}");
            file = null;
        }
    }

    public bool TryGet(string key, out JsonElement value) => values.TryGetValue(key, out value);

    public void Set(string key, JsonElement value)
    {
        if (values.TryGetValue(key, out var old) && JsonElement.DeepEquals(old, value))
            return;
        values[key] = value;
        changed = true;
    }

    public void Remove(string key) => changed |= values.Remove(key);

    public void Flush()
    {
        if (!changed || file == null)
            return;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            var fresh = file + ".new";
            using (var stream = File.Create(fresh))
            {
                Write(stream);
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, file, overwrite: true);
            changed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Error($"{file} can't be written: {error.Message}");
        }
    }

    /// <summary>There was a file that couldn't be read whole.</summary>
    public bool Damaged { get; private set; }

    /// <summary>Of a damaged file, everything before the damage is kept.</summary>
    private void Read(string path)
    {
        try
        {
            var reader = new Utf8JsonReader(File.ReadAllBytes(path));
            reader.Read();
            if (reader.TokenType != JsonTokenType.StartObject)
                throw new JsonException("It isn't a list of values by key.");
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                var key = reader.GetString()!;
                reader.Read();
                values[key] = JsonElement.ParseValue(ref reader);
            }
            // Nothing may follow.
            reader.Read();
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            SetAside(path, error);
            changed = values.Count > 0;
        }
    }

    private void Write(Stream stream)
    {
        using var writer = new Utf8JsonWriter(stream, Readable);
        writer.WriteStartObject();
        foreach (var (key, value) in values.OrderBy(static entry => entry.Key, StringComparer.Ordinal))
        {
            writer.WritePropertyName(key);
            value.WriteTo(writer);
        }
        writer.WriteEndObject();
    }

    private void SetAside(string path, Exception why)
    {
        var aside = $"{path}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
        File.Move(path, aside);
        Damaged = true;
        log.Error($"{path} can't be read and was set aside as {Path.GetFileName(aside)}: {why.Message}");
    }
}
