namespace Brivo.Runtime;

/// <summary>All that pictures are put together from, rasterised at the density that they need, and kept for the next one.</summary>
internal sealed class Atlas : IDisposable
{
    /// <summary>The next picture is the first of a scene.</summary>
    private bool isNew;

    public Atlas()
    {
        Letters = new Letters(Sheets);
        Shapes = new PlainShapes(Sheets);
        Mosaics = new Mosaics(Sheets, Racks, Patience);
    }

    public Patience Patience { get; } = new();

    /// <summary>Where small pictures lie.</summary>
    public Sheets Sheets { get; } = new();

    /// <summary>Where the pieces of large drawings lie.</summary>
    public Racks Racks { get; } = new();

    public Letters Letters { get; }

    public PlainShapes Shapes { get; }

    public Mosaics Mosaics { get; }

    /// <summary>Something was left out since this was set to false.</summary>
    public bool LeftOut { get; set; }

    /// <summary>Begins a picture.</summary>
    /// <param name="pixels">For a unit of the interface.</param>
    /// <param name="time">In seconds.</param>
    public void Begin(float pixels, double time)
    {
        Racks.Begin(time);
        if (Sheets.Begin(time))
            Forget();
        Mosaics.Begin(pixels);
    }

    /// <summary>Ends a picture that has shown these.</summary>
    public void End(List<Batch> shown)
    {
        Sheets.End(shown);
        if (isNew && Racks.GiveUpUnseen())
            Mosaics.Forget();
        isNew = false;
    }

    /// <summary>A new scene begins: forgets what earlier ones have left behind. Its first picture may take its time.</summary>
    public void Renew()
    {
        isNew = true;
        Racks.Renew();
        Sheets.Renew();
        Forget();
        // What a scene leaves behind is let go late otherwise, and the next one needs as much again.
        SystemMemory.GiveBack();
    }

    public void Dispose() => Sheets.Dispose();

    /// <summary>Forgets all that had a part on what is gone.</summary>
    private void Forget()
    {
        Mosaics.Forget();
        Letters.Forget();
        Shapes.Forget();
    }
}
