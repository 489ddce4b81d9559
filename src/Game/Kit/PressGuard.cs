namespace Brivo.Kit;

/// <summary>Keeps what is under its object from presses that were meant for something before it: they reach it once it has stood for a while, and nobody has pressed anything for a moment. Until then it is pale.</summary>
/// <param name="isDear">A press there costs coins or time, and so it waits longer.</param>
/// <param name="fight">What was there before: only who goes on with that keeps it shut, and others may be impatient.</param>
public sealed class PressGuard(bool isDear, FightHands? fight) : Component
{
    /// <summary>How pale, and how fast it gets its colours, per second.</summary>
    private const float Pale = 0.45f,
        Dawn = 6;

    /// <summary>Seconds for which it has to stand, and for which nobody may press anything.</summary>
    private readonly (float Standing, float Quiet) least = isDear ? (1.5f, 1.2f) : (0.6f, 0.7f);

    /// <summary>Since when, in real time.</summary>
    private double standing,
        quiet;

    /// <summary>It can be pressed from now on.</summary>
    public Signal Opened { get; } = new();

    private Group Group => Object.Need<Group>();

    protected override void OnEnable()
    {
        standing = quiet = World.Time.Real;
        (Group.Listens, Group.Alpha) = (false, Pale);
    }

    protected override void OnFrame()
    {
        var now = World.Time.Real;
        if (World.Input.IsWorked)
            quiet = now;
        if (Group.Listens)
            Group.Alpha += Dawn * World.Time.RealDelta;
        else if (now - standing >= least.Standing && !(fight?.GoOnAt(Object) ?? now - quiet < least.Quiet))
        {
            Group.Listens = true;
            Opened.Tell();
        }
    }
}
