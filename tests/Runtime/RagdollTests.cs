using Brivo.Bench;

namespace Brivo.Tests.Runtime;

public class RagdollTests
{
    private const int Limbs = 1;
    private readonly World world = new();

    public RagdollTests()
    {
        world.Physics.Layers.Set(Limbs, Limbs, false);
        world.Spawn(new SceneObject("ground") { new Box(200, 1) }, new Vector2(0, -0.5f));
    }

    [Fact]
    public void Dropped_it_comes_to_rest_in_one_piece()
    {
        var doll = world.Spawn(Ragdoll.Build(Limbs), new Vector2(0, 8));
        for (var i = 0; i < 250; i++)
        {
            world.Frame(0.02f);
            AssertWhole(doll);
        }
        Assert.All(doll.GetAllBelow<Body>(), limb => Assert.InRange(limb.Velocity.Length(), 0, 0.3f));
    }

    private static void AssertWhole(SceneObject doll)
    {
        foreach (var limb in Ragdoll.Limbs.Where(limb => limb.Carrier != null))
        {
            var (own, carrier) = (doll.Find(limb.Name)!, doll.Find(limb.Carrier!)!);
            var carrierAt = Ragdoll.Limbs.Single(other => other.Name == limb.Carrier).At;
            Assert.InRange(Vector2.Distance(own.ToWorld(limb.Pin - limb.At), carrier.ToWorld(limb.Pin - carrierAt)), 0, 0.1f);
        }
    }
}
