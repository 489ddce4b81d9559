using Brivo.Match;

namespace Brivo.Games;

/// <summary>Feels its way by a fan of rays, and turns from whatever they meet.</summary>
public sealed class TrainRunBot() : GameBot((1, 0.3f, 20, 0), (0.5f, 0.15f, 12, 0), (0.25f, 0, 4, 0))
{
    /// <summary>Of each level, how far it sees. Who looked farther would turn from what is still far, and into what is near.</summary>
    private static readonly float[] Sight = [14, 24, 28];

    /// <summary>Of each level, how far over and under its middle it looks, too: a barrier that misses the belly still catches the head.</summary>
    private static readonly float[] Breadth = [0, 0, 2];

    /// <summary>The fan, from a glance past what comes to a look straight up; and by how many degrees it turns where one side of that is free.</summary>
    private static readonly (Vector2 Ray, float Turn)[] Fan = [(new(30, 3), 30), (new(11, 11), 60), (new(0, 7), 90)];

    private const float RoomToTurn = 30;

    protected override void Think()
    {
        if (Referee.Instance is TrainRunReferee { IsOver: false })
            Go(Vector2.UnitX.Turned(Turn(Fighter.Belly.Position)));
    }

    /// <summary>Degrees from straight ahead, up or down.</summary>
    private float Turn(Vector2 from)
    {
        if (!MeetsAhead(from))
            return 0;
        foreach (var (ray, turn) in Fan)
        {
            var (above, below) = (Meets(from, ray), Meets(from, ray with { Y = -ray.Y }));
            if (above && below)
                continue;
            // Where both sides are free, it takes the one with more room.
            var turnsDown = above || !below && from.Y > Metro.Height / 2;
            return turnsDown ? -turn : turn;
        }
        return Meets(from, new(-RoomToTurn, 0)) ? 0 : 180;
    }

    /// <summary>Something stands before its belly, its head or its board.</summary>
    private bool MeetsAhead(Vector2 from) =>
        new[] { 0, Breadth[Level], -Breadth[Level] }.Any(side =>
            Meets(new(from.X, Math.Clamp(from.Y + side, 1, Metro.Height - 1)), new(Sight[Level], 0))
        );

    private bool Meets(Vector2 from, Vector2 ray) => World.Physics.Ray(from, ray.Unit(), ray.Length(), Layer.Mask(Layer.Ground)) != null;
}
