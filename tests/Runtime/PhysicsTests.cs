namespace Brivo.Tests.Runtime;

public class PhysicsTests
{
    private readonly World world = new();

    [Fact]
    public void A_dropped_box_lands_on_the_ground_and_tells_both_sides()
    {
        var ground = new Hearer();
        var box = new Hearer();
        world.Spawn(new SceneObject("ground") { new Box(20, 1), ground }, new Vector2(0, -0.5f));
        var thing = world.Spawn(new SceneObject("box") { new Body(), new Box(1, 1), box }, new Vector2(0, 3));
        world.Play(2);
        Assert.Equal(0.5f, thing.Position.Y, 0.03f);
        var met = Assert.Single(box.Begun);
        Assert.Equal(1, met.Normal.Y, 0.001f);
        Assert.Equal(7, met.RelativeVelocity.Y, 0.3f);
        Assert.Equal(0, met.Point.Y, 0.1f);
        Assert.Equal(-1, Assert.Single(ground.Begun).Normal.Y, 0.001f);
        Assert.True(box.Stays > 50);
        Assert.Empty(box.Ended);
    }

    [Fact]
    public void A_thrown_body_arrives_and_has_its_old_speed_back()
    {
        var body = Free(out var thing);
        body.Velocity = new Vector2(1, 2);
        body.MoveTo(new Vector2(3, 1));
        body.Push(new Vector2(50, 0));
        world.Frame(0.02f);
        Assert.Equal(3, thing.Position.X, 0.001f);
        Assert.Equal(1, thing.Position.Y, 0.001f);
        Assert.Equal(2, body.Velocity.X, 0.001f);
        Assert.Equal(2, body.Velocity.Y, 0.001f);
    }

    private Body Free(out SceneObject thing)
    {
        var body = new Body();
        thing = world.Spawn(new SceneObject("thing") { body, new Box(1, 1) });
        return body;
    }

    private sealed class Hearer : Component
    {
        public readonly List<Contact> Begun = [];
        public readonly List<Contact> Ended = [];
        public int Stays;

        protected internal override void OnContactBegin(in Contact contact) => Begun.Add(contact);

        protected internal override void OnContactStay(in Contact contact) => Stays++;

        protected internal override void OnContactEnd(in Contact contact) => Ended.Add(contact);
    }
}
