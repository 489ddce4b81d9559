using Brivo;
using Brivo.Tools;

// Lists the game's sounds with figures: dotnet run --project tools/Sounds -- [WORD] [--to FOLDER]
// With a folder, each that has WORD in its name is written there as a .wav file and as a picture of its pitches.
// With --played, tells how often and how loud each is heard in matches.
if (args is ["--played"])
{
    SoundsInMatches.List();
    return;
}
var to = Array.IndexOf(args, "--to") is var at and >= 0 && at + 1 < args.Length ? args[at + 1] : null;
var word = args.FirstOrDefault(argument => argument != "--to" && argument != to) ?? "";
if (to != null)
    Directory.CreateDirectory(to);

Console.WriteLine($"{"name", -28}{"seconds", 8}{"peak", 7}{"decibels", 10}   lows  warm  mids highs   air");
foreach (var clip in Catalogue.Of(typeof(BrivoGame).Assembly).Where(clip => clip.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
{
    var recording = Recording.Of(clip);
    var bands = string.Concat(recording.Bands().Select(share => $"{share, 6:0%}"));
    Console.WriteLine($"{clip.Name, -28}{recording.Length, 8:0.00}{recording.Peak, 7:0.00}{recording.Loudness, 10:0.0}  {bands}");
    if (to == null)
        continue;
    recording.Save(Path.Combine(to, clip.Name + ".wav"));
    Spectrum.Draw(recording, Path.Combine(to, clip.Name + ".png"));
}
