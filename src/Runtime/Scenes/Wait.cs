namespace Brivo.Runtime;

/// <summary>What a routine can wait for: <c>yield return Wait.Seconds(2)</c>. A plain <c>yield return null</c> waits for the next frame.</summary>
public abstract class Wait
{
    public static Wait Seconds(float seconds) => new Time(seconds);

    /// <summary>Asked once a frame, from the next one on.</summary>
    public static Wait For(Func<bool> condition) => new Until(condition);

    internal sealed class Time(float seconds) : Wait
    {
        public readonly float Length = seconds;
    }

    internal sealed class Until(Func<bool> condition) : Wait
    {
        public readonly Func<bool> Condition = condition;
    }
}
