namespace Brivo.Weapons;

/// <summary>What weapons draw behind them.</summary>
public static class Trails
{
    /// <summary>The air that a fast blade cuts.</summary>
    public static readonly Gradient Air = new((0, new(0xd8, 0xf6, 0xff, 0xa0)), (1, new(0xd8, 0xf6, 0xff, 0)));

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
