using System.Text.Json;

namespace Brivo.Runtime;

/// <summary>What becomes of a number that two copies of the game have changed.</summary>
internal enum MergeRule
{
    /// <summary>The last one counts.</summary>
    Last,

    /// <summary>What each has added or taken counts. Where both spend the same, nothing is left, and never less.</summary>
    Sum,

    /// <summary>The largest counts.</summary>
    Best,
}

/// <summary>A value that was changed, against the one that it had; an undefined one is none.</summary>
internal readonly record struct StoredChange(JsonElement Before, JsonElement Now, MergeRule MergeRule)
{
    /// <summary>Makes the change to what another copy of the game may have changed meanwhile.</summary>
    public JsonElement On(JsonElement stored)
    {
        if (stored.ValueKind == JsonValueKind.Undefined || Now.ValueKind == JsonValueKind.Undefined || Same(stored, Before))
            return Now;
        if (MergeRule != MergeRule.Last && Whole(stored) is { } theirs && Whole(Now) is { } own)
            return JsonSerializer.SerializeToElement(MergeRule == MergeRule.Best ? Math.Max(theirs, own) : Sum(theirs, own));
        // Of a list, such as the open weapons, each entry is a value of its own.
        if (AreListsOfOneLength(Now, stored) && AreListsOfOneLength(Now, Before))
            return JsonSerializer.SerializeToElement(
                Before
                    .EnumerateArray()
                    .Zip(Now.EnumerateArray(), stored.EnumerateArray())
                    .Select(static entry => Same(entry.First, entry.Second) ? entry.Third : entry.Second),
                Saves.Options
            );
        return Now;
    }

    private int Sum(int theirs, int own) => (int)Math.Clamp((long)theirs + own - (Whole(Before) ?? 0), 0, int.MaxValue);

    /// <summary>None where it is anything else, as in a file that somebody has edited.</summary>
    private static int? Whole(JsonElement value) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) ? number : null;

    private static bool AreListsOfOneLength(JsonElement one, JsonElement other) =>
        one.ValueKind == JsonValueKind.Array && other.ValueKind == JsonValueKind.Array && one.GetArrayLength() == other.GetArrayLength();

    private static bool Same(JsonElement one, JsonElement other) =>
        one.ValueKind == other.ValueKind && (one.ValueKind == JsonValueKind.Undefined || JsonElement.DeepEquals(one, other));
}
