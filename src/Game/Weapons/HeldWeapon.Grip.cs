using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The limbs that a weapon takes.</summary>
public enum Limbs
{
    /// <summary>The one for which it is given.</summary>
    One,

    /// <summary>Both hands, for a pair or for one that needs both.</summary>
    Hands,

    /// <summary>Both feet.</summary>
    Feet,
}

// Who holds it, and where he points it.
public partial class HeldWeapon
{
    /// <summary>Where a hand or a foot holds a weapon, on the limb.</summary>
    public static readonly Vector2 Palm = new(0, -0.45f);

    /// <summary>Degrees by which arm and weapon turn to the aim in a step.</summary>
    public const float Swing = 20;

    /// <summary>Degrees from one of a pair to the other, where both are only shown.</summary>
    private const float Raised = 18;

    /// <summary>Further than this from the hand it is caught in somebody, who would run off with it.</summary>
    private const float TornDistance = 1;

    /// <summary>By which a string may seem too long.</summary>
    private const float Stretch = 1;

    private const float ReturnSpeed = 25;

    /// <summary>Where the drawing's own grip is, on either side.</summary>
    private Vector2 grip;

    public Limbs Takes { get; init; }

    /// <summary>The joint to the limb; the template's first unless it names another.</summary>
    public Joint? GripJoint { get; set; }

    /// <summary>The joint to the second hand or foot: of the same body, or of the other piece of a pair.</summary>
    public Joint? SecondGripJoint { get; init; }

    /// <summary>Both joints, in the order of the limbs that they hold to.</summary>
    public Joint[] GripJoints => [GripJoint!, SecondGripJoint!];

    /// <summary>Parts of the weapon, made for the right, that turn to the side of the stick: picture, shapes and muzzle. The grip turns with them.</summary>
    public SceneObject[] Sides { get; init; } = [];

    /// <summary>The body that the stick pushes; the root's unless the template names another.</summary>
    public Body? Body { get; set; }

    /// <summary>How strongly the stick pushes the weapon itself; at 0 it only follows the hand.</summary>
    public float SteeringForce { get; init; }

    /// <summary>It always points where its owner aims, as what shoots should, and not where his arm happens to.</summary>
    public bool Aims { get; init; }

    public Body HoldingLimb { get; private set; } = null!;

    /// <summary>0 the first hand, 1 the second, 2 the first foot.</summary>
    public int LimbNumber { get; private set; }

    /// <summary>It has left the hand.</summary>
    public bool Away => !GripJoint!.Enabled;

    /// <summary>Puts a weapon, or only a part of it, into a hand or on a foot and joins it there.</summary>
    /// <param name="joint">Its own anchor is the grip.</param>
    public void Hold(Joint joint, Body limb)
    {
        joint.OtherAnchor ??= Palm;
        var piece = Piece(joint);
        if (joint == GripJoint)
            Object.Carry(Gap(joint, limb));
        else if (piece != Piece(GripJoint))
            piece.Object.Carry(Gap(joint, limb));
        joint.Other = limb;
        joint.Enabled = true;
    }

    /// <summary>Lets it fly: portals take it, and the stick no longer steers it.</summary>
    public void LetGo(Joint? joint = null)
    {
        joint ??= GripJoint!;
        joint.Enabled = false;
        Marker(joint).Enabled = true;
    }

    /// <summary>Lets it fly off; whom it touched in the hand it strikes anew.</summary>
    /// <param name="velocity">In units a second.</param>
    /// <param name="spin">In degrees a second.</param>
    /// <param name="joint">That of one piece of a pair.</param>
    public void LetFly(Vector2 velocity, float spin, Joint? joint = null)
    {
        LetGo(joint);
        var piece = Piece(joint);
        (piece.Velocity, piece.AngularVelocity) = (velocity, spin);
        foreach (var damage in piece.Object.GetAllBelow<WeaponDamage>())
            damage.StrikeAnew();
    }

    /// <summary>Lets it fly off from the middle of its owner: out of his hand it would pass over whoever stands near, or begin behind him.</summary>
    /// <inheritdoc cref="LetFly"/>
    public void LetFlyFromChest(Vector2 velocity, float spin, Joint? joint = null)
    {
        var piece = Piece(joint);
        piece.Rotation = velocity.Angle() - 90;
        piece.Position += Owner.Chest.Position - piece.Centre;
        LetFly(velocity, spin, joint);
    }

    /// <summary>Back in the limb that has thrown it, and out of whoever it stuck in.</summary>
    public void Grip(Joint? joint = null)
    {
        joint ??= GripJoint!;
        var (limb, piece) = (joint.Other!, Piece(joint));
        foreach (var other in piece.Object.GetAll<Joint>())
            if (other != GripJoint && other != SecondGripJoint && other.Other?.Object.GetAbove<HeldWeapon>() != this)
                other.Enabled = false;
        piece.Rotation = limb.Rotation + 180;
        Hold(joint, limb);
        (piece.Velocity, piece.AngularVelocity) = (limb.Velocity, 0);
        Marker(joint).Enabled = false;
    }

    /// <summary>Stretches an arm along an aim, by some degrees in each step.</summary>
    public static void PointArm(Body hand, Vector2 aim, float swing = Swing)
    {
        hand.TurnTo(aim.Angle() + 90, swing);
        TurnAlong(hand, hand.Object.Need<Hinge>().Other!, 0, aim, swing);
    }

