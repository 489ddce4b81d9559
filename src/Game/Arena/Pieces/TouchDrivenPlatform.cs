namespace Brivo.Arena;

/// <summary>A platform that drives off when somebody touches it, brakes after three seconds and waits for the next touch.</summary>
public sealed class TouchDrivenPlatform : Component
{
    private const int Drive = 150;

    private int stepsLeft;

    public required Body Body { get; init; }

    /// <summary>Units a second.</summary>
    public float Speed { get; init; } = 8;

    public required Sprite Face { get; init; }

    /// <summary>While driving, and at rest.</summary>
    public Color[] Tints { get; init; } = [Color.White, Color.Gray];

    public Clip? Sound { get; init; }

    protected override void OnContactBegin(in Contact contact)
    {
        var layer = contact.Other.Object.Layer;
        if (stepsLeft > 0 || !Layer.IsBody(layer) && layer != Layer.Loose && !contact.Touches(Tags.WeaponPart))
            return;
        stepsLeft = Drive;
        Enabled = true;
        Object.PlaySound(Sound, 0.3f);
        Body.Kind = BodyKind.Dynamic;
        Body.Drag = 0;
        Face.Tint = Tints[0];
    }

    protected override void OnStep()
    {
        Body.Velocity = Object.Up * Speed;
        if (--stepsLeft > 0)
            return;
        Enabled = false;
        Body.Drag = 1000;
        Face.Tint = Tints[1];
    }
}
