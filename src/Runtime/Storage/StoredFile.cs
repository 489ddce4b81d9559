using System.Diagnostics;
using System.Text.Json;

namespace Brivo.Runtime;

/// <summary>Reads and writes a file of values by key. Of a damaged one, all that can still be read is there.</summary>
internal static class StoredFile
{
    /// <summary>Bytes of the largest file that the game could have written itself.</summary>
    private const int Largest = 64 << 20;

    private static readonly JsonWriterOptions Lines = new() { Indented = true };

    /// <summary>How long one copy of the game waits for another that is writing.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    /// <returns>What it holds, and what is wrong with it, if anything.</returns>
    public static (Dictionary<string, JsonElement> Values, string? Problem) Read(string path)
    {
        if (!File.Exists(path))
            return ([], null);
        using var stream = File.OpenRead(path);
        var text = new byte[Math.Min(stream.Length, Largest)];
        stream.ReadExactly(text);
        var values = new Dictionary<string, JsonElement>();
        var problem = stream.Length > Largest ? "it is far too large" : null;
        problem = Take(text, values) ?? problem;
        if (problem != null)
            Salvage(text, values);
        return (values, problem);
    }

    /// <summary>Lets one copy of the game after the other read and write, until the result is disposed of.</summary>
    public static FileStream Turn(string path)
    {
        var asked = Stopwatch.GetTimestamp();
        while (true)
            try
            {
                return new FileStream(path + ".turn", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (Stopwatch.GetElapsedTime(asked) < Patience)
            {
                Thread.Sleep(5);
            }
    }

    /// <summary>Puts a whole new file in place of the old one.</summary>
    /// <param name="aside">Where the old one goes; none ends it.</param>
    public static void Write(string path, IReadOnlyDictionary<string, JsonElement> values, string? aside)
    {
        var fresh = path + ".new";
        using (var stream = File.Create(fresh))
        {
            using (var writer = new Utf8JsonWriter(stream, Lines))
            {
                writer.WriteStartObject();
                foreach (var (key, value) in values.OrderBy(static entry => entry.Key, StringComparer.Ordinal))
                {
                    writer.WritePropertyName(key);
                    value.WriteTo(writer);
                }
                writer.WriteEndObject();
            }
            stream.Flush(flushToDisk: true);
        }
        // At no moment is there neither the old nor the new one.
        if (aside != null)
            File.Replace(fresh, path, aside);
        else
            File.Move(fresh, path, overwrite: true);
    }

    /// <summary>Reads value after value, up to where it can't go on.</summary>
    /// <returns>What is wrong, if anything.</returns>
    private static string? Take(ReadOnlySpan<byte> text, Dictionary<string, JsonElement> values)
    {
        string? problem = null;
        try
        {
            var reader = new Utf8JsonReader(text);
            reader.Read();
            if (reader.TokenType != JsonTokenType.StartObject)
                return "it isn't a list of values by key";
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                var key = Text(ref reader);
                reader.Read();
                var value = JsonElement.ParseValue(ref reader);
                if (key != null && value.IsSound())
                    values[key] = value;
                else
                    problem = $"the value of '{key}' is no text";
            }
            // Nothing may follow.
            reader.Read();
        }
        catch (JsonException error)
        {
            return error.Message;
        }
        return problem;
    }

    /// <summary>The game writes each value on lines of its own, so those behind the damage can be found again.</summary>
    private static void Salvage(ReadOnlySpan<byte> text, Dictionary<string, JsonElement> values)
    {
        var mark = "\n  \""u8;
        for (int start; (start = text.IndexOf(mark)) >= 0; )
        {
            text = text[(start + 1)..];
            var end = text.IndexOf(mark);
            Take([(byte)'{', .. end < 0 ? text : text[..end]], values);
        }
    }

    private static string? Text(ref Utf8JsonReader reader)
    {
        try
        {
            return reader.GetString();
        }
        catch (InvalidOperationException)
        {
            return null;
        }
    }
}
