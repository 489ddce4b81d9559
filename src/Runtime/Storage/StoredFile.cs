using System.Buffers.Binary;
using System.Diagnostics;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Brivo.Runtime;

/// <summary>Reads and writes a file of values by key. It begins with a checksum, and a copy lies beside it, which serves where it is damaged or gone.</summary>
internal static partial class StoredFile
{
    /// <summary>Bytes of the largest file that the game could have written itself.</summary>
    private const int Largest = 1 << 20;

    /// <summary>The first key of a file tells whoever opens it what to do. It names the checksum twice: so one damaged letter doesn't hide that there is one.</summary>
    private const string Checksum = "~checksum: if you change this file, take out the line with the checksum";

    /// <summary>What stands before the checksum.</summary>
    private static readonly byte[] Head = Encoding.ASCII.GetBytes($"{{\n  \"{Checksum}\": \"");

    /// <summary>What stood there once; the beginning of a SHA-256 followed.</summary>
    private static readonly byte[] FormerHead = "{\n  \"~checksum\": \""u8.ToArray();

    /// <summary>Under which a file keeps its own name: so another one that was put in its place is known.</summary>
    private const string Name = "~name";

    /// <summary>Letters of a checksum.</summary>
    private const int SumLength = 16;

    /// <summary>Letters in which a file and its copy may differ for both to be mended.</summary>
    private const int MostApart = 10;

    /// <summary>What the copy's name has behind the file's.</summary>
    private const string Copy = ".copy";

    private static readonly JsonWriterOptions Lines = new() { Indented = true, NewLine = "\n" };

    /// <summary>Another copy of the game may be writing.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(2);

    /// <returns>
    /// What it holds; what is wrong with it, if anything, and whether that cost any of it;
    /// and whether it has a checksum of this kind, which older games don't write.
    /// </returns>
    public static (Dictionary<string, JsonElement> Values, string? Problem, bool Lacks, bool IsSealed) Read(string path)
    {
        if (!File.Exists(path))
            return File.Exists(path + Copy) ? Read(path + Copy) with { Problem = null, IsSealed = false } : ([], null, false, true);
        var (values, older) = (new Dictionary<string, JsonElement>(), new Dictionary<string, JsonElement>());
        var text = Load(path, out var problem);
        problem = Check(text, values) ?? problem;
        if (values.TryGetValue(Name, out var name) && !Path.GetFileName(path).StartsWith($"{name}", StringComparison.Ordinal))
            problem ??= $"'{name}' lies in its place";
        var lacks = false;
        if (problem != null)
        {
            var copy = Join(File.Exists(path + Copy) ? Load(path + Copy, out _) : [], text);
            // What doesn't begin with a checksum, of whatever kind, was written without a copy, and is newer than that.
            lacks =
                Check(copy, older) != null
                || text.AsSpan().StartsWith("{"u8) && text.AsSpan(0, Math.Min(text.Length, Head.Length)).IndexOf("checksum"u8) < 0;
            if (lacks)
            {
                Salvage(text, values);
                Salvage(copy, older);
            }
            else
                values.Clear();
            foreach (var (key, value) in older)
                values.TryAdd(key, value);
        }
        // What a file says of itself is no value of the game's. Older games have another checksum, or keep this one among their values.
        foreach (var own in values.Keys.Where(static key => key.StartsWith('~')).ToArray())
            values.Remove(own);
        return (values, problem, lacks, text.AsSpan().StartsWith(Head));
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
            catch (IOException) when (Stopwatch.GetElapsedTime(asked) < LongestWait)
            {
                Thread.Sleep(5);
            }
    }

