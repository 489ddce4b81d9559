using Brivo.Fighters;

namespace Brivo.Rehearse;

/// <summary>Somebody who plays for the first time: sees everything 0.3 seconds late, aims badly, and keeps on with what he does.</summary>
public sealed class Newcomer(Rehearsal play, Brivo.Runtime.Random random, int slot = 0)
{
    private const int Late = 15;

    private readonly Queue<(Vector2 Way, bool Falls, int Edge)> seen = new();
    private Vector2 stick;
    private float until,
        warned,
        home;

    public void Step()
    {
        var own = play.Fighter(slot)!;
        var enemy =
            play.Match.Living.Where(fighter => fighter.Team != own.Team)
                .MinBy(fighter => Vector2.DistanceSquared(fighter.Chest.Position, own.Chest.Position))
            ?? own;
        var place = own.Chest.Position;
        var falls = !Footing.IsBelow(play.World.Physics, place);
        seen.Enqueue((enemy.Chest.Position - place, falls, Edge(place)));
        if (!falls && MathF.Abs(own.Chest.Velocity.Y) < 2)
            home = place.X;
        if (seen.Count <= Late)
            return;
        var (way, wasFalling, edge) = seen.Dequeue();
        if ((wasFalling || edge != 0) && play.Time > warned)
        {
            Do(new Vector2(wasFalling ? MathF.Sign(home - place.X) : -edge, 0.3f), 0.6f);
            warned = until;
        }
        else if (play.Time >= until)
            Think(way);
    }

    /// <summary>The side on which he is running into the void.</summary>
    private int Edge(Vector2 place)
    {
        var side = MathF.Abs(stick.X) > 0.2f ? MathF.Sign(stick.X) : 0;
        return Footing.IsBelow(play.World.Physics, place + new Vector2(3 * side, 0)) ? 0 : side;
    }

    private void Think(Vector2 way)
    {
        var side = MathF.Sign(way.X);
        var aim = MathF.Atan2(way.Y, way.X) + random.Range(-0.7f, 0.7f);
        switch (random.Range(0f, 1f))
        {
            case < 0.62f:
                Do(new Vector2(MathF.Cos(aim), MathF.Sin(aim)), random.Range(0.3f, 0.9f));
                break;
            case < 0.74f:
                Do(Vector2.Zero, random.Range(0.1f, 0.4f));
                break;
            case < 0.86f:
                Do(new Vector2(-side, random.Range(-0.3f, 0.3f)), random.Range(0.3f, 0.7f));
                break;
            default:
                Do(new Vector2(0.3f * side, 0.95f), 0.8f);
                break;
        }
    }

    private void Do(Vector2 push, float seconds)
    {
        (stick, until) = (push, play.Time + seconds);
        play.Push(slot, push);
    }
}
