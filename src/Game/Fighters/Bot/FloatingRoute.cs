namespace Brivo.Fighters;

/// <summary>The way where nobody falls: around all corners, with room for a whole body.</summary>
internal sealed class FloatingRoute : IRoute
{
    /// <summary>It looks at places around the bot, as far from each other as a step is long.</summary>
    private const float StepLength = 2;

    private const int MostPlaces = 400;

    /// <summary>From the chest to the corners of what a body needs.</summary>
    private static readonly Vector2 Head = new(1, 1.5f),
        Feet = new(1, -2.1f),
        Mirrored = new(-1, 1);

    private static readonly int Solid = Layer.Mask(Layer.Ground, Layer.Lava);

    private static readonly (int X, int Y)[] Sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    /// <summary>Places, in steps from the bot, and from where one comes to each.</summary>
    private readonly Dictionary<(int X, int Y), (int X, int Y)> reached = [];

    private readonly PriorityQueue<((int X, int Y) Place, int Steps), float> next = new();

    /// <summary>Where it goes next.</summary>
    private Vector2? leg;

    public void Plan(Physics physics, Fighter own, Vector2 to)
    {
        var from = own.Chest.Position;
        Leave();
        reached.Clear();
        next.Clear();
        reached.Add(default, default);
        next.Enqueue(default, 0);
        while (reached.Count < MostPlaces && next.TryDequeue(out var nearest, out _))
        {
            var (place, steps) = nearest;
            if (physics.Line(At(place), to, Solid) == null)
            {
                // Straight to the last place that it can reach without a turn.
                while (!IsOpen(physics, from, At(place)))
                    place = reached[place];
                leg = At(place);
                return;
            }
            foreach (var (x, y) in Sides)
            {
                var beside = (place.X + x, place.Y + y);
                if (!reached.ContainsKey(beside) && HasRoom(physics, At(beside)))
                {
                    reached.Add(beside, place);
                    next.Enqueue((beside, steps + 1), StepLength * (steps + 1) + Vector2.Distance(At(beside), to));
                }
            }
        }

        Vector2 At((int X, int Y) place) => from + StepLength * new Vector2(place.X, place.Y);
    }

    public void Leave() => leg = null;

    public float? Aside(Vector2 place) => leg?.X - place.X;

    public Vector2? Follow(Fighter own) => (leg - own.Chest.Position)?.Unit();

    private static bool IsOpen(Physics physics, Vector2 from, Vector2 to)
    {
        for (var (far, length) = (StepLength, Vector2.Distance(from, to)); far < length; far += StepLength)
            if (!HasRoom(physics, Vector2.Lerp(from, to, far / length)))
                return false;
        return true;
    }

    private static bool HasRoom(Physics physics, Vector2 chest) =>
        physics.Line(chest + Head, chest + Feet * Mirrored, Solid, triggers: true) == null
        && physics.Line(chest + Head * Mirrored, chest + Feet, Solid, triggers: true) == null;
}
