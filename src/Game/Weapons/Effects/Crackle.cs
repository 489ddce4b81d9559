namespace Brivo.Weapons;

/// <summary>Lets its drawing jump about like lightning.</summary>
public sealed class Crackle : Component
{
    protected override void OnFrame()
    {
        var beat = (int)(World.Time.Now * 22);
        Object.LocalRotation = beat * 77 % 360;
        Object.LocalScale = new Vector2(0.85f + 0.12f * (beat % 4));
    }
}
