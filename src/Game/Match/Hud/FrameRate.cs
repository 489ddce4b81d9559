using System.Globalization;

namespace Brivo.Match;

/// <summary>Shows on its label how many pictures a second the player gets.</summary>
public sealed class FrameRate : Component
{
    private const float Interval = 0.5f;

    private float elapsed;
    private long before;

    protected override void OnEnable() => before = World.Stage.Pictures;

    protected override void OnFrame()
    {
        elapsed += World.Time.RealDelta;
        if (elapsed < Interval)
            return;
        Object.Need<Label>().Text = ((World.Stage.Pictures - before) / elapsed).ToString("0", CultureInfo.InvariantCulture);
        (elapsed, before) = (0, World.Stage.Pictures);
    }
}
