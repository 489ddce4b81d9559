namespace Brivo.Weapons;

/// <summary>Lets a shaft of light grow whenever it is shown, up to the next wall. From the first whom it meets it starts back for a moment.</summary>
public sealed class LightShaft : Component
{
    /// <summary>Units by which it grows in a step.</summary>
    private const float MaxSpeed = 2.4f;

    /// <summary>How long the shaft can get, in units; as its drawing is.</summary>
    public const float Longest = 9;

    /// <summary>What it gains in a step until it is as fast as at first.</summary>
    private const float Recovery = 0.8f;

    private Body link = null!;
    private float size,
        speed;
    private bool met;

    protected override void OnEnable()
    {
        (link, size, speed, met) = (Object.GetAbove<Effect>()!.LinkedBody, 0, MaxSpeed, false);
        Show();
    }

    protected override void OnStep()
    {
        var wall = World.Physics.Ray(Object.Position, Object.Up, Longest, Layer.Mask(Layer.Ground))?.Distance ?? Longest;
        size = Math.Clamp(size + speed, 0, wall);
        speed = Math.Min(speed + Recovery, MaxSpeed);
        Show();
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!met)
            speed = -MaxSpeed / 3;
        met = true;
    }

    protected override void OnLateFrame() => Show();

    /// <summary>It is never quite gone: a shape of no length would meet nobody.</summary>
    private void Show()
    {
        (Object.Position, Object.Rotation) = (link.Object.ToWorld(new(0, Flashlight.LensAt)), link.Rotation);
        Object.LocalScale = new Vector2(Math.Max(size / Longest, 0.02f));
    }
}
