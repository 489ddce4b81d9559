using System.Collections;
using System.Runtime.CompilerServices;

namespace Brivo.Tests.Runtime;

public class TimeTests
{
    private readonly World world = new();
    private readonly List<string> told = [];
    private readonly Actor bomb = new();
    private readonly SceneObject thing;

    public TimeTests()
    {
        thing = world.Spawn(new SceneObject("bomb") { bomb });
        world.Frame(0.02f);
    }

    [Fact]
    public void Calls_go_on_while_the_component_is_off_until_they_are_cancelled_by_name()
    {
        bomb.Later(Tick, 0.1f);
        bomb.Later(Bang, 0.1f);
        bomb.Later(Tick, 0.2f);
        bomb.Repeat(Hiss, 0.06f, 0.06f);
        bomb.Enabled = thing.Active = false;
        world.Play(0.12f);
        Assert.Equal(["hiss", "tick", "bang", "hiss"], told);
        bomb.Cancel(Hiss);
        Assert.Equal((false, true), (bomb.IsPending(Hiss), bomb.IsPending(Tick)));
        world.Play(0.2f);
        Assert.Equal(["hiss", "tick", "bang", "hiss", "tick"], told);
    }

    [Fact]
    public void Calls_for_the_same_moment_come_in_the_order_in_which_they_were_asked_for()
    {
        bomb.Later(Tick, 0.2f);
        world.Play(0.1f);
        bomb.Later(Bang, 0.1f);
        world.Play(0.1f);
        Assert.Equal(["tick", "bang"], told);
    }

    [Fact]
    public void A_slow_frame_makes_up_for_what_was_due_in_it_but_not_for_more_than_its_most()
    {
        bomb.Repeat(Tick, 0.05f, 0.05f);
        bomb.Later(Bang, 0.1f);
        bomb.Later(() => bomb.Later(Hiss, 0), 0.12f);
        world.Frame(0.2f);
        Assert.Equal(["tick", "bang", "tick", "tick", "tick"], told);
        world.Frame(0.02f);
        Assert.Equal("hiss", told[^1]);
        var before = world.Time.Now;
        world.Frame(30);
        Assert.Equal(world.Time.MaxFrame, world.Time.Now - before, 0.02f);
    }

    [Fact]
    public void However_long_a_fuse_burns_it_ends_in_its_frame()
    {
        bomb.Later(Bang, 300);
        world.Play(299.98f);
        Assert.Empty(told);
        world.Frame(0.02f);
        Assert.Equal(["bang"], told);
    }

    [Fact]
    public void Who_is_gone_is_called_no_more_and_asks_for_nothing()
    {
        bomb.Later(Tick, 0.1f);
        bomb.WhenGone = me => me.Later(Bang, 0.1f);
        thing.Destroy();
        world.Frame(0.02f);
        bomb.Later(Hiss, 0.1f);
        bomb.Run(Fuse());
        world.Play(0.2f);
        Assert.Empty(told);
    }

