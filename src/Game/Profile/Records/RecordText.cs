using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brivo.Profile;

/// <summary>The text of a record that other programs may read. Whoever has the values passes over its fields in their order, for reading and for writing alike: each call gives back what was stored, or else the value as it is, and that is what will be written.</summary>
internal sealed class RecordText
{
    /// <summary>None: there is nothing to read.</summary>
    private readonly IReadOnlyDictionary<string, JsonElement>? stored;

    private readonly JsonObject fields = [];

    private RecordText(IReadOnlyDictionary<string, JsonElement>? stored) => (this.stored, HasNews) = (stored, stored == null);

    /// <summary>A field was missing, unreadable or out of range.</summary>
    private bool IsDamaged { get; set; }

    /// <summary>Something has still to be stored.</summary>
    private bool HasNews { get; set; }

    /// <summary>Reads a record, and stores it where there was none. A damaged one is set aside, and keeps all fields that make sense.</summary>
    /// <returns>It was damaged.</returns>
    public static bool Load(Preferences store, string name, Action<RecordText> pass)
    {
        var (text, isWhole) = (store.GetText(name), true);
        var record = new RecordText(store.Has(name) ? JsonText.ValuesIn(text, out isWhole) : null);
        pass(record);
        var isDamaged = record.IsDamaged || !isWhole;
        if (isDamaged)
            store.Set($"{name}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}", text);
        if (isDamaged || record.HasNews)
            store.Set(name, record.fields.ToJsonString());
        return isDamaged;
    }

    public static void Store(Preferences store, string name, Action<RecordText> pass)
    {
        var record = new RecordText(null);
        pass(record);
        store.Set(name, record.fields.ToJsonString());
    }

    public bool Switch(string field, bool value)
    {
        value = Read(field) switch
        {
            { ValueKind: JsonValueKind.True } => true,
            { ValueKind: JsonValueKind.False } => false,
            _ => Usual(value),
        };
        fields[field] = value;
        return value;
    }

    public int Whole(string field, int value, int least, int most)
    {
        value = Read(field) is { } text && IsWhole(text, out var number) && number >= least && number <= most ? number : Usual(value);
        fields[field] = value;
        return value;
    }

    public float Number(string field, float value, (float Least, float Most) range)
    {
        value =
            Read(field) is { ValueKind: JsonValueKind.Number } text
            && text.TryGetSingle(out var number)
            && number >= range.Least
            && number <= range.Most
                ? number
                : Usual(value);
        fields[field] = value;
        return value;
    }

    /// <summary>Numbers from 0 of things that somebody has.</summary>
    public void Owned(string field, int most)
    {
        var list = new JsonArray();
        foreach (var entry in Entries(field))
            if (IsWhole(entry, out var number) && number >= 0 && number <= most)
                list.Add((JsonNode)number);
            else
                IsDamaged = true;
        fields[field] = list;
    }

    /// <summary>A switch for each of some numbers. What isn't there yet is no damage, but new.</summary>
    public void Switches(string field, IEnumerable<int> numbers, Func<int, bool> isOn, Action<int, bool> put)
    {
        var switches = new RecordText(Object(stored == null ? null : Read(field)));
        foreach (var number in numbers)
            if (switches.stored?.ContainsKey($"{number}") == true)
                put(number, switches.Switch($"{number}", isOn(number)));
            else
                (switches.fields[$"{number}"], HasNews) = (isOn(number), true);
        IsDamaged |= switches.IsDamaged;
        fields[field] = switches.fields;
    }

    /// <summary>A list of records, so many as there have to be.</summary>
    public void Each(string field, int count, Action<RecordText, int> pass)
    {
        var (entries, list) = (Entries(field), new JsonArray());
        for (var place = 0; place < count; place++)
        {
            var record = new RecordText(stored == null ? null : Object(place < entries.Count ? entries[place] : null) ?? []);
            pass(record, place);
            IsDamaged |= record.IsDamaged;
            list.Add((JsonNode)record.fields);
        }
        fields[field] = list;
    }

    private JsonElement? Read(string field) => stored != null && stored.TryGetValue(field, out var text) ? text : null;

    /// <summary>What a field has where nothing that makes sense is stored.</summary>
    private T Usual<T>(T value)
    {
        IsDamaged |= stored != null;
        return value;
    }

    private IReadOnlyList<JsonElement> Entries(string field)
    {
        if (stored == null)
            return [];
        if (Read(field) is { ValueKind: JsonValueKind.Array } list)
            return [.. list.EnumerateArray()];
        IsDamaged = true;
        return [];
    }

    private Dictionary<string, JsonElement>? Object(JsonElement? text)
    {
        if (text is { ValueKind: JsonValueKind.Object } record)
            return JsonText.ValuesIn(record.GetRawText(), out _);
        IsDamaged |= stored != null;
        return null;
    }

    private static bool IsWhole(JsonElement text, out int number)
    {
        number = 0;
        return text.ValueKind == JsonValueKind.Number && text.TryGetInt32(out number);
    }
}
