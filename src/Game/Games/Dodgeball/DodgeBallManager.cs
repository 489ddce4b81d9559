using Brivo.Fighter;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Counts whom the ball has hit.</summary>
public sealed class DodgeBallManager : StickmanManag
{
    private const float Cost = 0.55f;

    private readonly int[] hits = new int[4];

    public ballonDodge Ball { get; private set; } = null!;

    public override IEnumerable<(string Name, double Value)> Figures => [("hits1", hits[0]), ("hits2", hits[1])];

    public void Hit(PlayerDirection fighter)
    {
        hits[fighter.Team]++;
        Shout.Penalty(fighter, Cost, Texts.In("HIT!", "TRÚNG RỒI!"));
    }

    protected override void OnStart()
    {
        base.OnStart();
        Later(() =>
        {
            Ball = World.Find<ballonDodge>()!;
            FollowCamera.Frame([Ball.Body, .. targets.Select(static fighter => fighter.Chest)]);
        }, 0.02f);
    }
}
