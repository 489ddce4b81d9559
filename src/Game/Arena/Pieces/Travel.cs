namespace Brivo.Arena;

/// <summary>Motion for solid pieces: it happens within the physics steps, so that they carry, push and crush what they meet.</summary>
internal static class Travel
{
    /// <summary>Goes to a place in the world within the next step.</summary>
    public static void TravelTo(this SceneObject thing, Vector2 place)
    {
        if (thing.Get<Body>() is { } body)
            body.MoveTo(place);
        else
            thing.Position = place;
    }

    /// <summary>Turns to an angle in the world within the next step.</summary>
    public static void TravelTurn(this SceneObject thing, float degrees)
    {
        if (thing.Get<Body>() is { } body)
            body.TurnTo(degrees);
        else
            thing.Rotation = degrees;
    }

    /// <summary>Goes towards a place in the world for one step, and tells whether it gets there.</summary>
    public static bool TravelTowards(this SceneObject thing, Vector2 place, float speed)
    {
        var way = place - thing.Position;
        var (distance, step) = (way.Length(), speed * thing.World!.Time.Step);
        var arrives = distance <= step;
        thing.TravelTo(arrives ? place : thing.Position + way * (step / distance));
        return arrives;
    }

    public static Tween TravelXTo(this SceneObject thing, float x, float seconds) =>
        thing
            .World!.Tweens.Value(
                thing,
                "position.x",
                () => thing.Position.X,
                x,
                seconds,
                value => thing.TravelTo(new(value, thing.Position.Y))
            )
            .InSteps();

    public static Tween TravelLocalYTo(this SceneObject thing, float y, float seconds) =>
        thing
            .World!.Tweens.Value(
                thing,
                "position.y",
                () => thing.LocalPosition.Y,
                y,
                seconds,
                value => thing.TravelTo(thing.FromParent(new(thing.LocalPosition.X, value)))
            )
            .InSteps();

    /// <summary>Turns by some degrees from where it stands when the turn begins.</summary>
    public static Tween TravelTurnBy(this SceneObject thing, float degrees, float seconds)
    {
        var start = 0f;
        return thing
            .World!.Tweens.Value(
                thing,
                "rotation",
                () =>
                {
                    start = thing.Rotation;
                    return 0;
                },
                degrees,
                seconds,
                turned => thing.TravelTurn(start + turned)
            )
            .InSteps();
    }

    private static Vector2 FromParent(this SceneObject thing, Vector2 local) => thing.Parent?.ToWorld(local) ?? local;
}
