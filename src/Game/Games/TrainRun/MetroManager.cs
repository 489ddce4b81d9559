using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Match;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Keeps the boards flying, sends trains and barriers, and watches both ends of the picture: who reaches the finish has won, and who falls too far behind pays for it.</summary>
public sealed class MetroManager : StickmanManag
{
    private const float Cost = 0.55f;

    /// <summary>The picture's middle runs so far ahead of the first; who is this far behind him is lost, and comes back so near.</summary>
    private const float distFirst = 20, Lost = 44, Rejoin = 18;

    /// <summary>Units a second of a board, and in the wake of another.</summary>
    private const float Speed = 25, Wake = 32;

    /// <summary>Within this height one rides in the other's wake.</summary>
    private const float Slip = 4;

    private static readonly Clip Horn = new("metro horn", s => s.Saw(0.5f, 311).Thick().Hold(0.8f).Low(1600).And.Saw(0.5f, 392).Thick().Hold(0.8f).Low(1600).Volume(0.6f));

    private readonly Body centerWay = new() { Kind = BodyKind.Kinematic };
    private int numObj = 30, numTrain = 40;

    public override IEnumerable<(string Name, double Value)> Figures => [.. targets.Select(static one => ($"distance{one.Team + 1}", (double)one.Chest.Position.X))];

    protected override void OnStart()
    {
        base.OnStart();
        Spawn(new SceneObject("Ahead") { centerWay }, new(distFirst - 10, 8.7f));
        World.Stage.Camera!.Object.Need<FollowCamera>().Bodies.Add(centerWay);
        Later(instantObj, World.Random.Range(3f, 4f));
        Later(instantTrain, World.Random.Range(4f, 5f));
    }

    protected override void OnStep()
    {
        if (endGame || targets.Count == 0)
            return;
        var first = targets.MaxBy(static one => one.Chest.Position.X)!;
        centerWay.Position = new(first.Chest.Position.X + distFirst, 8.7f);
        if (first.Chest.Position.X > Metro.Finish)
        {
            WinningTeam = first.Team;
            End();
            return;
        }
        foreach (var rider in targets.ToArray())
        {
            // Nothing calls him back to the start.
            rider.Chest.Object.Need<Regroup>().dirAttir = rider.Chest.Object;
            if (rider.Object.GetBelow<overBoardCont>() is { } board)
            {
                board.energy += 0.01f;
                board.speedHoverboard = rider != first && MathF.Abs(rider.Chest.Position.Y - first.Chest.Position.Y) < Slip ? Wake : Speed;
            }
            if (first.Chest.Position.X - rider.Chest.Position.X > Lost)
                Lose(rider, first.Chest.Position.X - Rejoin);
        }
    }

    /// <summary>Behind the picture: that hurts, and brings him back into it.</summary>
    private void Lose(PlayerDirection rider, float to)
    {
        rider.Health.Leave(rider.Health.Hp - Cost, null);
        if (!endGame)
            rider.Object.Carry(new(to - rider.Chest.Position.X, 0));
    }

    private void instantObj()
    {
        if (endGame || numObj-- <= 0)
            return;
        Later(instantObj, World.Random.Range(0.9f, 1.8f));
        var x = centerWay.Position.X + 40;
        if (x < Metro.Finish - 20)
            World.Spawn(trainKnockBack.Barrier(), new Vector2(x, World.Random.Pick(Metro.Lanes)));
    }

    private void instantTrain()
    {
        if (endGame || numTrain-- <= 0)
            return;
        Later(instantTrain, World.Random.Range(2f, 3f));
        var x = centerWay.Position.X + 70;
        if (x > Metro.Finish)
            return;
        var lane = World.Random.Pick(Metro.Lanes);
        World.Spawn(trainKnockBack.Train(), new Vector2(x, lane));
        // The track lights up before it comes.
        var warning = new Sprite("white") { Size = new(160, 5), Tint = new(255, 70, 90), Alpha = 0.35f, SortLayer = -4 };
        var way = World.Spawn(new SceneObject("Warning") { warning }, new Vector2(x - 60, lane));
        warning.FadeTo(0, 0.8f).Then(() => way.Destroy());
        World.Stage.Camera!.Object.Say(Horn, 0.4f);
    }
}
