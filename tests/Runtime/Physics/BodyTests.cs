namespace Brivo.Tests.Runtime;

public class BodyTests
{
    private readonly World world = new();
    private readonly Body body = new() { AngularDrag = 0 };
    private readonly SceneObject thing;

    public BodyTests()
    {
        world.Physics.Gravity = Vector2.Zero;
        thing = world.Spawn(new SceneObject("thing") { body, new Box(1, 1) });
    }

    [Theory]
    [InlineData(0, 0, 3, 1)]
    [InlineData(0, 500, -2, 0.5f)]
    [InlineData(0, 0, 30, 40)]
    public void A_moved_body_arrives_and_has_its_old_speed_back(float rotation, float spin, float x, float y)
    {
        world.Physics.Gravity = new Vector2(0, -10);
        (body.Drag, body.Rotation, body.AngularVelocity, body.Velocity) = (5, rotation, spin, new Vector2(1, 2));
        body.MoveTo(new Vector2(-9, -9));
        body.MoveTo(new Vector2(x, y));
        body.Push(new Vector2(50, 0));
        world.Frame(0.02f);
        AssertNear(new Vector2(x, y), thing.Position);
        AssertNear(new Vector2(2, 2), body.Velocity);
        world.Frame(0.02f);
        Assert.True(body.Velocity.Y < 1.9f);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(30)]
    public void A_led_body_arrives_however_far_it_is_moved(float x)
    {
        body.Kind = BodyKind.Kinematic;
        body.MoveTo(new Vector2(x, 0));
        world.Frame(0.02f);
        world.Frame(0.02f);
        AssertNear(new Vector2(x, 0), thing.Position);
    }

    [Theory]
    [InlineData(0, 90, 90)]
    [InlineData(170, -170, 190)]
    [InlineData(725, 10, 730)]
    [InlineData(0, 179, 179)]
    public void A_turned_body_takes_the_short_way_while_it_falls_as_before(float from, float to, float expected)
    {
        world.Physics.Gravity = new Vector2(0, -10);
        (body.Rotation, body.AngularVelocity) = (from, 30);
        body.TurnTo(to);
        world.Frame(0.02f);
        Assert.Equal(expected, body.Rotation, 0.01f);
        Assert.Equal(30, body.AngularVelocity, 0.01f);
        Assert.Equal(-0.2f, body.Velocity.Y, 0.001f);
    }

    /// <summary>A shot that a sword strikes as it ends would leave far too fast the next time.</summary>
    [Fact]
    public void Who_comes_back_into_play_is_not_pushed_by_what_struck_him_as_he_left()
    {
        thing.Active = false;
        body.Push(new(5000, 0));
        body.Twist(5000);
        thing.Active = true;
        world.Frame(0.02f);
        Assert.Equal((Vector2.Zero, 0), (body.Velocity, body.AngularVelocity));
    }

