using System.Globalization;

namespace Brivo.Arena;

/// <summary>A wall of lamps over the stands that counts the goals.</summary>
public sealed class Scoreboard : Component
{
    private const int Columns = 22,
        Rows = 8;
    private const float Space = 0.5f;

    private static readonly Clip Horn = new(
        "stadium goal",
        s =>
            s.Saw(1.1f, 233)
                .Thick()
                .Drive(2)
                .Hold(0.8f)
                .Low(1800)
                .And.Saw(1.1f, 294)
                .Thick()
                .Drive(2)
                .Hold(0.8f)
                .Low(1800)
                .Volume(0.8f)
                .And.Noise(2.4f)
                .Rise(0.25f)
                .Hold(0.8f)
                .Band(900, 1300)
                .Tremble(7, 0.3f)
                .Volume(0.9f)
    );

    private readonly int[] goals = new int[2];

    public required WorldText Figures { get; init; }

    public Crowd? Crowd { get; set; }

    public static SceneObject Build()
    {
        var lamps = new Sprite[Columns, Rows];
        for (var x = 0; x < Columns; x++)
        for (var y = 0; y < Rows; y++)
            lamps[x, y] = new("stadium-lamp")
            {
                At = Space * new Vector2(x - (Columns - 1) / 2f, (Rows - 1) / 2f - y),
                Size = new(Space * 0.94f),
                Tint = new(30, 90, 160),
                SortLayer = -10,
                Order = -929,
            };
        var figures = new WorldText("0 : 0")
        {
            Height = 2.7f,
            SortLayer = -10,
            Order = -928,
            OutlineWidth = 0.1f,
        };
        return new("Scoreboard")
        {
            new Parallax { Speed = 0.93f },
            new Scoreboard { Figures = figures },
            // As the picture widens it rises with the stands, which would hide it otherwise.
            new SceneObject("Board", at: new(0, 8.7f))
            {
                new Sprite("white")
                {
                    Size = new(Columns * Space + 0.7f, Rows * Space + 0.7f),
                    Tint = new(14, 18, 60),
                    SortLayer = -10,
                    Order = -930,
                },
                lamps,
                new LampWall { Lamps = lamps },
                new SceneObject("Figures") { figures },
            },
        };
    }

    /// <summary>Takes the figures off the wall, for somebody who shows them elsewhere.</summary>
    /// <returns>The goals of the left team and of the right.</returns>
    public IReadOnlyList<int> TakeDown()
    {
        Figures.Object.ScaleTo(0, 0.3f).Ease(Ease.InCubic);
        return goals;
    }

    /// <param name="side">Whose goal it was: −1 the left one, 1 the right.</param>
    public void Count(int side)
    {
        goals[side < 0 ? 1 : 0]++;
        Figures.Text = string.Create(CultureInfo.InvariantCulture, $"{goals[0]} : {goals[1]}");
        Figures.Object.LocalScale = new(1.7f);
        Figures.Object.ScaleTo(1, 1.2f).Ease(Ease.OutBack);
        Crowd?.Cheer();
        Object.PlaySound(Horn, 0.5f);
    }
}
