namespace Brivo.Arena;

/// <summary>Turns its object once around, then once back, for ever.</summary>
public sealed class AlternatingTurn : Component
{
    protected override void OnStart() => TurnAround();

    private void TurnAround() => Object.TravelTurnBy(360, 8).Ease(Ease.InCubic).Then(TurnBack);

    private void TurnBack() => Object.TravelTurnBy(-360, 8).Ease(Ease.InCubic).Then(TurnAround);
}
