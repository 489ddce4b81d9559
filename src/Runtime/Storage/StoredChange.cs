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
/// <param name="First">Of a list, what the entries were before they were stored.</param>
internal readonly record struct StoredChange(JsonElement Before, JsonElement Now, MergeRule MergeRule, JsonElement First)
{
    /// <summary>Makes the change to what another copy of the game may have changed meanwhile.</summary>
    public JsonElement On(JsonElement stored)
    {
        if (stored.ValueKind == JsonValueKind.Undefined || Now.ValueKind == JsonValueKind.Undefined || Same(stored, Before))
            return Now;
        if (MergeRule != MergeRule.Last && Whole(stored) is { } theirs && Whole(Now) is { } own)
            return JsonSerializer.SerializeToElement(MergeRule == MergeRule.Best ? Math.Max(theirs, own) : Sum(theirs, own));
        return Now.ValueKind == JsonValueKind.Array && stored.ValueKind == JsonValueKind.Array ? Merge(stored) : Now;
    }

    /// <summary>Of a list, such as the open weapons, each entry is a value of its own.</summary>
    private JsonElement Merge(JsonElement stored)
    {
        var merged = new List<JsonElement>();
        for (var place = 0; place < Math.Max(Now.GetArrayLength(), stored.GetArrayLength()); place++)
        {
            var (own, theirs) = (At(Now, place), At(stored, place));
            var before = At(Before, place) is { ValueKind: not JsonValueKind.Undefined } known ? known : At(First, place);
            var isTheirs = own.ValueKind == JsonValueKind.Undefined || theirs.ValueKind != JsonValueKind.Undefined && Same(own, before);
            merged.Add(isTheirs ? theirs : own);
        }
        return JsonSerializer.SerializeToElement<IEnumerable<JsonElement>>(merged, Saves.Options);
    }

    private int Sum(int theirs, int own) => (int)Math.Clamp((long)theirs + own - (Whole(Before) ?? 0), 0, int.MaxValue);

    /// <summary>None where it is anything else, as in a file that somebody has edited.</summary>
    private static int? Whole(JsonElement value) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) ? number : null;

    /// <summary>None beyond the end, and where there is no list.</summary>
    private static JsonElement At(JsonElement list, int place) =>
        list.ValueKind == JsonValueKind.Array && place < list.GetArrayLength() ? list[place] : default;

    private static bool Same(JsonElement one, JsonElement other) =>
        one.ValueKind == other.ValueKind && (one.ValueKind == JsonValueKind.Undefined || JsonElement.DeepEquals(one, other));
}
