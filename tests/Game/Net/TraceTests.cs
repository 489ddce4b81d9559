using Brivo.Net;

namespace Brivo.Tests.Game.Net;

public sealed class TraceTests : IDisposable
{
    private static readonly Vector2 Exit = new(30, 0);

    private readonly World world = new();
    private readonly Body body = new() { Kind = BodyKind.Kinematic };
    private readonly Trace trace;

    public TraceTests()
    {
        world.Spawn(new SceneObject("Fighter") { body });
        trace = new(body, pace: 1, lead: 12);
        Stand(10);
    }

    [Fact]
    public void Whoever_runs_or_is_seen_again_after_a_stall_is_believed()
    {
        for (var step = 0; step < 100; step++)
            Go(0.9f);
        Stand(20);
        Go(12);
        Assert.Equal(0, trace.StepsOutOfNowhere);
    }

    [Theory]
    [InlineData(30, 1)]
    [InlineData(4.9f, 10)]
    [InlineData(2, 50)]
    public void Whoever_gets_further_than_anybody_can_is_out_of_nowhere_until_he_is_pardoned(float way, int steps)
    {
        for (var step = 0; step < steps; step++)
            Go(way);
        Assert.NotEqual(0, trace.StepsOutOfNowhere);
        trace.Pardon();
        Assert.Equal(0, trace.StepsOutOfNowhere);
    }

    /// <summary>The line may have lost the first word of it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_portal_explains_one_leap_to_its_exit(bool isToldBefore)
    {
        if (isToldBefore)
            trace.Expect(Exit);
        Go(Exit.X);
        if (!isToldBefore)
            trace.Expect(Exit);
        Assert.Equal(0, trace.StepsOutOfNowhere);

        Go(-Exit.X);
        Go(Exit.X);
        Assert.NotEqual(0, trace.StepsOutOfNowhere);
    }

    /// <summary>What he fired right before he went through a portal is told a little sooner than that.</summary>
    [Fact]
    public void Whoever_has_leapt_was_only_where_he_came_from_until_a_portal_explains_it()
    {
        Go(Exit.X);
        Assert.Equal(0, trace.ApartOfLate(Vector2.Zero));
        Assert.Equal(Exit.X, trace.ApartOfLate(Exit));
        trace.Expect(Exit);
        Assert.Equal(0, trace.ApartOfLate(Exit));

        Stand(20);
        Go(-Exit.X);
        Go(Exit.X);
        Assert.Equal(Exit.X, trace.ApartOfLate(Vector2.Zero));
    }

    [Fact]
    public void A_portal_explains_nothing_that_comes_much_later()
    {
        trace.Expect(Exit);
        Stand(60);
        Go(Exit.X);
        Assert.NotEqual(0, trace.StepsOutOfNowhere);
    }

    public void Dispose() => world.Dispose();

    private void Stand(int steps)
    {
        for (; steps > 0; steps--)
            Go(0);
    }

    private void Go(float way)
    {
        body.Position += new Vector2(way, 0);
        world.Frame(0.02f);
        trace.Add();
    }
}
