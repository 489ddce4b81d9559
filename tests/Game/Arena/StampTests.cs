using Brivo.Arena;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class StampTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_falling_rock_harms_whom_it_catches_once_and_lets_him_out()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        world.Spawn(Arenas.Find(4)!.Build());
        var health = world.Fighter(new Vector2(1.5f, 2.2f));
        world.Play(1.9f);
        Assert.Equal(1, health.Amount);
        world.Play(1.7f);
        Assert.Equal(0.8f, health.Amount, 0.001f);
        world.Play(0.6f);
        Assert.NotInRange(health.Chest.Position.X, -3, 3);
    }
}
