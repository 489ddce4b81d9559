namespace Brivo.Arena;

/// <summary>A block that shrinks away once somebody has touched it; dropped again, it is as large as ever.</summary>
public sealed class ShrinkingBlock : Component, IReactive
{
    /// <summary>The size at which it begins to shrink, and the seconds that it takes.</summary>
    public const float Full = 5.48f;

    private const float Gone = 0.05f;

    private Vector2 size;
    private float secondsLeft;

    /// <summary>It begins to shrink.</summary>
    public void React() => secondsLeft = Full;

    protected override void OnCreate() => size = Object.LocalScale;

    protected override void OnEnable()
    {
        secondsLeft = 0;
        Object.LocalScale = size;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (secondsLeft == 0)
            this.Do();
    }

    protected override void OnStep()
    {
        if (secondsLeft <= 0)
            return;
        Object.LocalScale = new Vector2(secondsLeft);
        secondsLeft -= World.Time.Step;
        if (secondsLeft < Gone)
            Object.Active = false;
    }
}
