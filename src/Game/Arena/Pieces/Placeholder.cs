namespace Brivo.Arena;

/// <summary>Holds the place of another object, which takes over at the first touch or after a moment.</summary>
public sealed class Placeholder : Component
{
    private const int StepsToWait = 30;

    private int steps;

    public required SceneObject Successor { get; init; }

    protected override void OnContactBegin(in Contact contact) => Reveal();

    protected override void OnStep()
    {
        if (++steps >= StepsToWait)
            Reveal();
    }

    protected override void OnDisable() => steps = 0;

    private void Reveal()
    {
        if (!Object.Active)
            return;
        Successor.Restart(Object.Position);
        Object.Active = false;
    }
}
