using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Rehearse;

namespace Brivo.Tests.Game.Fighters;

/// <summary>Whole bodies in the real match scene, steered by sticks as people do.</summary>
public sealed class FighterTests : IDisposable
{
    private Rehearsal play = null!;

    private Fighter Fighter => play.Fighter(0)!;

    private float Tilt => MathF.Abs(MathF.IEEERemainder(Fighter.Chest.Rotation, 360));

    public void Dispose() => play.Dispose();

    [Fact]
    public void For_ten_seconds_it_stands_where_it_stood()
    {
        Begin();
        var place = Fighter.Chest.Position;
        play.Play(
            10,
            () =>
            {
                Assert.InRange(Vector2.Distance(Fighter.Chest.Position, place), 0, 0.25f);
                Assert.InRange(Tilt, 0, 3);
                Assert.True(Fighter.IsGrounded);
            }
        );
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void It_runs_both_ways_leaning_forward(int side)
    {
        Begin();
        play.Push(0, new Vector2(side, 0));
        play.Play(1);
        var start = Fighter.Chest.Position.X;
        play.Play(1.5f, () => Assert.InRange(-side * MathF.IEEERemainder(Fighter.Chest.Rotation, 360), 2, 25));
        Assert.InRange((Fighter.Chest.Position.X - start) * side / 1.5f, 7, 9);
    }

    [Fact]
    public void A_ball_that_rolls_under_its_feet_slings_nobody_off_who_runs()
    {
        Begin();
        play.Push(0, Vector2.UnitX);
        play.Play(0.5f);
        using (play.World.Enter())
            play.World.Spawn(
                new SceneObject("Ball", Layer.Loose, Fighter.AtFeet + new Vector2(-4, 0.72f), tag: Tags.Ground)
                {
                    new Body
                    {
                        Mass = 4,
                        Continuous = true,
                        Velocity = new(21, 0),
                    },
                    new Circle(0.7f),
                }
            );
        play.Play(1.2f, () => Assert.InRange(Fighter.Chest.Velocity.X, 0, 13));
    }

    /// <summary>A touch with the hand is a touch, and no shot.</summary>
    [Fact]
    public void However_long_the_stick_is_pushed_the_hand_is_no_faster_than_the_body()
    {
        Begin();
        play.Push(0, Vector2.UnitX);
        play.Play(3);
        play.Push(0, new Vector2(0.2f, 0.9f));
        play.Play(0.2f);
        Assert.InRange(Fighter.Hand.Velocity.Length(), 0, Fighter.Belly.Velocity.Length() + 3);
    }

    [Fact]
    public void It_turns_at_once_and_never_falls()
    {
        Begin();
        for (var turn = 0; turn < 12; turn++)
        {
            var side = turn % 2 == 0 ? 1 : -1;
            play.Push(0, new Vector2(side, 0));
            play.Play(0.75f, () => Assert.InRange(Tilt, 0, 35));
            Assert.InRange(Fighter.Chest.Velocity.X * side, 2, 10);
        }
    }

    [Theory]
    [InlineData(30)]
    [InlineData(30.4f)]
    public void It_jumps_when_the_stick_was_held_up_for_long_enough(float steps)
    {
        Begin(choices => choices.Rules = new() { JumpTime = steps });
        var ground = Fighter.Chest.Position.Y;
        play.Push(0, Vector2.UnitY);
        play.Play(0.5f);
        play.Push(0, Vector2.Zero);
        play.Play(0.5f);
        Assert.InRange(Fighter.Chest.Position.Y, ground - 1, ground + 0.5f);

        play.Push(0, Vector2.UnitY);
        play.Play(0.7f);
        play.Push(0, Vector2.Zero);
        var top = 0f;
        play.Play(3.5f, () => top = Math.Max(top, Fighter.Chest.Position.Y));
        Assert.InRange(top - ground, 6, 9);
        Assert.InRange(Fighter.Chest.Position.Y, ground - 0.5f, ground + 0.5f);
    }

    [Fact]
    public void From_the_head_of_an_opponent_it_jumps_again()
    {
        Begin();
        var below = play.Fighter(1)!;
        // Somebody who bears everything.
        foreach (var part in below.Health.Parts)
            part.Hold(this, Holds.All);
        Fighter.Object.Carry(below.Head.Position + new Vector2(0, FighterTemplate.HipHeight + 0.7f) - Fighter.Belly.Position);
        Fighter.LeaveGround();
        play.Play(0.4f);
        var height = Fighter.Chest.Position.Y;

        play.Push(0, Vector2.UnitY);
        var top = 0f;
        play.Play(2, () => top = Math.Max(top, Fighter.Chest.Position.Y));

        Assert.InRange(top - height, 4, 10);
    }

    /// <summary>Lifted by him, and taking him along, it would climb into the sky.</summary>
    [Fact]
    public void On_somebody_in_the_air_it_does_not_stand()
    {
        Begin();
        var below = play.Fighter(1)!;
        below.Object.Carry(new(0, 9));
        foreach (var part in below.Health.Parts)
            part.Hold(this, Holds.All);
        Fighter.Object.Carry(below.Head.Position + new Vector2(0, FighterTemplate.HipHeight + 0.7f) - Fighter.Belly.Position);
        Fighter.LeaveGround();
        var height = Fighter.Chest.Position.Y;

        play.Play(1.5f);

        Assert.InRange(Fighter.Chest.Position.Y, 0, height - 1.5f);
    }

    [Fact]
    public void Off_somebody_in_the_air_it_does_not_jump()
    {
        Begin();
        var below = play.Fighter(1)!;
        below.Object.Carry(new(0, 9));
        Fighter.Object.Carry(below.Head.Position + new Vector2(0, FighterTemplate.HipHeight + 0.7f) - Fighter.Belly.Position);
        play.Step();
        Fighter.LeaveGround();
        below.Health.Throw(new(0, 14));
        Fighter.Health.Throw(new(0, 12));
        var (height, top) = (Fighter.Chest.Position.Y, 0f);

        play.Push(0, Vector2.UnitY);
        play.Play(2, () => top = Math.Max(top, Fighter.Chest.Position.Y));

        Assert.InRange(top - height, 0, 14);
    }

    [Fact]
    public void Off_somebody_who_takes_off_under_it_it_does_not_jump()
    {
        Begin();
        var below = play.Fighter(1)!;
        Fighter.Object.Carry(below.Head.Position + new Vector2(0, FighterTemplate.HipHeight + 0.7f) - Fighter.Belly.Position);
        Fighter.LeaveGround();
        play.Play(0.2f);
        var (height, top) = (Fighter.Chest.Position.Y, 0f);

        play.Push(1, Vector2.UnitY);
        play.Play(0.3f);
        play.Push(0, Vector2.UnitY);
        play.Play(2, () => top = Math.Max(top, Fighter.Chest.Position.Y));

        Assert.InRange(top - height, 1, 7);
    }

    [Fact]
    public void Pulled_down_it_dives_and_gets_up_again()
    {
        Begin(static choices => choices.Rules = new() { HasEnergyShield = false });
        // As far as a worn stick goes.
        play.Push(0, 0.7f * new Vector2(0.6f, -0.8f));
        play.Play(0.6f);
        Assert.True(Fighter.IsDiving);
        Assert.InRange(Tilt, 45, 180);

        play.Push(0, Vector2.Zero);
        play.Play(1.5f);
        Assert.InRange(Tilt, 0, 5);
        Assert.InRange(Fighter.Chest.Position.Y, 3, 3.8f);
    }

    [Fact]
    public void Whoever_wins_in_a_dive_stands_up()
    {
        Begin(static choices => choices.Rules = new() { HasEnergyShield = false });
        play.Push(0, -Vector2.UnitY);
        play.Play(1.2f);
        Assert.InRange(Tilt, 45, 180);

        play.SetHealth(1, 0);
        play.Play(4);
        Assert.InRange(Tilt, 0, 5);
        Assert.InRange(Fighter.Chest.Position.Y, 3, 3.8f);
    }

    [Fact]
    public void Knocked_off_balance_it_falls_and_gets_up_again()
    {
        Begin();
        foreach (var balance in Fighter.Balance)
            balance.Disturb(340);
        Fighter.Head.Kick(new Vector2(12, 2));
        Fighter.Chest.Kick(new Vector2(20, 8));
        play.Play(0.6f);
        Assert.InRange(Tilt, 40, 180);
        play.Play(1.5f);
        Assert.InRange(Tilt, 0, 5);
    }

    [Fact]
    public void Each_shield_is_weaker_until_it_has_rested()
    {
        Begin();
        var shield = Fighter.Object.Need<JumpAndShield>().Shield;
        Raise(100, 4.3f);
        Raise(71, 3.1f);
        play.Play(2.1f);
        Raise(100, 4.3f);

        void Raise(int steps, float size)
        {
            play.Push(0, -Vector2.UnitY);
            play.Play(0.94f);
            Assert.True(shield.Active);
            play.Push(0, Vector2.Zero);
            play.Play(0.5f);
            Assert.InRange(shield.LocalScale.X, size - 0.05f, size + 0.3f);
            Assert.Equal(steps, shield.Need<Lifetime>().Steps);
            play.Play(steps * 0.02f - 0.5f);
            Assert.False(shield.Active);
        }
    }

    [Fact]
    public void Frozen_it_cannot_jump()
    {
        Begin();
        var ground = Fighter.Chest.Position.Y;
        Fighter.Health.Freeze(100);
        play.Push(0, Vector2.UnitY);
        play.Play(1.9f, () => Assert.InRange(Fighter.Chest.Position.Y, ground - 0.3f, ground + 0.3f));
        play.Play(1.5f);
        Assert.InRange(Fighter.Chest.Position.Y, ground + 3, ground + 9);
    }

    [Fact]
    public void A_moving_deck_carries_it_on_gently_when_its_feet_get_free()
    {
        const float speed = 3;
        Begin();
        var deck = play
            .World.Spawn(
                new SceneObject("Deck", Layer.Ground, new Vector2(0, -1), tag: Tags.Ground)
                {
                    new Body { Kind = BodyKind.Kinematic },
                    new Box(60, 2),
                }
            )
            .Need<Body>();
        play.World.FindTagged(Tags.Ground)!.Position = new Vector2(0, -3);
        Ride(2);
        var place = Fighter.Chest.Position.X - deck.Position.X;
        Fighter.Health.Freeze(75);
        Ride(3, () => Assert.InRange(Fighter.Chest.Position.X - deck.Position.X, place - 0.5f, place + 0.5f));

        void Ride(float seconds, Action? look = null) =>
            play.Play(
                seconds,
                () =>
                {
                    deck.MoveTo(deck.Position + new Vector2(speed * 0.02f, 0));
                    look?.Invoke();
                }
            );
    }

    [Fact]
    public void Thrown_it_leaves_its_shield_behind()
    {
        Begin();
        play.Push(0, -Vector2.UnitY);
        play.Play(1);
        play.Push(0, Vector2.Zero);
        var shield = Fighter.Object.Need<JumpAndShield>().Shield;
        var place = shield.Position;
        Fighter.Health.Throw(new Vector2(11, 9));
        play.Play(0.5f);
        Assert.True(shield.Active);
        Assert.Equal(place, shield.Position);
        Assert.InRange(Fighter.Chest.Position.X - place.X, 3, 7);
    }

    [Fact]
    public void A_killed_fighter_collapses_and_loses_its_stick()
    {
        Begin();
        play.SetHealth(0, 0);
        play.Push(0, Vector2.UnitX);
        play.Play(2.5f);
        Assert.InRange(Fighter.Head.Position.Y, 0, 2);
        Assert.Equal(Vector2.Zero, Fighter.Direction);
        Assert.False(Fighter.Object.Need<Person>().Stick!.Object.Active);
    }

    private void Begin(Action<MatchChoices>? rules = null)
    {
        play = new Rehearsal(new Script { Players = [0, 0, -1, -1] }, rules);
        play.Play(0.5f);
        // Any arena will do, so plain ground takes its place.
        play.World.FindTagged(Tags.Ground)!.Root.Destroy();
        play.World.Spawn(new SceneObject("Ground", Layer.Ground, new Vector2(0, -1), tag: Tags.Ground) { new Box(200, 2) });
        play.Fighter(1)!.Object.Carry(new Vector2(60, 0));
        play.Play(3);
    }
}
