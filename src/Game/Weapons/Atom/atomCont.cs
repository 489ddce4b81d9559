namespace Brivo.Weapons;

/// <summary>Holds the atom, which glows in the colour of what comes next.</summary>
public sealed class atomCont : WEAPON_CLASS
{
    /// <summary>Degrees off the stick from which it is braked and pushed twice as hard, so that it turns back quickly.</summary>
    private const float Astray = 45;

    /// <summary>The glow.</summary>
    public required SceneObject particle { get; init; }

    /// <summary>Holds the atom; it is seen as long as it does.</summary>
    public required SceneObject Prong { get; init; }

    public override Color CoolingTint => new(0.4f, 0.4f, 0.5f);

    protected override void Steer()
    {
        base.Steer();
        Prong.Active = !Away;
        var speed = Rb!.Velocity;
        if (Away || direction == Vector2.Zero || Vector2.Dot(speed, direction) >= speed.Length() * direction.Length() * MathF.Cos(MathHelper.ToRadians(Astray)))
            return;
        base.Steer();
        Rb.Push(-0.2f * speed);
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        Glow(true);
    }

    protected override void ShowCooling()
    {
        base.ShowCooling();
        Glow(false);
    }

    private void Glow(bool on)
    {
        particle.Active = on;
        particle.Need<Particles>().Tint = ReadyTint;
    }
}
