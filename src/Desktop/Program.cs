using Brivo;

var options = Options.Read(args);
if (options == null)
    return 1;
using var window = new Window(options);
window.Run();
return 0;
