namespace Brivo.Tests.Runtime;

public class SceneTests
{
    private readonly World world = new();
    private readonly List<string> told = [];

    [Fact]
    public void A_whole_tree_is_created_before_anything_in_it_starts()
    {
        world.Spawn(
            new SceneObject("parent")
            {
                Actor.Telling(told, "a"),
                new SceneObject("child") { Actor.Telling(told, "b") },
            }
        );
        world.Frame(0.02f);
        Assert.Equal(["a created", "b created", "a on", "b on", "a start", "b start", "a step", "b step", "a frame", "b frame"], told);
    }

    [Fact]
    public void A_fresh_copy_can_be_spoken_to_before_it_starts()
    {
        world.Spawn(new SceneObject("thing") { Actor.Telling(told, "a") });
        told.Add("init");
        world.Frame(0.02f);
        Assert.Equal(["a created", "a on", "init", "a start", "a step", "a frame"], told);
    }

    [Fact]
    public void A_trap_that_is_set_off_late_starts_before_its_first_step()
    {
        var trap = new SceneObject("trap") { Actor.Telling(told, "trap") };
        trap.Active = false;
        world.Spawn(new SceneObject("switch") { new Actor { WhenStepped = _ => trap.Active = true } });
        world.Spawn(trap);
        Assert.Equal(["trap created"], told);
        world.Play(0.04f);
        Assert.Equal(["trap created", "trap on", "trap start", "trap frame", "trap step", "trap frame"], told);
    }

    [Fact]
    public void Switching_an_object_off_and_on_restarts_it_within_one_call()
    {
        var thing = world.Spawn(new SceneObject("thing") { Actor.Telling(told, "a") });
        world.Frame(0.02f);
        told.Clear();
        thing.Active = false;
        thing.Active = true;
        Assert.Equal(["a off", "a on"], told);
    }

    [Fact]
    public void Who_is_hidden_in_its_own_step_finishes_it_and_who_comes_later_has_none()
    {
        var later = new SceneObject("later") { Actor.Telling(told, "later") };
        world.Spawn(
            new SceneObject("first")
            {
                new Actor
                {
                    WhenStepped = me =>
                    {
                        later.Active = me.Object.Active = false;
                        told.Add("finished");
                    },
                },
            }
        );
        world.Spawn(later);
        world.Play(0.04f);
        Assert.Equal(["later created", "later on", "later start", "later off", "finished"], told);
    }

    [Fact]
    public void A_shot_fired_in_a_step_has_started_before_it_hits()
    {
        var hearer = new Hearer();
        var shot = new SceneObject("shot")
        {
            new Body(),
            new Circle(1),
            hearer,
            new Actor { WhenStarted = _ => hearer.Told.Add("start") },
        };
        world.Spawn(new SceneObject("wall") { new Box(1, 1) });
        world.Spawn(
            new SceneObject("gun")
            {
                new Actor { WhenStarted = me => me.Later(() => me.Enabled = false, 0), WhenStepped = _ => world.Spawn(shot) },
            }
        );
        world.Frame(0.02f);
        Assert.Equal(["start", "begin"], hearer.Told);
    }

    [Fact]
    public void What_is_destroyed_reads_as_none_from_the_end_of_the_frame()
    {
        var actor = Actor.Telling(told, "a");
        var thing = world.Spawn(new SceneObject("thing") { actor });
        world.Share(actor);
        thing.Destroy();
        actor.Destroy();
        Assert.True(thing.IsAlive());
        world.Frame(0.02f);
        Assert.False(thing.IsAlive());
        Assert.Null(actor.OrNone());
        Assert.Null(world.Shared<Actor>());
        Assert.Empty(thing.GetAll<Actor>());
        Assert.Equal(["a off", "a gone"], told[^2..]);
    }

    [Fact]
    public void While_a_tree_ends_its_parts_still_find_one_another()
    {
        var seen = new List<int>();
        void Look(Actor me) => seen.Add(me.Object.GetAll<Actor>().Count());
        var thing = world.Spawn(
            new SceneObject("thing")
            {
                new Actor(),
                new Actor { WhenOff = Look, WhenGone = Look },
                new Actor(),
            }
        );
        thing.Destroy();
        world.Frame(0.02f);
        Assert.Equal([3, 3], seen);
    }

