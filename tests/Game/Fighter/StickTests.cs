using Brivo.Fighter;

namespace Brivo.Tests.Game.Fighter;

public sealed class StickTests : IDisposable
{
    private readonly World world = BrivoGame.Create();
    private readonly Joystick left;

    public StickTests()
    {
        world.Spawn(Sticks.Build());
        left = world.Find<LeftJoystick>(withInactive: true)!;
        left.Object.Active = true;
        world.Frame(0.02f);
    }

    private Placement Ring => Place.On(left.Object);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(0.2f, 0.1f, 0.2f, 0.1f)]
    [InlineData(1, 0, 0.25f, 0)]
    [InlineData(-0.6f, 0.8f, -0.15f, 0.2f)]
    public void A_finger_pushes_it_up_to_a_quarter(float x, float y, float inputX, float inputY)
    {
        Touch(Ring.Centre + new Vector2(x, y) * 0.998f * Ring.Size / 2);
        Assert.True(left.IsTouching);
        Assert.InRange(Vector2.Distance(new Vector2(inputX, inputY), left.GetInputDirection()), 0, 0.002f);

        world.Input.Lift(1);
        world.Frame(0.02f);
        world.Frame(0.02f);
        Assert.False(left.IsTouching);
        Assert.Equal(Vector2.Zero, left.GetInputDirection());
    }

    [Fact]
    public void It_follows_the_finger_and_stays_in_its_half()
    {
        Touch(Ring.Centre);
        for (var x = 100; x <= 1200; x += 100)
        {
            world.Input.Slide(1, new Vector2(x, 120));
            world.Frame(0.02f);
        }
        Assert.Equal(640, (Ring.Origin + Ring.Size).X, 1);
        Assert.Equal(Joystick.Full, left.GetInputDirection().X, 3);
    }

    private void Touch(Vector2 at)
    {
        world.Input.PutDown(1, at);
        world.Frame(0.02f);
    }
}
