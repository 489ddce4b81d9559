using System.Runtime.InteropServices;
using Brivo;
using Microsoft.Xna.Framework.Graphics;

if (LaunchOptions.Read(args) is not { } options)
    return 1;

// Both take their time, so the world is made while the window opens.
using var window = new DesktopWindow(options, Task.Run(() => MakeWorld(options.IsLocal)));

// Told to end from outside, by Ctrl+C or as the computer shuts down, it stores what was chosen like any other time.
using var broken = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
try
{
    window.Run();
    return Environment.ExitCode;
}
catch (NoSuitableGraphicsDeviceException)
{
    const string fault = "Brivo needs a screen with OpenGL, and there is none here.";
    Console.Error.WriteLine(fault);
    // There a program with a window has no console, and would end without a word.
    if (OperatingSystem.IsWindows())
        Devices.SayFault("Brivo", fault);
    return 1;
}

void Leave(PosixSignalContext signal)
{
    signal.Cancel = true;
    window.End();
}

static World MakeWorld(bool isLocal)
{
    // Where the folder can't be made, the game plays all the same.
    var home = Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify);
    var world = BrivoGame.Create((ulong)DateTime.Now.Ticks, Path.Combine(home, "Brivo"));
    world.PlaysOn = true;
    world.Shared<Brivo.Net.Session>()!.IsLocal = isLocal;
    world.Scenes.LoadFirst();
    world.Frame(0);
    return world;
}
