using System.Text.Json;

namespace Brivo.Runtime;

/// <summary>Values by key in one file, which is replaced as a whole or not at all.</summary>
/// <remarks>Several copies of the game may share it: each writes only what it has changed, over what the others have written meanwhile.</remarks>
internal sealed class Store
{
    private readonly Log log;
    private readonly string? file;
    private readonly Dictionary<string, JsonElement> values = [];

    private Dictionary<string, StoredChange> unwritten = [],
        beingWritten = [];

    private Task<Dictionary<string, JsonElement>>? writing;

    /// <summary>The file is damaged or has no checksum, and is still there.</summary>
    private bool unmended;

    private bool isFailing;

    /// <param name="folder">None keeps the values in memory only.</param>
    public Store(string? folder, string name, Log log)
    {
        this.log = log;
        if (folder == null)
            return;
        file = Path.Combine(folder, name);
        try
        {
            (values, var problem, Damaged, var isSealed) = StoredFile.Read(file);
            unmended = problem != null || !isSealed;
            if (problem != null)
                log.Error($"{file} can't be read whole: {problem}");
            // Whether anything can be written is better known before there is something to lose.
            Directory.CreateDirectory(folder);
            StoredFile.AwaitTurn(file).Dispose();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Fail(error);
        }
        Flush();
    }

    /// <summary>The file was damaged, and its copy, too: some of it may be lost.</summary>
    public bool Damaged { get; }

    /// <summary>The file couldn't be written, so what is new is lost unless a later try succeeds.</summary>
    public bool Failing
    {
        get
        {
            if (writing is { IsCompleted: true })
                Finish();
            return isFailing;
        }
    }

    public bool TryGet(string key, out JsonElement value) => values.TryGetValue(key, out value);

    /// <param name="first">Of a list, what the entries were before they were stored.</param>
    public void Set(string key, JsonElement value, MergeRule rule = MergeRule.Last, JsonElement first = default)
    {
        if (values.TryGetValue(key, out var old) && JsonElement.DeepEquals(old, value))
            return;
        Change(key, value, rule, first);
        values[key] = value;
    }

    public void Remove(string key)
    {
        if (values.ContainsKey(key))
            Change(key, default, MergeRule.Last, default);
        values.Remove(key);
    }

    /// <summary>Writes the file now.</summary>
    public void Flush()
    {
        FlushAside();
        Finish();
    }

    /// <summary>Writes the file while the play goes on.</summary>
    public void FlushAside()
    {
        Finish();
        if (file == null || unwritten.Count == 0 && !unmended)
            return;
        (beingWritten, unwritten) = (unwritten, []);
        writing = Task.Run(() => Write(file, beingWritten));
    }

    /// <summary>Takes over what other copies of the game have stored. What can't be read now changes nothing.</summary>
    public void Refresh()
    {
        Finish();
        if (file == null)
            return;
        try
        {
            if (StoredFile.Read(file) is (var stored, null, _, _))
                TakeOver(stored);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }

    private static Dictionary<string, JsonElement> Write(string file, Dictionary<string, StoredChange> changes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var turn = StoredFile.AwaitTurn(file);
        var (stored, problem, _, _) = StoredFile.Read(file);
        foreach (var (key, change) in changes)
            if (change.On(stored.GetValueOrDefault(key)) is { ValueKind: not JsonValueKind.Undefined } value)
                stored[key] = value;
            else
                stored.Remove(key);
        StoredFile.Write(file, stored, aside: problem == null ? null : $"{file}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}");
        return stored;
    }

    /// <summary>Waits until the file is written, and takes over what other copies of the game have stored.</summary>
    private void Finish()
    {
        if (writing == null)
            return;
        try
        {
            TakeOver(writing.GetAwaiter().GetResult());
            (unmended, isFailing) = (false, false);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            foreach (var (key, change) in beingWritten)
                unwritten[key] = unwritten.TryGetValue(key, out var later) ? later with { Before = change.Before } : change;
            Fail(error);
        }
        writing = null;
    }

    private void TakeOver(Dictionary<string, JsonElement> stored)
    {
        foreach (var (key, value) in stored)
            if (!unwritten.ContainsKey(key))
                values[key] = value;
    }

    private void Change(string key, JsonElement now, MergeRule rule, JsonElement first) =>
        unwritten[key] = new StoredChange(
            unwritten.TryGetValue(key, out var earlier) ? earlier.Before : values.GetValueOrDefault(key),
            now,
            rule,
            first
        );

    private void Fail(Exception error)
    {
        if (!isFailing)
            log.Error($"{file} can't be written: {error.Message}");
        isFailing = true;
    }
}
