using System.Collections.Immutable;

namespace Brivo.Arena;

/// <summary>A level: its pieces, each over the ones before it. Like them it never changes, so a step back is as simple as the level before.</summary>
public sealed record LevelData(ImmutableArray<TileData> Tiles)
{
    /// <summary>More would be too much for the physics.</summary>
    public const int Most = 1000;

    /// <summary>Pairs that lie in each other, of which one can move: a piece, or a fighter's limb at the start.</summary>
    private const int MostMeetings = 2000;

    /// <summary>Those of a fighter, with his weapon.</summary>
    private const int Limbs = 12;

    /// <summary>The first fighters stand around it, where nothing else was chosen.</summary>
    public static readonly Vector2 DefaultSpawn = new(0, 2.8289f);

    private static readonly (Color Top, Color Bottom) Daylight = (new(0.067f, 0.589f, 1), new(0.689f, 0.981f, 0.959f));

    public static readonly LevelData Empty = new([]);

    private IReadOnlyList<Vector2>? starts;

    /// <summary>So many pieces of its file were damaged.</summary>
    public int Missing { get; init; }

    /// <summary>The middle of the fighters at the start of a match.</summary>
    public Vector2 Spawn => Setting(TileKind.Spawn)?.Position ?? DefaultSpawn;

    /// <summary>Where the feet of its four fighters stand as a match begins.</summary>
    public IReadOnlyList<Vector2> Starts => starts ??= LevelStarts.Of(this);

    /// <summary>The ground between the two of a duel.</summary>
    public Vector2 MiddleGround => (Starts[0] + Starts[1]) / 2;

    /// <summary>Which of the seas lies below; one that isn't there is the first.</summary>
    public int Water => Setting(TileKind.Water)?.Position.X is >= 0 and var kind && kind < LevelSea.SeaColours.Length ? (int)kind : 0;

    public (Color Top, Color Bottom) Sky => (ColourOf(TileKind.UpperSky) ?? Daylight.Top, ColourOf(TileKind.LowerSky) ?? Daylight.Bottom);

    /// <summary>The pieces that can be seen and touched.</summary>
    public IEnumerable<TileData> Pieces => Tiles.Where(tile => !tile.Kind.IsSetting);

    /// <summary>So much lies in one place that physics takes seconds to part it.</summary>
    public bool IsCrowded
    {
        get
        {
            // Pieces that only lie edge to edge are no crowd.
            var pieces = Pieces
                .Where(static tile => !tile.Kind.GivesMotion)
                .Select(static tile => (tile.Kind.CanMove, Room: tile.Footprint.Bounds.Grow(-Footprint.Hair)))
                .ToArray();
            var fighters = Starts.Select(static feet => Area.Around(feet + new Vector2(0, 2), new(3, 4)));
            var meetings = fighters.Sum(fighter => Limbs * pieces.Count(piece => piece.Room.Touches(fighter)));
            for (var one = 0; one < pieces.Length && meetings <= MostMeetings; one++)
            for (var other = 0; other < one; other++)
                if ((pieces[one].CanMove || pieces[other].CanMove) && pieces[one].Room.Touches(pieces[other].Room))
                    meetings++;
            return meetings > MostMeetings;
        }
    }

    public LevelData WithSpawn(Vector2 place) => With(new(TileKind.Spawn, place, 0, Vector2.One));

    public LevelData WithWater(int kind) => With(new(TileKind.Water, new(kind, 0), 0, Vector2.One));

    public LevelData WithSky(Color top, Color bottom) => With(Of(TileKind.LowerSky, bottom)).With(Of(TileKind.UpperSky, top));

    public bool Equals(LevelData? other) => other != null && Tiles.SequenceEqual(other.Tiles);

    public override int GetHashCode() => Tiles.Length;

    /// <summary>There is one of each setting at most.</summary>
    private LevelData With(TileData setting) => new(Tiles.RemoveAll(tile => tile.Id == setting.Id).Add(setting));

    private TileData? Setting(int id) => Tiles.LastOrDefault(tile => tile.Id == id);

    /// <summary>Settings are pieces whose place and size mean something else: red, green and blue.</summary>
    private static TileData Of(int id, Color colour) => new(id, new Vector2(colour.R, colour.G) / 255, 0, new(colour.B / 255f, 1));

    private Color? ColourOf(int id) => Setting(id) is { } tile ? new Color(tile.Position.X, tile.Position.Y, tile.Scale.X) : null;
}
