namespace Brivo.Arena;

/// <summary>A platform that drives off when somebody touches it, brakes after three seconds and waits for the next touch.</summary>
public sealed class AdvancePlatform : Component
{
    private const int Drive = 150;

    private int timeContact;

    public required Body rb { get; init; }

    /// <summary>Units a second.</summary>
    public float speed { get; init; } = 8;

    public required Sprite sp { get; init; }

    /// <summary>While driving, and at rest.</summary>
    public Color[] col { get; init; } = [Color.White, Color.Gray];

    public Clip? clip { get; init; }

    protected override void OnContactBegin(in Contact contact)
    {
        var layer = contact.Other.Object.Layer;
        if (timeContact > 0 || !Layer.IsBody(layer) && layer != Layer.Loose && !contact.Touches(Tags.WeaponPart))
            return;
        timeContact = Drive;
        Enabled = true;
        Object.Say(clip, 0.3f);
        rb.Kind = BodyKind.Dynamic;
        rb.Drag = 0;
        sp.Tint = col[0];
    }

    protected override void OnStep()
    {
        rb.Velocity = Object.Up * speed;
        if (--timeContact > 0)
            return;
        Enabled = false;
        rb.Drag = 1000;
        sp.Tint = col[1];
    }
}
