namespace Brivo.Weapons;

/// <summary>A shell on its way: however it is driven, it only gets so fast.</summary>
public class FlyingShell : Component
{
    private const float BrakedSpeedSquared = 800;

    protected Body Body { get; private set; } = null!;

    protected override void OnCreate() => Body = Object.Need<Body>();

    protected override void OnStep()
    {
        if (Body.Velocity.LengthSquared() > BrakedSpeedSquared)
            Body.Velocity /= 1.1f;
    }
}