    [Fact]
    public void Whoever_goes_takes_along_what_hung_on_it_and_what_its_end_hangs_there()
    {
        var trail = new SceneObject("trail") { Actor.Telling(told, "trail") };
        var smoke = new SceneObject("smoke") { Actor.Telling(told, "smoke") };
        var rocket = world.Spawn(
            new SceneObject("rocket")
            {
                new Actor { WhenOff = _ => trail.SetParent(null), WhenGone = me => me.Spawn(smoke, default, 0, me.Object) },
                trail,
            }
        );
        rocket.Destroy();
        world.Play(0.1f);
        Assert.Contains("trail gone", told);
        Assert.Contains("smoke gone", told);
        Assert.Empty(world.Roots());
    }

    [Fact]
    public void Scenes_replace_each_other_and_leave_what_outlives_them()
    {
        world.Scenes.Add(
            1,
            "menu",
            () => [new SceneObject("state") { new Actor { WhenCreated = me => me.Object.KeepAcrossScenes() } }, new SceneObject("menu")]
        );
        world.Scenes.Add(2, "match", () => [new SceneObject("match")]);
        world.Scenes.Load(1);
        world.Frame(0.02f);
        Assert.Equal(["menu", "state"], world.Roots().Select(root => root.Name));
        world.Scenes.Load("match");
        Assert.NotNull(world.Find("menu"));
        world.Frame(0.02f);
        Assert.Equal(["match", "state"], world.Roots().Select(root => root.Name));
    }

    [Fact]
    public void The_rubble_of_a_scene_does_not_fall_into_the_next_one()
    {
        world.Scenes.Add(1, "menu", () => []);
        world.Spawn(
            new SceneObject("crate")
            {
                new Actor { WhenGone = me => me.Spawn(new SceneObject("rubble") { Actor.Telling(told, "rubble") }, default) },
            }
        );
        world.Scenes.Load(1);
        world.Frame(0.02f);
        Assert.Equal(["rubble created", "rubble on", "rubble off", "rubble gone"], told);
    }

    [Fact]
    public void What_a_scene_did_to_time_gravity_and_sound_ends_with_it()
    {
        world.Scenes.Add(1, "menu", static () => []);
        var usual = (world.Time.Scale, world.Time.Step, world.Physics.Gravity, world.Sounds.Muted);
        (world.Time.Scale, world.Time.Step, world.Physics.Gravity, world.Sounds.Muted) = (0, 0.01f, Vector2.UnitX, true);
        world.Time.Hold(this);
        world.Scenes.Load(1);
        world.Frame(0.02f);
        Assert.Equal(usual, (world.Time.Scale, world.Time.Step, world.Physics.Gravity, world.Sounds.Muted));
    }

    [Fact]
    public void The_screen_shows_what_travels_between_two_frames_but_not_what_was_put_elsewhere()
    {
        SceneObject Mover(float way) =>
            world.Spawn(new SceneObject("mover") { new Actor { WhenFramed = me => me.Object.Position += new Vector2(way, 0) } });
        var (slow, jumper) = (Mover(1), Mover(50));
        var cord = new Line { Points = { default, default } };
        world.Spawn(
            new SceneObject("cord")
            {
                cord,
                new Actor { WhenFramed = _ => (cord.Points[0], cord.Points[1]) = (slow.Position, jumper.Position) },
            }
        );
        var share = world.Run(0.05);
        Assert.Equal(0.5f, share, 0.01f);
        Assert.Equal(2, slow.Position.X);
        world.Interpolation.Show(share);
        Assert.Equal((1.5f, 100), (MathF.Round(slow.Position.X, 2), jumper.Position.X));
        Assert.Equal([slow.Position, jumper.Position], cord.Points);
        world.Interpolation.ShowNow();
        Assert.Equal(2, slow.Position.X);
        Assert.Equal([slow.Position, jumper.Position], cord.Points);
    }

    [Fact]
    public void A_frame_that_catches_up_with_another_world_is_shown_as_one_way()
    {
        var runner = world.Spawn(new SceneObject("runner") { new Actor { WhenStepped = me => me.Object.Position += Vector2.UnitX } });
        world.Run(0.02);
        world.Time.Extra = 1;
        world.Interpolation.Show(world.Run(0.03));
        Assert.Equal(2, runner.Position.X, 0.01f);
    }

