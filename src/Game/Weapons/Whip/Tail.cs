namespace Brivo.Weapons;

/// <summary>The cord of the whip. Its middle comes after its ends, which bends it.</summary>
public sealed class Tail : Component
{
    private const int Pieces = 14;

    private const float MiddlePace = 9,
        EndPace = 60;

    private readonly Line rim = new() { Order = -2 },
        cord = new() { Order = -1 };
    private readonly Vector2[] places = new Vector2[Pieces + 1];

    /// <summary>Lays it between two places; called in every late frame.</summary>
    public void Follow(Vector2 start, Vector2 end)
    {
        rim.Points.Clear();
        cord.Points.Clear();
        for (var i = 0; i <= Pieces; i++)
        {
            var share = (float)i / Pieces;
            var bend = 4 * share * (1 - share);
            var there = Vector2.Lerp(start, end, share);
            // Wherever it was before, it never leaves its ends far behind.
            var late =
                bend == 0 || Vector2.Distance(places[i], there) > HeldWhip.Reach
                    ? 1
                    : 1 - MathF.Exp(-MathHelper.Lerp(EndPace, MiddlePace, bend) * World.Time.Delta);
            places[i] = Vector2.Lerp(places[i], there, late);
            rim.Points.Add(places[i]);
            cord.Points.Add(places[i]);
        }
    }

    protected override void OnCreate()
    {
        foreach (var (line, more, colour) in new[] { (rim, 0.13f, Lettering.Ink), (cord, 0, new Color(0xd8, 0x4a, 0x3c)) })
        {
            (line.StartWidth, line.EndWidth, line.Colour) = (0.24f + more, 0.1f + more, colour);
            Object.Add(line);
        }
    }
}