    [Fact]
    public void A_call_that_will_never_come_holds_on_to_nobody()
    {
        var gone = Leave();
        world.Frame(0.02f);
        GC.Collect();
        Assert.False(gone.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Leave()
        {
            var guest = new Actor();
            var place = world.Spawn(new SceneObject("guest") { guest });
            guest.Later(Bang, 300);
            place.Destroy();
            return new(guest);
        }
    }

    [Fact]
    public void At_time_scale_0_the_play_rests_but_not_the_frames()
    {
        bomb.WhenStepped = _ => told.Add("step");
        bomb.WhenFramed = _ => told.Add($"frame of {world.Time.Delta}");
        bomb.Later(Bang, 0.02f);
        world.Time.Scale = 0;
        world.Play(0.04f);
        Assert.Equal(["frame of 0", "frame of 0"], told);
        told.Clear();
        world.Time.Scale = 0.5f;
        world.Play(0.04f);
        Assert.Equal(["frame of 0.01", "step", "frame of 0.01", "bang"], told);
    }

    [Fact]
    public void Time_goes_on_when_the_last_who_holds_it_lets_go_and_as_fast_as_was_set_meanwhile()
    {
        world.Time.Hold(bomb);
        world.Time.Hold(this);
        world.Time.Hold(this);
        world.Time.Scale = 0.5f;
        world.Time.LetGo(this);
        Assert.Equal(0, world.Time.Scale);
        world.Time.LetGo(bomb);
        Assert.Equal(0.5f, world.Time.Scale);
    }

    [Fact]
    public void A_step_keeps_its_length_when_it_is_changed_within()
    {
        var shot = new Body { Velocity = new Vector2(10, 0), Gravity = 0 };
        world.Spawn(
            new SceneObject("shot")
            {
                shot,
                new Circle(1),
                new Actor { WhenStepped = _ => world.Time.Step = 0.01f },
            }
        );
        world.Frame(0.02f);
        Assert.Equal(0.2f, shot.Position.X, 1e-4f);
        world.Frame(0.02f);
        Assert.Equal(0.4f, shot.Position.X, 1e-4f);
    }

    [Fact]
    public void A_routine_waits_for_frames_seconds_and_other_routines()
    {
        var helper = new Actor();
        world.Spawn(new SceneObject("helper") { helper });
        IEnumerator Count()
        {
            yield return helper.Run(Fuse());
            told.Add($"over {world.Time.Frame}");
            yield return Wait.Seconds(0.1f);
            told.Add($"later {world.Time.Frame}");
            yield return Fuse();
            yield return Wait.For(() => told.Count > 99);
        }
        var frames = 0;
        Routine? count = null;
        bomb.WhenFramed = _ => count = frames++ == 0 ? bomb.Run(Count()) : count;
        world.Play(0.5f);
        Assert.Equal(["lit 2", "burns 3", "over 4", "later 9", "lit 9", "burns 10"], told);
        Assert.False(count!.Done);
    }

    [Fact]
    public void While_the_play_stands_still_routines_wait()
    {
        IEnumerator Burn()
        {
            yield return Wait.Seconds(0.1f);
        }
        world.Time.Scale = 0;
        var routine = bomb.Run(Burn());
        world.Play(1);
        Assert.False(routine.Done);
        world.Time.Scale = 1;
        world.Play(0.2f);
        Assert.True(routine.Done);
    }

    [Theory]
    [InlineData("component off", true)]
    [InlineData("off and on", false)]
    [InlineData("parent off", false)]
    [InlineData("another scene", false)]
    public void A_routine_ends_when_its_object_is_switched_off(string what, bool goesOn)
    {
        var routine = bomb.Run(Fuse());
        Action act = what switch
        {
            "component off" => () => bomb.Enabled = false,
            "off and on" => () => (thing.Active, thing.Active) = (false, true),
            "parent off" => () =>
            {
                var parent = world.Spawn(new SceneObject("parent"));
                thing.SetParent(parent);
                parent.Active = false;
                parent.Active = true;
            },
            _ => () =>
            {
                world.Scenes.Add(1, "menu", () => []);
                world.Scenes.Load(1);
            },
        };
        act();
        world.Play(0.1f);
        Assert.True(routine.Done);
        Assert.Equal(goesOn, told.Count > 1);
    }

    [Fact]
    public void On_an_object_that_is_off_no_routine_begins_but_while_it_is_being_made_one_does()
    {
        thing.Active = false;
        Assert.True(bomb.Run(Fuse()).Done);
        Assert.Empty(told);
        world.Spawn(new SceneObject("rocket") { new Actor { WhenCreated = me => me.Run(Fuse()) } });
        world.Play(0.1f);
        Assert.Equal(2, told.Count);
    }

    private void Tick() => told.Add("tick");

    private void Bang() => told.Add("bang");

    private void Hiss() => told.Add("hiss");

    private IEnumerator Fuse()
    {
        told.Add($"lit {world.Time.Frame}");
        yield return null;
        told.Add($"burns {world.Time.Frame}");
    }
}
