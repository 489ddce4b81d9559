namespace Brivo.Fighters;

/// <summary>The ground on which somebody or something is, and how that takes him along.</summary>
public sealed class MovingGround
{
    /// <summary>In units a second. What is faster was put elsewhere, as a trunk that has sunk and comes anew from above.</summary>
    private const float Fastest = 60;

    private SceneObject? piece;

    /// <summary>A place on the ground, in its own units, and where that was when it was asked last.</summary>
    private Vector2 place,
        last;

    public SceneObject? Piece => piece.OrNone();

    /// <param name="at">The place on it that counts, in its own units. From its middle, a cogwheel takes nobody along.</param>
    public void StandOn(SceneObject? ground, Vector2 at = default) => (piece, place, last) = (ground, at, ground?.ToWorld(at) ?? at);

    /// <summary>How far it has gone since it was asked last. None where it was put elsewhere: it takes nobody along, and is his ground no more.</summary>
    public Vector2? Way()
    {
        var way = piece!.ToWorld(place) - last;
        last += way;
        if (way.Length() <= Fastest * piece.World!.Time.Step)
            return way;
        piece = null;
        return null;
    }

    /// <summary>The same in units a second; 0 without ground.</summary>
    public Vector2 Velocity() => Piece != null && Way() is { } way ? way / World.Current.Time.Step : Vector2.Zero;
}
