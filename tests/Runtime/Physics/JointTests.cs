namespace Brivo.Tests.Runtime;

public class JointTests
{
    private readonly World world = new();
    private readonly Body arm = new() { Mass = 4 };
    private readonly Body hand = new() { AngularDrag = 0 };
    private readonly Hinge elbow;

    /// <summary>A hand hangs from the end of an arm, both upright: arm at (0, 0), elbow at (0, −0.5), hand at (0, −1).</summary>
    public JointTests()
    {
        world.Physics.Gravity = Vector2.Zero;
        elbow = new Hinge { Other = arm, Anchor = new Vector2(0, 0.5f) };
        world.Spawn(new SceneObject("arm") { arm, new Box(0.3f, 1) });
        world.Spawn(new SceneObject("hand") { hand, new Box(0.3f, 1), elbow }, new Vector2(0, -1));
    }

    private float Gap => Vector2.Distance(hand.Object.ToWorld(elbow.Anchor), arm.Object.ToWorld(new Vector2(0, -0.5f)));

    [Fact]
    public void The_angle_of_a_hinge_is_the_other_body_against_its_own_and_the_pose_when_joined()
    {
        hand.Rotation = -30;
        Assert.Equal(30, elbow.Angle, 0.01f);
        (elbow.Enabled, elbow.Enabled) = (false, true);
        Assert.Equal(0, elbow.Angle, 0.01f);
        Assert.Equal(30, elbow.Reference!.Value, 0.01f);
        elbow.Reference = 10;
        Assert.Equal(20, elbow.Angle, 0.01f);
    }

    [Theory]
    [InlineData(-20, 45, 100, 20)]
    [InlineData(-20, 45, -100, -45)]
    [InlineData(45, -20, 100, 20)]
    [InlineData(30, 30, 0, -30)]
    [InlineData(0, 0, 100, 0)]
    public void A_hinge_turns_only_within_its_limits_also_when_they_are_equal(float min, float max, float push, float expected)
    {
        arm.Hold(this, Holds.All);
        elbow.Limit(min, max);
        for (var i = 0; i < 100; i++)
        {
            hand.Twist(push / 10);
            world.Frame(0.02f);
        }
        Assert.Equal(expected, hand.Rotation, 2.5f);
    }

    [Theory]
    [InlineData(360)]
    [InlineData(-1080)]
    public void Whole_turns_never_count_for_the_limits(float turns)
    {
        elbow.Limit(-20, 20);
        arm.Rotation = turns;
        world.Play(0.1f);
        Assert.Equal(turns, arm.Rotation, 0.1f);
        Assert.Equal(0, hand.Rotation, 0.1f);
        Assert.Equal(0, elbow.Angle, 0.1f);
    }

    [Fact]
    public void A_motor_turns_the_other_body_as_fast_as_told_and_as_its_torque_allows()
    {
        hand.Hold(this, Holds.All);
        (elbow.Motor, elbow.MotorSpeed) = (true, 90);
        world.Play(1);
        Assert.Equal(90, arm.Rotation, 2f);
        elbow.MotorTorque = 0;
        arm.AngularDrag = 20;
        world.Play(1);
        Assert.Equal(0, arm.AngularVelocity, 1f);
    }

    [Theory]
    [InlineData(9, 3, 170)]
    [InlineData(-30, 0, 0)]
    [InlineData(2, 1, 90)]
    public void Switched_on_with_the_bodies_far_apart_it_pulls_them_together_without_flinging_them(float x, float y, float rotation)
    {
        elbow.OtherAnchor = new Vector2(0, -0.5f);
        elbow.Enabled = false;
        hand.Position = new Vector2(x, y);
        hand.Rotation = rotation;
        world.Play(0.1f);
        elbow.Enabled = true;
        for (var i = 0; i < 50; i++)
        {
            world.Frame(0.02f);
            Assert.InRange(Gap, 0, 0.05f);
            Assert.InRange(hand.Velocity.Length() + arm.Velocity.Length(), 0, 1);
            Assert.InRange(hand.Rotation, rotation - 20, rotation + 20);
        }
        Assert.InRange(arm.Position.Length(), 0, new Vector2(x, y).Length() / 4);
    }

