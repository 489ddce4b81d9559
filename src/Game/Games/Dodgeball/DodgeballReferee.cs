using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Counts whom the ball has hit.</summary>
public sealed class DodgeballReferee : Referee
{
    private const float Cost = 0.55f;

    private readonly int[] hits = new int[4];

    public DodgeballBall Ball { get; private set; } = null!;

    public override IEnumerable<(string Name, double Value)> Figures => [("hits1", hits[0]), ("hits2", hits[1])];

    public void Hit(Fighter fighter)
    {
        hits[fighter.Team]++;
        Shout.Penalty(fighter, Cost, Texts.In("HIT!", "TRÚNG RỒI!"), by: 1 - fighter.Team);
        if (fighter.Health.IsDead)
            // He falls to pieces.
            foreach (var joint in fighter.Object.GetAllBelow<Hinge>())
                joint.Enabled = false;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Later(
            () =>
            {
                Ball = World.Find<DodgeballBall>()!;
                FollowCamera.Frame([Ball.Body, .. Living.Select(static fighter => fighter.Chest)]);
            },
            0.02f
        );
    }
}
