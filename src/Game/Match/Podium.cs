using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Floats where a winner would have nothing to stand on, in his colour.</summary>
internal static class Podium
{
    public const float Width = 5.6f,
        Height = 1.7f;

    private const float Thickness = 0.7f;

    /// <summary>Its place is where he treads.</summary>
    public static SceneObject Build(Fighter winner)
    {
        var podium = new SceneObject("Podium", Layer.Default, tag: Tags.Ground)
        {
            new Box(Width, Thickness) { At = new(0, -Thickness / 2) },
            new Sprite("podium")
            {
                At = new(0, -Height / 2),
                Size = new(Width, Height),
                Tint = winner.MarkColour,
                SortLayer = 11,
            },
        };
        podium.LocalScale = winner.Object.Scale;
        return podium;
    }
}
