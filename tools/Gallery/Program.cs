using Brivo;
using Brivo.Gallery;

if (args is ["--print", var folder])
{
    Book.Print(folder);
    return 0;
}
if (args is ["--crowd", var sheet, .. var seed])
{
    GroupPhoto.Print(sheet, seed is [var text] && ulong.TryParse(text, out var number) ? number : 1);
    return 0;
}
if (LaunchOptions.Read(args) is not { } options)
{
    Console.Error.WriteLine(
        """
        gallery --print FOLDER writes every leaf to a PNG file instead.
        gallery --crowd FILE.png [SEED] draws a hundred fighters in random looks.
        """
    );
    return 1;
}
using var window = new DesktopWindow(options, Task.Run(Book.Open));
window.Run();
return 0;
