using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A leaf on the water that carries nobody for long: it sinks under its guest and rises again when he has gone.</summary>
public sealed class LilyPad : Component
{
    private const float Deepest = 1.5f;
    private const float SinkSpeed = 0.42f,
        RiseSpeed = 0.9f;

    private Guests guests = null!;
    private Vector2 home;
    private float sunk;

    /// <param name="flower">A drawing that stands on its edge.</param>
    public static SceneObject Build(float x, float top, string? flower = null)
    {
        var pad = new SceneObject("Lily pad", Layer.Ground, new(x, top - 0.45f), tag: Tags.Ground)
        {
            new Polygon(
                new(-2.4f, 0.25f),
                new(-2.2f, 0),
                new(-1.4f, -0.4f),
                new(1.4f, -0.4f),
                new(2.2f, 0),
                new(2.4f, 0.25f),
                new(1.8f, 0.45f),
                new(-1.8f, 0.45f)
            ),
            new Sprite("lily-pad"),
        };
        if (flower != null)
            pad.Add(new SceneObject("Flower") { new Sprite(flower) { At = new(-1.7f, 0.4f) } });
        return pad.Moved(new Guests(), new LilyPad());
    }

    protected override void OnStart() => (guests, home) = (Object.Need<Guests>(), Object.Position);

    protected override void OnStep()
    {
        sunk = Math.Clamp(sunk + (guests.Here.Count > 0 ? SinkSpeed : -RiseSpeed) * World.Time.Step, 0, Deepest);
        var swell = 0.07f * MathF.Sin(Brawl.Here.Age * 1.7f + home.X);
        Object.TravelTo(home + new Vector2(0, swell - sunk));
    }
}
