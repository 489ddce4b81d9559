namespace Brivo.Fighters;

/// <summary>The ground on which somebody or something is, and how that takes him along.</summary>
public sealed class MovingGround
{
    /// <summary>In units a second. What is faster was put elsewhere, as a trunk that has sunk and comes anew from above.</summary>
    private const float Fastest = 60;

    private SceneObject? piece;

    /// <summary>Where it was when it was asked last.</summary>
    private Vector2 place;
    private float turn;

    public SceneObject? Piece => piece.OrNone();

    public void StandOn(SceneObject? ground) => (piece, place, turn) = (ground, ground?.Position ?? default, ground?.Rotation ?? 0);

    /// <summary>How far it has taken a place along since it was asked last. None where it was put elsewhere: it takes nobody along, and is his ground no more.</summary>
    public Vector2? Way(Vector2 at)
    {
        var (from, turned) = (at - place, piece!.Rotation - turn);
        var way = piece.Position - place;
        if (turned != 0)
            way += from.Turned(turned) - from;
        StandOn(piece);
        if (way.Length() <= Fastest * piece.World!.Time.Step)
            return way;
        piece = null;
        return null;
    }

    /// <summary>The same in units a second; 0 without ground.</summary>
    public Vector2 Velocity(Vector2 at) => Piece != null && Way(at) is { } way ? way / World.Current.Time.Step : Vector2.Zero;
}
