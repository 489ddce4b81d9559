using System.Diagnostics;
using Brivo.Arena;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Bench;

/// <summary>What a match of four armed bots costs, beside the bare solver.</summary>
internal static class MatchBench
{
    private const int Rounds = 5,
        Runs = 3,
        Steps = 1500;

    public static void Measure()
    {
        var scene = double.MaxValue;
        var best = (Time: double.MaxValue, Solver: 0d, Bytes: 0L, Own: 0L);
        for (var round = 0; round < Rounds; round++)
        {
            var start = Stopwatch.GetTimestamp();
            using var play = Open(9, Weapon.All.Take(4));
            scene = Math.Min(scene, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            if (Play(play, new double[Steps]) is var result && result.Time < best.Time)
                best = result;
        }
        Console.WriteLine($"a match scene is there after {scene:0.0} ms");
        Console.WriteLine(
            $"one step of a match: {best.Time:0.000} ms, {best.Time / best.Solver:0.00} times the bare solver's; {best.Bytes} bytes, of which {best.Own} are the game's own"
        );
    }

    /// <summary>The same in every arena, each with the next four weapons, and what its longest step takes.</summary>
    /// <remarks>Each match is played several times over, and every step counts as it went fastest: other programs only slow it down.</remarks>
    public static void Tour()
    {
        Console.WriteLine("ms a step   longest   × solver   bytes   own bytes   arena, weapons");
        var weapons = Weapon.All;
        var first = 0;
        foreach (var arena in Arenas.All)
        {
            Weapon[] four = [.. Enumerable.Range(first, 4).Select(next => weapons[next % weapons.Count])];
            first += 4;
            var each = new double[Steps];
            Array.Fill(each, double.MaxValue);
            var (time, solver, bytes, own) = Enumerable.Range(0, Runs).Select(_ => PlayOnce()).MinBy(static run => run.Time);
            Console.WriteLine(
                $"{time, 9:0.000}   {each.Where(static step => step < double.MaxValue).Max(), 7:0.00}   {time / solver, 8:0.00}   {bytes, 5}   {own, 9}   {arena.Title}: {string.Join(", ", four.Select(static weapon => weapon.Name))}"
            );

            (double Time, double Solver, long Bytes, long Own) PlayOnce()
            {
                using var play = Open(arena.Number, four);
                return Play(play, each);
            }
        }
    }

    private static Rehearsal Open(int arena, IEnumerable<Weapon> weapons) =>
        new(
            new Script
            {
                Arena = arena,
                Players = [3, 3, 3, 3],
                Weapons = [.. weapons.Select(static weapon => weapon.Number)],
            }
        );

    private static (double Time, double Solver, long Bytes, long Own) Play(Rehearsal play, double[] each)
    {
        play.Play(4);
        var garbage = new SolverGarbage();
        play.World.Physics.Solver.Add(garbage);
        var (solver, bytes, start) = (0L, GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
        var steps = 0;
        for (; steps < Steps && play.Decided == null; steps++)
        {
            var began = OwnTime.Milliseconds();
            play.Step();
            each[steps] = Math.Min(each[steps], OwnTime.Milliseconds() - began);
            // Of its last step, several of which make a physics step.
            solver += Physics.Parts * play.World.Physics.Solver.UpdateTime.Ticks;
        }
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        return (time / steps, 1000d * solver / Stopwatch.Frequency / steps, bytes / steps, (bytes - garbage.Bytes) / steps);
    }
}
