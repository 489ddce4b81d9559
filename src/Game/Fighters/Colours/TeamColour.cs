namespace Brivo.Fighters;

/// <summary>The colours of the four teams.</summary>
public static class TeamColour
{
    /// <summary>For rims, marks, bars and bursts.</summary>
    public static readonly Color[] Bright = [new(0x1f, 0xd0, 0xff), new(0xff, 0xc2, 0x1a), new(0x58, 0xf0, 0xa0), new(0xff, 0x70, 0xb8)];

    /// <summary>For the bodies of fighters who share a team.</summary>
    public static readonly Color[] Dark = [new(0x0c, 0x34, 0x5c), new(0x57, 0x33, 0x0a), new(0x0f, 0x4c, 0x3a), new(0x58, 0x16, 0x44)];
}
