using System.Collections;

namespace Brivo.Arena;

/// <summary>A heavy press: it rises, comes down again, and kills what is under it in the last moments of the way.</summary>
public sealed class PressMotion : Component
{
    /// <summary>Its own heights at both ends of its way.</summary>
    public const float High = 19.33f,
        Low = -0.92f;

    public required SceneObject KillBox { get; init; }

    /// <summary>It hangs at the top of its way at first, and begins with coming down.</summary>
    public bool Raised { get; init; }

    /// <summary>How many times faster than usual it works.</summary>
    public float Pace { get; init; } = 1;

    /// <summary>Seconds for which it stays down, at the usual pace.</summary>
    public float Rest { get; init; } = 25;

    protected override void OnStart()
    {
        KillBox.Need<Box>().Enabled = false;
        if (Raised)
            ComeDown();
        else
            Rise();
    }

    private void Rise()
    {
        KillBox.Need<Box>().Enabled = false;
        Object.TravelLocalYTo(High, 12 / Pace).After(Rest / Pace).Ease(Ease.InCubic).Then(ComeDown);
    }

    private void ComeDown()
    {
        Run(ArmKillBox());
        Object.TravelLocalYTo(Low, 12 / Pace).After(2 / Pace).Ease(Ease.InCubic).Then(Rise);
    }

    private IEnumerator ArmKillBox()
    {
        yield return Wait.Seconds(12 / Pace);
        KillBox.Need<Box>().Enabled = true;
    }
}
