namespace Brivo.Arena;

/// <summary>Flutters around a place.</summary>
public sealed class Butterfly : Component
{
    private Vector2 home;

    public static SceneObject Build(Vector2 at) =>
        new("Butterfly", at: at)
        {
            new Sprite("glass-butterfly") { Order = 6 },
            new Butterfly(),
        };

    protected override void OnStart() => home = Object.Position;

    protected override void OnFrame()
    {
        var now = (float)World.Time.Now;
        Object.Position = home + new Vector2(2.4f * MathF.Sin(now * 0.7f), 1.5f * MathF.Sin(now * 1.1f) + 0.2f * MathF.Sin(now * 5));
        Object.LocalRotation = 14 * MathF.Sin(now * 0.9f);
        Object.LocalScale = new(0.35f + 0.65f * MathF.Abs(MathF.Sin(now * 9)), 1);
    }
}
