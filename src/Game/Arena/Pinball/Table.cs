/*
 * Build makes the pinball table out of sprites and solid shapes. OnArch supplies the points of the
 * domed top for both the lamps and the walls, so a change there moves the two together. Side and
 * Floor take -1 for the left and 1 for the right, and Drain lays a harmful box across the gap that
 * the two floors leave.
 */
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>The table itself: its field, the frame with its lamps, the floor, and the drain between the flippers.</summary>
internal static class Table
{
    private const float Half = 24, Shoulder = 17, Arch = 12, Bottom = -14, Top = 34;
    private const int Corners = 10, Bulbs = 30;

    private static readonly Vector2 Middle = new(0, 9);

    private static readonly ArmeObject Lost = new()
    {
        soundHit = [new("pinball lost", s => s.Square(0.16f, 520, 390).Low(3000).And.Square(0.16f, 390, 260).At(0.16f).Low(3000).And.Square(0.3f, 260, 110).At(0.32f).Low(3000))],
    };

    public static SceneObject Build()
    {
        List<Sprite> bulbs = [];
        // Dividing by 29, not 30, puts the first bulb at share 0 and the last at share 1, so both
        // feet of the arch get a lamp.
        for (var i = 0; i < Bulbs; i++)
            bulbs.Add(new("pinball-bulb") { At = OnArch(i / (Bulbs - 1f), 1.3f), Order = 22 });
        return new("Table")
        {
            new Sprite("pinball-field") { At = Middle, Order = -400 },
            new Sprite("pinball-frame") { At = Middle, Order = 20 },
            bulbs,
            new Chase { Lamps = [.. bulbs] },
            Side(-1),
            Side(1),
            Floor(-1),
            Floor(1),
            Drain(),
        };
    }

    /// <param name="share">From the left end of the arch to its right end.</param>
    private static Vector2 OnArch(float share, float outside)
    {
        // With outside at 0, share 0 gives (-24, 17), 0.5 the crown at (0, 29) and 1 gives (24,
        // 17).
        var (sin, cos) = MathF.SinCos(share * MathF.PI);
        return new(-(Half + outside) * cos, Shoulder + (Arch + outside) * sin);
    }

    private static SceneObject Side(int side)
    {
        List<Vector2> outline = [new(-Half, Bottom)];
        for (var i = 0; i <= Corners; i++)
            outline.Add(OnArch(i / (2f * Corners), 0));
        outline.AddRange([new(0, Top), new(-Half - 4, Top), new(-Half - 4, Bottom)]);
        // The outline is laid out for the left wall; side 1 flips the sign of x, which also
        // reverses the order in which the corners run.
        return new("Side", Layer.Ground, tag: Tags.Wall) { new Polygon([.. outline.Select(point => new Vector2(-side * point.X, point.Y))]) { Bounce = 0.3f } };
    }

    private static SceneObject Floor(int side) => new("Floor", Layer.Ground, tag: Tags.Ground)
    {
        new Polygon(new(side * 24, 0), new(side * 9.5f, 0), new(side * 9.1f, -0.3f), new(side * 6, -8.4f), new(side * 6, Bottom), new(side * 24, Bottom)),
        new Sprite("pinball-floor") { At = new(side * 15.1f, -6.9f), FlipX = side > 0 },
    };

    private static SceneObject Drain()
    {
        var sparks = new Particles("pinball-spark") { Speed = (8, 22), Gravity = 1, Life = (0.5f, 1), Size = (0.4f, 0.9f), Tint = new(255, 150, 220), SortLayer = 10 };
        // The box has its top at y -7 and reaches 7 to each side. The floors are about 6.5 from
        // the middle there, so it overlaps both.
        return new("Drain", Layer.Lava, new(0, -7))
        {
            new Box(14, 1.4f) { At = new(0, -0.7f) },
            new endgame { dirKnockBack = new(0, 0.4f), Harm = 0.25f, Arme_Data = Lost, explosion = sparks },
            new Sprite("pinball-drain") { At = new(0, -3.3f), Size = new(16, 7), Tiled = true, Order = -5 },
            new SceneObject("Sparks") { sparks },
        };
    }
}