    [Fact]
    public void It_can_be_anchored_anew_and_joined_to_another_body_in_play()
    {
        elbow.Anchor = new Vector2(0, -0.5f);
        elbow.OtherAnchor = new Vector2(0, 0.5f);
        world.Frame(0.02f);
        Assert.Equal(1, hand.Position.Y - arm.Position.Y, 0.01f);
        var other = new Body();
        world.Spawn(new SceneObject("other") { other, new Box(1, 1) }, new Vector2(0, 5));
        var reach = Vector2.Distance(other.Position, hand.Object.ToWorld(elbow.Anchor));
        elbow.OtherAnchor = null;
        elbow.Other = other;
        other.Velocity = new Vector2(2, 0);
        world.Play(1);
        Assert.Equal(0, arm.Velocity.Length(), 0.1f);
        Assert.Equal(reach, Vector2.Distance(other.Position, hand.Object.ToWorld(elbow.Anchor)), 0.02f);
        elbow.Other = null;
        hand.Velocity = new Vector2(50, 0);
        var pin = hand.Object.ToWorld(elbow.Anchor);
        world.Play(1);
        Assert.Equal(0, Vector2.Distance(pin, hand.Object.ToWorld(elbow.Anchor)), 0.1f);
    }

    [Fact]
    public void A_pin_holds_the_body_on_which_it_sits_and_waits_for_the_one_that_it_joins()
    {
        var (cart, engine) = (new Body(), new Body());
        var pin = new SceneObject("pin") { new Hinge { Other = engine } };
        arm.Object.Add(pin);
        world.Spawn(new SceneObject("cart") { cart, new Circle(0.2f) }, new Vector2(22, 0));
        pin.SetParent(cart.Object);
        world.Spawn(new SceneObject("engine") { engine, new Circle(0.2f) }, new Vector2(24, 0));
        engine.Velocity = new Vector2(4, 0);
        world.Play(1);
        Assert.Equal(Vector2.Zero, arm.Position);
        Assert.Equal(2, engine.Position.X - cart.Position.X, 0.01f);
        pin.SetParent(arm.Object);
        arm.Hold(this, Holds.All);
        world.Play(0.5f);
        Assert.Equal(2, cart.Velocity.X, 0.1f);
        Assert.Equal(0, engine.Velocity.X, 0.1f);
    }

    [Fact]
    public void Joined_bodies_pass_through_each_other_until_they_part()
    {
        hand.Object.Get<Box>()!.Size = new Vector2(0.3f, 1.5f);
        var hearer = hand.Object.With(new Hearer());
        world.Play(0.1f);
        Assert.Empty(hearer.Told);
        elbow.Enabled = false;
        world.Play(0.1f);
        Assert.Equal("begin", hearer.Told[0]);
    }

    [Fact]
    public void When_the_other_body_is_gone_the_joint_lets_go()
    {
        arm.Object.Destroy();
        world.Frame(0.02f);
        hand.Velocity = new Vector2(3, 0);
        world.Play(1);
        Assert.Equal(3, hand.Position.X, 0.01f);
        hand.Object.Destroy();
        world.Frame(0.02f);
    }

    [Fact]
    public void A_weld_makes_two_bodies_one()
    {
        elbow.Enabled = false;
        hand.Object.Add(new Weld { Other = arm, Anchor = new Vector2(0, 0.5f) });
        hand.Kick(new Vector2(5, 0));
        world.Play(1);
        Assert.Equal(arm.Rotation, hand.Rotation, 1f);
        Assert.True(Math.Abs(arm.Rotation) > 20);
        Assert.Equal(1, Vector2.Distance(arm.Position, hand.Position), 0.02f);
    }

    [Theory]
    [InlineData(false, null, 1)]
    [InlineData(false, 3f, 3)]
    [InlineData(true, 3f, 2)]
    public void A_rod_keeps_its_length_and_a_rope_only_its_reach(bool slack, float? length, float expected)
    {
        elbow.Enabled = false;
        var rod = hand.Object.With(
            new Rod
            {
                Other = arm,
                Length = length,
                Slack = slack,
            }
        );
        arm.Hold(this, Holds.All);
        for (var i = 0; i < 100; i++)
        {
            if (slack && i == 0)
                hand.MoveTo(new Vector2(0, -2));
            world.Frame(0.02f);
        }
        Assert.Equal(expected, Vector2.Distance(arm.Position, hand.Position), 0.05f);
        hand.Velocity = new Vector2(0, -20);
        world.Play(1);
        Assert.InRange(Vector2.Distance(arm.Position, hand.Position), 0, (length ?? 1) + 0.05f);
        rod.Length = 0.7f;
        world.Play(1);
        Assert.InRange(Vector2.Distance(arm.Position, hand.Position), 0, 0.75f);
        hand.Position = arm.Position;
        world.Play(1);
        Assert.InRange(Vector2.Distance(arm.Position, hand.Position), 0, 0.75f);
    }
}
