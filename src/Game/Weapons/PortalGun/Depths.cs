namespace Brivo.Weapons;

/// <summary>Lets the rings below it run into the depth, one after the other.</summary>
public sealed class Depths : Component
{
    private const float SecondsPerRing = 1.1f;

    protected override void OnFrame()
    {
        var rings = Object.Children;
        for (var i = 0; i < rings.Count; i++)
        {
            var gone = (float)(World.Time.Now / SecondsPerRing + (double)i / rings.Count) % 1;
            rings[i].LocalScale = new Vector2(1 - gone);
            rings[i].Need<Sprite>().Alpha = MathF.Sin(gone * MathF.PI) * 0.8f;
        }
    }
}
