namespace Brivo.Kit;

/// <summary>Keeps what is under its object from presses that were meant for something before it: they reach it once it has stood for a moment, and nobody has pressed anything for as long. Until then it is pale.</summary>
/// <param name="isDear">A press there costs coins or time, and so it waits longer.</param>
/// <param name="fight">What was there before: only who goes on with that keeps it shut, and others may be impatient.</param>
public sealed class PressGuard(bool isDear, FightHands? fight) : Component
{
    private const float Pale = 0.45f;

    /// <summary>How fast it gets its colours, per second.</summary>
    private const float Dawn = 6;

    private readonly float rest = (isDear ? 2 : 1) * PlayerInput.Rest;
    private double shownAt;

    /// <summary>It can be pressed from now on.</summary>
    public Signal Opened { get; } = new();

    private Group Group => Object.Need<Group>();

    protected override void OnEnable()
    {
        shownAt = World.Time.Real;
        (Group.Listens, Group.Alpha) = (false, Pale);
    }

    protected override void OnFrame()
    {
        if (Group.Listens)
            Group.Alpha += Dawn * World.Time.RealDelta;
        else if (World.Time.Real - shownAt >= rest && !(fight?.GoOnAt(Object) ?? World.Input.Quiet < rest))
        {
            Group.Listens = true;
            Opened.Tell();
        }
    }
}
