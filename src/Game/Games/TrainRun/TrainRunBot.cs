using Brivo.Match;

namespace Brivo.Games;

/// <summary>Rides on the track on which the way is free the farthest.</summary>
public sealed class TrainRunBot() : GameBot((0.75f, 0.28f, 14, 0), (0.4f, 0.12f, 8, 0), (0.1f, 0, 2, 0))
{
    /// <summary>Of each level, how far it sees.</summary>
    private static readonly float[] Sight = [18, 25, 45];

    /// <summary>Units of a free way that a unit up or down is worth.</summary>
    private const float Change = 1.2f;

    /// <summary>Half the height that a rider needs, and how near he gets to something before he only moves up or down.</summary>
    private const float Half = 1.8f,
        Close = 5;

    protected override void Think()
    {
        if (Referee.Instance is not TrainRunReferee { IsOver: false })
            return;
        var place = Fighter.Belly.Position;
        var lane = Metro.Lanes.MaxBy(lane => Free(place.X, lane) - Change * MathF.Abs(lane - place.Y));
        var (rise, ahead) = (lane - place.Y, Free(place.X, place.Y));
        Go(new(ahead < Close ? 0.2f : 1, Math.Clamp(rise / 4, -1, 1)));
    }

    private float Free(float from, float height) =>
        Math.Min(Free(new Vector2(from, height - Half)), Free(new Vector2(from, height + Half)));

    private float Free(Vector2 from) =>
        World.Physics.Ray(from, Vector2.UnitX, Sight[Level], Layer.Mask(Layer.Ground)) is { } hit ? hit.Point.X - from.X : Sight[Level];
}
