namespace Brivo.Arena;

/// <summary>Puts the pieces of a level together for play: bodywork is welded, wheels are mounted, and what drives is tied to what it drives.</summary>
internal static class LevelAssembler
{
    /// <summary>How far from its middle a function reaches a piece.</summary>
    private const float Reach = 1.5f;

    public static IEnumerable<SceneObject> Build(LevelData level)
    {
        var tiles = level.Tiles;
        var pieces = tiles.Select(tile => tile.Kind.Build(tile)).ToArray();
        // Later ones lie over earlier ones, whatever they are tied to, and all of them behind fighters' weapons.
        for (var place = 0; place < pieces.Length; place++)
            pieces[place].Depth = pieces.Length - place;
        // What stands by itself: a piece, or all bodywork that is welded together.
        var things = new List<SceneObject>(pieces);
        foreach (var group in Welded(tiles))
        {
            things.RemoveAll(group.Select(place => pieces[place]).Contains);
            things.Add(BodyworkTile.Weld([.. group.Select(place => pieces[place])]));
        }
        for (var place = 0; place < tiles.Length; place++)
            if (TiedTo(tiles, tiles[place]) is >= 0 and var other)
            {
                if (tiles[place].Id == TileKind.Wheel)
                    WheelTile.Mount(pieces[place], pieces[other].Parent!);
                else
                    pieces[place].Need<MotionTile>().Attach(VehicleDrive.Of(pieces[other]));
            }
        foreach (var thing in things)
            if (thing.Get<Body>() != null)
                thing.Add(new VanishesWhenLost());
        things.Add(new SceneObject("Exits") { new GhostExits() });
        return things;
    }

    /// <summary>The bodywork that hangs together, as places in the list.</summary>
    public static List<List<int>> Welded(IReadOnlyList<TileData> tiles)
    {
        var groups = new List<List<int>>();
        var open = Enumerable.Range(0, tiles.Count).Where(place => tiles[place].Id == TileKind.Bodywork).ToList();
        while (open.Count > 0)
        {
            List<int> group = [open[0]];
            open.RemoveAt(0);
            for (var i = 0; i < group.Count; i++)
            {
                var footprint = tiles[group[i]].Footprint;
                var touching = open.FindAll(place => tiles[place].Footprint.Touches(footprint));
                group.AddRange(touching);
                open.RemoveAll(touching.Contains);
            }
            groups.Add(group);
        }
        return groups;
    }

    /// <summary>Where bodywork touches bodywork.</summary>
    public static IEnumerable<Vector2> Seams(IReadOnlyList<TileData> tiles)
    {
        var blocks = tiles.Where(static tile => tile.Id == TileKind.Bodywork).Select(static tile => tile.Footprint).ToArray();
        for (var one = 0; one < blocks.Length; one++)
        for (var other = 0; other < one; other++)
            if (blocks[one].Touches(blocks[other]))
                yield return blocks[one].Bounds.Common(blocks[other].Bounds).Centre;
    }

    /// <summary>The piece on which a wheel turns, or which a function drives; −1 for none, and for all other pieces.</summary>
    public static int TiedTo(IReadOnlyList<TileData> tiles, TileData tile)
    {
        if (tile.Id == TileKind.Wheel)
            return Carrier(tiles, tile);
        return tile.Kind.GivesMotion ? PieceUnder(tiles, tile) : -1;
    }

    /// <summary>The bodywork on which a wheel turns; −1 for none.</summary>
    private static int Carrier(IReadOnlyList<TileData> tiles, TileData wheel)
    {
        var footprint = wheel.Footprint;
        for (var place = tiles.Count - 1; place >= 0; place--)
            if (tiles[place].Id == TileKind.Bodywork && tiles[place].Footprint.Touches(footprint))
                return place;
        return -1;
    }

    /// <summary>The piece that a function drives: the one under its middle, else the nearest within its reach; −1 for none.</summary>
    private static int PieceUnder(IReadOnlyList<TileData> tiles, TileData function)
    {
        var (best, least) = (-1, float.MaxValue);
        var reach = new Footprint(function.Position, 0, new(2 * Reach), IsRound: true);
        for (var place = 0; place < tiles.Count; place++)
        {
            var (kind, footprint) = (tiles[place].Kind, tiles[place].Footprint);
            if (kind.GivesMotion || kind.IsSetting || !footprint.Touches(reach))
                continue;
            // Of several under its middle it means the one on whose own middle it lies best: the wheel and not the car.
            var way = Vector2.Distance(footprint.Centre, function.Position) + (footprint.Contains(function.Position) ? 0 : 1000);
            if (way <= least)
                (best, least) = (place, way);
        }
        // These two aren't driven, and shield what lies below them.
        return best >= 0 && tiles[best].Id is TileKind.Spikes or TileKind.LooseBlock ? -1 : best;
    }
}
