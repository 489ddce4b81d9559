namespace Brivo.Runtime;

public enum Ease { Linear, InCubic, OutCubic, InOutCubic, InBack, OutBack, InOutBack, InCirc, OutCirc, InOutCirc }

/// <summary>The running tweens of one world. A new tween of a property replaces the old one.</summary>
public sealed class Tweens
{
    internal Tweens(Clock clock) => Clock = clock;

    internal Clock Clock { get; }

    /// <summary>Changes a value over time. <paramref name="what"/> names the property of the owner, so that the next tween of it takes over.</summary>
    public Tween Value(object owner, string what, Func<float> from, float to, float seconds, Action<float> set) => throw new NotImplementedException();

    public Tween Vector(object owner, string what, Func<Vector2> from, Vector2 to, float seconds, Action<Vector2> set) => throw new NotImplementedException();

    public Tween Colour(object owner, string what, Func<Color> from, Color to, float seconds, Action<Color> set) => throw new NotImplementedException();

    /// <summary>Ends every tween of an owner where it stands.</summary>
    public void Stop(object owner) => throw new NotImplementedException();

    internal void Advance(float play, float real) { }
}

/// <summary>One running change; every call returns the tween itself.</summary>
public sealed class Tween
{
    public Tween Ease(Ease ease) => throw new NotImplementedException();

    /// <summary>Waits first; the start value is read when the wait ends.</summary>
    public Tween After(float seconds) => throw new NotImplementedException();

    public Tween Then(Action done) => throw new NotImplementedException();

    /// <summary>Starts again for ever; there and back with <paramref name="backAndForth"/>.</summary>
    public Tween Loop(bool backAndForth = false) => throw new NotImplementedException();

    /// <summary>Goes on while the play stands still.</summary>
    public Tween InRealTime() => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();
}

/// <summary>The tweens that scenes use most.</summary>
public static class ObjectTweens
{
    public static Tween MoveTo(this SceneObject thing, Vector2 position, float seconds) =>
        thing.World!.Tweens.Vector(thing, "position", () => thing.Position, position, seconds, value => thing.Position = value);

    public static Tween MoveLocalTo(this SceneObject thing, Vector2 position, float seconds) =>
        thing.World!.Tweens.Vector(thing, "position", () => thing.LocalPosition, position, seconds, value => thing.LocalPosition = value);

    public static Tween ScaleTo(this SceneObject thing, Vector2 scale, float seconds) =>
        thing.World!.Tweens.Vector(thing, "scale", () => thing.LocalScale, scale, seconds, value => thing.LocalScale = value);

    /// <summary>Turns through all the degrees between, several turns included.</summary>
    public static Tween TurnTo(this SceneObject thing, float degrees, float seconds) =>
        thing.World!.Tweens.Value(thing, "rotation", () => thing.LocalRotation, degrees, seconds, value => thing.LocalRotation = value);
}
