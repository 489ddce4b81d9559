using nkast.Aether.Physics2D.Dynamics.Joints;
using Rigid = nkast.Aether.Physics2D.Dynamics;
using Tie = nkast.Aether.Physics2D.Dynamics.Joints.Joint;

namespace Brivo.Runtime;

/// <summary>A pin that both bodies turn around.</summary>
public sealed class Hinge : Joint
{
    private float? fixedReference;
    private float reference;

    public bool Limited
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Degrees against the reference pose.</summary>
    public float Min
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Degrees against the reference pose.</summary>
    public float Max
    {
        get;
        set => Set(ref field, value);
    }

    public bool Motor
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Degrees a second.</summary>
    public float MotorSpeed
    {
        get;
        set => Set(ref field, value);
    }

    public float MotorTorque
    {
        get;
        set => Set(ref field, value);
    } = 10000;

    /// <summary>The pose that counts as angle 0: the one when joined or switched on, unless the template fixes it.</summary>
    public float? Reference
    {
        get => fixedReference ?? reference;
        set
        {
            fixedReference = value;
            Apply();
        }
    }

    /// <summary>Rotation of the other body, less its own, less the reference; whole turns never count.</summary>
    public float Angle
    {
        get
        {
            var middle = Limited ? (Min + Max) / 2 : 0;
            return middle + MathF.IEEERemainder(AngleBetween - Reference!.Value - middle, 360);
        }
    }

    private RevoluteJoint? Pin => (RevoluteJoint?)Tied;

    public void Limit(float min, float max) => (Limited, Min, Max) = (true, min, max);

    internal override void PlaceAnchors()
    {
        base.PlaceAnchors();
        Apply();
    }

    private protected override Tie Make(Rigid.Body own, Rigid.Body other)
    {
        reference = AngleBetween;
        return new RevoluteJoint(own, other, Vector2.Zero);
    }

    private protected override void SetAnchors(Vector2 own, Vector2 other)
    {
        Pin!.LocalAnchorA = own;
        Pin.LocalAnchorB = other;
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Apply();
    }

    private void Apply()
    {
        if (Pin is not { } pin)
            return;
        pin.SetLimits(MathHelper.ToRadians(Math.Min(Min, Max)), MathHelper.ToRadians(Math.Max(Min, Max)));
        pin.LimitEnabled = Limited;
        pin.MotorEnabled = Motor;
        pin.MotorSpeed = MathHelper.ToRadians(MotorSpeed);
        pin.MaxMotorTorque = MotorTorque;
        pin.ReferenceAngle = MathHelper.ToRadians(AngleBetween - Angle);
    }
}
