namespace Brivo.Runtime;

/// <summary>The time of one world: play time, which can be slowed and stopped, and real time.</summary>
public sealed class WorldTime
{
    public const float UsualStep = 0.02f;

    private readonly HashSet<object> holds = [];

    /// <summary>Seconds of play since the world began.</summary>
    public double Now { get; internal set; }

    /// <summary>Real seconds since the world began.</summary>
    public double Real { get; internal set; }

    /// <summary>Seconds of play that the running frame or physics step covers.</summary>
    public float Delta { get; internal set; }

    /// <summary>Real seconds that the running frame covers.</summary>
    public float RealDelta { get; internal set; }

    public long Frame { get; internal set; }

    /// <summary>From 0, which rests the play but not the interface, up. 0 also while somebody holds the time.</summary>
    public float Scale
    {
        get => holds.Count > 0 ? 0 : field;
        set => field = Math.Max(0, value);
    } = 1;

    /// <summary>
    /// What the next frame does to keep up with another world, or to wait for it: with 1 its play goes on by a frame more, with −1 it rests.
    /// So both come through the same frames of play.
    /// </summary>
    public int Extra
    {
        get;
        set => field = Math.Clamp(value, -1, 1);
    }

    /// <summary>Seconds of play in one physics step.</summary>
    public float Step
    {
        get;
        set => field = Math.Clamp(value, 0.001f, 1);
    } = UsualStep;

    /// <summary>The most play time that one frame may cover; a longer gap is dropped.</summary>
    public float MaxFrame
    {
        get;
        set => field = Math.Max(0.001f, value);
    } = 1 / 3f;

    /// <summary>Frames of play in a second; the screen shows what lies between them. As many as physics steps run the smoothest.</summary>
    public int FrameRate
    {
        get;
        set => field = Math.Clamp(value, 1, 1000);
    } = 50;

    /// <summary>The play stands still until this cause and all others have let it go; then it is as fast as was set last.</summary>
    public void Hold(object cause) => holds.Add(cause);

    /// <summary>Lifts what this cause holds, and nothing else.</summary>
    public void LetGo(object cause) => holds.Remove(cause);

    /// <summary>The moment some seconds of play from now, to a tenth of a millisecond: moments that should coincide do, however they were added up.</summary>
    internal double After(double seconds) => Math.Round(Now + seconds, 4);

    /// <summary>Time runs as fast as ever, in steps of the usual length.</summary>
    internal void Restore()
    {
        (Scale, Extra, Step) = (1, 0, UsualStep);
        holds.Clear();
    }

    internal bool HasCome(double moment) => moment <= Now + 1e-4;
}
