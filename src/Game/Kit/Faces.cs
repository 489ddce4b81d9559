namespace Brivo.Kit;

/// <summary>A track with its filled part and a knob.</summary>
public sealed class SliderFace(Hue hue) : Face
{
    private const float KnobRadius = 20;

    private Slider slider = null!;
    private float shown;

    protected override void OnStart()
    {
        slider = Object.Need<Slider>();
        base.OnStart();
    }

    protected override void Paint(Painter painter, Area area)
    {
        var colours = Shade(hue);
        var track = Area.Around(area.Centre, new Vector2(area.Width, 22));
        PaintMark(painter, track, 11);
        painter.Box(track, Hue.Ink, 11);
        painter.Box(track.Grow(-5), Hue.Night.Face, 6);
        var x = track.Left + KnobRadius + (track.Width - 2 * KnobRadius) * shown;
        painter.Box(track.Grow(-5) with { Width = x - track.Left - 5 }, colours.Face, 6);
        var centre = new Vector2(x, area.Centre.Y);
        painter.Disc(centre - new Vector2(0, 3), KnobRadius, Hue.Ink);
        painter.Disc(centre, KnobRadius, Hue.Ink);
        painter.Disc(centre, KnobRadius - 5, colours.Light);
        painter.Disc(centre - new Vector2(0, 1.5f), KnobRadius - 6.5f, colours.Face);
    }

    private protected override void Follow(float share)
    {
        base.Follow(share);
        shown += (slider.Share - shown) * (slider.Pressed ? 1 : share);
    }
}

/// <summary>A thin bar that shows which part of a list is seen.</summary>
public sealed class ScrollFace : Face
{
    protected override void Paint(Painter painter, Area area)
    {
        var bar = Object.Need<Slider>();
        if (bar.Span >= 1)
            return;
        painter.Box(area, Hue.Ink.Fade(0.5f), area.Width / 2);
        var height = Math.Max(area.Width, bar.Span * area.Height);
        painter.Box(
            new Area(area.Left, area.Bottom + bar.Share * (area.Height - height), area.Width, height).Grow(-2),
            Shade(Hue.Purple).Light,
            area.Width / 2 - 2
        );
    }
}

/// <summary>A knob that stands left for off and right for on.</summary>
public sealed class SwitchFace : Face
{
    private Toggle toggle = null!;
    private float shown;

    protected override void OnStart()
    {
        toggle = Object.Need<Toggle>();
        base.OnStart();
    }

    protected override void Paint(Painter painter, Area area)
    {
        var radius = area.Height / 2;
        var colours = Shade(Hue.Blend(Hue.Purple, Hue.Green, shown));
        PaintMark(painter, area, radius);
        painter.Box(area, Hue.Ink, radius);
        painter.Box(area.Grow(-5), colours.Lip, radius - 5);
        var centre = new Vector2(area.Left + radius + (area.Width - area.Height) * shown, area.Centre.Y);
        painter.Disc(centre, radius, Hue.Ink);
        painter.Disc(centre, radius - 5, Colours.Blend(Color.White, colours.Light, 0.25f + 0.5f * Grey));
    }

    private protected override void Follow(float share)
    {
        base.Follow(share);
        shown += ((toggle.On ? 1 : 0) - shown) * share;
    }
}

/// <summary>A block that shows the chosen option, with an arrow.</summary>
public sealed class ChoiceFace(Hue hue, Label chosen) : Slab(hue, 16, 0.5f)
{
    protected override void Paint(Painter painter, Area area)
    {
        base.Paint(painter, area);
        var dropdown = Object.Need<Dropdown>();
        chosen.Text = dropdown.Chosen;
        var arrow = new Vector2(area.Right - 30, area.Centre.Y + 4 - 4 * Down);
        var tip = dropdown.IsOpen ? 5 : -5;
        painter.Line(arrow + new Vector2(-8, -tip), arrow + new Vector2(0, tip), 5, Color.White);
        painter.Line(arrow + new Vector2(0, tip), arrow + new Vector2(8, -tip), 5, Color.White);
    }
}

/// <summary>A plain dark area that can be pressed.</summary>
public sealed class Pane(float radius, float alpha = 1) : Face
{
    protected override void Paint(Painter painter, Area area)
    {
        PaintMark(painter, area, radius);
        painter.Box(area, Colours.Blend(Hue.Ink, Hue.Slate.Light, 0.5f * Glow).Fade(Math.Max(alpha, Mark)), radius);
    }
}

/// <summary>Lights up behind one line of a list.</summary>
public sealed class Highlight : Face
{
    protected override void Paint(Painter painter, Area area)
    {
        if (Math.Max(Glow, Down) is > 0.02f and var light)
            painter.Box(area, Hue.Purple.Face.Fade(light), 8);
    }
}

/// <summary>A dark well with the written text and a caret.</summary>
public sealed class FieldFace(string hint) : Face
{
    protected override void Paint(Painter painter, Area area)
    {
        var field = Object.Need<TextField>();
        PaintMark(painter, area, 14);
        painter.Box(area, Hue.Ink, 14);
        painter.Box(area.Grow(-5), Shade(Hue.Night).Lip, 9);
        var words = Widgets.Plain(24) with { Align = Align.Left, Colour = Color.White.Fade(1 - 0.5f * Grey) };
        var start = new Vector2(area.Left + 20, area.Centre.Y);
        var caret = words.Measure(field.Text.AsSpan(0, field.Caret)).X;
        start.X -= Math.Max(0, caret - area.Width + 44);
        using (painter.Clip(area.Grow(-8)))
        {
            if (field.Text.Length > 0 || field.Selected)
                painter.Text(field.Text, start, words);
            else
                painter.Text(hint, start, words with { Colour = Color.White.Fade(0.4f) });
            if (field.Selected && World.Time.Real % 1 < 0.6)
                painter.Box(new Area(start.X + caret + 1, area.Centre.Y - 14, 3, 28), Hue.Amber.Face);
        }
    }
}
