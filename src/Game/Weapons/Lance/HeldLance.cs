namespace Brivo.Weapons;

/// <summary>Holds the lance in both hands, which turn its point to the aim. The point glows with what comes next.</summary>
public sealed class HeldLance : HeldWeapon
{
    /// <summary>For each that it is off the aim.</summary>
    private const float SpinPerDegree = 26;

    private const float HighestSpin = 1500;

    /// <summary>Sparks at the point while the lightning is ready.</summary>
    public required SceneObject Sparks { get; init; }

    /// <summary>One hand pushes and the other pulls.</summary>
    protected override void Steer()
    {
        if (Direction == Vector2.Zero || Abilities[^1].Enabled)
            return;
        var off = MathF.IEEERemainder(Direction.Angle() - 90 - Body!.Rotation, 360);
        Body.AngularVelocity = Math.Clamp(off * SpinPerDegree, -HighestSpin, HighestSpin);
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        Sparks.Active = AbilityNumber == PowerCount - 1;
    }

    protected override void ShowCooldown()
    {
        base.ShowCooldown();
        Sparks.Active = false;
    }
}
