namespace Brivo.Arena;

/// <summary>A burning splinter that bursts at its first touch, or after a moment in the air.</summary>
public sealed class Ember : Component
{
    public required SceneObject Splinter { get; init; }

    public static SceneObject Build()
    {
        var wave = ShockWave.Build().Hidden();
        var splinter = new SceneObject("Splinter", Layer.Loose)
        {
            new Body { Mass = 0.3f },
            new Circle(0.3f),
            new Sprite("meteor-glow") { Size = new(2.2f), SortLayer = 10 },
            new Placeholder { Successor = wave },
        }.Hidden();
        return new("Ember")
        {
            new Ember { Splinter = splinter },
            splinter,
            wave,
        };
    }

    public void Throw(Vector2 from, Vector2 velocity)
    {
        Splinter.Restart(from);
        Splinter.Need<Body>().Velocity = velocity;
    }
}
