namespace Brivo.Arena;

/// <summary>A piece of a level in play, as it is seen.</summary>
public sealed class TileVisual(TileData data) : Visual
{
    private static readonly Placement Ground = new(Vector2.Zero, Vector2.Zero);

    public TileData Data => data;

    /// <summary>Another look for a while; none: that of its kind.</summary>
    public TileLook? Look { get; set; }

    /// <summary>Drawn so many times as large as it is.</summary>
    public float Swell { get; set; } = 1;

    public override Area Bounds => Footprint.Bounds.Grow(0.2f);

    private Footprint Footprint =>
        new(Object.Position, Object.Rotation, Swell * Vector2.Max(Object.Scale, -Object.Scale) * data.Kind.Size, data.Kind.IsRound);

    protected override void Paint(Painter painter)
    {
        var before = painter.Alpha;
        painter.Alpha *= Alpha;
        var look = Look ?? data.Kind.Look;
        // Where a piece goes, players see; the arrow is for builders.
        (look.EmblemTurns ? look with { Emblem = null } : look).Paint(painter, Ground, Footprint, Object.Scale);
        painter.Alpha = before;
    }
}
