namespace Brivo.Tests.Runtime;

public class SceneTests
{
    private readonly World world = new();
    private readonly List<string> told = [];

    [Fact]
    public void A_whole_tree_is_created_before_anything_in_it_starts()
    {
        world.Spawn(new SceneObject("parent") { new Teller(told, "a"), new SceneObject("child") { new Teller(told, "b") } });
        world.Frame(0.02f);
        Assert.Equal(["a created", "b created", "a on", "b on", "a start", "b start", "a step", "b step", "a frame", "b frame"], told);
    }

    [Fact]
    public void Switching_an_object_off_and_on_restarts_it_within_one_call()
    {
        var thing = world.Spawn(new SceneObject("thing") { new Teller(told, "a") });
        world.Frame(0.02f);
        told.Clear();
        thing.Active = false;
        thing.Active = true;
        Assert.Equal(["a off", "a on"], told);
    }

    [Fact]
    public void A_fresh_copy_can_be_spoken_to_before_it_starts()
    {
        var teller = new Teller(told, "a");
        world.Spawn(new SceneObject("thing") { teller });
        told.Add("init");
        world.Frame(0.02f);
        Assert.Equal(["a created", "a on", "init", "a start", "a step", "a frame"], told);
    }

    [Fact]
    public void Calls_run_in_the_order_scheduled_and_go_on_while_the_component_is_off()
    {
        var teller = new Teller(told, "a");
        world.Spawn(new SceneObject("thing") { teller });
        world.Frame(0.02f);
        told.Clear();
        teller.Later(teller.One, 0.1f);
        teller.Later(teller.Two, 0.1f);
        teller.Later(teller.One, 0.2f);
        teller.Repeat(teller.Three, 0.06f, 0.06f);
        teller.Enabled = false;
        world.Play(0.12f);
        Assert.Equal(["a off", "three", "one", "two", "three"], told);
        teller.Cancel(teller.Three);
        world.Play(0.2f);
        Assert.Equal("one", told[^1]);
        Assert.Equal(6, told.Count);
    }

    [Fact]
    public void Time_at_scale_0_rests_calls_and_steps_but_not_frames()
    {
        var teller = new Teller(told, "a");
        world.Spawn(new SceneObject("thing") { teller });
        world.Frame(0.02f);
        told.Clear();
        teller.Later(teller.One, 0.02f);
        world.Time.Scale = 0;
        world.Play(0.04f);
        Assert.Equal(["a frame", "a frame"], told);
        world.Time.Scale = 1;
        world.Play(0.04f);
        Assert.Contains("one", told);
    }

    [Theory]
    [InlineData(true, 3, 4)]
    [InlineData(false, 16, 28)]
    public void A_new_parent_keeps_the_place_or_the_local_values(bool keepPlace, float x, float y)
    {
        var parent = world.Spawn(new SceneObject("parent") { LocalScale = new Vector2(2) }, new Vector2(10, 20));
        var child = world.Spawn(new SceneObject("child"), new Vector2(3, 4));
        child.SetParent(parent, keepPlace);
        Assert.Equal(x, child.Position.X, 0.001f);
        Assert.Equal(y, child.Position.Y, 0.001f);
    }

    [Fact]
    public void What_is_destroyed_reads_as_none_from_the_end_of_the_frame()
    {
        var thing = world.Spawn(new SceneObject("thing") { new Teller(told, "a") });
        var teller = thing.Need<Teller>();
        world.Share(teller);
        thing.Destroy();
        Assert.True(thing.IsAlive());
        world.Frame(0.02f);
        Assert.False(thing.IsAlive());
        Assert.Null(teller.OrNone());
        Assert.Null(world.Shared<Teller>());
        Assert.Equal("a gone", told[^1]);
    }

    [Fact]
    public void Scenes_replace_each_other_and_leave_what_outlives_them()
    {
        world.Scenes.Add(1, "menu", () => [new SceneObject("menu")]);
        world.Scenes.Add(2, "match", () => [new SceneObject("match")]);
        world.Scenes.Load(1);
        world.Frame(0.02f);
        world.Spawn(new SceneObject("state")).KeepAcrossScenes();
        world.Scenes.Load("match");
        Assert.NotNull(world.Find("menu"));
        world.Frame(0.02f);
        Assert.Null(world.Find("menu"));
        Assert.NotNull(world.Find("match"));
        Assert.NotNull(world.Find("state"));
    }

    [Fact]
    public void While_a_tree_ends_its_parts_still_find_one_another()
    {
        var seen = new List<bool>();
        var thing = world.Spawn(new SceneObject("thing") { new Teller(told, "a"), new Leaver(seen), new Teller(told, "b") });
        thing.Destroy();
        world.Frame(0.02f);
        Assert.Equal([true, true], seen);
        Assert.Null(thing.Get<Teller>());
    }

    [Fact]
    public void The_screen_shows_what_travels_between_two_frames_but_not_what_was_put_elsewhere()
    {
        var (slow, jumper) = (new SceneObject("slow") { new Mover(new Vector2(1, 0)) }, new SceneObject("jumper") { new Mover(new Vector2(50, 0)) });
        world.Spawn(slow);
        world.Spawn(jumper);
        var share = world.Run(0.05);
        Assert.Equal(0.5f, share, 0.01f);
        Assert.Equal(2, slow.Position.X);
        slow.ShowBetween(world.Time.Frame, share);
        jumper.ShowBetween(world.Time.Frame, share);
        Assert.Equal((1.5f, 100), (MathF.Round(slow.Position.X, 2), jumper.Position.X));
        slow.ShowNow();
        Assert.Equal(2, slow.Position.X);
    }

    private sealed class Mover(Vector2 way) : Component
    {
        protected internal override void OnFrame() => Object.Position += way;
    }

    private sealed class Leaver(List<bool> seen) : Component
    {
        protected internal override void OnDisable() => seen.Add(Object.GetAll<Teller>().Count() == 2 && Object.Get<Teller>() != null);

        protected internal override void OnDestroy() => seen.Add(Object.Get<Teller>() != null);
    }

    private sealed class Teller(List<string> told, string name) : Component
    {
        public void One() => told.Add("one");

        public void Two() => told.Add("two");

        public void Three() => told.Add("three");

        protected internal override void OnCreate() => told.Add($"{name} created");

        protected internal override void OnEnable() => told.Add($"{name} on");

        protected internal override void OnStart() => told.Add($"{name} start");

        protected internal override void OnStep() => told.Add($"{name} step");

        protected internal override void OnFrame() => told.Add($"{name} frame");

        protected internal override void OnDisable() => told.Add($"{name} off");

        protected internal override void OnDestroy() => told.Add($"{name} gone");
    }
}
