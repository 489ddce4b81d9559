namespace Brivo.Arena;

/// <summary>Turns its object once around, then once back, for ever.</summary>
public sealed class TweenRotateArround : Component
{
    protected override void OnStart() => StartFirstTurn();

    private void StartFirstTurn() => Object.TravelTurnBy(360, 8).Ease(Ease.InCubic).Then(TurnMechOtherWay);

    private void TurnMechOtherWay() => Object.TravelTurnBy(-360, 8).Ease(Ease.InCubic).Then(StartFirstTurn);
}
