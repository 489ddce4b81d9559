namespace Brivo.Arena;

/// <summary>The counterpart of <see cref="AlternatingTurn"/>: turns against it at every moment.</summary>
public sealed class OppositeTurn : Component
{
    protected override void OnStart() => TurnAround();

    private void TurnAround() => Object.TravelTurnBy(-360, 8).Ease(Ease.InCubic).Then(TurnBack);

    private void TurnBack() => Object.TravelTurnBy(360, 8).Ease(Ease.InCubic).Then(TurnAround);
}
