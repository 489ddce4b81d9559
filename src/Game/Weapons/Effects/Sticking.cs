namespace Brivo.Weapons;

/// <summary>Lets its object stick to a body that it has struck, until it is loosened, hidden, or the body is gone.</summary>
public sealed class Sticking : Component
{
    private readonly Hinge joint = new() { Enabled = false };

    /// <summary>Where on its object it sticks, in the object's own units.</summary>
    public Vector2 At
    {
        init => joint.Anchor = value;
    }

    /// <summary>What it sticks to.</summary>
    public Body? Struck => joint.Enabled ? joint.Other.OrNone() : null;

    public void Stick(Body part)
    {
        joint.Other = part;
        joint.Enabled = true;
    }

    public void Loosen()
    {
        joint.Enabled = false;
        joint.Other = null;
    }

    protected override void OnCreate() => Object.Add(joint);

    protected override void OnDisable() => Loosen();
}
