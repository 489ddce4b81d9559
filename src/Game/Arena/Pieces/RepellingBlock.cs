namespace Brivo.Arena;

/// <summary>A block that flashes at every touch and throws other blocks back.</summary>
public sealed class RepellingBlock : Component
{
    private const float Push = 10;

    private float brightness;

    /// <summary>What flashes; none: the block's own sprite.</summary>
    public Sprite? Face { get; set; }

    protected override void OnCreate() => Face ??= Object.Get<Sprite>();

    protected override void OnContactBegin(in Contact contact)
    {
        Flash(1);
        if (contact.OtherBody is { } body && contact.Touches(Tags.Ground, Tags.SpringGround))
            body.Velocity = -Push * contact.Normal;
    }

    protected override void OnStep()
    {
        if (brightness > 0.1f)
            Flash(brightness - 0.05f);
    }

    private void Flash(float intensity)
    {
        brightness = intensity;
        Face?.Tint = new Color(0, intensity, 0);
    }
}
