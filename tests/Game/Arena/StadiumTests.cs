using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class StadiumTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_ball_in_the_goal_counts_once_and_comes_back_to_the_middle()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var stadium = world.Spawn(Arenas.Find(18)!.Build());
        var ball = stadium.GetBelow<StadiumBall>()!.Object;
        world.Play(2);
        (ball.Position, ball.Need<Body>().Velocity) = (new(15, 2), new(20, 0));
        world.Play(0.6f);
        Assert.Equal("1 : 0", stadium.GetBelow<Scoreboard>()!.Figures.Text);
        world.Play(4);
        Assert.Equal(0, ball.Position.X, 2f);
        Assert.Equal("1 : 0", stadium.GetBelow<Scoreboard>()!.Figures.Text);
    }
}
