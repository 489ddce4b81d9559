namespace Brivo.Fighters;

/// <summary>Keeps a costume in the colour of the head that wears it.</summary>
public sealed class SkinTint : Component
{
    public required Sprite Head { get; init; }

    /// <summary>The costume's main part, and its accent where it has two tones.</summary>
    public required Sprite[] Sprites { get; init; }

    public bool HasTwoTones;

    protected override void OnFrame()
    {
        Sprites[0].Tint = Head.Tint;
        if (HasTwoTones)
            Sprites[1].Tint = Accent(Head.Tint);
    }

    /// <summary>A tone that goes with a colour and is never too dark to be seen.</summary>
    public static Color Accent(Color colour)
    {
        var (red, green, blue) = colour.ToVector3();
        var accent = 2 * new Vector3(red * green, green * blue, blue * red);
        if (Sum(accent) < 0.3f)
            accent = new Vector3(red, green, blue) / 2;
        if (Sum(accent) < 0.1f)
            accent = new(red + 0.3f, green + 0.3f, 0.3f);
        return new Color(accent);
    }

    private static float Sum(Vector3 colour) => colour.X + colour.Y + colour.Z;
}
