namespace Brivo.Runtime;

/// <summary>Something that a camera sees. Drawn by layer, then order, then depth, then age.</summary>
public abstract class Visual : Component
{
    /// <summary>Coarse order: sky −10, world 0, effects 10, marks over everything 20.</summary>
    public int SortLayer { get; set; }

    public int Order { get; set; }

    /// <summary>Multiplies every colour; its alpha fades.</summary>
    public Color Tint { get; set; } = Color.White;

    public float Alpha { get => Tint.A / 255f; set => Tint = new Color(Tint.R, Tint.G, Tint.B, (byte)(Math.Clamp(value, 0, 1) * 255)); }

    /// <summary>A camera saw it in the last frame that was drawn.</summary>
    public bool Seen { get; internal set; }
}

/// <summary>A drawing (an .svg file by its name without ending) in the world; 100 of its units are one of the world's.</summary>
/// <param name="drawing">A name, or the text of a drawing itself (it begins with '&lt;'), for shapes that code writes in any size.</param>
public sealed class Sprite(string drawing) : Visual
{
    public string Drawing { get; set; } = drawing;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>Its centre against the object, in the object's own units.</summary>
    public Vector2 At { get; set; }

    /// <summary>Its own turn on the object, in degrees.</summary>
    public float Angle { get; set; }

    /// <summary>Width and height in units; none: the drawing's own.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Repeats the drawing over <see cref="Size"/> and does not stretch it.</summary>
    public bool Tiled { get; set; }
}

/// <summary>A line through points, with a width and a colour that run from end to end.</summary>
public sealed class Line : Visual
{
    public List<Vector2> Points { get; } = [];

    /// <summary>Points are places in the world, not on the object.</summary>
    public bool InWorld { get; set; } = true;

    public float StartWidth { get; set; } = 0.1f;

    public float EndWidth { get; set; } = 0.1f;

    public Color StartColour { get; set; } = Color.White;

    public Color EndColour { get; set; } = Color.White;
}

/// <summary>Colours over 0 to 1.</summary>
public sealed class Gradient(params (float At, Color Colour)[] stops)
{
    public Color At(float t)
    {
        for (var i = 1; i < stops.Length; i++)
            if (t <= stops[i].At)
                return Color.Lerp(stops[i - 1].Colour, stops[i].Colour, Math.Clamp((t - stops[i - 1].At) / Math.Max(stops[i].At - stops[i - 1].At, 1e-6f), 0, 1));
        return stops[^1].Colour;
    }
}

/// <summary>What a moving object leaves behind it for a moment.</summary>
public sealed class Trail : Visual
{
    /// <summary>Seconds that a point of it stays.</summary>
    public float Life { get; set; } = 0.3f;

    public float StartWidth { get; set; } = 0.5f;

    public float EndWidth { get; set; }

    /// <summary>From the object to the tail.</summary>
    public Gradient Colours { get; set; } = new((0, Color.White), (1, Color.Transparent));

    public bool Emitting { get; set; } = true;

    public void Clear() => throw new NotImplementedException();
}

/// <summary>A burst or a stream of small drawings. It starts anew whenever it is switched on.</summary>
public sealed class Particles(string drawing) : Visual
{
    public string Drawing { get; set; } = drawing;

    /// <summary>How many fly off at once when it starts.</summary>
    public int Burst { get; set; }

    /// <summary>How many follow each second.</summary>
    public float Rate { get; set; }

    /// <summary>Seconds for which it streams; 0 is without end.</summary>
    public float Duration { get; set; }

    public (float Low, float High) Life { get; set; } = (0.3f, 0.6f);

    public (float Low, float High) Speed { get; set; } = (2, 6);

    public (float Low, float High) Size { get; set; } = (0.2f, 0.4f);

    /// <summary>Size at the end of a life against the start.</summary>
    public float Shrink { get; set; } = 1;

    /// <summary>Degrees around the object's own right hand into which they fly.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>How far from the centre they begin.</summary>
    public float Radius { get; set; }

    /// <summary>Factor of the world's gravity.</summary>
    public float Gravity { get; set; }

    /// <summary>Turns around the object's place, in degrees a second.</summary>
    public float Orbit { get; set; }

    /// <summary>Slows them down, per second.</summary>
    public float Drag { get; set; }

    /// <summary>Multiplied with the tint over each one's life.</summary>
    public Gradient Colours { get; set; } = new((0, Color.White), (1, Color.Transparent));

    /// <summary>Each points the way it flies.</summary>
    public bool Aligned { get; set; }

    /// <summary>They stay with the object and do not stay behind in the world.</summary>
    public bool Attached { get; set; }

    /// <summary>Switches the object off when the last has gone.</summary>
    public bool HidesWhenDone { get; set; }

    public bool Alive => throw new NotImplementedException();

    /// <summary>Lets some fly off now.</summary>
    public void Emit(int count) => throw new NotImplementedException();

    public void Restart() => throw new NotImplementedException();
}

/// <summary>Words in the world.</summary>
public sealed class WorldText(string text) : Visual
{
    public string Text { get; set; } = text;

    /// <summary>Height of a line in units.</summary>
    public float Height { get; set; } = 1;

    public Color Outline { get; set; } = new(0x12, 0x0e, 0x26);

    /// <summary>Share of the height; 0 draws none.</summary>
    public float OutlineWidth { get; set; } = 0.14f;
}
