using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets the blade roar. Where it touches the arena it rolls off like a wheel, along ground, walls and ceilings, and takes its owner along.</summary>
public sealed class CircularSawRoll : Ability
{
    /// <summary>The blade is faster than its owner, and drags him.</summary>
    private const float RollSpeed = 22,
        BladeSpeed = 30;

    private const int RollSteps = 40,
        FullSpeedSteps = 24;

    /// <summary>How hard it is pressed into what it rolls on, as a share of its speed.</summary>
    private const float Grip = 0.15f;

    private const float LookAhead = 2.5f;

    /// <summary>Whoever points down by this much wants to dig it in.</summary>
    private const float LeastDip = 0.17f;

    /// <summary>There it reaches the ground, also while its owner bounds along.</summary>
    private static readonly Vector2 Digging = new Vector2(1, -1).Unit();

    private SceneObject roar = null!,
        spray = null!;
    private Pose dragged = new();

    /// <summary>Steps since it bit; 0 while it has not.</summary>
    private int stepsSinceBite;

    /// <summary>Along what it rolls on, and a little into it.</summary>
    private Vector2 rollWay;

    public required SceneObject Blade { get; init; }

    /// <summary>It would roll off over an edge.</summary>
    private bool AtEdge => Decides && MathF.Abs(rollWay.Y) < 0.5f && !Owner.HasGround(MathF.Sign(rollWay.X) * LookAhead);

    protected override void Make()
    {
        roar = Make(CircularSaw.Roar(), Weapon.Body!, Weapon.Object);
        spray = Make(CircularSaw.Spray(), Weapon.Body!, Weapon.Object);
    }

    protected override void Begin()
    {
        Play(CircularSaw.Rev);
        stepsSinceBite = 0;
        Changes.Set(Trait.Size, Blade, Blade.LocalScale * 1.35f);
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 0.82f);
        roar.Stream(true);
        dragged = new()
        {
            Lean = 30,
            Arm = (62, 62),
            OtherArm = (75, 62),
            Leg = (-35, -60),
            OtherLeg = (-60, -85),
        };
    }

    protected override void Step()
    {
        if (stepsSinceBite == 0)
        {
            // He digs it in wherever he points by now.
            AimAnew();
            var way = !Owner.Flying && Aim.Y < -LeastDip && Aim.Y > Digging.Y ? Digging * new Vector2(Side, 1) : Aim;
            Weapon.Point(way);
            // On its way there it would bite the ground behind him, and push him along.
            if (Vector2.Dot(Weapon.Object.Up, way) > 0.8f)
                PutInAction(Blade);
            return;
        }
        Strike(dragged, 25);
        if (stepsSinceBite <= FullSpeedSteps)
        {
            Fly(rollWay * RollSpeed);
            Weapon.Body!.Velocity = rollWay * BladeSpeed;
        }
        if (stepsSinceBite++ == RollSteps || AtEdge)
            Finish();
    }

    protected override void End()
    {
        roar.Stream(false);
        spray.Stream(false);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled)
            return;
        var other = contact.OtherObject;
        if (other.Tag is Tags.Ground or Tags.SpringGround or Tags.Wall)
            Roll(contact.Normal);
        else if (other.Tag == Tags.WeaponPart && stepsSinceBite > 0)
            Finish();
    }

    private void Roll(Vector2 normal)
    {
        // Where he aims: up a wall before him, and down the side of what he stands on.
        var along = normal.Turned(90);
        rollWay = along * (Vector2.Dot(along, new(Side, normal.X * Side > 0 ? -1 : 1)) < 0 ? -1 : 1) - normal * Grip;
        if (stepsSinceBite == 0)
            Play(CircularSaw.Bite);
        stepsSinceBite = 1;
        spray.Stream(true);
    }
}