    [Fact]
    public void A_body_moved_into_a_wall_stops_there()
    {
        world.Spawn(new SceneObject("wall") { new Box(1, 10) }, new Vector2(2, 0));
        for (var i = 0; i < 10; i++)
        {
            body.MoveTo(new Vector2(3.5f, 0));
            world.Frame(0.02f);
        }
        Assert.Equal(1, thing.Position.X, 0.05f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(1000)]
    public void Drag_slows_a_push_but_never_reverses_or_freezes_it(float drag)
    {
        body.Drag = drag;
        for (var i = 0; i < 500; i++)
        {
            body.Push(new Vector2(100, 0));
            world.Frame(0.02f);
        }
        var expected = drag == 0 ? 1000 * 0.2f : 100 / drag;
        Assert.Equal(Math.Min(expected, 200), body.Velocity.X, expected * 0.02f);
    }

    [Fact]
    public void Impulses_act_at_once_and_forces_for_one_step()
    {
        world.Frame(0.02f);
        (body.Mass, body.Rotation) = (2, 90);
        body.KickOwn(new Vector2(4, 0));
        AssertNear(new Vector2(0, 2), body.Velocity);
        body.PushOwn(new Vector2(0, -100));
        AssertNear(new Vector2(0, 2), body.Velocity);
        world.Play(0.1f);
        AssertNear(new Vector2(1, 2), body.Velocity);
        body.TwistKick(0.5f);
        Assert.Equal(MathHelper.ToDegrees(0.5f / (2 * (1 + 1) / 12f)), body.AngularVelocity, 0.1f);
    }

    [Fact]
    public void Resizing_a_collider_changes_how_a_body_turns_but_not_its_weight()
    {
        thing.Need<Box>().Size = new Vector2(2, 2);
        world.Frame(0.02f);
        body.Kick(new Vector2(3, 0));
        body.TwistKick(1);
        Assert.Equal(3, body.Velocity.X, 0.001f);
        Assert.Equal(MathHelper.ToDegrees(12 / 8f), body.AngularVelocity, 0.1f);
        thing.Need<Box>().Size = Vector2.Zero;
        world.Frame(0.02f);
        Assert.Null(world.Physics.Point(thing.Position));
        Assert.Equal(1, body.Mass);
        thing.Need<Box>().Size = Vector2.One;
        Assert.NotNull(world.Physics.Point(thing.Position));
    }

    [Theory]
    [InlineData(Holds.All, false, false, false)]
    [InlineData(Holds.Position, false, false, true)]
    [InlineData(Holds.Rotation, true, true, false)]
    [InlineData(Holds.X, false, true, true)]
    [InlineData(Holds.Y, true, false, true)]
    public void A_held_body_gives_way_only_where_it_is_free(Holds held, bool x, bool y, bool turns)
    {
        body.Hold(this, held);
        for (var i = 0; i < 20; i++)
        {
            body.Push(new Vector2(10, 10));
            body.Twist(10);
            world.Frame(0.02f);
        }
        Assert.Equal((x, y, turns), (thing.Position.X > 0.1f, thing.Position.Y > 0.1f, thing.Rotation > 1));
    }

    [Fact]
    public void Every_cause_lifts_its_own_hold()
    {
        body.Hold("ice", Holds.All);
        body.Hold("net", Holds.Rotation);
        body.LetGo("ice");
        Assert.Equal(Holds.Rotation, body.Held);
        body.Hold("ice", Holds.X);
        Assert.Equal(Holds.Rotation | Holds.X, body.Held);
        body.LetGo("ice");
        body.LetGo("net");
        body.Velocity = new Vector2(5, 0);
        world.Play(0.1f);
        Assert.Equal(0.5f, thing.Position.X, 0.001f);
    }

    [Fact]
    public void Gravity_can_change_in_play_and_each_body_has_its_share()
    {
        var balloon = new Body { Gravity = -0.5f };
        world.Spawn(new SceneObject("balloon") { balloon, new Circle(0.5f) }, new Vector2(5, 0));
        world.Play(0.5f);
        world.Physics.Gravity = new Vector2(0, -20);
        world.Play(0.5f);
        Assert.Equal(-10, body.Velocity.Y, 0.01f);
        Assert.Equal(5, balloon.Velocity.Y, 0.01f);
    }

    [Fact]
    public void Under_a_moving_parent_a_body_stays_in_the_world_but_its_size_and_switch_follow()
    {
        var child = new Body();
        var parent = world.Spawn(
            new SceneObject("parent")
            {
                new SceneObject("child") { child, new Box(1, 1) },
            },
            new Vector2(10, 0)
        );
        parent.Position = new Vector2(20, 0);
        parent.LocalScale = new Vector2(3);
        world.Frame(0.02f);
        AssertNear(new Vector2(10, 0), child.Position);
        Assert.NotNull(world.Physics.Point(new Vector2(11.4f, 0)));
        child.Object.LocalPosition = new Vector2(-1, 2);
        AssertNear(new Vector2(17, 6), child.Position);
        parent.Active = false;
        Assert.Null(world.Physics.Point(new Vector2(17, 6)));
    }

    [Fact]
    public void What_grows_and_shrinks_keeps_touching_and_leaves_no_garbage()
    {
        var (ball, ice, hearer) = (new SceneObject("ball"), new SceneObject("ice"), new Hearer());
        ball.Add(new Body());
        ball.Add(new Circle(0.5f));
        ball.Add(hearer);
        ice.Add(new Box(4, 1));
        world.Physics.Gravity = new Vector2(0, -9.81f);
        world.Spawn(ice, new Vector2(50, -0.5f));
        world.Spawn(ball, new Vector2(50, 0.5f));
        world.Play(0.5f);
        var size = 1f;
        var garbageAtRest = Garbage(() => world.Frame(0.02f));
        var garbage = Garbage(Grow);
        world.Play(0.5f);
        // Half of the ice is above its middle, and half of the ball below its own.
        Assert.Equal(-0.5f + 0.6f + 0.6f, ball.Position.Y, 0.02f);
        Assert.Equal(garbageAtRest, garbage);
        Assert.Equal((1, 0), (hearer.Contacts.Count, hearer.Count("end")));

        void Grow()
        {
            size += 0.001f;
            (ball.LocalScale, ice.LocalScale) = (new(size), new(1, size));
            world.Frame(0.02f);
        }
    }

    [Fact]
    public void A_shape_that_loses_its_body_belongs_to_the_next_one_above()
    {
        var knob = new SceneObject("knob", at: new Vector2(0, 3)) { new Body(), new Box(1, 1) };
        thing.Add(knob);
        world.Play(0.1f);
        knob.Need<Body>().Destroy();
        world.Frame(0.02f);
        body.Velocity = new Vector2(10, 0);
        world.Play(0.1f);
        Assert.Same(body, world.Physics.Point(new Vector2(1, 3))?.Body);
        AssertNear(new Vector2(1, 1.5f), body.Centre);
    }

    [Fact]
    public void Out_of_the_simulation_a_body_follows_its_parent_and_nothing_touches_it()
    {
        var shell = new Body { Simulated = false, Velocity = new Vector2(9, 9) };
        var part = new SceneObject("shell") { shell, new Box(1, 1) };
        var parent = world.Spawn(new SceneObject("gun") { part }, new Vector2(10, 0));
        parent.Position = new Vector2(20, 0);
        world.Frame(0.02f);
        AssertNear(new Vector2(20, 0), part.Position);
        Assert.Null(world.Physics.Point(part.Position));
        shell.Simulated = true;
        shell.Velocity = new Vector2(0, 10);
        world.Play(0.1f);
        AssertNear(new Vector2(20, 1), part.Position);
        Assert.NotNull(world.Physics.Point(part.Position));
    }

    [Fact]
    public void Switched_off_and_on_a_body_starts_at_rest_where_it_is()
    {
        body.Velocity = new Vector2(10, 0);
        body.AngularVelocity = 100;
        world.Play(0.1f);
        (thing.Active, thing.Active) = (false, true);
        world.Play(0.1f);
        AssertNear(new Vector2(1, 0), thing.Position);
        Assert.Equal(Vector2.Zero, body.Velocity);
        Assert.Equal(0, body.AngularVelocity);
    }

    [Fact]
    public void A_kinematic_platform_keeps_its_course_and_carries_what_stands_on_it()
    {
        world.Physics.Gravity = new Vector2(0, -10);
        var platform = new Body { Kind = BodyKind.Kinematic, Velocity = new Vector2(2, 0) };
        world.Spawn(
            new SceneObject("rail")
            {
                new SceneObject("platform") { platform, new Box(6, 1) },
            },
            new Vector2(0, -1.05f),
            0
        );
        world.Play(2);
        AssertNear(new Vector2(4, -1.05f), platform.Position);
        Assert.Equal(2, body.Velocity.X, 0.05f);
        body.Kind = BodyKind.Kinematic;
        platform.Kind = BodyKind.Dynamic;
        body.Velocity = Vector2.Zero;
        world.Play(0.5f);
        Assert.Equal(0, body.Velocity.Y, 0.001f);
        Assert.True(platform.Position.Y < -2);
    }

    [Fact]
    public void A_kinematic_hand_turns_around_its_own_place_also_while_it_travels()
    {
        var hand = new Body { Kind = BodyKind.Kinematic, Velocity = new Vector2(1, 0) };
        world.Spawn(
            new SceneObject("hand")
            {
                hand,
                new Box(6, 1) { At = new(3, 0) },
            },
            new Vector2(0, 20),
            0
        );
        for (var step = 1; step <= 50; step++)
        {
            hand.TurnTo(step * 3);
            world.Frame(0.02f);
        }
        AssertNear(new Vector2(1, 20), hand.Position);
        Assert.Equal(150, hand.Rotation, 0.01f);
    }

    [Fact]
    public void A_kinematic_shield_hangs_on_the_falling_fighter_that_carries_it()
    {
        var shield = new Body { Kind = BodyKind.Kinematic };
        thing.Add(new SceneObject("shield") { LocalPosition = new Vector2(2, 0) });
        thing.Children[0].Add(shield);
        thing.Children[0].Add(new Circle(0.5f));
        body.Velocity = new Vector2(0, -10);
        world.Play(1);
        AssertNear(new Vector2(2, -10), shield.Position);
        Assert.NotNull(world.Physics.Point(new Vector2(2.4f, -10)));
    }

    [Theory]
    [InlineData("push")]
    [InlineData("speed")]
    [InlineData("move")]
    [InlineData("turn")]
    [InlineData("place")]
    public void What_is_no_number_stops_a_body_but_not_the_match(string way)
    {
        Action act = way switch
        {
            "push" => () => body.Push(new Vector2(0, float.NaN)),
            "speed" => () => body.Velocity = Vector2.Normalize(Vector2.Zero),
            "move" => () => body.MoveTo(new Vector2(float.PositiveInfinity, 0)),
            "turn" => () => body.TurnTo(float.NaN),
            _ => () => body.Position = new Vector2(float.NaN, 0),
        };
        act();
        world.Play(0.1f);
        body.Velocity = new Vector2(10, 0);
        world.Play(0.1f);
        AssertNear(new Vector2(1, 0), body.Position);
    }

    [Fact]
    public void From_step_to_step_only_the_solver_makes_garbage()
    {
        var wheel = new Body { Gravity = 2 };
        world.Spawn(new SceneObject("wheel") { wheel, new Circle(1), new Hearer() }, new Vector2(5, 0));
        void Frame()
        {
            body.MoveTo(body.Position + Vector2.One);
            wheel.TurnTo(90);
            wheel.Push(Vector2.One);
            world.Frame(0.02f);
        }
        void Bare()
        {
            world.Physics.Solver.Step(0.01f);
            world.Physics.Solver.Step(0.01f);
        }
        Assert.Equal(Garbage(Bare), Garbage(Frame));
    }

    [Fact]
    public void Nothing_is_left_of_what_is_destroyed()
    {
        var other = new Body();
        world.Spawn(
            new SceneObject("other")
            {
                other,
                new Box(1, 1),
                new Hinge { Other = body },
                new SceneObject("part") { new Circle(1) },
            }
        );
        world.Spawn(new SceneObject("ground") { new Box(9, 1) });
        world.Play(0.1f);
        world.Scenes.Add(1, "empty", () => []);
        world.Scenes.Load(1);
        world.Play(0.1f);
        Assert.Equal(
            (1, 0, 0, 0),
            (
                world.Physics.Solver.BodyList.Count,
                world.Physics.Solver.JointList.Count,
                world.Physics.Solver.ContactCount,
                world.Physics.Solver.ProxyCount
            )
        );
    }

    /// <summary>Of most steps: while the compiler still improves the code, a few make more.</summary>
    private static long Garbage(Action step)
    {
        var steps = new long[200];
        foreach (ref var bytes in steps.AsSpan())
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            step();
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return steps.Order().ElementAt(steps.Length / 2);
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.01f, $"expected {expected}, was {actual}");
}
