namespace Brivo.Arena;

/// <summary>What a block is made of. Colours as in drawings.</summary>
/// <param name="Edge">The light line on top.</param>
/// <param name="Cover">What lies on it: grass, snow, moss.</param>
/// <param name="Top">The body at its top.</param>
/// <param name="Bottom">The body at its bottom.</param>
public sealed record GroundMaterial(string Edge, string Cover, string Top, string Bottom)
{
    public static readonly GroundMaterial Grass = new("#8ef0b0", "#3fbf8a", "#3a2f63", "#1d1838");

    /// <summary>The cover hangs over in tufts; otherwise it is a plain band.</summary>
    public bool CoverHangs { get; init; } = true;
}
