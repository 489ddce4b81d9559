using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Tests.Game.Fighters;

/// <summary>A fighter on a vehicle that drives to the right.</summary>
internal sealed class Ride : IDisposable
{
    private readonly Fight fight = new(0);

    public Ride()
    {
        World.Spawn(Vehicle);
        Rider.Object.Carry(new Vector2(300, 0));
    }

    public World World => fight.World;

    public Fighter Rider => fight.Fighters[0].Fighter;

    public SceneObject Vehicle { get; } =
        Ground.Block(GroundMaterial.Grass, 300, 0, 80).Moved(new Shuttle { FirstVelocity = new(9, 0), FirstSteps = 1000 });

    /// <summary>How far to the right of its middle something is.</summary>
    public float Place(SceneObject thing) => Vehicle.ToLocal(thing.Position).X;

    public void Dispose() => fight.Dispose();
}
