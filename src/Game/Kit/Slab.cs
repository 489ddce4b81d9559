namespace Brivo.Kit;

/// <summary>The chunky block of which the menus are made: a dark outline with a shadow below, a lip, a face and a light edge.</summary>
/// <param name="thickness">Of lip and shadow against a large button's.</param>
public class Slab(Hue hue, float radius = 22, float thickness = 1) : Face
{
    private const float Outline = 5;

    /// <summary>What stands on it, and sinks with it.</summary>
    private SceneObject? content;

    public Hue Hue { get; set; } = hue;

    private float Shadow => 5 * thickness;

    private float Lip => 11 * thickness;

    /// <summary>How far a pressed block sinks.</summary>
    private float Travel => 8 * thickness;

    protected override void Paint(Painter painter, Area area)
    {
        PaintMark(painter, area, radius);
        var colours = Shade(Hue);
        var sunk = Travel * Down;
        painter.Box(area with { Height = area.Height - sunk }, Hue.Ink, radius);
        painter.Box(Within(area, Outline, Shadow, sunk), colours.Lip, radius - Outline);
        var face = Within(area, Outline + 2, Shadow + Lip, 0).Move(0, -sunk);
        painter.Box(face, colours.Light, radius - Outline - 2);
        painter.Box(face with { Height = face.Height - 4 }, colours.Face, radius - Outline - 2);
    }

    /// <summary>Something that fills its face.</summary>
    internal SceneObject Content(params IEnumerable<SceneObject> things) =>
        content = new SceneObject("Content") { new Place(), new Group(), things }.Within(
            Outline + 2,
            Outline + 2 + Shadow + Lip,
            Outline + 2,
            Outline + 2
        );

    private protected override void Follow(float share)
    {
        base.Follow(share);
        if (content == null)
            return;
        content.LocalPosition = new Vector2(0, -Travel * Down);
        content.Need<Group>().Alpha = 1 - 0.45f * Grey;
    }

    private static Area Within(Area area, float rim, float below, float above) =>
        new(area.Left + rim, area.Bottom + rim + below, area.Width - 2 * rim, area.Height - 2 * rim - below - above);
}
