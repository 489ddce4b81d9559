using System.Diagnostics;
using Brivo.Menus;

namespace Brivo.Bench;

/// <summary>What it costs to fill a frame with 2,000 sprites, 1,000 particles and a full page, apart from the graphics card's own work.</summary>
internal static class PictureBench
{
    private const int Frames = 500;

    public static void Measure()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        world.Spawn(new SceneObject("Camera") { new Camera { Size = 20 } });
        var crowd = new SceneObject("Crowd");
        for (var i = 0; i < 2000; i++)
            crowd.Add(
                new SceneObject("one", at: new(i % 60 - 30, i / 60 - 17), turn: i)
                {
                    new Sprite(i % 2 == 0 ? "coin" : "sword") { Order = i % 7 },
                }
            );
        world.Spawn(crowd);
        world.Spawn(
            new SceneObject("Sparks")
            {
                new Particles("ray")
                {
                    Burst = 1000,
                    Life = (1000, 1000),
                    Speed = (0, 3),
                    Drag = 1,
                },
            }
        );
        var menu = new Menu();
        world.Spawn(menu.Scenery.Build());
        world.Spawn(menu.Object);
        world.Frame(0.02f);

        var list = new DrawList();
        var painter = new Painter(new Atlas(), list);
        var best = double.MaxValue;
        var bytes = 0L;
        for (var i = 0; i < Frames; i++)
        {
            crowd.LocalRotation = i * 0.1f;
            var before = GC.GetAllocatedBytesForCurrentThread();
            var watch = Stopwatch.GetTimestamp();
            painter.Paint(world, 1280, 720, share: 1);
            best = Math.Min(best, Stopwatch.GetElapsedTime(watch).TotalMilliseconds);
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Console.WriteLine($"one frame of {list.Quads} quads in {list.Batches.Count} batches: {best:0.00} ms, {bytes} bytes");
    }
}
