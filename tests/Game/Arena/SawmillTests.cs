using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class SawmillTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void The_keg_hurts_and_throws_everybody_near_once_and_leaves_nothing_in_the_way()
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { FallsOnlyHurt = true };
        world.Spawn(Ground.Block(GroundMaterial.Grass, 0, 0, 80));
        var keg = world.Spawn(Keg.Build(new(0, 1)));
        Health[] near = [Fighter(0, -3), Fighter(1, 3)];
        var far = Fighter(2, 20);
        for (var wait = 0f; wait < 30 && near[0].Amount == 1; wait += 0.02f)
            world.Play(0.02f);
        world.Play(0.1f);
        Assert.All(near, health => Assert.InRange(health.Amount, 0.1f, 0.7f));
        Assert.All(near, health => Assert.True(health.Chest.Velocity.Length() > 8));
        Assert.Equal(1, far.Amount);
        Assert.Empty(world.Physics.InBox(keg.Position, Vector2.One, mask: Layer.Mask(Layer.Loose)));
        world.Play(0.5f);
        Assert.All(near, health => Assert.InRange(health.Amount, 0.1f, 0.7f));
    }

    [Theory]
    [InlineData(-28)]
    [InlineData(-30)]
    public void Nobody_is_held_between_the_bank_and_the_water_wheel(float x)
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        world.Spawn(Arenas.Find(14)!.Build());
        world.Play(4);
        var health = world.Fighter(new Vector2(x, -2.5f));
        var highest = health.Chest.HighestIn(4);
        Assert.InRange(highest, 2.5f, 20);
    }

    private Health Fighter(int slot, float x) => world.Fighter(new(x, FighterTemplate.HipHeight), slot);
}
