using Brivo;
using Brivo.Gallery;

if (args is ["--print", var folder])
{
    Book.Print(folder);
    return 0;
}
if (args is ["--pages", var album, .. var language])
{
    Album.Print(album, vietnamese: language is ["vi"]);
    return 0;
}
if (args is ["--crowd" or "--mixes" or "--sets", var sheet, .. var seed])
{
    var chance = seed is [var text] && ulong.TryParse(text, out var number) ? number : 1;
    if (args[0] == "--crowd")
        GroupPhoto.Crowd(sheet, chance);
    else if (args[0] == "--mixes")
        GroupPhoto.Mixes(sheet, chance);
    else
        GroupPhoto.Sets(sheet);
    return 0;
}
if (LaunchOptions.Read(args) is not { } options)
{
    Console.Error.WriteLine(
        """
        gallery --print FOLDER writes every leaf to a PNG file instead.
        gallery --pages FOLDER [vi] takes pictures of all pages of the game in windows of four forms, in English or Vietnamese.
        gallery --crowd FILE.png [SEED] draws a hundred fighters in random looks.
        gallery --mixes FILE.png [SEED] draws a hundred fighters in random clothes.
        gallery --sets FILE.png draws every set of clothes.
        """
    );
    return 1;
}
using var window = new DesktopWindow(options, Task.Run(Book.Open));
window.Run();
return 0;
