using System.Diagnostics;
using Brivo.Bench;

const int Steps = 1500;
const int Rounds = 5;

if (args is ["hour", .. var length])
{
    using var hour = new HourBench(length is [var minutes] ? int.Parse(minutes) : 60);
    hour.Run();
    return;
}

if (args is ["matches"])
{
    MatchBench.Tour();
    return;
}

Console.WriteLine("ragdolls   bare ms   runtime ms   ratio   bare bytes   runtime bytes   (per physics step)");
foreach (var count in (int[])[4, 16, 64])
{
    var (bare, runtime) = ((Time: double.MaxValue, Bytes: 0d), (Time: double.MaxValue, Bytes: 0d));
    for (var round = 0; round < Rounds; round++)
    {
        var (heap, bareHeap) = (new RagdollPit(count), new BareRagdollPit(count));
        bare = Better(bare, Measure(bareHeap.Step, bareHeap.Kick));
        runtime = Better(runtime, Measure(heap.Step, heap.Kick));
    }
    Console.WriteLine(
        $"{count, 8}   {bare.Time, 7:0.0000}   {runtime.Time, 10:0.0000}   {runtime.Time / bare.Time, 5:0.00}   {bare.Bytes, 10:0}   {runtime.Bytes, 13:0}"
    );
}

MatchBench.Measure();
PictureBench.Measure();

static (double Time, double Bytes) Better((double Time, double Bytes) one, (double Time, double Bytes) other) =>
    other.Time < one.Time ? other : one;

// Ragdolls at rest cost next to nothing, so they are thrown up again once a second.
static (double Time, double Bytes) Measure(Action step, Action<Vector2> kick)
{
    Run(step, kick, 300);
    var bytes = GC.GetAllocatedBytesForCurrentThread();
    var watch = Stopwatch.StartNew();
    Run(step, kick, Steps);
    return (watch.Elapsed.TotalMilliseconds / Steps, (GC.GetAllocatedBytesForCurrentThread() - bytes) / (double)Steps);
}

static void Run(Action step, Action<Vector2> kick, int steps)
{
    for (var i = 0; i < steps; i++)
    {
        if (i % 50 == 0)
            kick(new Vector2(i % 100 == 0 ? 3 : -3, 7));
        step();
    }
}
