namespace Brivo.Fighter;

/// <summary>Switches its object off some steps after it was switched on.</summary>
public sealed class DestroyInTime : Component
{
    /// <summary>Steps since it was switched on.</summary>
    public int time;

    public int timeToDesactive;

    protected override void OnEnable() => time = 0;

    protected override void OnStep()
    {
        if (++time < timeToDesactive)
            return;
        time = 0;
        Object.Active = false;
    }
}
