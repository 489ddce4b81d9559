namespace Brivo.Arena;

/// <summary>A piece of drawn ground. It begins at its left end, and its length is what has been drawn of it.</summary>
public sealed class Stroke : Component
{
    public required float Width { get; init; }

    /// <summary>It is there, or will be in a moment.</summary>
    public required bool Drawn { get; set; }

    /// <summary>Nobody should fall for long: one piece of the floor at most is missing, and it is drawn before anything else.</summary>
    public required bool IsFloor { get; init; }

    /// <summary>A tool is on its way to it, or at work.</summary>
    public bool Busy { get; set; }

    /// <summary>Where the line ends now.</summary>
    public Vector2 End => Object.Position + new Vector2(Width * Object.LocalScale.X, 0);

    /// <param name="left">The upper left corner.</param>
    public static SceneObject Build(string drawing, Vector2 left, float width, bool drawn, bool isFloor = false)
    {
        var stroke = new SceneObject("Stroke", Layer.Ground, left, tag: Tags.Ground)
        {
            new Box(width, 0.8f) { At = new(width / 2, -0.4f) },
            new OneWay(),
            new Sprite(drawing) { At = new(width / 2, -0.4f), Order = -10 },
            new Stroke
            {
                Width = width,
                Drawn = drawn,
                IsFloor = isFloor,
            },
        };
        stroke.LocalScale = new(drawn ? 1 : 0, 1);
        return stroke;
    }

    public Tween Change(bool drawn, float seconds)
    {
        Drawn = drawn;
        return Object.ScaleXTo(drawn ? 1 : 0, seconds).Ease(Ease.Linear).InSteps().Then(Object.Need<OneWay>().LetThrough);
    }
}
