using System.Diagnostics;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Bench;

/// <summary>What a match of four armed bots costs in an arena that moves, beside the bare solver.</summary>
internal static class Match
{
    private const int Rounds = 5, Steps = 1500;

    public static void Measure()
    {
        var scene = double.MaxValue;
        var best = (Time: double.MaxValue, Solver: 0d, Bytes: 0L);
        for (var round = 0; round < Rounds; round++)
        {
            var start = Stopwatch.GetTimestamp();
            using var play = Open();
            scene = Math.Min(scene, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            if (Play(play) is var result && result.Time < best.Time)
                best = result;
        }
        Console.WriteLine($"a match scene is there after {scene:0.0} ms");
        Console.WriteLine($"one step of a match: {best.Time:0.000} ms, {best.Time / best.Solver:0.00} times the bare solver's; {best.Bytes} bytes");
    }

    private static Rehearsal Open() => new(new Script { Arena = 9, Players = [3, 3, 3, 3], Weapons = [.. Weapon.All.Take(4).Select(weapon => weapon.Number)] });

    private static (double Time, double Solver, long Bytes) Play(Rehearsal play)
    {
        play.Play(4);
        var (solver, bytes, start) = (0L, GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
        var steps = 0;
        for (; steps < Steps && play.Decided == null; steps++)
        {
            play.Step();
            // Of its last step, several of which make a physics step.
            solver += Physics.Parts * play.World.Physics.Solver.UpdateTime.Ticks;
        }
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds / steps, 1000d * solver / Stopwatch.Frequency / steps, (GC.GetAllocatedBytesForCurrentThread() - bytes) / steps);
    }
}
