using System.Text.Json;
using System.Text.Json.Serialization;

namespace Brivo.Services;

/// <summary>Writes events as lines of JSON into a file of the player's own.</summary>
/// <param name="agreed">The player allows it. Nothing is written before.</param>
public sealed class AnalyticsFile(string file, Log log, Func<bool> agreed)
{
    /// <param name="parameters">In their order.</param>
    public void Log(string name, params (string Name, object Value)[] parameters)
    {
        if (!agreed())
            return;
        var line = new Dictionary<string, object> { ["event"] = name };
        foreach (var (key, value) in parameters)
            line[key] = value;
        try
        {
            File.AppendAllText(file, JsonSerializer.Serialize(line, AnalyticsLine.Default.DictionaryStringObject) + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Error($"{file} can't be written: {error.Message}");
        }
    }
}

/// <summary>What can stand in a line: machine code can't learn at run time how to write another type.</summary>
[
    JsonSerializable(typeof(Dictionary<string, object>)),
    JsonSerializable(typeof(bool)),
    JsonSerializable(typeof(int)),
    JsonSerializable(typeof(float)),
    JsonSerializable(typeof(double))
]
internal sealed partial class AnalyticsLine : JsonSerializerContext;
