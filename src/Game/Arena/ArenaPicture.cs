namespace Brivo.Arena;

/// <summary>An arena as it really is, without fighters, small and alive: for choosing one.</summary>
public static class ArenaPicture
{
    private const float HalfHeight = 12.5f,
        MiddleHeight = 5;

    public static World Of(ArenaPlan arena)
    {
        var world = new World();
        Layer.Apply(world.Physics.Layers);
        using var visit = world.Enter();
        var sky = Backdrop.Build();
        // In a player's own, things would drive out of the picture.
        world.Time.Scale = arena.Number >= Arenas.FirstOwn ? 0 : 1;
        world.Spawn(new SceneObject("Camera", at: arena.MiddleGround + new Vector2(0, MiddleHeight)) { new Camera { Size = HalfHeight } });
        world.Spawn(sky);
        sky.Need<Backdrop>().Show(arena.Sky, arena.Limits);
        world.Spawn(arena.Build());
        return world;
    }
}
