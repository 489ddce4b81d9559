namespace Brivo.Weapons;

/// <summary>Lets its drawing turn for ever.</summary>
/// <param name="speed">In degrees a second.</param>
public sealed class Turning(float speed) : Component
{
    protected override void OnFrame() => Object.LocalRotation += speed * World.Time.Delta;
}
