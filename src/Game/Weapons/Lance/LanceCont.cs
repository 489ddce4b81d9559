namespace Brivo.Weapons;

/// <summary>Holds the lance in both hands, which turn its point to the aim. The point glows with what comes next.</summary>
public sealed class LanceCont : WEAPON_CLASS
{
    /// <summary>Degrees a second by which the hands turn it, for each that it is off the aim, and at most.</summary>
    private const float Haste = 26, Fastest = 1500;

    /// <summary>Sparks at the point while the lightning is ready.</summary>
    public required SceneObject ElectricIndic { get; init; }

    public override Color CoolingTint => new(0x70, 0x78, 0x98);

    /// <summary>One hand pushes and the other pulls.</summary>
    protected override void Steer()
    {
        if (direction == Vector2.Zero || Abilities[^1].Enabled)
            return;
        var off = MathF.IEEERemainder(direction.Angle() - 90 - Rb!.Rotation, 360);
        Rb.AngularVelocity = Math.Clamp(off * Haste, -Fastest, Fastest);
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        ElectricIndic.Active = AbilityActive == Powers - 1;
    }

    protected override void ShowCooling()
    {
        base.ShowCooling();
        ElectricIndic.Active = false;
    }
}
