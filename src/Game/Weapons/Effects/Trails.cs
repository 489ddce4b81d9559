namespace Brivo.Weapons;

/// <summary>What weapons draw behind them.</summary>
public static class Trails
{
    /// <summary>The air that a fast blade cuts.</summary>
    public static readonly Gradient Air = new((0, new(0xd8, 0xf6, 0xff, 0xa0)), (1, new(0xd8, 0xf6, 0xff, 0)));

    public static readonly Gradient Fire = new((0, new(0xff, 0xf6, 0xc8)), (0.35f, new(0xff, 0xb0, 0x3a)), (1, new(0xe8, 0x40, 0x2a, 0)));

    /// <summary>White, or the team's colour, that starts at this opacity and fades.</summary>
    public static Gradient Fading(float opacity) => new((0, Color.White.Fade(opacity)), (1, Color.Transparent));

    /// <summary>Switches on or off what streams from a weapon while an ability runs. Its trails fade by themselves.</summary>
    public static void Stream(this SceneObject effect, bool on)
    {
        effect.Active = true;
        foreach (var part in effect.GetAll<Component>())
            if (part is Trail trail)
                trail.Emitting = on;
            else
                part.Enabled = on;
    }
}
