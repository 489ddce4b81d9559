using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class OrbitTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void Without_gravity_everybody_floats_and_with_it_he_stands_again()
    {
        using var visit = world.Enter();
        world.Spawn(Ground.Block(GroundMaterial.Grass, 0, 0, 60));
        world.Spawn(
            new SceneObject("gravity")
            {
                new GravityDrive { Cargo = [], Lamps = [] },
            }
        );
        var health = world.Fighter(new Vector2(0, FighterTemplate.HipHeight));
        world.Play(8.4f);
        var stands = health.Chest.Position.Y;
        world.Play(4);
        Assert.InRange(health.Chest.Position.Y, stands + 2, stands + 14);
        world.Play(4);
        Assert.Equal(stands, health.Chest.Position.Y, 0.8f);
    }
}
