using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Winds up with the blade over its owner's shoulder, then takes him through whoever is in the way, and cuts down.</summary>
public sealed class KatanaCut : Ability
{
    private const float DashSpeed = 24;

    /// <summary>The blade passes the aim as he starts off, and whoever stands below it isn't missed.</summary>
    private const float FollowThrough = 30;

    private const int SweepStep = 9,
        DashStep = 16,
        BrakeStep = 30;

    private SceneObject slash = null!;
    private Pose back = new(),
        ahead = new();

    /// <summary>Where the stick points when he starts off.</summary>
    private Vector2 way;

    protected override void Make() => slash = Make(Katana.Slash(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Katana.Draw, 0.7f);
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.25f);
        var aim = Pose.Towards(Aim);
        back = new()
        {
            Lean = 18,
            Arm = (aim + 130, aim + 140),
            OtherArm = (aim + 140, aim + 135),
            Leg = (58, -12),
            OtherLeg = (-38, -62),
        };
        var cut = aim - FollowThrough;
        ahead = new()
        {
            Lean = 30,
            Arm = (cut - 12, cut + 6),
            OtherArm = (cut - 18, cut),
            Leg = (-20, -75),
            OtherLeg = (-55, -80),
            Weapon = cut,
        };
    }

    protected override void Step()
    {
        if (Elapsed < SweepStep)
            Strike(back, 25);
        else
            Strike(ahead, 35);
        if (Elapsed == DashStep)
        {
            Play(Katana.Cut);
            way = Owner.Aim;
            Send(slash, Owner.Chest.Position + way * 3, turn: way.Angle() - 90);
        }
        if (Elapsed is >= DashStep and < BrakeStep)
            Dash(DashSpeed, way);
        else if (Elapsed == BrakeStep)
            Dash(DashSpeed * 0.2f, way);
    }
}
