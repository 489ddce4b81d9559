namespace Brivo.Weapons;

/// <summary>Lets the rings of a field shrink towards its middle, again and again.</summary>
public sealed class MagnetRing : Component
{
    private const float RingsPerSecond = 1.6f;

    protected override void OnFrame()
    {
        var share = (float)(World.Time.Now * RingsPerSecond % 1);
        Object.LocalScale = new Vector2(1 - 0.45f * share);
        Object.Need<Sprite>().Alpha = 0.8f * MathF.Sin(share * MathF.PI);
    }
}
