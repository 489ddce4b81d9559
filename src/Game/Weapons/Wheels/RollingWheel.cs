using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets the foot over a wheel feel the ground through it, and the wheel turn as fast as it rolls.</summary>
public sealed class RollingWheel : Component
{
    private Body wheel = null!;
    private SceneObject look = null!;

    /// <summary>The foot that wears it.</summary>
    public Footing Foot { get; set; } = null!;

    protected override void OnCreate() => (wheel, look) = (Object.Need<Body>(), Object.Find("Look")!);

    protected override void OnFrame() => look.LocalRotation -= MathHelper.ToDegrees(wheel.Velocity.X / Wheels.Radius) * World.Time.Delta;

    protected override void OnContactBegin(in Contact contact) => Foot.Touch(contact);

    protected override void OnContactStay(in Contact contact) => Foot.Stay(contact);

    protected override void OnContactEnd(in Contact contact) => Foot.Leave(contact);
}
