namespace Brivo.Bench;

/// <summary>Ragdolls in a walled pit, through the runtime.</summary>
internal sealed class RagdollPit
{
    private const int Limbs = 1;
    private readonly World world = new();
    private readonly List<Body> bodies = [];

    public RagdollPit(int count)
    {
        world.Physics.Layers.Set(Limbs, Limbs, false);
        foreach (var (size, at) in Walls)
            world.Spawn(new SceneObject("wall") { new Box(size.X, size.Y) }, at);
        for (var i = 0; i < count; i++)
            bodies.AddRange(world.Spawn(BareRagdoll.Build(Limbs), PlaceOf(i)).GetAllBelow<Body>());
    }

    public static (Vector2 Size, Vector2 At)[] Walls { get; } =
    [(new(400, 1), new(0, -0.5f)), (new(1, 40), new(-200, 20)), (new(1, 40), new(200, 20))];

    public static Vector2 PlaceOf(int index) => new(index * 5 - 160, 3 + index % 3);

    public void Step() => world.Frame(0.02f);

    public void Kick(Vector2 velocity)
    {
        foreach (var body in bodies)
            body.Velocity += velocity;
    }
}
