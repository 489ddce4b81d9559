using System.Globalization;

namespace Brivo.Rehearse;

/// <summary>One written match: played, told in lines, and filmed.</summary>
public sealed class ScriptedMatch(Options options)
{
    /// <summary>Seconds between two lines.</summary>
    private const float Told = 0.1f;

    public void Play()
    {
        var (film, every) = (options.After("--film"), Seconds(options.After("--every") ?? "0.2"));
        var isSilent = options.Has("--silent") || film != null;
        var still = options.After("--at", 2) is [var at, var path] ? (At: Seconds(at), Path: path) : default;
        var file = options.Word() ?? throw new OptionException();
        options.End();
        if (every <= 0)
            throw new OptionException();

        var script = ScriptReader.Read(File.ReadLines(file));
        var pair = script.Connection == null ? null : new DevicePair(script);
        // What is told is what the host sees.
        var play = pair?.Plays[0] ?? new Rehearsal(script);
        using var all = pair ?? (IDisposable)play;
        Action[] people = script.Rushes
            ? [new Rusher(play).Step]
            : [.. script.Newcomers.Select(slot => Beginner.Of(pair?.Plays[slot] ?? play, script.Seed + (ulong)slot, slot))];
        using var camera = film == null ? null : Shoot(640, 360);
        for (var (tell, shoot) = (0f, 0f); ; )
        {
            if (still.Path != null && play.Time >= still.At - 1e-4f)
            {
                using var portrait = Shoot(1280, 720);
                portrait.Save(still.Path);
                still = default;
            }
            if (!isSilent && play.Time >= tell - 1e-4f)
            {
                Console.WriteLine(Report.Moment(play));
                tell += Told;
            }
            if (play.Time >= shoot - 1e-4f)
            {
                camera?.Keep($"{play.Time:0.00}");
                shoot += every * (1 << (camera?.Thinned ?? 0));
            }
            if (pair?.Over ?? play.Over)
                break;
            foreach (var act in people)
                act();
            if (pair == null)
                play.Step();
            else
                pair.Step();
        }
        Console.WriteLine(Report.Result(play, pair?.Plays));
        camera?.SaveStrip(film!);

        Film Shoot(int width, int height) =>
            new(play.World, width, height) { Below = pair == null ? null : new Film(pair.Plays[1].World, width, height) };
    }

    private static float Seconds(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var seconds) ? seconds : throw new OptionException();
}
