using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.RegularExpressions;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Desktop;

/// <summary>
/// Plays the real program on the screen with a mouse or a keyboard. A twin of the game plays along in this process:
/// it knows where things are.
/// </summary>
internal sealed partial class PlayerAtScreen : IDisposable
{
    private readonly string home = Directory.CreateTempSubdirectory("brivo").FullName;
    private readonly BlockingCollection<string> told = [];
    private readonly Process program;
    private string? window;

    public PlayerAtScreen()
    {
        // Whoever is new would be asked for his language, offered the tutorial and shown the prizes first.
        Directory.CreateDirectory(Path.Combine(home, "Brivo"));
        File.WriteAllText(Path.Combine(home, "Brivo", "preferences.json"), """{ "tutorial.done": 1, "language": 1, "prizes.seen": 1 }""");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Brivo.dll"), "--size", "1280x720"])
        {
            RedirectStandardError = true,
        };
        start.Environment["XDG_CONFIG_HOME"] = home;
        program = Process.Start(start)!;
        program.ErrorDataReceived += (_, line) => told.Add(line.Data ?? "");
        program.BeginErrorReadLine();
    }

    public MenuUser Twin { get; } = new();

    /// <summary>Waits until a scene is on the screen; returns the seconds since the program's start.</summary>
    public double Await(string scene)
    {
        while (told.TryTake(out var line, TimeSpan.FromSeconds(30)))
            if (SceneLine().Match(line) is { Success: true } match && match.Groups[1].Value == scene)
                return double.Parse(match.Groups[2].Value, System.Globalization.CultureInfo.InvariantCulture);
        throw new TimeoutException($"The scene '{scene}' never came.");
    }

    /// <summary>Returns the seconds from the program's start to the moment when the button is let go.</summary>
    public double Click(string name)
    {
        var at = Twin.Find(name);
        window ??= Tool("search", "--sync", "--pid", program.Id.ToString(), "--name", "^Brivo$").Trim();
        Tool("mousemove", "--window", window, $"{at.X:0}", $"{720 - at.Y:0}", "sleep", "0.1", "mousedown", "1", "sleep", "0.1");
        var now = (DateTime.Now - program.StartTime).TotalSeconds;
        Tool("mouseup", "1");
        Twin.Click(name);
        return now;
    }

    public void Press(Key key, string keysym)
    {
        Tool("keydown", keysym, "sleep", "0.1", "keyup", keysym, "sleep", "0.1");
        Twin.Press(key);
    }

    /// <summary>Presses the tab key until a button is selected.</summary>
    public void Walk(string name)
    {
        for (var i = 0; i < 40 && Twin.World.Pages.Selected?.Object.Name != name; i++)
            Press(Key.Tab, "Tab");
        Assert.Equal(name, Twin.World.Pages.Selected?.Object.Name);
    }

    /// <summary>Asks the program to end, as the system does when it shuts down; returns the settings that it leaves behind.</summary>
    public string EndProgram()
    {
        Process.Start("kill", program.Id.ToString()).WaitForExit();
        Assert.True(program.WaitForExit(TimeSpan.FromSeconds(10)));
        return File.ReadAllText(Path.Combine(home, "Brivo", "preferences.json"));
    }

    public void Dispose()
    {
        program.Kill();
        program.WaitForExit();
        program.Dispose();
        Twin.Dispose();
        Directory.Delete(home, recursive: true);
    }

    private static string Tool(params string[] arguments)
    {
        using var tool = Process.Start(new ProcessStartInfo("xdotool", arguments) { RedirectStandardOutput = true })!;
        var answer = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        Assert.Equal(0, tool.ExitCode);
        return answer;
    }

    [GeneratedRegex(@"scene (\w+) shown after ([\d.]+) s")]
    private static partial Regex SceneLine();
}
