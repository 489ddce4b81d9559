namespace Brivo.Weapons;

/// <summary>Flies wherever its owner's stick points, head ahead and more and more eagerly.</summary>
public class Steered : Component
{
    private float force;

    /// <summary>Its picture, upright while it flies to the right.</summary>
    public required SceneObject Picture { get; init; }

    /// <summary>With which it sets out.</summary>
    public float FirstForce { get; init; } = 10;

    /// <summary>What it gains in each step.</summary>
    public float ForcePerStep { get; init; } = 0.5f;

    protected Body Body { get; private set; } = null!;

    protected override void OnCreate() => Body = Object.Need<Body>();

    protected override void OnEnable() => force = FirstForce;

    protected override void OnStep()
    {
        var aim = Object.Weapon().Owner.Aim;
        Body.Push(aim * force);
        force += ForcePerStep;
        Body.Drag = Body.Velocity.LengthSquared() / 100;
        if (Body.Velocity != Vector2.Zero)
            Body.Rotation = Body.Velocity.Angle();
        if (MathF.Abs(aim.X) > 0.05f)
            Picture.LocalScale = new Vector2(1, MathF.Sign(aim.X));
    }
}
