namespace Brivo.Arena;

/// <summary>Holds the place of another object, which takes over at the first touch or after a moment.</summary>
public sealed class appTimeOrCol : Component
{
    private const int Wait = 30;

    private int time;

    public required SceneObject ObjectApparaitre { get; init; }

    protected override void OnContactBegin(in Contact contact) => Reveal();

    protected override void OnStep()
    {
        if (++time >= Wait)
            Reveal();
    }

    protected override void OnDisable() => time = 0;

    private void Reveal()
    {
        if (!Object.Active)
            return;
        ObjectApparaitre.Restart(Object.Position);
        Object.Active = false;
    }
}
