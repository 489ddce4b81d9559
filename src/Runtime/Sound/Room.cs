using System.Runtime.CompilerServices;

namespace Brivo.Runtime;

/// <summary>A small hall: eight paths between its walls that feed each other. Low sounds would only boom in it and stay out.</summary>
internal static class Room
{
    public const float Tail = 1.4f;

    private static readonly int[] Paths = [1129, 1361, 1597, 1823, 2081, 2311, 2593, 2851];

    /// <summary>Adds what the room answers to a bus, which grows by the time that it rings.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Answer(Bus bus)
    {
        bus.Stretch(bus.Length + (int)(Tail * Samples.Rate));
        var send = bus.Room;
        new Filter(Pass.High, 0.7f).Run(send, 200, 200);
        var left = bus.Left;
        var right = bus.Right;
        var count = Paths.Length;
        var lines = Array.ConvertAll(Paths, static length => new float[length]);
        var strength = Array.ConvertAll(Paths, static length => MathF.Pow(0.001f, length / (Tail * Samples.Rate)));
        var (places, dull, outs) = (new int[count], new float[count], new float[count]);
        for (var i = 0; i < send.Length; i++)
        {
            var sum = 0f;
            for (var path = 0; path < count; path++)
            {
                dull[path] += 0.6f * (lines[path][places[path]] - dull[path]);
                outs[path] = dull[path] * strength[path];
                sum += outs[path];
            }
            for (var path = 0; path < count; path++)
            {
                lines[path][places[path]] = send[i] + outs[path] - sum * 2 / count;
                if (++places[path] == Paths[path])
                    places[path] = 0;
            }
            left[i] += outs[0] + outs[2] - outs[4] - outs[6];
            right[i] += outs[1] - outs[3] + outs[5] - outs[7];
        }
    }
}