    /// <summary>Puts a whole new file in place of the old one, and its copy before it: that is never the older one.</summary>
    /// <param name="aside">Where the old one goes; none ends it.</param>
    public static void Write(string path, IReadOnlyDictionary<string, JsonElement> values, string? aside)
    {
        // The copy would be written, and each further try would add to what that holds.
        if (Directory.Exists(path))
            throw new IOException("A folder has its name.");
        var text = Compose(Path.GetFileName(path), values);
        var fresh = path + ".new";
        Save(fresh, text);
        File.Move(fresh, path + Copy, overwrite: true);
        Save(fresh, text);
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

    private static byte[] Load(string path, out string? problem)
    {
        using var stream = File.OpenRead(path);
        problem = stream.Length > Largest ? "it is far too large" : null;
        var text = new byte[Math.Min(stream.Length, Largest)];
        stream.ReadExactly(text);
        // Some editors put a mark before a text.
        return text.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? text[Encoding.UTF8.Preamble.Length..] : text;
    }

    private static void Save(string path, byte[] text)
    {
        using var stream = File.Create(path);
        stream.Write(text);
        stream.Flush(flushToDisk: true);
    }

    private static byte[] Compose(string name, IReadOnlyDictionary<string, JsonElement> values)
    {
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream, Lines))
        {
            writer.WriteStartObject();
            writer.WriteString(Checksum, new string('0', SumLength));
            writer.WriteString(Name, name);
            foreach (var (key, value) in values.OrderBy(static entry => entry.Key, StringComparer.Ordinal))
            {
                writer.WritePropertyName(key);
                value.WriteTo(writer);
            }
            writer.WriteEndObject();
        }
        var text = stream.ToArray();
        Encoding.ASCII.GetBytes($"{Sum(text.AsSpan(Head.Length + SumLength)):X16}").CopyTo(text, Head.Length);
        return text;
    }

    /// <summary>Reads all that a file holds.</summary>
    /// <returns>What is wrong with it, if anything.</returns>
    private static string? Check(ReadOnlySpan<byte> text, Dictionary<string, JsonElement> values) =>
        Take(text, values)
        ?? (IsWhole(text) == false ? "its checksum is wrong; whoever changes the file by hand takes that line out" : null);

    /// <summary>Whether it has its checksum; none if it begins with none, or with one that can't be worked out here.</summary>
    private static bool? IsWhole(ReadOnlySpan<byte> text)
    {
        var isFormer = text.StartsWith(FormerHead) && !OpenSsl.IsMissing;
        if (!isFormer && !text.StartsWith(Head))
            return null;
        text = text[(isFormer ? FormerHead : Head).Length..];
        var rest = text[Math.Min(text.Length, SumLength)..];
        var sum = isFormer ? BinaryPrimitives.ReadUInt64BigEndian(SHA256.HashData(rest)) : Sum(rest);
        return text.StartsWith(Encoding.ASCII.GetBytes($"{sum:X16}"));
    }

    /// <summary>What the copy was before both were damaged, if that can be found: where they differ, one of them is right.</summary>
    private static byte[] Join(byte[] copy, byte[] text)
    {
        int[] apart = [.. Enumerable.Range(0, Math.Min(copy.Length, text.Length)).Where(place => copy[place] != text[place])];
        if (copy.Length != text.Length || apart.Length > MostApart)
            return copy;
        var joined = (byte[])copy.Clone();
        for (var turn = 1; IsWhole(joined) != true; turn++)
        {
            if (turn >> apart.Length > 0)
                return copy;
            // One place after the other, so that all their mixtures come.
            var place = apart[BitOperations.TrailingZeroCount(turn)];
            joined[place] ^= (byte)(copy[place] ^ text[place]);
        }
        return joined;
    }

    /// <summary>The checksum of all that follows it. It finds damage, and keeps nobody from changing anything.</summary>
    private static ulong Sum(ReadOnlySpan<byte> text)
    {
        var sum = 0xCBF29CE484222325;
        foreach (var letter in text)
            sum = (sum ^ letter) * 0x100000001B3;
        return sum;
    }

    /// <summary>Without a whole copy, a damaged value costs no other, and a damaged entry of a list only itself: each begins on a line of its own.</summary>
    private static void Salvage(byte[] text, Dictionary<string, JsonElement> values)
    {
        foreach (var lines in Values().Split(Encoding.Latin1.GetString(text)))
        {
            Take(Encoding.Latin1.GetBytes('{' + lines), values);
            if (Entries().Split(lines) is [var head, _, ..] parts && head.Split('"') is [_, var key, _])
                values.TryAdd(key, JsonSerializer.SerializeToElement(parts.Skip(1).Select(Entry), Saves.Options));
        }

        static JsonElement Entry(string line)
        {
            try
            {
                return JsonElement.Parse(line.Split(',', '\n')[0]);
            }
            catch (JsonException)
            {
                return JsonElement.Parse("null");
            }
        }
    }

    /// <summary>No key begins with a blank: that is a damaged one in a list.</summary>
    [GeneratedRegex("\n(?=  \"[^ ])")]
    private static partial Regex Values();

    /// <summary>A break and four blanks, of which one letter may be damaged.</summary>
    [GeneratedRegex("\n(   .|  . | .  |.   )|.    ", RegexOptions.ExplicitCapture)]
    private static partial Regex Entries();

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
