namespace Brivo.Tests.Runtime;

public class AreaTests
{
    private const int Ground = 10;
    private readonly World world = new();

    public AreaTests()
    {
        world.Physics.Gravity = Vector2.Zero;
        world.Spawn(new SceneObject("ground", Ground) { new Box(10, 2) }, new Vector2(0, -1));
        world.Spawn(new SceneObject("pillar", Ground) { new Box(1, 4) { Angle = 90 } }, new Vector2(3, 2));
        world.Spawn(new SceneObject("ball", 16) { new Body(), new Circle(0.5f) }, new Vector2(-3, 3));
        world.Spawn(new SceneObject("lava", 13) { new Box(10, 1) { IsTrigger = true } }, new Vector2(0, 5));
        world.Spawn(new SceneObject("log") { new Capsule(4, 1) }, new Vector2(8, 8));
        world.Spawn(new SceneObject("arrow head") { new Polygon(new(-8, 0), new(-6, 2), new(-8, 4), new(-7.5f, 2)) });
    }

    [Theory]
    [InlineData(-3, 6, 0, -1, ~0, false, "ball", 2.5f)]
    [InlineData(-3, 6, 0, -1, ~0, true, "lava", 0.5f)]
    [InlineData(-3, 6, 0, -1, 1 << Ground, false, "ground", 6)]
    [InlineData(-3, 6, 0, -1, 1 << 7, false, null, 0)]
    [InlineData(0, -0.5f, 0, -1, ~0, false, "ground", 0)]
    [InlineData(0, 2.3f, 8, 0, ~0, false, "pillar", 1)]
    [InlineData(0, 2.3f, 0, 1, ~0, false, null, 0)]
    [InlineData(0, 2.3f, 0, 0, ~0, false, null, 0)]
    [InlineData(-9, 2, 1, 0, ~0, false, "arrow head", 1.5f)]
    [InlineData(9.4f, 12, 0, -1, ~0, false, "log", 3.5f)]
    [InlineData(13, 8, -1, 0, ~0, false, "log", 3)]
    [InlineData(9.95f, 8.4f, 0, 1, ~0, false, null, 0)]
    public void A_ray_finds_the_first_thing_on_its_way(
        float x,
        float y,
        float toX,
        float toY,
        int mask,
        bool triggers,
        string? expected,
        float distance
    )
    {
        var hit = world.Physics.Ray(new Vector2(x, y), new Vector2(toX, toY), 20, mask, triggers);
        Assert.Equal(expected, hit?.Collider.Object.Name);
        Assert.Equal(distance, hit?.Distance ?? 0, 0.01f);
        Assert.Equal(hit?.Distance ?? 0, Vector2.Distance(hit?.Point ?? new Vector2(x, y), new Vector2(x, y)), 0.01f);
    }

    [Fact]
    public void A_line_ends_where_it_ends()
    {
        Assert.Null(world.Physics.Line(new Vector2(0, 4), new Vector2(0, 0.1f)));
        Assert.Equal(Vector2.UnitY, world.Physics.Line(new Vector2(0, 4), new Vector2(0, -0.1f))!.Value.Normal);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(90, 1)]
    public void A_box_can_be_turned(float rotation, int expected) =>
        Assert.Equal(expected, world.Physics.InBox(new Vector2(0, 1), new Vector2(3, 0.2f), rotation).Count);

    [Fact]
    public void A_blast_pushes_away_whom_its_mask_names_whatever_the_layers_touch()
    {
        for (var other = 0; other < 32; other++)
            world.Physics.Layers.Set(18, other, false);
        var (friend, foe, above) = (Spawn(8, -11), Spawn(11, -9), Spawn(11, -30));
        var blast = new PointEffector { Force = 100, Mask = 1 << 11 };
        world.Spawn(
            new SceneObject("blast", 18)
            {
                new Circle(3) { IsTrigger = true },
                blast,
            },
            new Vector2(-10, 20)
        );
        world.Play(0.1f);
        Assert.Equal((0, 0), (friend.Velocity.X, above.Velocity.X));
        Assert.Equal(10, foe.Velocity.X, 0.01f);
        (blast.Mask, blast.Force) = (1 << 8, -100);
        world.Play(0.1f);
        Assert.Equal(10, foe.Velocity.X, 0.01f);
        Assert.Equal(10, friend.Velocity.X, 0.01f);
        blast.Enabled = false;
        world.Play(0.1f);
        Assert.Equal(10, friend.Velocity.X, 0.01f);
    }

    [Fact]
    public void Water_drags_and_drifts_and_turns_with_its_object_where_told()
    {
        var swimmer = Spawn(8, 0);
        swimmer.Velocity = new Vector2(10, 0);
        var water = new AreaEffector
        {
            Angle = 90,
            Force = 30,
            Drag = 10,
        };
        world.Spawn(
            new SceneObject("water")
            {
                new Box(50, 50) { IsTrigger = true },
                water,
            },
            new Vector2(0, 30),
            90
        );
        world.Play(1.5f);
        Assert.Equal(0, swimmer.Velocity.X, 0.01f);
        Assert.Equal(3, swimmer.Velocity.Y, 0.7f);
        water.Own = true;
        world.Play(1.5f);
        Assert.Equal(-3, swimmer.Velocity.X, 0.7f);
    }

    private Body Spawn(int layer, float x)
    {
        var body = new Body();
        world.Spawn(new SceneObject("fighter", layer) { body, new Box(0.5f, 0.5f), new Circle(0.4f) }, new Vector2(x, 20));
        return body;
    }
}
