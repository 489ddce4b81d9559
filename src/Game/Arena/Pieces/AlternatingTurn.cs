namespace Brivo.Arena;

/// <summary>Turns its object once around, then once back, for ever.</summary>
public sealed class AlternatingTurn : Component
{
    /// <summary>1 begins counter-clockwise, −1 clockwise.</summary>
    public int Way { get; init; } = 1;

    protected override void OnStart() => TurnAround();

    private void TurnAround() => Object.TravelTurnBy(360 * Way, 8).Ease(Ease.InCubic).Then(TurnBack);

    private void TurnBack() => Object.TravelTurnBy(-360 * Way, 8).Ease(Ease.InCubic).Then(TurnAround);
}
