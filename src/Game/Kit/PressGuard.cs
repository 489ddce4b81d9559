namespace Brivo.Kit;

/// <summary>Keeps what is under its object from presses that were meant for what was there before: it waits for a moment, and until hands have rested since that ended. Meanwhile it is pale.</summary>
/// <param name="isDear">A press there costs coins or time, and so it waits longer.</param>
/// <param name="ended">The real time at which what was there before ended; none: when this comes.</param>
/// <param name="latest">The real time from which on nobody means that any more, though he hasn't rested.</param>
public sealed class PressGuard(bool isDear, double? ended, double latest) : Component
{
    private const float Pale = 0.45f;

    /// <summary>How fast it gets its colours, per second.</summary>
    private const float Dawn = 6;

    private readonly float rest = (isDear ? 2 : 1) * PlayerInput.Rest;
    private double shownAt;

    /// <summary>It can be pressed from now on.</summary>
    public Signal Opened { get; } = new();

    private Group Group => Object.Need<Group>();

    private bool HaveRested => ended is { } end ? World.Input.HaveRestedSince(end) : World.Input.Quiet >= rest;

    protected override void OnEnable()
    {
        shownAt = World.Time.Real;
        (Group.Listens, Group.Alpha) = (false, Pale);
    }

    protected override void OnFrame()
    {
        var now = World.Time.Real;
        if (Group.Listens)
            Group.Alpha += Dawn * World.Time.RealDelta;
        else if (now - shownAt >= rest && (HaveRested || now >= latest))
        {
            Group.Listens = true;
            Opened.Tell();
        }
    }
}
