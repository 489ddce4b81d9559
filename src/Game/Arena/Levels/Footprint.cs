namespace Brivo.Arena;

/// <summary>The room that a piece takes: a box that may be turned, or a disc.</summary>
public readonly record struct Footprint(Vector2 Centre, float Rotation, Vector2 Size, bool IsRound = false)
{
    /// <summary>Pieces that lie edge to edge touch, whatever the last digit says.</summary>
    public const float Hair = 0.02f;

    /// <summary>For painting in its own measures, from its lower left corner.</summary>
    public Placement Frame => new Placement(Vector2.Zero, Vector2.Zero).Around(Centre, Rotation, Size, Vector2.One);

    private float Radius => Size.X / 2;

    /// <summary>The upright box around it.</summary>
    public Area Bounds
    {
        get
        {
            var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(Rotation));
            var (s, c) = IsRound ? (0, 1) : (Math.Abs(sin), Math.Abs(cos));
            return Area.Around(Centre, new(Size.X * c + Size.Y * s, Size.X * s + Size.Y * c));
        }
    }

    public bool Contains(Vector2 place)
    {
        var own = Vector2.Max(ToOwn(place), -ToOwn(place));
        return IsRound ? own.Length() <= Radius : own.X <= Size.X / 2 && own.Y <= Size.Y / 2;
    }

    public bool Touches(in Footprint other)
    {
        if (other.IsRound)
            return Distance(other.Centre) <= other.Radius + Hair;
        if (IsRound)
            return other.Distance(Centre) <= Radius + Hair;
        // Two boxes are apart if a line along one of their sides parts them.
        return !Separates(other) && !other.Separates(this);
    }

    /// <summary>From a place to its edge; 0 inside.</summary>
    private float Distance(Vector2 place)
    {
        if (IsRound)
            return Math.Max(0, Vector2.Distance(Centre, place) - Radius);
        var own = ToOwn(place);
        return (own - Vector2.Clamp(own, -Size / 2, Size / 2)).Length();
    }

    private bool Separates(in Footprint other)
    {
        var bounds = (other with { Centre = ToOwn(other.Centre), Rotation = other.Rotation - Rotation }).Bounds;
        return !bounds.Touches(Area.Around(Vector2.Zero, Size).Grow(Hair));
    }

    private Vector2 ToOwn(Vector2 place) => (place - Centre).Turned(-Rotation);
}
