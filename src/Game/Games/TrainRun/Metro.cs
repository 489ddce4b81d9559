using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A long tube through the town, with three tracks in it.</summary>
public sealed class Metro() : ArenaPlan(Arenas.OfGame, "Metro", "Tàu điện")
{
    /// <summary>No race goes farther.</summary>
    public const float Longest = 1300;

    /// <summary>Heights of the three tracks.</summary>
    public static readonly float[] Lanes = [2.6f, 8.6f, 14.6f];

    /// <summary>Of the tube.</summary>
    public const float Height = 17.4f;

    private const float Start = -70,
        Middle = (Longest + Start) / 2,
        Length = Longest - Start + 160;

    private const float StationDistance = 190;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-4, 0), new(-4, 6), new(-12, 0), new(-12, 6)];

    public override Sky Sky { get; } = new(new(0.1f, 0.1f, 0.35f), new(0.4f, 0.2f, 0.5f));

    public override Limits Limits { get; } = Limits.None;

    public override bool Closed => true;

    public override SceneObject Build()
    {
        var metro = new SceneObject(Name)
        {
            Scenery.Night(new(12, 14, 52), foot: -4, height: 26),
            Scenery.Ridge("city-far", foot: 1, height: 7.6f, speed: 0.92f, Color.White),
            Scenery.Ridge("city-near", foot: -2, height: 6.4f, speed: 0.78f, Color.White),
            new SceneObject("Tube", at: new(Middle, Height / 2))
            {
                new Sprite("metro-tube")
                {
                    Size = new(Length, Height + 1),
                    Tiled = true,
                    SortLayer = -5,
                },
            },
            Shell(-4, 0),
            Shell(Height + 4, 180),
            new SceneObject("Back", Layer.Ground, new(Start, Height / 2), tag: Tags.Wall) { new Box(4, Height + 4) },
        };
        for (var x = StationDistance / 2; x < Longest; x += StationDistance)
            metro.Add(new SceneObject("Station", at: new(x, Height / 2)) { new Sprite("metro-station") { SortLayer = -6 } });
        return metro;
    }

    /// <summary>The finish.</summary>
    public static SceneObject Gate() =>
        new("Finish")
        {
            new Sprite("metro-finish") { Size = new(4, Height), Order = FighterTemplate.Behind },
        };

    private static SceneObject Shell(float y, float turn) =>
        new("Shell", Layer.Ground, new(Middle, y), turn, Tags.Ground)
        {
            new Box(Length, 8) { Bounce = 0.4f },
            new Sprite("metro-shell")
            {
                Size = new(Length, 8),
                Tiled = true,
                Beyond = (0, 40),
                Order = 20,
            },
        };
}
