using nkast.Aether.Physics2D.Dynamics.Joints;
using Rigid = nkast.Aether.Physics2D.Dynamics;
using Tie = nkast.Aether.Physics2D.Dynamics.Joints.Joint;

namespace Brivo.Runtime;

/// <summary>Holds two bodies as one.</summary>
public sealed class Weld : Joint
{
    private protected override Tie Make(Rigid.Body own, Rigid.Body other) =>
        new WeldJoint(own, other, Vector2.Zero, Vector2.Zero) { ReferenceAngle = MathHelper.ToRadians(AngleBetween) };

    private protected override void SetAnchors(Vector2 own, Vector2 other)
    {
        var weld = (WeldJoint)Tied!;
        (weld.LocalAnchorA, weld.LocalAnchorB) = (own, other);
    }
}
