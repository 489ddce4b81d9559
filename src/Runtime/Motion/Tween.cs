namespace Brivo.Runtime;

/// <summary>One running change. Every call that shapes it returns the tween itself.</summary>
public sealed class Tween
{
    private readonly float seconds;
    private readonly Action begin;
    private readonly Action<float> apply;
    private double elapsed;
    private bool begun;
    private bool moved;
    private Ease ease = Runtime.Ease.OutCubic;
    private float delay;
    private Action? done;
    private bool loops;
    private bool returns;
    private bool inRealTime;

    internal Tween(object owner, string what, float seconds, Action begin, Action<float> apply)
    {
        Owner = owner;
        What = what;
        this.seconds = Math.Max(0, seconds);
        this.begin = begin;
        this.apply = apply;
    }

    /// <summary>It has arrived, was stopped, or gave way to a newer one.</summary>
    public bool Done { get; private set; }

    internal object Owner { get; }

    internal bool Stepped { get; private set; }

    internal string What { get; }

    /// <summary>Without this call it is <see cref="Ease.OutCubic"/>.</summary>
    public Tween Ease(Ease how)
    {
        ease = how;
        return this;
    }

    /// <summary>Waits first; the start value is read when the wait ends.</summary>
    public Tween After(float wait)
    {
        delay = Math.Max(0, wait);
        return this;
    }

    /// <summary>Calls back once it has arrived, in the same frame.</summary>
    public Tween Then(Action whenDone)
    {
        done += whenDone;
        return this;
    }

    /// <summary>Repeats for ever, each time from the first start value; there and back with <paramref name="backAndForth"/>.</summary>
    public Tween Loop(bool backAndForth = false)
    {
        loops = true;
        returns = backAndForth;
        return this;
    }

    /// <summary>Goes on while the play stands still.</summary>
    public Tween InRealTime()
    {
        inRealTime = true;
        return this;
    }

    /// <summary>Advances before each physics step and not with the frames: for what carries or pushes bodies.</summary>
    public Tween InSteps()
    {
        Stepped = true;
        return this;
    }

    /// <summary>Ends it where it stands, without a call back.</summary>
    public void Stop() => Done = true;

    /// <summary>True in the frame in which it begins its change.</summary>
    internal bool Advance(float play, float real)
    {
        if (Owner is SceneObject { Destroyed: true } or Component { Destroyed: true })
            Stop();
        var step = inRealTime ? real : play;
        moved = step > 0 && !Done;
        if (!moved)
            return false;
        elapsed += step;
        if (begun || elapsed < delay - 1e-6)
            return false;
        begun = true;
        begin();
        return true;
    }

    internal void Apply()
    {
        if (!moved || !begun || Done)
            return;
        var time = elapsed - delay;
        if (loops && seconds > 0)
        {
            var rounds = time / seconds;
            var share = (float)(rounds - Math.Floor(rounds));
            apply(ease.At(returns && (long)rounds % 2 == 1 ? 1 - share : share));
            return;
        }
        if (time < seconds - 1e-6)
        {
            apply(ease.At((float)(time / seconds)));
            return;
        }
        apply(1);
        Done = true;
        done?.Invoke();
    }
}
