using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Winds up with the blade behind its owner, then takes him through whoever is in the way.</summary>
public sealed class KatanaCut : Ability
{
    private const float DashSpeed = 24;

    private const int SweepStep = 11;

    private const int DashStep = 16,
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
            Arm = (aim - 135, aim - 165),
            OtherArm = (aim - 125, aim - 160),
            Leg = (58, -12),
            OtherLeg = (-38, -62),
            Weapon = aim + 180,
        };
        ahead = new()
        {
            Lean = 30,
            Arm = (aim - 12, aim + 6),
            OtherArm = (aim - 18, aim),
            Leg = (-20, -75),
            OtherLeg = (-55, -80),
            Weapon = aim,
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
