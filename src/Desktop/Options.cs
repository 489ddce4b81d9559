using System.Globalization;

namespace Brivo;

/// <summary>What the command line asks for.</summary>
public sealed class Options
{
    private const string Usage = """
        brivo [--full] [--size WIDTHxHEIGHT] [--shot FILE [--after SECONDS]]
          --full    starts on the full screen (F11 and Alt+Enter switch)
          --size    the window's size in pixels
          --shot    writes a picture of the window to a PNG file and ends
          --after   takes it so many seconds after the start; 1 if not given
        """;

    public bool Full { get; private set; }

    public Point Size { get; private set; } = new(1280, 720);

    public string? Shot { get; private set; }

    public float After { get; private set; } = 1;

    /// <summary>None if the options make no sense; the player has been told then.</summary>
    public static Options? Read(string[] args)
    {
        var options = new Options();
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
            return Full = true;
        if (!rest.TryDequeue(out var value))
            return false;
        switch (option)
        {
            case "--shot":
                Shot = value;
                return true;
            case "--after":
                After = float.TryParse(value, CultureInfo.InvariantCulture, out var seconds) ? seconds : -1;
                return After >= 0;
            case "--size" when value.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y):
                Size = new Point(x, y);
                return x > 0 && y > 0;
            default:
                return false;
        }
    }
}
