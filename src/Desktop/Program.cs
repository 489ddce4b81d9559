using Brivo;
using Brivo.Services;

var options = Options.Read(args);
if (options == null)
    return 1;
var home = Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.Create);
var world = BrivoGame.Create((ulong)DateTime.Now.Ticks, Path.Combine(home, "Brivo"));
world.Scenes.LoadFirst();
world.Frame(0);
using var window = new Window(options, world);
using (world.Enter())
    GameServices.Instance.Quit = window.Exit;
window.Run();
return 0;
