using System.Diagnostics;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Brivo.Runtime;

/// <summary>Reads and writes a file of values by key. Of a damaged one, all that can still be read is there.</summary>
internal static partial class StoredFile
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
    public static FileStream AwaitTurn(string path)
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
    public static string? Take(ReadOnlySpan<byte> text, Dictionary<string, JsonElement> values)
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
        for (int start; (start = NextKey(text)) >= 0; )
        {
            text = text[(start + 1)..];
            var end = NextKey(text);
            var lines = end < 0 ? text : text[..end];
            var known = values.Count;
            Take([(byte)'{', .. lines], values);
            if (values.Count == known)
                SalvageList(Encoding.Latin1.GetString(lines), values);
        }
    }

    /// <summary>The break before the next line that begins with a key; −1 for none.</summary>
    private static int NextKey(ReadOnlySpan<byte> text)
    {
        var mark = "\n  \""u8;
        for (int from = 0, found; (found = text[from..].IndexOf(mark)) >= 0; from += found + 1)
            // No key begins with a blank: that is a damaged one in a list.
            if (from + found + mark.Length < text.Length && text[from + found + mark.Length] != ' ')
                return from + found;
        return -1;
    }

    /// <summary>A damaged list keeps all its entries but the damaged one, which is null from then on.</summary>
    private static void SalvageList(string lines, Dictionary<string, JsonElement> values)
    {
        if (Entries().Split(lines) is not [var head, .. { Length: > 1 } rest] || Key().Match(head) is not { Success: true } key)
            return;
        var entries = rest.Where(IsEntry).Select(Entry).ToArray();
        // Lists of texts or lists may have lines that look like entries and are none.
        if (
            entries.All(static entry =>
                entry.ValueKind is JsonValueKind.Null or JsonValueKind.Number or JsonValueKind.True or JsonValueKind.False
            )
        )
            values.TryAdd(key.Groups[1].Value, JsonSerializer.SerializeToElement<IEnumerable<JsonElement>>(entries, Saves.Options));

        // A blank may be what was damaged; the line that ends the list has only two.
        static bool IsEntry(string line) => line.Take(4).Count(static letter => letter == ' ') > 2;

        static JsonElement Entry(string text)
        {
            try
            {
                return JsonElement.Parse(text);
            }
            catch (JsonException)
            {
                return JsonElement.Parse("null");
            }
        }
    }

    /// <summary>What parts a list's entries: the end of a line, also where either its comma or its break is what was damaged.</summary>
    [GeneratedRegex(@",?\r?\n|(,|(?<=\[)).(?= {4})", RegexOptions.ExplicitCapture)]
    private static partial Regex Entries();

    [GeneratedRegex("^  \"([^\"]+)\": ")]
    private static partial Regex Key();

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
