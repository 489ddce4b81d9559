namespace Brivo.Fighters;

/// <summary>Keeps a piece of a look in the colour of the head that wears it.</summary>
public sealed class SkinTint : Component
{
    public required Sprite Head { get; init; }

    public required Sprite Piece { get; init; }

    protected override void OnFrame() => Piece.Tint = Head.Tint;
}
