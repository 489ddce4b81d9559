namespace Brivo.Weapons;

/// <summary>Holds the saw, whose blade turns to the side of the stick and never stops.</summary>
public sealed class HeldCircularSaw : HeldWeapon
{
    private const float IdleSpin = 500,
        RoaringSpin = 1400;

    private SceneObject disc = null!;
    private int side = 1;

    public required SceneObject Blade { get; init; }

    protected override void Attach()
    {
        base.Attach();
        disc = Blade.Find("Disc")!;
    }

    protected override void Steer()
    {
        base.Steer();
        if (MathF.Abs(Direction.X) > 0.1f)
            side = MathF.Sign(Direction.X);
    }

    protected override void OnFrame() => disc.LocalRotation -= side * (Abilities[0].Enabled ? RoaringSpin : IdleSpin) * World.Time.Delta;
}
