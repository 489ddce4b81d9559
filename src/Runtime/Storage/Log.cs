namespace Brivo.Runtime;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>What the game tells its developers.</summary>
public sealed class Log
{
    private readonly List<(LogLevel Level, string Text)> lines = [];

    /// <summary>The last lines, oldest first.</summary>
    public IReadOnlyList<(LogLevel Level, string Text)> Lines => lines;

    /// <summary>Hears every line as it comes.</summary>
    public event Action<LogLevel, string>? Written;

    public void Info(string text) => Write(LogLevel.Info, text);

    public void Warn(string text) => Write(LogLevel.Warning, text);

    public void Error(string text) => Write(LogLevel.Error, text);

    private void Write(LogLevel level, string text)
    {
        if (lines.Count >= 1000)
            lines.RemoveRange(0, 500);
        lines.Add((level, text));
        Written?.Invoke(level, text);
    }
}
