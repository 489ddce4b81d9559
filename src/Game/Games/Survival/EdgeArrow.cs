namespace Brivo.Games;

/// <summary>An arrow at the edge of the picture, towards something that lies outside.</summary>
public sealed class EdgeArrow : Component
{
    private const float Margin = 1.1f;

    /// <summary>So far outside something may lie before it is missed.</summary>
    private const float Slack = 0.5f;

    private readonly Sprite arrow;

    private EdgeArrow(Color colour) => arrow = new("survival-pointer") { Tint = colour, SortLayer = 30 };

    /// <summary>Where that is; none: nowhere just now.</summary>
    public required Func<Vector2?> Target { get; init; }

    public static SceneObject Build(Color colour, Func<Vector2?> target)
    {
        var pointer = new EdgeArrow(colour) { Target = target };
        return new("Pointer") { pointer, pointer.arrow };
    }

    protected override void OnLateFrame()
    {
        arrow.Enabled = false;
        if (Target() is not { } place || World.Stage.Camera is not { } camera)
            return;
        var (middle, room) = (camera.Object.Position, camera.View.Size / 2);
        var way = place - middle;
        if (MathF.Abs(way.X) < room.X + Slack && MathF.Abs(way.Y) < room.Y + Slack)
            return;
        arrow.Enabled = true;
        Object.Position = middle + Vector2.Clamp(way, new Vector2(Margin) - room, room - new Vector2(Margin));
        Object.Rotation = way.Angle();
    }
}
