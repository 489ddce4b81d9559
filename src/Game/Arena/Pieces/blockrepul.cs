namespace Brivo.Arena;

/// <summary>A block that flashes at every touch and throws other blocks back.</summary>
public sealed class blockrepul : Component
{
    private const float Push = 10;

    private float colorIntensity;

    /// <summary>What flashes; none: the block's own sprite.</summary>
    public Sprite? Bloc { get; set; }

    protected override void OnCreate() => Bloc ??= Object.Get<Sprite>();

    protected override void OnContactBegin(in Contact contact)
    {
        Flash(1);
        if (contact.OtherBody is { } body && contact.Touches(Tags.Ground, Tags.SpringGround))
            body.Velocity = -Push * contact.Normal;
    }

    protected override void OnStep()
    {
        if (colorIntensity > 0.1f)
            Flash(colorIntensity - 0.05f);
    }

    private void Flash(float intensity)
    {
        colorIntensity = intensity;
        Bloc?.Tint = new Color(0, intensity, 0);
    }
}
