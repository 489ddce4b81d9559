namespace Brivo.Kit;

/// <summary>The colours of one kind of button: its face, the lip below it, and the light along its upper edge.</summary>
public readonly record struct Hue(Color Face, Color Lip, Color Light)
{
    public static readonly Color Ink = Lettering.Ink;

    public static readonly Hue Blue = Of(0x2bb7e8, 0x1784b4);
    public static readonly Hue Amber = Of(0xf2a81d, 0xb87608);
    public static readonly Hue Green = Of(0x4fc95b, 0x2c8c3a);
    public static readonly Hue Red = Of(0xe2574c, 0xa5332b);
    public static readonly Hue Violet = Of(0xb05ae0, 0x7a34a6);
    public static readonly Hue Pink = Of(0xe86aa6, 0xa83b72);
    public static readonly Hue Teal = Of(0x2fc1a8, 0x178572);
    public static readonly Hue Coral = Of(0xf47a4a, 0xb34a22);
    public static readonly Hue Slate = Of(0x7487c9, 0x4b5b98);

    /// <summary>Of the four teams. Whoever doesn't tell red from green would take the usual green for amber.</summary>
    public static readonly Hue[] Teams = [Blue, Amber, Of(0x4fd08f, 0x2c9361), Pink];

    /// <summary>Round buttons and what else should stand back.</summary>
    public static readonly Hue Purple = Of(0x5f52b8, 0x40367f);

    /// <summary>Panels, and the wells in them.</summary>
    public static readonly Hue Night = Of(0x2e2757, 0x1d1838, 0.12f);

    /// <summary>What can't be used now.</summary>
    public static readonly Hue Closed = Of(0x6d6a86, 0x4a4763);

    public static Hue Blend(Hue from, Hue to, float t) =>
        new(Colours.Blend(from.Face, to.Face, t), Colours.Blend(from.Lip, to.Lip, t), Colours.Blend(from.Light, to.Light, t));

    /// <summary>The same hue in a brighter light.</summary>
    public Hue Lit(float t) => Blend(this, new Hue(Color.White, Color.White, Color.White), t);

    private static Hue Of(uint face, uint lip, float light = 0.38f) =>
        new(Colours.Hex(face), Colours.Hex(lip), Colours.Blend(Colours.Hex(face), Color.White, light));
}
