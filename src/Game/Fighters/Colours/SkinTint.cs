namespace Brivo.Fighters;

/// <summary>Keeps a piece of a look in the colour of the head that wears it, or in a tone that goes with that.</summary>
public sealed class SkinTint : Component
{
    public required Sprite Head { get; init; }

    public required Visual Piece { get; init; }

    public bool IsAccent { get; init; }

    protected override void OnFrame() => Piece.Tint = IsAccent ? Accent(Head.Tint) : Head.Tint;

    /// <summary>It is never too dark to be seen.</summary>
    public static Color Accent(Color colour)
    {
        var (red, green, blue) = colour.ToVector3();
        var accent = 2 * new Vector3(red * green, green * blue, blue * red);
        if (Sum(accent) < 0.3f)
            accent = new Vector3(red, green, blue) / 2;
        if (Sum(accent) < 0.1f)
            accent = new(red + 0.3f, green + 0.3f, 0.3f);
        // Whoever fades takes it along.
        return new Color(accent) with { A = colour.A };
    }

    private static float Sum(Vector3 colour) => colour.X + colour.Y + colour.Z;
}
