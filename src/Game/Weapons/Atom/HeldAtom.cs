namespace Brivo.Weapons;

/// <summary>Holds the atom, which glows in the colour of what comes next.</summary>
public sealed class HeldAtom : HeldWeapon
{
    /// <summary>Degrees off the stick from which it is braked and pushed twice as hard, so that it turns back quickly.</summary>
    private const float Astray = 45;

    public required SceneObject GlowPart { get; init; }

    /// <summary>Holds the atom; it is seen as long as it does.</summary>
    public required SceneObject Prong { get; init; }

    protected override void Steer()
    {
        base.Steer();
        Prong.Active = !Away;
        var speed = Body!.Velocity;
        if (
            Away
            || Direction == Vector2.Zero
            || Vector2.Dot(speed, Direction) >= speed.Length() * Direction.Length() * MathF.Cos(MathHelper.ToRadians(Astray))
        )
            return;
        base.Steer();
        Body.Push(-0.2f * speed);
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        Glow(true);
    }

    protected override void ShowCooldown()
    {
        base.ShowCooldown();
        Glow(false);
    }

    private void Glow(bool on)
    {
        GlowPart.Active = on;
        GlowPart.Need<Particles>().Tint = ReadyTint;
    }
}
