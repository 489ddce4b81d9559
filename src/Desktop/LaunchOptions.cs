using System.Globalization;

namespace Brivo;

/// <summary>What the command line asks for.</summary>
public sealed class LaunchOptions
{
    /// <summary>Pixels of a side that every graphics card can show.</summary>
    private const int Largest = 8192;

    private static readonly string Usage = $"""
        brivo [--full] [--size WIDTHxHEIGHT] [--shot FILE [--after SECONDS]] [--local]
          --full    starts on the full screen (F11 and Alt+Enter switch)
          --size    the window's size in pixels, {Largest}x{Largest} at most
          --shot    writes a picture of the window to a PNG file and ends
          --after   takes it so many seconds after the start; 1 if not given
          --local   'two devices' means two copies of the game on this one: for trying that out, without any network
        """;

    public bool FullScreen { get; private set; }

    /// <summary>None: the usual one.</summary>
    public Point? Size { get; private set; }

    public string? ScreenshotFile { get; private set; }

    public float ScreenshotDelay { get; private set; } = 1;

    /// <summary>Whoever is to play on another device starts the game on this one, too.</summary>
    public bool IsLocal { get; private set; }

    /// <summary>None if the options make no sense; the player has been told then.</summary>
    public static LaunchOptions? Read(string[] args)
    {
        var options = new LaunchOptions();
        var rest = new Queue<string>(args);
        while (rest.TryDequeue(out var option))
            if (!options.Take(option, rest))
            {
                Console.Error.WriteLine(Usage);
                return null;
            }
        return options;
    }

    private bool Take(string option, Queue<string> rest)
    {
        if (option == "--full")
            return FullScreen = true;
        if (option == "--local")
            return IsLocal = true;
        if (!rest.TryDequeue(out var value))
            return false;
        switch (option)
        {
            case "--shot":
                ScreenshotFile = value;
                return true;
            case "--after":
                ScreenshotDelay = float.TryParse(value, CultureInfo.InvariantCulture, out var seconds) ? seconds : -1;
                return ScreenshotDelay >= 0;
            case "--size"
                when value.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y):
                Size = new(x, y);
                return x is > 0 and <= Largest && y is > 0 and <= Largest;
            default:
                return false;
        }
    }
}
