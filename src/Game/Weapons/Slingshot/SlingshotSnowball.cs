namespace Brivo.Weapons;

/// <summary>Lets a shot swell and grow heavier in every step. After a moment it rolls against friend and foe.</summary>
public sealed class SlingshotSnowball : Component
{
    /// <summary>What each step adds to its size and to its mass.</summary>
    private const float SizeGrowth = 0.03f,
        MassGrowth = 0.015f;

    /// <summary>Seconds after which it is in everybody's way.</summary>
    private const float Wild = 0.5f;

    /// <summary>It rolls on by itself at such a speed, and by how much faster it gets there in a step.</summary>
    private const float Roll = 7,
        Haste = 0.5f;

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
        Later(RunWild, Wild);
    }

    protected override void OnStep()
    {
        Object.LocalScale += new Vector2(SizeGrowth);
        body.Mass += MassGrowth;
        if (body.Velocity.X * side < Roll)
            body.Velocity += new Vector2(side * Haste, 0);
    }

    protected override void OnDisable()
    {
        Cancel(RunWild);
        (Object.LocalScale, body.Mass, Object.Layer) = (startSize, startMass, startLayer);
    }

    private void RunWild() => Object.Layer = Layer.Loose;
}
