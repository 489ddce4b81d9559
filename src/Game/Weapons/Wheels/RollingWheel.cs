namespace Brivo.Weapons;

/// <summary>A wheel under a foot, which turns as fast as it rolls.</summary>
public sealed class RollingWheel : Sole
{
    private Body wheel = null!;
    private SceneObject look = null!;

    protected override void OnCreate() => (wheel, look) = (Object.Need<Body>(), Object.Find("Look")!);

    protected override void OnFrame() => look.LocalRotation -= MathHelper.ToDegrees(wheel.Velocity.X / Wheels.Radius) * World.Time.Delta;
}
