namespace Brivo.Weapons;

/// <summary>Lets its drawing tremble like a string. Its light beats slowly: a large one that flickers can cause seizures.</summary>
public sealed class Hum : Component
{
    protected override void OnFrame()
    {
        var now = (float)World.Time.Now;
        var beat = MathF.Sin(now * 38);
        Object.LocalScale = new Vector2(1 + 0.04f * beat, 1 - 0.04f * beat);
        Object.Need<Sprite>().Alpha = 0.7f + 0.2f * MathF.Sin(now * 12);
    }
}
