namespace Brivo.Runtime;

/// <summary>The tweens that scenes use most.</summary>
public static class ObjectTweens
{
    public static Tween MoveTo(this SceneObject thing, Vector2 position, float seconds) =>
        thing.World!.Tweens.Vector(thing, "position", () => thing.Position, position, seconds, value => thing.Position = value);

    public static Tween MoveLocalTo(this SceneObject thing, Vector2 position, float seconds) =>
        thing.World!.Tweens.Vector(thing, "position", () => thing.LocalPosition, position, seconds, value => thing.LocalPosition = value);

    public static Tween MoveLocalYTo(this SceneObject thing, float y, float seconds) =>
        thing.World!.Tweens.Value(
            thing,
            "position.y",
            () => thing.LocalPosition.Y,
            y,
            seconds,
            value => thing.LocalPosition = new(thing.LocalPosition.X, value)
        );

    public static Tween ScaleTo(this SceneObject thing, Vector2 scale, float seconds) =>
        thing.World!.Tweens.Vector(thing, "scale", () => thing.LocalScale, scale, seconds, value => thing.LocalScale = value);

    public static Tween ScaleTo(this SceneObject thing, float scale, float seconds) => thing.ScaleTo(new Vector2(scale), seconds);

    public static Tween ScaleXTo(this SceneObject thing, float x, float seconds) =>
        thing.World!.Tweens.Value(
            thing,
            "scale.x",
            () => thing.LocalScale.X,
            x,
            seconds,
            value => thing.LocalScale = new(value, thing.LocalScale.Y)
        );

    public static Tween ScaleYTo(this SceneObject thing, float y, float seconds) =>
        thing.World!.Tweens.Value(
            thing,
            "scale.y",
            () => thing.LocalScale.Y,
            y,
            seconds,
            value => thing.LocalScale = new(thing.LocalScale.X, value)
        );

    /// <summary>Turns through all the degrees between, several turns included.</summary>
    public static Tween TurnTo(this SceneObject thing, float degrees, float seconds) =>
        thing.World!.Tweens.Value(thing, "rotation", () => thing.LocalRotation, degrees, seconds, value => thing.LocalRotation = value);

    public static Tween ColourTo(this Visual visual, Color colour, float seconds) =>
        visual.World.Tweens.Colour(visual, "tint", () => visual.Tint, colour, seconds, value => visual.Tint = value);

    /// <summary>Changes how solid it is, from 0 (out of sight) to 1, and leaves its colour.</summary>
    public static Tween FadeTo(this Visual visual, float alpha, float seconds) =>
        visual.World.Tweens.Value(visual, "tint.alpha", () => visual.Alpha, alpha, seconds, value => visual.Alpha = value);
}
