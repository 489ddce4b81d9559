using System.Text;
using System.Text.Json;

namespace Brivo.Runtime;

/// <summary>What the system's reader of JSON leaves open.</summary>
public static class JsonText
{
    /// <summary>The values in the text of an object, up to where it can't be read.</summary>
    public static Dictionary<string, JsonElement> ValuesIn(string text, out bool isWhole)
    {
        var values = new Dictionary<string, JsonElement>();
        isWhole = StoredFile.Take(Encoding.UTF8.GetBytes(text), values) == null;
        return values;
    }

    /// <summary>All texts in it are texts. Bytes that are none are found only when somebody asks for them, and end the call then.</summary>
    public static bool IsSound(this JsonElement value)
    {
        try
        {
            return value.ValueKind switch
            {
                JsonValueKind.String => value.GetString() != null,
                JsonValueKind.Array => value.EnumerateArray().All(IsSound),
                JsonValueKind.Object => value.EnumerateObject().All(static entry => entry.Name != null && IsSound(entry.Value)),
                _ => true,
            };
        }
        catch (InvalidOperationException)
        {
            return false;
        }
    }
}
