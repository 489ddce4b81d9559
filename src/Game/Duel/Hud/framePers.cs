using System.Globalization;

namespace Brivo.Duel;

/// <summary>Shows on its label how many frames there are in a second.</summary>
public sealed class framePers : Component
{
    private readonly float[] avgFpsMemo = new float[3];
    private int next;

    protected override void OnFrame()
    {
        avgFpsMemo[next++] = MathF.Floor(1 / Math.Max(World.Time.RealDelta, 1e-4f));
        if (next < avgFpsMemo.Length)
            return;
        next = 0;
        Object.Need<Label>().Text = ((avgFpsMemo[0] + avgFpsMemo[1] + avgFpsMemo[2]) / 3).ToString("0", CultureInfo.InvariantCulture);
    }
}
