namespace Brivo.Arena;

/// <summary>The counterpart of <see cref="TweenRotateArround"/>: turns against it at every moment.</summary>
public sealed class TweenRotateRight : Component
{
    protected override void OnStart() => StartFirstTurnR();

    private void StartFirstTurnR() => Object.TravelTurnBy(-360, 8).Ease(Ease.InCubic).Then(TurnMechOtherWayR);

    private void TurnMechOtherWayR() => Object.TravelTurnBy(360, 8).Ease(Ease.InCubic).Then(StartFirstTurnR);
}