    /// <summary>Stretches the arm along an aim, and turns the weapon there.</summary>
    public void Point(Vector2 aim, float swing = Swing)
    {
        PointArm(HoldingLimb, aim, swing);
        if (GripJoint is Hinge { Limited: true })
            TurnAlong(HoldingLimb, Body!, 180, aim, swing);
        else
            Body!.TurnTo(aim.Angle() - 90, swing);
    }

    /// <summary>Points what may also hang on a foot: there it turns alone, and the leg goes on running.</summary>
    public void PointSparingLeg(Vector2 aim)
    {
        if (LimbNumber < 2)
            Point(aim);
        else
            Body!.TurnTo(aim.Angle() - 90, Swing);
    }

    /// <summary>Turns the weapon alone to an aim; of a pair, the second is held over the first, with its arm.</summary>
    internal void PointPieces(Vector2 aim)
    {
        Object.Get<Body>()?.TurnTo(aim.Angle() - 90, Swing);
        if (Takes != Limbs.Hands || SecondGripJoint?.Object == Object || SecondGripJoint?.Object.Get<Body>() is not { } second)
            return;
        var over = aim.Turned(aim.X < 0 ? -Raised : Raised);
        PointArm(Owner.Hands[1], over);
        second.TurnTo(over.Angle() - 90, Swing);
    }

    /// <summary>Marks the limbs that the weapon holds; false, and nothing marked, where one is taken.</summary>
    private bool Claim(Fighter owner, int limbNumber) =>
        Takes switch
        {
            Limbs.Hands => owner.Occupy(0, 1),
            Limbs.Feet => owner.Occupy(2),
            _ => owner.Occupy(limbNumber),
        };

    /// <summary>Joins the weapon to its limbs.</summary>
    protected virtual void Attach()
    {
        if (Takes != Limbs.One)
            (LimbNumber, HoldingLimb) = (Takes == Limbs.Feet ? 2 : 0, Pair[0]);
        grip = GripJoint!.Anchor;
        Hold(GripJoint, HoldingLimb);
        if (SecondGripJoint == null)
            return;
        Hold(SecondGripJoint, Pair[1]);
        Owner.OtherHandLeads |= SecondGripJoint.Object == Object && SecondGripJoint.Anchor.Y > 0;
        for (var i = 0; i < GripJoints.Length; i++)
            if (GripJoints[i].Object.Get<Sole>() is { } sole)
                sole.Foot = Owner.Footings[i];
    }

    /// <summary>Turns it to a side, 1 for the right.</summary>
    protected virtual void Face(int side)
    {
        foreach (var part in Sides)
            part.LocalScale = new Vector2(side, 1);
        if (grip.X != 0)
            GripJoint!.Anchor = new Vector2(side * grip.X, grip.Y);
    }

    protected virtual void Steer()
    {
        if (SteeringForce != 0 && !Away)
            Body!.Push(Direction * (SteeringForce * World.Time.Step));
        if (Aims)
            TakeAim();
    }

    /// <summary>Turns what shoots to where its owner aims, for this step.</summary>
    /// <param name="haste">Degrees a second for each that it is off the aim.</param>
    /// <param name="piece">The second of a pair; the weapon's own body unless it is given.</param>
    protected void TakeAim(float haste = 20, Body? piece = null)
    {
        piece ??= Body!;
        if (Owner.Aim != Vector2.Zero)
            piece.AngularVelocity = haste * MathF.IEEERemainder(Owner.Aim.Angle() - 90 - piece.Rotation, 360);
    }

    /// <summary>Turns what is joined to a hand to its aim, around the same side: each the short way, they could hold each other back.</summary>
    /// <param name="straight">Degrees from the hand to it while the joint isn't bent.</param>
    private static void TurnAlong(Body hand, Body part, float straight, Vector2 aim, float swing)
    {
        var bend = MathF.IEEERemainder(hand.Rotation + straight - part.Rotation, 360);
        var way = MathF.IEEERemainder(aim.Angle() + 90 - hand.Rotation, 360) + bend;
        part.TurnTo(part.Rotation + Math.Clamp(way, -swing, swing));
    }

    private Body Piece(Joint? joint) => (joint ?? GripJoint!).Object.GetAbove<Body>()!;

    private Body[] Pair => Takes == Limbs.Feet ? Owner.Feet : Owner.Hands;

    internal static Vector2 Gap(Joint joint, Body limb) =>
        limb.Object.ToWorld(joint.OtherAnchor!.Value) - joint.Object.ToWorld(joint.Anchor);

    private Teleportable Marker(Joint joint)
    {
        var piece = Piece(joint).Object;
        return piece.Get<Teleportable>() ?? piece.With(new Teleportable { Enabled = false });
    }

    private void KeepHold()
    {
        if (GripJoint is not { Enabled: true })
            return;
        var way = Gap(GripJoint, HoldingLimb);
        if (GripJoint is Rod { Length: var length })
        {
            // It passes walls, and a hand that one holds back would lose it behind them.
            var tooFar = way.Length() - length - Stretch ?? 0;
            if (tooFar <= 0)
                return;
            Object.Carry(way.Unit() * tooFar);
            Body!.Velocity = HoldingLimb.Velocity + way.Unit() * ReturnSpeed;
        }
        else if (way.Length() > TornDistance)
            Hold(GripJoint, HoldingLimb);
    }
}
