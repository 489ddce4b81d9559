using Brivo.Arena;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class MoonPondTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_leaf_sinks_under_its_guest_until_the_water_throws_him_back_unhurt()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var pond = world.Spawn(Arenas.Find(0)!.Build());
        var leaf = pond.GetAllBelow<LilyPad>()[0].Object;
        var height = leaf.Position.Y;
        var health = world.Fighter(leaf.Position + new Vector2(0, 2.8f));
        var (lowest, highest) = (height, 0f);
        for (var time = 0f; time < 8; time += 0.02f)
        {
            world.Frame(0.02f);
            lowest = Math.Min(lowest, leaf.Position.Y);
            highest = Math.Max(highest, health.Chest.Position.Y);
        }
        Assert.InRange(height - lowest, 0.8f, 1.7f);
        Assert.InRange(highest, 5, 24);
        Assert.Equal(1, health.Amount);
        health.Object.Destroy();
        world.Play(3);
        Assert.Equal(height, leaf.Position.Y, 0.2f);
    }
}
