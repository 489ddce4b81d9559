namespace Brivo.Runtime;

/// <summary>Fills one frame: whatever it is told to paint lies over what came before. Measures are those of the view; up is up.</summary>
public sealed class Painter
{
    /// <summary>What can be seen. For a page: from (0, 0), 720 high or 1280 wide, whichever leaves the other larger.</summary>
    public Area View { get; private set; }

    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Multiplies the alpha of whatever is painted from now on.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Something moved, turned and scaled, whose own measures hold for whatever is painted from now on; none: the view's.</summary>
    public Placement? Within { get; set; }

    /// <summary>A drawing by its name, stretched over an area.</summary>
    /// <param name="angle">Degrees around the area's centre.</param>
    public void Drawing(string name, Area area, Color tint, float angle = 0) => throw new NotImplementedException();

    /// <summary>Only a part of a drawing, itself given in shares from 0 to 1: a bar that is half full.</summary>
    public void Part(string name, Area area, Area part, Color tint) => throw new NotImplementedException();

    /// <summary>The first share of a drawing, clockwise from the top: a cooldown.</summary>
    public void Pie(string name, Area area, float share, Color tint) => throw new NotImplementedException();

    /// <summary>A drawing whose border keeps its width while the middle stretches.</summary>
    /// <param name="border">In units of the drawing, which are the page's pixels.</param>
    public void Framed(string name, Area area, float border, Color tint) => throw new NotImplementedException();

    /// <summary>A plain area with round corners.</summary>
    public void Box(Area area, Color colour, float radius = 0) => Box(area, colour, colour, radius);

    /// <summary>An area whose colour runs from top to bottom.</summary>
    public void Box(Area area, Color top, Color bottom, float radius = 0) => throw new NotImplementedException();

    public void Disc(Vector2 centre, float radius, Color colour) => throw new NotImplementedException();

    public void Ring(Vector2 centre, float radius, float width, Color colour) => throw new NotImplementedException();

    /// <summary>A straight line with round ends.</summary>
    public void Line(Vector2 from, Vector2 to, float width, Color colour) => throw new NotImplementedException();

    /// <summary>Words in one or more lines; the place is their middle, or the middle of their left or right edge.</summary>
    public void Text(ReadOnlySpan<char> text, Vector2 at, in Lettering lettering, float angle = 0) => throw new NotImplementedException();

    /// <summary>Nothing is painted outside an area until the result is disposed of. Clips lie within one another.</summary>
    public Clipping Clip(Area area) => throw new NotImplementedException();

    public readonly struct Clipping(Painter painter, Area before) : IDisposable
    {
        public void Dispose() => painter.Unclip(before);
    }

    private void Unclip(Area before) => throw new NotImplementedException();
}
