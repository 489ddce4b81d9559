using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class BeltTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_belt_carries_things_along_in_its_place_until_it_turns()
    {
        using var visit = world.Enter();
        var belt = world.Spawn(Belt.Build(0, 0, width: 40, speed: 4)).Need<Belt>();
        var box = world.Spawn(
            new SceneObject("box", Layer.Loose, new(0, 0.6f))
            {
                new Body(),
                new Box(1, 1) { Friction = 0.7f },
            }
        );
        world.Play(3);
        Assert.InRange(box.Position.X, 9, 12.5f);
        Assert.Equal(0, belt.Object.Position.X, 0.1f);
        var there = box.Position.X;
        belt.Speed = -4;
        world.Play(3);
        Assert.InRange(box.Position.X, there - 12.5f, there - 8);
    }
}
