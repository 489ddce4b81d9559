using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Bench;

/// <summary>An hour of matches, or less, on random arenas in a window at full HD, played at full speed: what memory it takes, and how long frames are.</summary>
internal sealed class HourBench : Game
{
    /// <summary>Of so many frames, one is drawn.</summary>
    private const int Shown = 25;

    private readonly int minutes;
    private readonly World world = BrivoGame.Create();
    private readonly Canvas canvas;
    private readonly float[] samples = new float[2 * 882];
    private readonly List<(double Time, string What)> frames = [];
    private readonly List<double> openings = [];
    private string arena = "";
    private int matches;
    private (long Bytes, string Of) most;
    private double began;

    public HourBench(int minutes)
    {
        this.minutes = minutes;
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 1920,
            PreferredBackBufferHeight = 1080,
            SynchronizeWithVerticalRetrace = false,
            PreferredDepthStencilFormat = Microsoft.Xna.Framework.Graphics.DepthFormat.None,
        };
        canvas = new Canvas(this);
        IsFixedTimeStep = false;
        world.PlaysOn = true;
        world.Input.Screen = new(1920, 1080);
        world.Sounds.Output = new Mixer();
    }

    protected override void Update(GameTime time)
    {
        for (var i = 0; i < Shown; i++)
        {
            if (
                world.Scenes.Current.Number != MatchScene.Number
                || world.Find<Referee>() is { Result: not null }
                || world.Time.Now - began > 120
            )
            {
                // Its first picture may take its time, so it must not be a later one.
                Begin();
                return;
            }
            world.Frame(0.02f);
            world.Sounds.Output!.Fill(samples);
        }
    }

    protected override void Draw(GameTime time)
    {
        var start = OwnTime.Milliseconds();
        world.Frame(0.02f);
        canvas.Fill(world, 1);
        var after = world.Time.Now - began;
        if (after < 0.03)
            openings.Add(OwnTime.Milliseconds() - start);
        else if (after > 1)
            frames.Add((OwnTime.Milliseconds() - start, $"match {matches} after {after:0.0} s in {arena}"));
        canvas.Show();
        if (Memory() is var memory && memory > most.Bytes)
            most = (memory, $"{Parts()}, {after:0.0} s after the start in {arena}");
        if (world.Time.Now > 60 * minutes)
            Exit();
    }

    private void Begin()
    {
        using var visit = world.Enter();
        if (matches % 20 == 0)
            Console.WriteLine($"{world.Time.Now, 6:0} s: {Memory() >> 20} MB, {Parts()}");
        matches++;
        var choices = LocalProfile.Instance.Choices;
        (choices.Mode, choices.ArenaNumber) = (Math.Min(2 + matches % 3, Modes.MorePlayers), -1);
        choices.SlotKinds = [3, 3, matches % 3 > 0 ? 2 : -1, matches % 3 > 1 ? 1 : -1];
        world.Scenes.Load(MatchScene.Number);
        world.Frame(0);
        began = world.Time.Now;
        arena = MatchOpening.Instance!.Arena.Title;
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        Console.WriteLine(
            $"{matches} matches in {minutes} minutes: at most {most.Bytes >> 20} MB ({most.Of}), {Memory() >> 20} MB in the end"
        );
        Console.WriteLine($"a match's first picture takes {openings.Average():0} ms, at most {openings.Max():0} ms");
        Console.WriteLine(
            $"of {frames.Count} frames after a match's first second, {frames.Count(static frame => frame.Time > 16)} took the game more than 16 ms; the longest:"
        );
        foreach (var (time, what) in frames.OrderByDescending(static frame => frame.Time).Take(8))
            Console.WriteLine($"{time, 6:0.0} ms  {what}");
    }

    private static long Memory() => Environment.WorkingSet;

    private string Parts() =>
        $"of which {GC.GetGCMemoryInfo().TotalCommittedBytes >> 20} are objects and {canvas.TextureBytes >> 20} pictures";
}
