using System.Runtime.CompilerServices;

namespace Brivo.Runtime;

/// <summary>A small hall: eight paths between its walls that feed each other. Low sounds would only boom in it and stay out.</summary>
internal sealed class Reverb
{
    private const float Tail = 1.4f;

    private static readonly int[] Paths = [1129, 1361, 1597, 1823, 2081, 2311, 2593, 2851];

    private static readonly float[] Strength = Array.ConvertAll(Paths, static length => MathF.Pow(0.001f, length / (Tail * Samples.Rate)));

    private readonly float[][] lines = Array.ConvertAll(Paths, static length => new float[length]);
    private readonly int[] places = new int[Paths.Length];
    private readonly float[] dull = new float[Paths.Length];
    private readonly float[] outs = new float[Paths.Length];
    private Filter filter = new(FilterKind.High, 0.7f);

    public Reverb() => filter.Tune(200);

    /// <summary>Adds to a whole sound what the room answers; it grows by the time that this rings.</summary>
    public static void Finish(Bus bus)
    {
        bus.Stretch(bus.Length + (int)(Tail * Samples.Rate));
        new Reverb().Answer(bus);
    }

    /// <summary>Adds to a bus what the room answers to it and to all that it heard before.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Answer(Bus bus)
    {
        var left = bus.Left;
        var right = bus.Right;
        var send = bus.Room;
        for (var i = 0; i < send.Length; i++)
        {
            var sent = filter.Next(send[i]);
            var sum = 0f;
            for (var path = 0; path < Paths.Length; path++)
            {
                dull[path] += 0.6f * (lines[path][places[path]] - dull[path]);
                outs[path] = dull[path] * Strength[path];
                sum += outs[path];
            }
            for (var path = 0; path < Paths.Length; path++)
            {
                lines[path][places[path]] = sent + outs[path] - sum * 2 / Paths.Length;
                if (++places[path] == Paths[path])
                    places[path] = 0;
            }
            left[i] += outs[0] + outs[2] - outs[4] - outs[6];
            right[i] += outs[1] - outs[3] + outs[5] - outs[7];
        }
    }
}
