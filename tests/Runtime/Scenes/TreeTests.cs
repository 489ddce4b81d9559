namespace Brivo.Tests.Runtime;

public class TreeTests
{
    private readonly World world = new();

    [Theory]
    [InlineData(true, false, 3, 4)]
    [InlineData(false, false, 16, 28)]
    [InlineData(true, true, 3, 4)]
    [InlineData(false, true, 16, 28)]
    public void A_new_parent_keeps_the_place_or_the_local_values_also_of_a_body(bool keepPlace, bool isBody, float x, float y)
    {
        var parent = world.Spawn(new SceneObject("parent") { LocalScale = new Vector2(2) }, new Vector2(10, 20));
        var child = world.Spawn(
            new SceneObject("child") { isBody ? new Component[] { new Body(), new Circle(1) } : [] },
            new Vector2(3, 4)
        );
        child.SetParent(parent, keepPlace);
        Assert.Equal(new Vector2(x, y), child.Position);
        Assert.Equal(new Vector2(keepPlace ? 1 : 2), child.Scale);
    }

    [Fact]
    public void A_copy_made_under_a_giant_is_as_large_as_the_giant_makes_it()
    {
        var giant = world.Spawn(new SceneObject("giant") { LocalScale = new(2) }, new Vector2(10, 0), 90);
        var hat = world.Spawn(new SceneObject("hat"), new Vector2(10, 4), 0, giant);
        Assert.Equal((10, 4), (hat.Position.X, MathF.Round(hat.Position.Y, 4)));
        Assert.Equal((new Vector2(2), 0), (hat.Scale, hat.Rotation));
    }

    [Fact]
    public void A_blade_that_breaks_off_in_play_stays_there_as_a_shape_of_its_own()
    {
        var blade = new SceneObject("blade", at: new Vector2(0, 2)) { new Box(1, 1) };
        var sword = world.Spawn(
            new SceneObject("sword")
            {
                new Body { Gravity = 0, Velocity = new Vector2(10, 0) },
                new Box(0.5f, 2),
                blade,
            }
        );
        world.Play(0.1f);
        blade.SetParent(null);
        world.Play(0.1f);
        Assert.Equal(2, sword.Position.X, 0.01f);
        Assert.Equal(sword.Position, sword.Need<Body>().Centre);
        Assert.Equal(1, blade.Position.X, 0.01f);
        Assert.Same(blade, world.Physics.Point(new Vector2(1, 2))?.Object);
    }

    [Fact]
    public void What_lives_goes_on_living_in_a_group_made_for_it()
    {
        var told = new List<string>();
        var fighter = world.Spawn(new SceneObject("fighter") { Actor.Telling(told, "fighter") });
        world.Frame(0.02f);
        told.Clear();
        world.Spawn(new SceneObject("group") { fighter });
        world.Frame(0.02f);
        Assert.Equal(["fighter off", "fighter on", "fighter step", "fighter frame"], told);
    }

    [Fact]
    public void Under_a_parent_that_is_gone_a_thing_is_free()
    {
        var (cart, rider) = (world.Spawn(new SceneObject("cart")), world.Spawn(new SceneObject("rider")));
        cart.Destroy();
        world.Frame(0.02f);
        rider.SetParent(cart);
        Assert.Null(rider.Parent);
        Assert.Same(rider, world.Find("rider"));
        Assert.Throws<InvalidOperationException>(() => world.Spawn(new SceneObject("child"), rider).Parent!.SetParent(rider.Children[0]));
    }

    [Fact]
    public void Everything_is_found_in_the_order_of_the_trees_and_what_is_off_only_when_asked_for()
    {
        SceneObject Thing(string name, params SceneObject[] parts) => new(name) { new Actor(), parts };
        var hidden = Thing("b", Thing("c"));
        hidden.Active = false;
        IEnumerable<string>? early = null;
        var looker = new Actor { WhenCreated = me => early = me.World.FindAll<Actor>().Select(found => found.Object.Name).ToArray() };
        world.Spawn(Thing("kept")).KeepAcrossScenes();
        var top = world.Spawn(new SceneObject("a") { looker, hidden, Thing("d") });
        world.Spawn(Thing("e"));
        Assert.Equal(["a", "d", "kept"], early!);
        Assert.Equal(["a", "d", "e", "kept"], world.FindAll<Actor>().Select(found => found.Object.Name));
        Assert.Equal(["a", "b", "c", "d", "e", "kept"], world.FindAll<Actor>(withInactive: true).Select(found => found.Object.Name));
        Assert.Equal(
            ("d", "b"),
            (top.Children[1].GetBelow<Actor>()!.Object.Name, top.Children[0].GetBelow<Actor>(withInactive: true)!.Object.Name)
        );
        Assert.Null(hidden.GetBelow<Actor>());
        Assert.Same(looker, hidden.Parent!.GetAbove<Actor>());
        foreach (var found in world.FindAll<Actor>())
            found.Object.SetParent(null);
        Assert.Equal(["a", "e", "d", "kept"], world.Roots().Select(root => root.Name));
    }
}
