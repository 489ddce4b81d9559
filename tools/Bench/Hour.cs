using System.Diagnostics;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Bench;

/// <summary>An hour of matches on random arenas in a window at full HD, played at full speed: what memory it takes, and how long frames are.</summary>
internal sealed class Hour : Game
{
    /// <summary>Seconds of play, and how many of its frames are drawn: one of so many.</summary>
    private const int Length = 3600, Shown = 25;

    private readonly World world = BrivoGame.Create();
    private readonly Canvas canvas;
    private readonly float[] samples = new float[2 * 882];
    private readonly List<(double Time, string What)> slow = [];
    private int matches;
    private double began;

    public Hour()
    {
        _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1920, PreferredBackBufferHeight = 1080, SynchronizeWithVerticalRetrace = false, PreferredDepthStencilFormat = Microsoft.Xna.Framework.Graphics.DepthFormat.None };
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
            if (world.Scenes.Current.Number != MatchScene.Number || world.Find<StickmanManag>() is { Result: not null } || world.Time.Now - began > 120)
                Begin();
            world.Frame(0.02f);
            world.Sounds.Output!.Fill(samples);
        }
    }

    protected override void Draw(GameTime time)
    {
        var start = Stopwatch.GetTimestamp();
        canvas.Fill(world, 1);
        var own = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        if (world.Time.Now - began > 1)
            slow.Add((own, $"match {matches} after {world.Time.Now - began:0.0} s"));
        canvas.Show();
        if (world.Time.Now > Length)
            Exit();
    }

    private void Begin()
    {
        using var visit = world.Enter();
        if (matches % 10 == 0)
            Console.WriteLine($"{world.Time.Now,5:0} s, {matches} matches: {Process.GetCurrentProcess().WorkingSet64 >> 20} MB, managed {GC.GetTotalMemory(false) >> 20} MB, committed {GC.GetGCMemoryInfo().TotalCommittedBytes >> 20}");
        matches++;
        var game = GameManager.instance;
        (game.Mode, game.map) = (2 + matches % 3, -1);
        game.TypePl = [3, 3, matches % 3 > 0 ? 2 : -1, matches % 3 > 1 ? 1 : -1];
        world.Scenes.Load(MatchScene.Number);
        world.Frame(0);
        began = world.Time.Now;
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        foreach (var (ms, what) in slow.OrderByDescending(static one => one.Time).Take(20))
            Console.WriteLine($"{ms:0.0} ms  {what}");
    }
}
