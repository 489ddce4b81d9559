namespace Brivo.Arena;

public enum Moon
{
    None,
    Half,
    Full,
}

/// <summary>The sky and the limits that an arena number gets.</summary>
public sealed record SkyAndLimits(Color SkyTop, Color SkyBottom, Moon Moon = Moon.None)
{
    /// <summary>Heights between which the sky runs from bottom to top; none: it fills the view, wherever the camera is.</summary>
    public (float Low, float High)? SkySpan { get; init; }

    public bool HasSky { get; init; } = true;

    /// <summary>Where the world ends; a side without a figure is open.</summary>
    public float? Left { get; init; } = -60;

    public float? Right { get; init; } = 60;

    public float? Ceiling { get; init; } = 45;

    public float? Floor { get; init; } = -16;

    /// <summary>The look of a number; none where it leaves everything as it is.</summary>
    public static SkyAndLimits? Of(int arena) =>
        arena switch
        {
            Arenas.Tutorial => Open(new(Rgb(0.4f, 0.69f, 1), Rgb(1, 0.91f, 0.8f))),
            -11 => Open(new(Rgb(0.17f, 0.15f, 0.56f), Rgb(0.98f, 0.52f, 0.45f), Moon.Half)),
            -12 => Open(new(Rgb(0.1f, 0.2f, 0.6f), Rgb(0.7f, 0.85f, 1), Moon.Full)),
            -15 => Open(new(Rgb(0.1f, 0.1f, 0.35f), Rgb(0.4f, 0.2f, 0.5f))),
            -13 => Open(new(Rgb(0.24f, 0.42f, 0.86f), Rgb(1, 0.84f, 0.6f))),
            -14 => Open(new(Rgb(0.16f, 0.13f, 0.45f), Rgb(1, 0.56f, 0.5f), Moon.Full)),
            0 => new(Rgb(0.259f, 0.286f, 1), Rgb(0, 0.447f, 0.373f), Moon.Full),
            1 => new(Rgb(0.3f, 0.2f, 0.6f), Rgb(0, 0.63f, 0.58f)),
            2 => new(Rgb(0.3f, 0.48f, 0.87f), Rgb(0.6f, 0.7f, 1)),
            3 => new(Color.Black, Color.Black)
            {
                HasSky = false,
                Left = -63,
                Right = 63,
            },
            4 => new(Rgb(0, 0.447f, 1), Rgb(0.804f, 0.921f, 0.996f)),
            5 => new(Rgb(0.278f, 0.49f, 0.996f), Rgb(0.784f, 0.784f, 0.824f)),
            6 => Open(new(Rgb(0.2f, 0.4f, 0.9f), Rgb(0.6f, 0.7f, 0.9f)) { SkySpan = (-158, 390) }),
            7 => Open(new(Rgb(0.235f, 0.118f, 0.196f), Rgb(0.588f, 0.392f, 0.392f))),
            8 => new(Rgb(0.161f, 0.133f, 0.133f), Rgb(0.784f, 0.588f, 0.588f)) { Left = -55, Right = 55 },
            9 => new(Rgb(0.235f, 0.235f, 0.98f), Rgb(0.784f, 0.784f, 0.824f), Moon.Full),
            10 => new(Rgb(0.066f, 0.294f, 1), Color.White) { Ceiling = 65 },
            11 => new(Rgb(0, 0.239f, 0.51f), Rgb(0, 0.82f, 0.298f), Moon.Full),
            12 => new(Rgb(0, 0.381f, 0.98f), Rgb(0.435f, 0.822f, 0.953f)) { Floor = null },
            13 => new(Rgb(0.008f, 0.294f, 0.576f), Rgb(0.427f, 0.518f, 1), Moon.Full),
            14 => new(Rgb(0.085f, 0.085f, 0.085f), Rgb(0.161f, 0.482f, 0.726f), Moon.Half),
            15 => new(Rgb(0.021f, 0, 0.678f), Rgb(0, 0.962f, 0.032f), Moon.Half),
            16 => new(Rgb(0.094f, 0.129f, 0.165f), Rgb(0.094f, 0.129f, 0.165f))
            {
                HasSky = false,
                Ceiling = 66.5f,
                Floor = null,
            },
            17 => Open(new(Rgb(0.169f, 0.184f, 0.561f), Rgb(0.541f, 0.384f, 0.627f)) { HasSky = false }),
            18 => new(Rgb(0, 0.161f, 1), Rgb(0.588f, 0.894f, 1)) { Left = -45, Right = 45 },
            19 => new(Rgb(0.416f, 0, 0.388f), Rgb(0.118f, 0.761f, 1), Moon.Full)
            {
                Left = -85.6f,
                Right = 103.1f,
                Ceiling = 55.6f,
            },
            20 or 39 or -3 => new(Rgb(0.161f, 0.133f, 0.133f), Rgb(0.784f, 0.588f, 0.588f)),
            21 => new(Rgb(0.235f, 0.235f, 0.98f), Rgb(0.588f, 0.588f, 0.627f)) { Left = -40, Right = 40 },
            22 or 24 or 29 => new(Rgb(0.235f, 0.235f, 0.98f), Rgb(0.784f, 0.784f, 0.824f)),
            23 or 30 => new(Rgb(0.196f, 0.549f, 0.196f), Rgb(0.392f, 0.392f, 0.392f)),
            25 => new(Rgb(0.7f, 0.7f, 0.7f), Rgb(0.4f, 0.4f, 0.8f)),
            26 => new(Rgb(0.2f, 0.4f, 0.85f), Rgb(0.78f, 0.78f, 0.82f)),
            27 => new(Rgb(0, 0.4f, 0), Rgb(0.8f, 0.8f, 0.8f)),
            28 => new(Rgb(0.067f, 0.196f, 0.824f), Rgb(0.784f, 0.392f, 0.824f)),
            31 => new(Rgb(0.298f, 0.063f, 0.275f), Rgb(1, 0.314f, 0.392f)),
            32 => new(Rgb(0.196f, 0.549f, 0.196f), Rgb(0.7f, 0.2f, 0.5f)) { Floor = null },
            33 => new(Rgb(0.8f, 0.1f, 0.3f), Rgb(0.196f, 0.745f, 0.196f)),
            34 => new(Rgb(0.6f, 0.6f, 0.6f), Rgb(0.7f, 0.7f, 0.7f)),
            35 => new(Rgb(0, 0, 0.3f), Rgb(0.8f, 0.9f, 1)),
            36 => new(Rgb(0, 0.4f, 0), Rgb(0.8f, 0.8f, 0.8f)) { Ceiling = 65 },
            37 => new(Rgb(0.235f, 0.118f, 0.196f), Rgb(0.588f, 0.392f, 0.392f)),
            38 => new(Rgb(0.275f, 0.275f, 0.667f), Rgb(0.784f, 0.588f, 0.745f)),
            40 => new(Rgb(0.31f, 0.227f, 0.31f), Rgb(0.471f, 0.259f, 0.259f)) { SkySpan = (-0.3f, 28.1f) },
            _ when arena >= Arenas.FirstOwn => Open(new(Rgb(0.067f, 0.589f, 1), Rgb(0.689f, 0.981f, 0.959f)) { SkySpan = (-12, 106.7f) }),
            > 40 => new(Rgb(0.3f, 0.48f, 0.87f), Rgb(0.8f, 0.88f, 1)),
            _ => null,
        };

    private static SkyAndLimits Open(SkyAndLimits look) => look with { Left = null, Right = null, Ceiling = null, Floor = null };

    private static Color Rgb(float red, float green, float blue) => new(red, green, blue);
}
