namespace Brivo.Arena;

/// <summary>An arena as it really is, without fighters, small and alive: for choosing one.</summary>
public static class ArenaPicture
{
    /// <summary>Half the height that is seen, and the height of its middle.</summary>
    private const float Size = 12.5f, Middle = 5;

    public static World Of(ArenaPlan arena)
    {
        var world = new World();
        Layer.Apply(world.Physics.Layers);
        using var visit = world.Enter();
        var sky = Backdrop.Build();
        world.Spawn(new SceneObject("Camera", at: new(0, Middle)) { new Camera { Size = Size } });
        world.Spawn(sky);
        sky.Need<Backdrop>().Show(arena.Number);
        world.Spawn(arena.Build());
        return world;
    }
}
