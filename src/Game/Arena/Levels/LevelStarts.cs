namespace Brivo.Arena;

/// <summary>Where the four fighters of a level begin: side by side around its start.</summary>
public static class LevelStarts
{
    private const float Rise = 0.125f;

    private static readonly Vector2[] Feet = [new(-9, 0), new(9, 0), new(-3, 0), new(3, 0)];

    /// <summary>What a fighter needs over the place between his feet. Under a low roof he ducks.</summary>
    private static readonly Footprint Room = new(new(0, 2.45f), 0, new(1.2f, 4.7f));

    /// <summary>Whoever would begin in a piece, which would throw him out, stands on it.</summary>
    public static IReadOnlyList<Vector2> Of(LevelData level)
    {
        Footprint[] solid =
        [
            .. level
                .Pieces.Where(static piece => piece.Kind is { GivesMotion: false, IsOpenAtFirst: false })
                .Select(static piece => piece.Footprint),
        ];
        return [.. Feet.Select(feet => Free(feet + level.Spawn - LevelData.DefaultSpawn, solid))];
    }

    private static Vector2 Free(Vector2 feet, Footprint[] solid)
    {
        var near = Array.FindAll(solid, piece => Math.Abs(piece.Centre.X - feet.X) < (piece.Bounds.Width + Room.Size.X) / 2);
        for (var place = 0; place < near.Length; place++)
            if (Holds(near[place]))
            {
                while (Holds(near[place]))
                    feet.Y += Rise;
                place = -1;
            }
        return feet;

        bool Holds(in Footprint piece) => piece.Touches(Room with { Centre = Room.Centre + feet });
    }
}