    [Fact]
    public void What_slides_in_on_a_page_is_shown_on_its_way_too()
    {
        var door = new SceneObject("door") { new Actor { WhenFramed = me => me.Object.LocalPosition += new Vector2(100, 0) } };
        world.Spawn(new SceneObject("page") { new Page(), door });
        world.Interpolation.Show(world.Run(0.05));
        Assert.Equal(150, door.LocalPosition.X, 0.5f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_appears_is_shown_at_once_where_it_is(bool whileItStillRuns)
    {
        var flash = world.Spawn(new SceneObject("flash") { new SceneObject("ring", at: new(0, 1)) });
        flash.Active = whileItStillRuns;
        world.Run(0.02);
        world.Spawn(new SceneObject("hit") { new Actor { WhenFramed = _ => flash.Restart(new(2, 0)) } });
        world.Interpolation.Show(world.Run(0.03));
        Assert.Equal((new(2, 0), new(2, 1)), (flash.Position, flash.Find("ring")!.Position));
    }

    [Theory]
    [InlineData(1, 40)]
    [InlineData(9, 40)]
    [InlineData(9, 180)]
    [InlineData(9, 40, -0.5f)]
    public void What_is_kept_over_something_that_turns_stays_there_between_two_frames(float height, float turn, float side = 1)
    {
        var sign = new SceneObject("sign")
        {
            new Actor { WhenFramed = me => (me.Object.Position, me.Object.Rotation) = (new(0, height), 0) },
        };
        var blade = new SceneObject("blade")
        {
            new Actor { WhenFramed = me => me.Object.Rotation += turn },
            sign,
        };
        blade.LocalScale = new(side, 1);
        world.Spawn(blade);
        world.Interpolation.Show(world.Run(0.05));
        Assert.Equal((0, height, 0), (MathF.Round(sign.Position.X, 2), MathF.Round(sign.Position.Y, 2), MathF.Round(sign.Rotation, 1)));
    }

    [Fact]
    public void What_stirs_on_something_that_turns_stays_on_it_between_two_frames()
    {
        var flame = new SceneObject("flame", at: new(3, 0))
        {
            new Actor { WhenFramed = me => (me.Object.LocalPosition, me.Object.LocalRotation) = (new(3.1f, 0), 5) },
        };
        world.Spawn(
            new SceneObject("blade")
            {
                new Actor { WhenFramed = me => me.Object.Rotation += 80 },
                flame,
            }
        );
        world.Run(0.001);
        world.Interpolation.Show(world.Run(0.029));
        Assert.Equal(3.05f, flame.Position.Length(), 0.01f);
    }

    [Fact]
    public void The_frame_rate_can_change_in_play()
    {
        world.Spawn(new SceneObject("menu") { new Actor { WhenFramed = _ => world.Time.FrameRate = 25 } });
        Assert.Equal(0.75f, world.Run(0.13), 0.01f);
        Assert.Equal(3, world.Time.Frame);
    }

    [Fact]
    public void A_fault_in_one_component_is_told_once_and_the_others_play_on()
    {
        var broken = new Actor
        {
            WhenStarted = Fail("start"),
            WhenStepped = Fail("step"),
            WhenFramed = Fail("frame"),
        };
        world.Spawn(
            new SceneObject("thing")
            {
                broken,
                new Actor { WhenFramed = _ => told.Add("frame") },
            }
        );
        broken.Later(() => Fail("call")(broken), 0.02f);
        broken.Later(() => told.Add("call"), 0.04f);
        broken.Object.MoveTo(Vector2.One, 0.02f).Then(() => Fail("tween")(broken));
        world.PlaysOn = true;
        world.Play(0.06f);
        Assert.Equal(["frame", "frame", "call", "frame"], told);
        Assert.Equal(5, world.Log.Lines.Count);
        world.PlaysOn = false;
        Assert.Throws<InvalidOperationException>(() => world.Frame(0.02f));
    }

    [Fact]
    public void A_fault_as_one_component_comes_or_goes_stops_no_other()
    {
        world.PlaysOn = true;
        var thing = world.Spawn(
            new SceneObject("thing")
            {
                new Actor
                {
                    WhenCreated = Fail("created"),
                    WhenOn = Fail("on"),
                    WhenOff = Fail("off"),
                    WhenGone = Fail("gone"),
                },
                Actor.Telling(told, "other"),
            }
        );
        thing.Destroy();
        world.Play(0.04f);
        Assert.Equal(["other created", "other on", "other start", "other step", "other frame", "other off", "other gone"], told);
        Assert.Equal(4, world.Log.Lines.Count);
    }

    /// <summary>Each fault has a word of its own: where the compiler joins methods, nothing else tells it from others.</summary>
    private static Action<Actor> Fail(string when) => _ => throw new InvalidOperationException(when);
}
