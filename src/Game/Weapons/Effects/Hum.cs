namespace Brivo.Weapons;

/// <summary>Lets its drawing tremble like a string.</summary>
public sealed class Hum : Component
{
    protected override void OnFrame()
    {
        var beat = MathF.Sin((float)World.Time.Now * 38);
        Object.LocalScale = new Vector2(1 + 0.04f * beat, 1 - 0.04f * beat);
        Object.Need<Sprite>().Alpha = 0.7f + 0.2f * beat;
    }
}
