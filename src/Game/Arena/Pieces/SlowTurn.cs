namespace Brivo.Arena;

/// <summary>Turns its object slowly, as a clock does: once around in three minutes.</summary>
public sealed class SlowTurn : Component
{
    protected override void OnStart() => Object.TravelTurnBy(-360, 180).Ease(Ease.Linear).Loop();
}
