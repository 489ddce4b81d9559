namespace Brivo;

/// <summary>Makes a world know this game: its layers and its scenes.</summary>
public static class BrivoGame
{
    public static World Create(ulong seed = 1, string? folder = null)
    {
        var world = new World(seed, folder);
        Layer.Apply(world.Physics.Layers);
        Arena.Arenas.Register(world.Assets);
        return world;
    }
}
