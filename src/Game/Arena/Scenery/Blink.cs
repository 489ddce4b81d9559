namespace Brivo.Arena;

/// <summary>Shuts an eye for a moment, now and then.</summary>
public sealed class Blink : Component
{
    private const float SecondsBetween = 3.6f,
        SecondsShut = 0.09f;

    protected override void OnStart() => Repeat(Close, SecondsBetween, SecondsBetween);

    private void Close() => Object.ScaleYTo(0.1f, SecondsShut).Then(Open);

    private void Open() => Object.ScaleYTo(1, SecondsShut);
}
