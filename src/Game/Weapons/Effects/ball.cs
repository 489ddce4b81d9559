namespace Brivo.Weapons;

/// <summary>Ends a shot soon after its first hit, and leaves a flash where it was.</summary>
public sealed class ball : Component
{
    private int steps;

    /// <summary>A hidden part of the shot, shown where it ends; it hides itself when it is done.</summary>
    public SceneObject? shootExplosion { get; init; }

    /// <summary>Ends in the step after the first hit.</summary>
    public bool InstantDestroy { get; init; }

    /// <summary>Ends at once, without a flash, where it touches the arena.</summary>
    public bool xTimeShot { get; init; }

    protected override void OnEnable()
    {
        steps = 0;
        shootExplosion?.SetParent(null);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var tag = contact.OtherObject.Tag;
        if (steps < 1)
            steps = InstantDestroy ? 2 : tag == Tags.WeaponPart ? 4 : 5;
        if (xTimeShot && tag is Tags.Ground or Tags.SpringGround or Tags.Wall)
            Object.Active = false;
    }

    protected override void OnStep()
    {
        if (--steps != 1)
            return;
        Object.Active = false;
        shootExplosion?.Show(Object.Position);
    }
}
