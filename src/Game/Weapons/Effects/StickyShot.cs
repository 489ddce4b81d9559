using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Sticks a shot to the first fighter that it hits; only then its time runs, and it ends in a blast.</summary>
public sealed class StickyShot : Component
{
    private readonly Sticking sticking = new();

    /// <summary>Counts its life while it sticks.</summary>
    public required Lifetime Fuse { get; init; }

    /// <summary>A hidden part of the shot, shown where it ends; it hides itself when it is done.</summary>
    public SceneObject? EndEffect { get; init; }

    public bool Sticks => sticking.Struck != null;

    protected override void OnCreate() => Object.Add(sticking);

    protected override void OnEnable()
    {
        Fuse.Enabled = false;
        EndEffect?.SetParent(null);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (Sticks || !Layer.IsBody(contact.Other.Object.Layer) || contact.OtherBody is not { } part)
            return;
        sticking.Stick(part);
        Fuse.Enabled = true;
    }

    protected override void OnDisable()
    {
        sticking.Loosen();
        EndEffect?.Show(Object.Position);
    }
}
