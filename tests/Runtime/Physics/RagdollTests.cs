using Brivo.Bench;

namespace Brivo.Tests.Runtime;

public class RagdollTests
{
    private const int Limbs = 1;
    private readonly World world = NewWorld();

    [Theory]
    [InlineData("drop")]
    [InlineData("throw")]
    [InlineData("double")]
    [InlineData("half")]
    [InlineData("double as a whole")]
    [InlineData("freeze")]
    [InlineData("restart")]
    [InlineData("carry")]
    [InlineData("snatch by the head")]
    [InlineData("drag by a hand")]
    public void Whatever_is_done_to_it_it_stays_in_one_piece_and_comes_to_rest(string treatment)
    {
        var doll = world.Spawn(BareRagdoll.Build(Limbs), new Vector2(0, 5));
        var bodies = doll.GetAllBelow<Body>();
        Watch(doll, 0.6f, 12);
        switch (treatment)
        {
            case "throw":
                bodies.ForEach(body => body.Velocity = new Vector2(20, 15));
                bodies[0].AngularVelocity = 2000;
                break;
            case "double" or "half":
                var factor = treatment == "double" ? 2 : 0.5f;
                bodies.ForEach(body => body.Object.LocalScale *= factor);
                Watch(doll, 1, 20);
                bodies.ForEach(body => body.Object.LocalScale /= factor);
                break;
            case "double as a whole":
                doll.LocalScale = new Vector2(2);
                Watch(doll, 1, 20);
                doll.LocalScale = Vector2.One;
                break;
            case "freeze":
                bodies.ForEach(body => body.Hold(this, Holds.All));
                var places = bodies.ConvertAll(body => body.Position);
                Watch(doll, 1, 0);
                Assert.Equal(places, bodies.ConvertAll(body => body.Position));
                bodies.ForEach(body => body.LetGo(this));
                break;
            case "restart":
                (doll.Active, doll.Active) = (false, true);
                break;
            case "carry":
                doll.Carry(new Vector2(-60, 20));
                break;
            case "snatch by the head":
                bodies[2].Position += new Vector2(9, 9);
                break;
            case "drag by a hand":
                for (var i = 0; i < 50; i++)
                {
                    bodies[^1].MoveTo(bodies[^1].Position + new Vector2(0.36f, 0.1f));
                    Watch(doll, 0.02f, 40);
                }
                break;
        }
        Watch(doll, 10, 60);
        Assert.All(bodies, body => Assert.InRange(body.Velocity.Length(), 0, 0.5f));
        Assert.All(bodies, body => Assert.InRange(body.Position.Y, 0, 3));
    }

    [Fact]
    public void The_same_match_goes_the_same_way_step_for_step_also_beside_others()
    {
        var alone = Fight();
        var together = new List<Vector2>[4];
        Parallel.For(0, together.Length, i => together[i] = Fight());
        Assert.All(together, places => Assert.Equal(alone, places));
    }

    private static World NewWorld()
    {
        var world = new World();
        world.Physics.Layers.Set(Limbs, Limbs, false);
        world.Spawn(new SceneObject("ground") { new Box(2000, 1) }, new Vector2(0, -0.5f));
        return world;
    }

    /// <summary>Ragdolls that tumble over each other and a row of boxes: every place of every limb in every step.</summary>
    private static List<Vector2> Fight()
    {
        var world = NewWorld();
        for (var i = 0; i < 5; i++)
            world.Spawn(new SceneObject("box") { new Body(), new Box(1, 1) }, new Vector2(i * 2, 1));
        var bodies = new List<Body>();
        for (var layer = 2; layer < 6; layer++)
        {
            world.Physics.Layers.Set(layer, layer, false);
            bodies.AddRange(world.Spawn(BareRagdoll.Build(layer), new Vector2(layer * 1.5f, layer * 3)).GetAllBelow<Body>());
        }
        var places = new List<Vector2>();
        for (var step = 0; step < 300; step++)
        {
            if (step % 60 == 0)
                bodies[step % bodies.Count].Kick(new Vector2(world.Random.Range(-30f, 30f), 40));
            world.Frame(0.02f);
            places.AddRange(bodies.Select(body => body.Position));
        }
        return places;
    }

    private void Watch(SceneObject doll, float seconds, float fastest)
    {
        var bodies = doll.GetAllBelow<Body>();
        var pins = BareRagdoll
            .Limbs.Where(limb => limb.Carrier != null)
            .Select(limb =>
            {
                var carrier = BareRagdoll.Limbs.Single(other => other.Name == limb.Carrier);
                return (
                    Own: doll.Find(limb.Name)!,
                    Pin: limb.Pin - limb.At,
                    Carrier: doll.Find(carrier.Name)!,
                    CarrierPin: limb.Pin - carrier.At
                );
            })
            .ToArray();
        for (var steps = MathF.Round(seconds / 0.02f); steps > 0; steps--)
        {
            world.Frame(0.02f);
            Assert.InRange(bodies.Max(body => body.Velocity.Length()), 0, fastest);
            Assert.InRange(pins.Max(pin => Vector2.Distance(pin.Own.ToWorld(pin.Pin), pin.Carrier.ToWorld(pin.CarrierPin))), 0, 0.3f);
        }
    }
}
