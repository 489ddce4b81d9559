using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Stays beside the players, however far they run along the course.</summary>
public sealed class StaysWithPlayers : Component
{
    private float aside;

    protected override void OnStart() => aside = Object.Position.X;

    protected override void OnStep()
    {
        foreach (var fighter in Brawl.Here.Living)
            if (fighter.Team != ReturningEnemy.Team)
            {
                Object.Position = Object.Position with { X = fighter.Chest.Position.X + aside };
                return;
            }
    }
}
