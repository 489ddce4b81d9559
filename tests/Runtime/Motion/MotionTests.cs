namespace Brivo.Tests.Runtime;

public class MotionTests
{
    private readonly World world = new();
    private readonly SceneObject thing;

    public MotionTests() => thing = world.Spawn(new SceneObject("thing"));

    [Fact]
    public void A_delayed_move_starts_from_where_the_thing_is_by_then()
    {
        var arrived = 0;
        thing.MoveTo(new Vector2(10, 0), 1).Ease(Ease.Linear).After(1).Then(() => arrived++);
        world.Play(0.5f);
        thing.Position = new Vector2(4, 0);
        world.Play(1);
        Assert.Equal(7, thing.Position.X, 0.01f);
        Assert.Equal(0, arrived);
        world.Play(1);
        Assert.Equal(new Vector2(10, 0), thing.Position);
        Assert.Equal(1, arrived);
    }

    [Fact]
    public void The_newer_tween_of_a_property_wins_when_it_begins()
    {
        thing.ScaleYTo(3, 1).Ease(Ease.Linear).Then(() => Assert.Fail("The older one gave way."));
        thing.ScaleXTo(3, 1).Ease(Ease.Linear);
        thing.ScaleYTo(1, 0.5f).Ease(Ease.Linear).After(0.5f);
        world.Play(0.4f);
        Assert.Equal(1.8f, thing.LocalScale.Y, 0.01f);
        world.Play(1);
        Assert.Equal(new Vector2(3, 1), thing.LocalScale);
    }

    [Fact]
    public void A_tween_that_waits_gives_way_to_a_newer_one_that_moves_at_once()
    {
        thing.ScaleTo(1, 0.5f).After(0.1f);
        thing.ScaleTo(0, 0.2f);
        world.Play(1);
        Assert.Equal(Vector2.Zero, thing.LocalScale);
    }

    [Fact]
    public void Steps_chained_by_their_ends_go_round_for_ever()
    {
        void Down() => thing.MoveLocalYTo(-1, 0.1f).Then(Up);
        void Up() => thing.MoveLocalYTo(1, 0.1f).Then(Down);
        Down();
        world.Play(0.1f);
        Assert.Equal(-1, thing.Position.Y);
        world.Play(0.1f);
        Assert.Equal(1, thing.Position.Y);
        world.Play(0.1f);
        Assert.Equal(-1, thing.Position.Y);
    }

    [Fact]
    public void A_wheel_turns_on_without_a_jump_and_a_swing_comes_back()
    {
        thing.TurnTo(360, 1).Ease(Ease.Linear).Loop();
        var swing = world.Spawn(new SceneObject("swing"));
        swing.TurnTo(90, 1).Ease(Ease.Linear).Loop(backAndForth: true);
        world.Play(1.2f);
        Assert.Equal(72, thing.Rotation, 0.1f);
        Assert.Equal(72, swing.Rotation, 0.1f);
    }

    [Fact]
    public void While_the_play_stands_still_only_tweens_in_real_time_go_on()
    {
        thing.MoveTo(Vector2.One, 0.1f);
        thing.ScaleTo(2, 0.1f).InRealTime();
        world.Time.Scale = 0;
        world.Play(0.2f);
        Assert.Equal(Vector2.Zero, thing.Position);
        Assert.Equal(new Vector2(2), thing.LocalScale);
    }

    [Fact]
    public void Tweens_end_with_their_object_and_leave_no_garbage_while_they_run()
    {
        for (var i = 0; i < 10; i++)
            world.Spawn(new SceneObject("other")).MoveTo(Vector2.One, 100).Ease(Ease.InOutBack);
        thing.MoveTo(Vector2.One, 0.1f).Then(() => Assert.Fail("It is gone."));
        thing.Destroy();
        world.Play(0.5f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            world.Tweens.Advance(0.02f, 0.02f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Every_ease_runs_from_0_to_1_and_only_the_back_ones_leave_that_range()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, ease.At(0), 1e-5f);
            Assert.Equal(1, ease.At(1), 1e-5f);
            var (low, high) = (0f, 1f);
            for (var t = 0f; t <= 1; t += 0.01f)
                (low, high) = (Math.Min(low, ease.At(t)), Math.Max(high, ease.At(t)));
            Assert.Equal(ease is Ease.InBack or Ease.OutBack or Ease.InOutBack, low < -0.01f || high > 1.01f);
        }
    }

    [Fact]
    public void A_curve_meets_its_points_and_stays_between_them()
    {
        var curve = new Curve((0, 0), (0.2f, 1), (0.6f, 1), (1, 0.5f));
        Assert.Equal((0, 1, 1, 0.5f, 0.5f), (curve.At(-1), curve.At(0.2f), curve.At(0.4f), curve.At(1), curve.At(2)));
        for (var t = 0f; t < 0.2f; t += 0.01f)
            Assert.InRange(curve.At(t + 0.01f), curve.At(t), 1);
        Assert.Equal(0.25f, new Curve((0, 0), (1, 1)).At(0.25f), 1e-5f);
    }

    [Theory]
    [InlineData(0.02f)]
    [InlineData(0.5f)]
    public void A_soft_approach_arrives_without_swinging_past(float step)
    {
        var (place, velocity, target) = (Vector2.Zero, Vector2.Zero, new Vector2(10, 0));
        for (var time = 0f; time < 3; time += step)
        {
            place = Approach.Towards(place, target, ref velocity, 0.3f, step);
            Assert.InRange(place.X, 0, 10);
        }
        Assert.Equal(10, place.X, 0.01f);
        velocity = new Vector2(5, 0);
        Assert.Equal(place, Approach.Towards(place, Vector2.Zero, ref velocity, 0.3f, 0));
        Assert.Equal(new Vector2(5, 0), velocity);
    }
}
