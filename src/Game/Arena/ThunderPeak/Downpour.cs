namespace Brivo.Arena;

/// <summary>Rain over all that is to be seen.</summary>
public sealed class Downpour : Component
{
    /// <summary>Copies of its drawing that pass by in a second.</summary>
    private static readonly Vector2 Speed = new(-0.55f, 2.3f);

    public required Sprite[] Sheets { get; init; }

    public static SceneObject Build()
    {
        Sprite[] sheets = [Sheet(24, 0.5f, order: -30), Sheet(16, 0.34f, order: 20)];
        return new("Rain")
        {
            new Parallax { Speed = 1 },
            sheets,
            new Downpour { Sheets = sheets },
        };
    }

    protected override void OnFrame()
    {
        foreach (var sheet in Sheets)
            sheet.Scroll = (float)(World.Time.Now % 20) * Speed;
    }

    private static Sprite Sheet(float height, float alpha, int order) =>
        new("peak-rain")
        {
            Size = new(160, 5 * height),
            Tiled = true,
            Alpha = alpha,
            Order = order,
        };
}
