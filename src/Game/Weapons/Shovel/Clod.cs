namespace Brivo.Weapons;

/// <summary>Lets a lump of earth roll over the ground, and fall to pieces soon after it has touched anything else.</summary>
public sealed class Clod : Component
{
    private const float SecondsToLast = 0.1f;

    private bool isCrumbling;

    /// <summary>Hidden; they hide themselves when they are done.</summary>
    public required SceneObject Crumbs { get; init; }

    protected override void OnEnable()
    {
        isCrumbling = false;
        Crumbs.SetParent(null);
    }

    protected override void OnDisable()
    {
        Cancel(Vanish);
        if (Crumbs.IsAlive())
            Crumbs.Show(Object.Position);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (isCrumbling || contact.OtherObject.Layer == Layer.Ground)
            return;
        isCrumbling = true;
        Later(Vanish, SecondsToLast);
    }

    private void Vanish() => Object.Active = false;
}
