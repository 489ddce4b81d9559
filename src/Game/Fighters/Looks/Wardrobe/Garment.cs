namespace Brivo.Fighters;

/// <summary>A piece of clothing for the head, the upper or the lower body.</summary>
/// <param name="Pieces">On each part of the body from back to front.</param>
public sealed record Garment(SkinSet Set, Rarity Rarity, string English, string Vietnamese, IReadOnlyList<LookPiece> Pieces)
{
    private string? picture;

    public string Title => Texts.In(English, Vietnamese);

    /// <summary>What stands for it on a card: itself alone, laid out flat.</summary>
    public string Picture =>
        picture ??= Set switch
        {
            SkinSet.Empty => "icon-close",
            SkinSet.Random => "icon-dice",
            _ => FlatLay.Draw(Pieces),
        };

    internal IEnumerable<LookPiece> Belts => Pieces.Where(static piece => piece.IsBelt);

    internal IEnumerable<LookPiece> Cloth => Pieces.Where(static piece => !piece.IsBelt);
}
