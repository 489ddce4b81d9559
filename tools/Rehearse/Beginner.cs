using Brivo.Fighters;
using Brivo.Games;

namespace Brivo.Rehearse;

/// <summary>Somebody who plays a mini-game for the first time: does what it plainly asks for, but sees everything 0.3 seconds late, aims badly, and keeps on with what he does.</summary>
public sealed class Beginner(Rehearsal play, Brivo.Runtime.Random random, int slot)
{
    private const int Late = 15;

    /// <summary>How near the dodgeball comes before he gets out of its way.</summary>
    private const float Scare = 5;

    /// <summary>In the train run, how far ahead he looks, not quite to the end of the picture, and within what way he means to be on another track.</summary>
    private const float TrackSeen = 25,
        WayToTurn = 6;

    private readonly Queue<Vector2> seen = new();
    private float until;

    /// <summary>What somebody new does in each step of a match: this in a mini-game with an aim of its own, else he fights.</summary>
    public static Action Of(Rehearsal play, ulong seed, int slot = 0) =>
        GameTour.Teaches(play.Match.Record.Game) ? new Beginner(play, new(seed), slot).Step : new Newcomer(play, new(seed), slot).Step;

    public void Step()
    {
        seen.Enqueue(Wish(play.Fighter(slot)!));
        if (seen.Count <= Late || seen.Dequeue() is var wish && play.Time < until)
            return;
        until = play.Time + random.Range(0.3f, 0.8f);
        // Now and then he lets go, which fires what he carries.
        play.Push(slot, random.Chance(0.12f) ? Vector2.Zero : wish.Unit().Turned(random.Range(-25f, 25f)));
    }

    private Vector2 Wish(Fighter own) =>
        play.Match switch
        {
            FootballReferee { Ball: { } ball } => ball.Body.Position
                - new Vector2(FootballReferee.GoalOf(own.Team), 0)
                - own.Chest.Position,
            DodgeballReferee { Ball: { } ball } when ball.Body.Position - own.Chest.Position is var way => way.Length() < Scare
                ? new(-way.X, 1)
                : way,
            TowerReferee tower => Climb(own, tower.Skyline),
            TrainRunReferee => Dodge(own),
            _ => Vector2.UnitX,
        };

    /// <summary>To the nearest roof that is higher than his, else where he is.</summary>
    private static Vector2 Climb(Fighter own, Skyline roofs)
    {
        var here = Skyline.ColumnAt(own.Chest.Position.X);
        var goal = Enumerable
            .Range(0, Skyline.Columns)
            .Where(column => roofs[column] > roofs[here])
            .DefaultIfEmpty(here)
            .MinBy(column => Math.Abs(column - here));
        var side = Math.Sign(goal - here);
        return side == 0 ? new(Skyline.X(here) - own.Chest.Position.X, 0)
            : roofs[here + side] > roofs[here] ? new(0.2f * side, 1)
            : new(side, 0);
    }

    /// <summary>To the right, on the nearest track that is free as far as he looks.</summary>
    private Vector2 Dodge(Fighter own)
    {
        var place = own.Chest.Position;
        var free = Metro.Lanes.MinBy(lane => MathF.Abs(lane - place.Y) + (IsFree(place with { Y = lane }) ? 0 : Metro.Height));
        return new(WayToTurn, free - place.Y);
    }

    private bool IsFree(Vector2 from) =>
        play.World.Physics.InBox(from + new Vector2(TrackSeen / 2, 0), new(TrackSeen, 1), mask: Layer.Mask(Layer.Ground)).Count == 0;
}
