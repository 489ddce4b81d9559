namespace Brivo.Arena;

/// <summary>A station high over the world. When its gravity fails, everybody floats up among the mines; then it comes back.</summary>
public sealed class Orbit() : ArenaPlan(35, "Zero Gravity", "Không trọng lực")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-16, 6.6f), new(16, 6.6f)];

    public override Sky Sky { get; } = new(new(0, 0, 0.3f), new(0.8f, 0.9f, 1));

    public override Clip? Music => Sound.Music.Clouds;

    public override SceneObject Build()
    {
        SceneObject[] cargo = [Hull.Crate(new(0.8f, 1)), Hull.Crate(new(-11, 1))];
        var lamps = Hull.Lamps();
        return new(Name)
        {
            Scenery.Night(new(12, 12, 52), foot: 0, height: 18),
            Aurora.Stars(),
            Scenery.Distant("orbit-planet", new(0, -12.5f), speed: 0.95f, below: 40),
            Scenery.Distant("orbit-ring", new(0, 5), speed: 0.3f),
            Hull.Build(),
            lamps,
            Hull.Pod(-26.4f, -2.6f),
            Hull.Pod(26.4f, -2.6f),
            Hull.Panel(-16, 6.6f),
            Hull.Panel(16, 6.6f),
            Hull.Dish(0, 12.4f),
            cargo,
            Mine.Build(begin: 0.05f),
            Mine.Build(begin: 0.38f),
            Mine.Build(begin: 0.72f),
            new SceneObject("Gravity")
            {
                new GravityDrive { Cargo = [.. cargo.Select(crate => crate.Need<Body>())], Lamps = [.. lamps.GetAll<Sprite>()] },
            },
        };
    }
}
