namespace Brivo.Kit;

/// <summary>A round block, for a button with a picture only.</summary>
public sealed class Disc(Hue hue) : Face
{
    private const float Travel = 5;

    private SceneObject? content;

    public Hue Hue { get; set; } = hue;

    protected override void OnStart()
    {
        content = Object.Children.FirstOrDefault();
        base.OnStart();
    }

    protected override void Paint(Painter painter, Area area)
    {
        var colours = Shade(Hue);
        var radius = area.Width / 2;
        var centre = new Vector2(area.Centre.X, area.Top - radius - Travel * Down);
        PaintMark(painter, area, radius);
        painter.Disc(new Vector2(area.Centre.X, area.Bottom + radius), radius, Hue.Ink);
        painter.Disc(centre, radius, Hue.Ink);
        painter.Disc(centre, radius - 5, colours.Light);
        painter.Disc(centre - new Vector2(0, 1.5f), radius - 6.5f, colours.Face);
    }

    private protected override void Follow(float share)
    {
        base.Follow(share);
        if (content != null)
            content.LocalPosition = new Vector2(0, -Travel * Down);
    }
}
