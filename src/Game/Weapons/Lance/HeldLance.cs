namespace Brivo.Weapons;

/// <summary>Holds the lance in both hands, which turn its point to the aim. The point glows with what comes next.</summary>
public sealed class HeldLance : HeldWeapon
{
    /// <summary>Degrees a second by which the hands turn it, for each that it is off the aim, and at most.</summary>
    private const float Haste = 26,
        Fastest = 1500;

    /// <summary>Sparks at the point while the lightning is ready.</summary>
    public required SceneObject Sparks { get; init; }

    /// <summary>One hand pushes and the other pulls.</summary>
    protected override void Steer()
    {
        if (Direction == Vector2.Zero || Abilities[^1].Enabled)
            return;
        var off = MathF.IEEERemainder(Direction.Angle() - 90 - Body!.Rotation, 360);
        Body.AngularVelocity = Math.Clamp(off * Haste, -Fastest, Fastest);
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
