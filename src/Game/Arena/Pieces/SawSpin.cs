namespace Brivo.Arena;

/// <summary>Spins a saw blade, a turn each second.</summary>
public sealed class SawSpin : Component
{
    protected override void OnStart() => Object.TravelTurnBy(-360, 1).Ease(Ease.Linear).Loop();
}
