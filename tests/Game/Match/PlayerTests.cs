using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Match;

/// <summary>Who steers a fighter: a person with a stick, or a bot.</summary>
public class PlayerTests
{
    [Theory]
    [InlineData(false, false, typeof(RightJoystick))]
    [InlineData(false, true, typeof(LeftJoystick))]
    [InlineData(true, false, typeof(LeftJoystick))]
    [InlineData(true, true, typeof(LeftJoystick))]
    public void A_person_gets_a_stick_by_hand_or_by_slot(bool withSecond, bool leftHanded, Type stick)
    {
        using var play = new Rehearsal(
            new Script { Players = [0, withSecond ? 0 : 1, -1, -1] },
            _ => LocalProfile.Instance.LeftHanded.Value = leftHanded
        );
        play.Play(0.1f);
        Assert.IsType(stick, play.Fighter(0)!.Object.Need<Person>().Stick);
        if (withSecond)
            Assert.IsType<RightJoystick>(play.Fighter(1)!.Object.Need<Person>().Stick);
    }

    [Fact]
    public void Two_people_share_a_keyboard()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1] });
        play.Play(1);
        play.World.Input.Set(Key.D, true);
        play.World.Input.Set(Key.Left, true);
        play.Play(0.1f);
        Assert.Equal(Vector2.UnitX, play.Fighter(0)!.Direction);
        Assert.Equal(-Vector2.UnitX, play.Fighter(1)!.Direction);
        play.World.Input.LetGo();
        play.Play(0.1f);
        Assert.Equal(Vector2.Zero, play.Fighter(0)!.Direction);
        Assert.Equal(Vector2.UnitX, play.Fighter(0)!.Aim);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_hand_goes_where_a_key_or_finger_pushes_in_the_very_next_step(bool byFinger)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1] });
        play.Play(3);
        var (hand, input) = (play.Fighter(0)!.Hand, play.World.Input);
        var (before, stick) = (hand.Position.X, Place.On(play.Fighter(0)!.Object.Need<Person>().Stick!.Object).Centre);
        if (byFinger)
            input.PutDown(1, (stick + new Vector2(40, 0)) * play.World.Pages.Scale);
        else
            input.Set(Key.D, true);
        play.Step();
        Assert.True(hand.Position.X > before + 0.1f);
    }

    /// <summary>Between one key and the next both are down, or neither.</summary>
    [Theory, InlineData(true, 0.2f, 0), InlineData(false, 0.04f, 0), InlineData(false, 0.1f, 1)]
    public void Whoever_turns_around_by_keys_has_not_let_go(bool holdsBoth, float between, int strikes)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Weapons = [(int)WeaponKind.Sword, -1, -1, -1] });
        var (keys, fired) = (play.World.Input, 0);
        play.Play(3);
        using (play.World.Enter())
            Brawl.Here.Fired.Add(_ => fired++);
        keys.Set(Key.D, true);
        play.Play(0.3f);
        keys.Set(holdsBoth ? Key.A : Key.D, holdsBoth);
        play.Play(between);
        keys.Set(Key.A, true);
        keys.Set(Key.D, false);
        play.Play(0.3f);
        Assert.Equal(strikes, fired);
    }

    [Fact]
    public void Whoever_lets_go_of_a_key_right_before_a_pause_ends_does_not_strike()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Weapons = [(int)WeaponKind.Sword, -1, -1, -1] });
        var (world, fired) = (play.World, 0);
        play.Play(3);
        using (world.Enter())
            Brawl.Here.Fired.Add(_ => fired++);
        world.Input.Set(Key.D, true);
        play.Play(0.3f);
        world.Time.Hold(play);
        world.Input.Set(Key.D, false);
        world.Frame(0.02f);
        world.Time.LetGo(play);
        play.Play(0.3f);
        Assert.Equal(0, fired);
    }

    [Theory, InlineData(Key.W), InlineData(Key.D)]
    public void Whoever_lets_go_of_two_keys_one_by_one_strikes_between_them(Key first)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Weapons = [(int)WeaponKind.Sword, -1, -1, -1] });
        var (keys, aims) = (play.World.Input, new List<Vector2>());
        play.Play(3);
        using (play.World.Enter())
            Brawl.Here.Fired.Add(fighter => aims.Add(fighter.Aim));
        keys.Set(Key.W, true);
        keys.Set(Key.D, true);
        play.Play(0.3f);
        keys.Set(first, false);
        play.Play(0.04f);
        keys.LetGo();
        play.Play(0.1f);
        var aim = Assert.Single(aims);
        Assert.Equal((aim.X, true), (aim.Y, aim.Y > 0));
    }

    /// <summary>Let go, it swings past its middle before it rests; a frame may miss that it was there.</summary>
    [Theory, InlineData(0), InlineData(0.3f)]
    public void A_stick_that_springs_back_strikes_the_way_it_was_pushed(float first)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Weapons = [(int)WeaponKind.Sword, -1, -1, -1] });
        var aims = new List<Vector2>();
        play.Play(3);
        using (play.World.Enter())
            Brawl.Here.Fired.Add(fighter => aims.Add(fighter.Aim));
        Push(1, 0.3f);
        foreach (var x in (float[])[first, -0.3f, 0])
            Push(x, 0.02f);
        play.Play(0.1f);
        Assert.Equal([Vector2.UnitX], aims);

        void Push(float x, float seconds)
        {
            play.World.Input.Pads[0].Set(new(x, 0), Vector2.Zero, PadButton.None);
            play.Play(seconds);
        }
    }

    /// <summary>Frame by frame, in a fifth of a second.</summary>
    [Fact]
    public void Whoever_turns_a_stick_around_has_not_let_go()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Weapons = [(int)WeaponKind.Sword, -1, -1, -1] });
        var fired = 0;
        play.Play(3);
        using (play.World.Enter())
            Brawl.Here.Fired.Add(_ => fired++);
        foreach (var x in (float[])[1, 0.6f, 0.16f, 0, -0.16f, -0.6f, -1])
        {
            play.World.Input.Pads[0].Set(new(x, 0), Vector2.Zero, PadButton.None);
            play.Play(0.02f);
        }
        play.Play(0.1f);
        Assert.Equal(0, fired);
    }

    [Fact]
    public void Whoever_holds_the_stick_up_aslant_jumps_though_his_thumb_trembles()
    {
        using var play = new Rehearsal(new Script { Players = [0, 1, -1, -1] });
        var jumps = 0;
        play.Play(2);
        using (play.World.Enter())
            Brawl.Here.Jumped.Add(fighter => jumps += fighter.Kind == 0 ? 1 : 0);
        for (var i = 0; i < 12; i++)
        {
            play.World.Input.Pads[0].Set(i % 2 == 0 ? new(0.65f, 0.75f) : new(0.75f, 0.65f), Vector2.Zero, PadButton.None);
            play.Play(0.1f);
        }
        Assert.Equal(1, jumps);
    }

    [Fact]
    public void Whoever_strikes_by_keys_needs_no_pad_that_rests_in_its_middle()
    {
        using var play = new Rehearsal(new Script { Players = [0, 1, -1, -1], Weapons = [(int)WeaponKind.Sword, -1, -1, -1] });
        var (input, aims) = (play.World.Input, new List<Vector2>());
        input.Pads[0].Set(new(-0.05f, 0.06f), Vector2.Zero, PadButton.None);
        play.Play(3);
        using (play.World.Enter())
            Brawl.Here.Fired.Add(fighter => aims.Add(fighter.Aim));
        input.Set(Key.D, true);
        play.Play(0.3f);
        input.Set(Key.D, false);
        play.Play(0.1f);
        Assert.Equal([Vector2.UnitX], aims);
    }

    [Theory, InlineData(0, 1, PadButton.X), InlineData(1, 1, PadButton.X), InlineData(1, -0.2f, PadButton.X | PadButton.DPadRight)]
    public void Whoever_plays_alone_runs_and_strikes_with_stick_or_cross_of_either_pad(int pad, float stick, PadButton held)
    {
        using var play = new Rehearsal(
            new Script { Players = [0, 1, -1, -1] },
            static _ => LocalProfile.Instance.WantsButtons.Value = true
        );
        play.Play(1);
        play.World.Input.Pads[pad].Set(new(stick, 0), Vector2.Zero, held);
        play.Play(0.1f);
        var me = play.Fighter(0)!;
        Assert.Equal((Vector2.UnitX, true), (me.Direction, me.IsPressed(FighterButton.Attack)));
        play.World.Input.Pads[pad].Set(Vector2.Zero, Vector2.Zero, default);
        play.Play(0.1f);
        Assert.False(me.IsPressed(FighterButton.Attack));
    }

    [Fact]
    public void A_bot_hunts_a_person_and_rests_when_nobody_is_left()
    {
        using var play = new Rehearsal(new Script { Players = [0, 3, -1, -1] });
        var (person, bot) = (play.Fighter(0)!, play.Fighter(1)!);
        var nearest = float.MaxValue;
        play.Play(6, () => nearest = Math.Min(nearest, Vector2.Distance(person.Chest.Position, bot.Chest.Position)));
        Assert.InRange(nearest, 0, 2.5f);
        Assert.Equal(Vector2.Zero, person.Direction);

        play.SetHealth(0, 0);
        play.Play(2);
        Assert.Equal(Vector2.Zero, bot.Direction);
    }

    [Fact]
    public void The_same_seed_plays_the_same_match()
    {
        Assert.Equal(Play(), Play());

        static string Play()
        {
            using var play = new Rehearsal(
                new Script
                {
                    Players = [3, 2, 1, -1],
                    Weapons = [1, 1, 1, -1],
                    Seed = 5,
                }
            );
            play.Play(6);
            return Report.Moment(play);
        }
    }
}
