namespace Brivo.Weapons;

/// <summary>Ends a shot soon after its first hit, and leaves a flash where it was.</summary>
public sealed class EndsOnHit : Component
{
    private int stepsLeft;

    /// <summary>A hidden part of the shot, shown where it ends; it hides itself when it is done.</summary>
    public SceneObject? EndEffect { get; init; }

    /// <summary>Ends in the step after the first hit.</summary>
    public bool EndsAtOnce { get; init; }

    protected override void OnEnable()
    {
        stepsLeft = 0;
        EndEffect?.SetParent(null);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (stepsLeft < 1)
            stepsLeft =
                EndsAtOnce ? 2
                : contact.OtherObject.Tag == Tags.WeaponPart ? 4
                : 5;
    }

    protected override void OnStep()
    {
        if (--stepsLeft != 1)
            return;
        Object.Active = false;
        EndEffect?.Show(Object.Position);
    }
}
