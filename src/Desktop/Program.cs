using Brivo;

var options = Options.Read(args);
if (options == null)
    return 1;
var home = Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.Create);
var world = BrivoGame.Create((ulong)DateTime.Now.Ticks, Path.Combine(home, "Brivo"));
world.Scenes.LoadFirst();
using var window = new Window(options, world);
window.Run();
return 0;
