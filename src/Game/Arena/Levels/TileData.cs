namespace Brivo.Arena;

/// <summary>One piece of a level. It never changes: who moves a piece puts another record in its place.</summary>
/// <param name="Id">Its kind, a number of <see cref="TileKind"/>.</param>
/// <param name="Rotation">Degrees.</param>
/// <param name="Scale">Width and height in units; a negative one mirrors it.</param>
public sealed record TileData(int Id, Vector2 Position, float Rotation, Vector2 Scale)
{
    /// <summary>What a level file may hold: more is no level, but damage.</summary>
    public const float Farthest = 1000,
        Largest = 250,
        Smallest = 0.1f;

    public TileKind Kind => TileKind.All[Id];

    /// <summary>The room that it takes.</summary>
    public Footprint Footprint => new(Position, Rotation, Vector2.Max(Scale, -Scale) * Kind.Size, Kind.IsRound);

    /// <summary>1 or −1 for each of its own axes; −1 where it is mirrored.</summary>
    public Vector2 Side => new(Scale.X < 0 ? -1 : 1, Scale.Y < 0 ? -1 : 1);

    /// <summary>Like that of its kind, but the other way where it is mirrored.</summary>
    public float Spin => Kind.Spin * Side.X * Side.Y;

    /// <summary>It can stand in a level: its kind is known, its figures are finite and not beyond all measure.</summary>
    public bool IsSound =>
        Id >= 0
        && Id < TileKind.All.Count
        && Math.Abs(Position.X) <= Farthest
        && Math.Abs(Position.Y) <= Farthest
        && float.IsFinite(Rotation)
        && HasSoundScale;

    /// <summary>Settings keep something else in it, and what comes in one size can only be mirrored.</summary>
    private bool HasSoundScale =>
        Kind.IsSetting || (Kind.IsScalable ? IsSize(Scale.X) && IsSize(Scale.Y) : Vector2.Max(Scale, -Scale) == Vector2.One);

    public TileData Moved(Vector2 way) => this with { Position = Position + way };

    /// <summary>Turned around a place, together with where it stands.</summary>
    public TileData Turned(Vector2 around, float degrees) =>
        this with
        {
            Position = around + (Position - around).Turned(degrees),
            Rotation = Wrap(Rotation + degrees),
        };

    private static bool IsSize(float scale) => Math.Abs(scale) is >= Smallest and <= Largest;

    /// <summary>From 0 up to, but never, 360.</summary>
    public static float Wrap(float degrees) => degrees % 360 is var rest && rest < 0 ? (rest + 360) % 360 : rest;
}
