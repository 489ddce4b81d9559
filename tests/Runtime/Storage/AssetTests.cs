namespace Brivo.Tests.Runtime;

public class AssetTests
{
    private readonly World world = new();

    [Fact]
    public void Whatever_is_loaded_comes_with_the_next_frame_also_as_a_failure()
    {
        var answers = new List<string>();
        world.Assets.Load("arena", static () => new SceneObject("arena"), thing => answers.Add(thing?.Name ?? "none"));
        world.Assets.Load<SceneObject>(
            "ruin",
            static () => throw new FormatException("no roof"),
            thing => answers.Add(thing?.Name ?? "none")
        );
        Assert.Empty(answers);
        world.Frame(0.02f);
        Assert.Equal(["arena", "none"], answers);
        Assert.Single(world.Log.Lines, static line => line.Level == LogLevel.Error);
        Assert.Contains("no roof", world.Log.Lines[0].Text);
    }

    [Fact]
    public void An_arena_that_a_match_waits_for_comes_after_its_start_and_never_into_the_next_scene()
    {
        var told = new List<string>();
        void Load(Actor me) =>
            me.World.Assets.Load("arena", static () => new SceneObject("arena"), arena => told.Add(me.World.Spawn(arena!).Name));
        world.Scenes.Add(1, "menu", () => []);
        world.Scenes.Add(
            2,
            "match",
            () =>
                [
                    new SceneObject("match")
                    {
                        new Actor { WhenCreated = Load, WhenStarted = _ => told.Add("start") },
                    },
                ]
        );
        world.Scenes.Load("match");
        world.Frame(0.02f);
        world.Scenes.Load("menu");
        world.Frame(0.02f);
        Assert.Equal(["start", "arena"], told);
        Assert.Null(world.Find("arena"));
    }
}
