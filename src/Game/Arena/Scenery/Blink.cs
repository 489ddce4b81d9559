namespace Brivo.Arena;

/// <summary>Shuts an eye for a moment, now and then.</summary>
public sealed class Blink : Component
{
    private const float Every = 3.6f,
        Shut = 0.09f;

    protected override void OnStart() => Repeat(Close, Every, Every);

    private void Close() => Object.ScaleYTo(0.1f, Shut).Then(Open);

    private void Open() => Object.ScaleYTo(1, Shut);
}
