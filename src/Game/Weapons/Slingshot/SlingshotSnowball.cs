namespace Brivo.Weapons;

/// <summary>Lets a shot swell and grow heavier in every step. After a moment it rolls against friend and foe.</summary>
public sealed class SlingshotSnowball : Component
{
    private const float SizePerStep = 0.03f,
        MassPerStep = 0.015f;

    /// <summary>Then it is in everybody's way.</summary>
    private const float SecondsUntilWild = 0.5f;

    private const float RollingSpeed = 7,
        SpeedPerStep = 0.5f;

    private Body body = null!;
    private Vector2 startSize;
    private float startMass;
    private int startLayer,
        side;

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnEnable()
    {
        (startSize, startMass, startLayer) = (Object.LocalScale, body.Mass, Object.Layer);
        side = Object.Weapon().Owner.Aim.X < 0 ? -1 : 1;
        Later(RunWild, SecondsUntilWild);
    }

    protected override void OnStep()
    {
        Object.LocalScale += new Vector2(SizePerStep);
        body.Mass += MassPerStep;
        if (body.Velocity.X * side < RollingSpeed)
            body.Velocity += new Vector2(side * SpeedPerStep, 0);
    }

    protected override void OnDisable()
    {
        Cancel(RunWild);
        (Object.LocalScale, body.Mass, Object.Layer) = (startSize, startMass, startLayer);
    }

    private void RunWild() => Object.Layer = Layer.Loose;
}
