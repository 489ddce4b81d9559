using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Shakes the picture whenever something shakes the ground. Whatever leads the camera never notices.</summary>
public sealed class CameraShake : Component
{
    private float shake;
    private Vector2 shaken;

    protected override void OnCreate() => Brawl.Here.Shaken.Add(units => shake = Math.Max(shake, units));

    protected override void OnFrame() => Object.Position -= shaken;

    protected override void OnLateFrame()
    {
        // In a pause the picture stays as it is.
        if (World.Time.Delta > 0)
        {
            shake *= MathF.Exp(-9 * World.Time.Delta);
            shaken = shake > 0.01f ? World.EffectRandom.InCircle(shake) : Vector2.Zero;
        }
        Object.Position += shaken;
    }
}
