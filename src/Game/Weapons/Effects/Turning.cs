namespace Brivo.Weapons;

/// <summary>Lets its drawing turn for ever.</summary>
public sealed class Turning(float speed) : Component
{
    /// <summary>In degrees a second.</summary>
    public float Speed { get; set; } = speed;

    protected override void OnFrame() => Object.LocalRotation += Speed * World.Time.Delta;
}
