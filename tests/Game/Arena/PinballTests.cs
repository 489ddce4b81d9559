using Brivo.Arena;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class PinballTests
{
    private readonly World world = BrivoGame.Create();

    [Theory]
    [InlineData(-5, 9, 20)]
    [InlineData(21.7f, 11, 29)]
    public void Flippers_and_plungers_throw_up_who_comes_upon_them_and_are_ready_again(float x, float least, float most)
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var table = world.Spawn(Arenas.Find(31)!.Build());
        world.Play(0.5f);
        var pieces = table
            .GetAllBelow<Flipper>()
            .Select(flipper => flipper.Object)
            .Concat(table.GetAllBelow<Plunger>().Select(plunger => plunger.Object))
            .ToList();
        var places = pieces.ConvertAll(piece => (piece.Position.Y, piece.Rotation));
        var health = world.Fighter(new Vector2(x, 5));
        var highest = health.Chest.HighestIn(3);
        Assert.InRange(highest, least, most);
        health.Object.Destroy();
        table.GetBelow<SteelBall>()!.Object.Destroy();
        world.Play(7);
        Assert.All(
            pieces.Zip(places),
            pair =>
            {
                Assert.Equal(pair.Second.Y, pair.First.Position.Y, 0.15f);
                Assert.Equal(pair.Second.Rotation, pair.First.Rotation, 0.5f);
            }
        );
    }

    [Fact]
    public void A_ball_in_the_drain_is_served_again()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var ball = world.Spawn(Arenas.Find(31)!.Build()).GetBelow<SteelBall>()!.Object;
        ball.Position = new(0, -4);
        world.Play(1);
        Assert.InRange(ball.Position.Y, -8, -1);
        world.Play(0.8f);
        Assert.InRange(ball.Position.Y, 17, 24);
    }

    [Fact]
    public void The_ball_does_not_stay_on_the_top_bumper()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var ball = world.Spawn(Arenas.Find(31)!.Build()).GetBelow<SteelBall>()!.Object;
        ball.Position = new(0.4f, 23);
        var lowest = ball.Position.Y;
        for (var time = 0f; time < 8; time += 0.1f)
        {
            world.Play(0.1f);
            lowest = Math.Min(lowest, ball.Position.Y);
        }
        Assert.InRange(lowest, -8, 10);
    }
}
