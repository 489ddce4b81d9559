using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>The common sheets: finds room on them for small pictures, and gives up those that are no longer needed.</summary>
internal sealed class Sheets : IDisposable
{
    private const int KeptInPlay = 6,
        KeptForNextScene = 3;

    private const double SecondsUnused = 1;

    private readonly List<Sheet> sheets = [];
    private Sheet? open;
    private double now;

    public IReadOnlyList<Sheet> All => sheets;

    /// <summary>Memory that a sheet has given back, for the next one.</summary>
    public uint[]? Spare { get; set; }

    /// <summary>Hears of each sheet that is full, and may take its pixels at once.</summary>
    public Action<Sheet>? Filled { get; set; }

    /// <summary>Begins a picture.</summary>
    /// <returns>Whether any sheet is gone.</returns>
    public bool Begin(double time)
    {
        now = time;
        return sheets.Count > KeptInPlay && GiveUp(SecondsUnused);
    }

    /// <summary>Ends a picture that has shown these.</summary>
    public void End(List<Batch> shown)
    {
        foreach (var batch in shown)
            if (batch.Surface is Sheet sheet)
                sheet.Used = now;
    }

    /// <summary>A new scene begins.</summary>
    public void Renew()
    {
        if (sheets.Count > KeptForNextScene)
            Dispose();
    }

    /// <summary>Finds a place and readies its canvas to draw there and nowhere else; the caller restores it.</summary>
    public SheetPicture Place(int width, int height, out SKCanvas canvas, bool overRim = false)
    {
        // Around a rim that is drawn on there is another, clear one.
        var rim = overRim ? 2 : 1;
        if (open?.Place(width, height, rim) is not { } place)
        {
            if (open != null)
            {
                open.Full = true;
                Filled?.Invoke(open);
            }
            sheets.Add(open = new Sheet(Spare ?? Sheet.Memory(new(PixelSurface.Side))));
            Spare = null;
            place = open.Place(width, height, rim)!.Value;
        }
        open.Used = now;
        canvas = open.Open(place, overRim);
        return SheetPicture.On(open, place);
    }

    public void Dispose() => GiveUp(double.NegativeInfinity);

    /// <param name="unused">Seconds for which it was not needed.</param>
    private bool GiveUp(double unused)
    {
        foreach (var sheet in sheets)
            if (now - sheet.Used > unused)
                sheet.Dispose();
        open = open is { IsGone: true } ? null : open;
        return sheets.RemoveAll(static sheet => sheet.IsGone) > 0;
    }
}
