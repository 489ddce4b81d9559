namespace Brivo.Arena;

/// <summary>What every fight has around it: the sky with its moon, and the four limits that throw back or kill. Part of the match scene.</summary>
public sealed class Backdrop : Component
{
    /// <summary>The gradient: its start colour is the top.</summary>
    public required Line Sky { get; init; }

    public required SceneObject FullMoon { get; init; }

    public required SceneObject HalfMoon { get; init; }

    /// <summary>Left, right, ceiling, floor.</summary>
    public required SceneObject[] Limits { get; init; }

    public static SceneObject Build()
    {
        var sky = new Line { InWorld = false, SortLayer = -10, Order = -100 };
        var fullMoon = new SceneObject("Full moon") { Active = false };
        var halfMoon = new SceneObject("Half moon") { Active = false };
        SceneObject[] limits = [new("Left limit"), new("Right limit"), new("Ceiling"), new("Floor")];
        return new("Backdrop")
        {
            new Backdrop { Sky = sky, FullMoon = fullMoon, HalfMoon = halfMoon, Limits = limits },
            new SceneObject("Sky") { sky, fullMoon, halfMoon },
            limits,
        };
    }

    protected override void OnCreate() => World.Share(this);

    /// <summary>Gives sky, moon and limits the look of an arena number.</summary>
    public void Show(int arena)
    {
        if (Look.Of(arena) is not { } look)
            return;
        (Sky.StartColour, Sky.EndColour, Sky.Enabled) = (look.Top, look.Bottom, look.Sky);
        FullMoon.Active = look.Moon == Moon.Full;
        HalfMoon.Active = look.Moon == Moon.Half;
        Limit(0, look.Left, x => new Vector2(x, 0));
        Limit(1, look.Right, x => new Vector2(x, 0));
        Limit(2, look.Ceiling, y => new Vector2(0, y));
        Limit(3, look.Floor, y => new Vector2(0, y));
    }

    private void Limit(int side, float? edge, Func<float, Vector2> place)
    {
        Limits[side].Active = edge != null;
        if (edge is { } at)
            Limits[side].Position = place(at);
    }
}
