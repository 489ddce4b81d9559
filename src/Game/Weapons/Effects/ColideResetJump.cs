using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>A pick-up that makes the first fighter who touches it grow, with weapon and all.</summary>
public sealed class ColideResetJump : Component
{
    /// <summary>It can still be taken.</summary>
    public bool mutation { get; private set; } = true;

    protected override void OnTriggerBegin(Collider other)
    {
        if (!mutation || other.Object.GetAbove<PlayerDirection>() is not { } fighter)
            return;
        mutation = false;
        Object.Active = false;
        foreach (var body in fighter.Object.GetAllBelow<Body>())
            if (body.Object.Parent?.GetAbove<Body>() == null)
                body.Object.LocalScale *= 1.3f;
    }
}
