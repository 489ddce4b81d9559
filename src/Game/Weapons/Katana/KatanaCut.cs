using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Winds up with the blade behind its owner, then takes him through whoever is in the way.</summary>
public sealed class KatanaCut : ABILITY_CLASS
{
    /// <summary>The steps in which the blade comes round, and in which the dash begins and is braked.</summary>
    private const int Round = 11, prepTime = 16, Brake = 30;

    private SceneObject slash = null!;
    private Pose back = new(), ahead = new();

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 24;

    protected override void Make() => slash = Make(Katana.Slash(), weapon.Rb!);

    protected override void Begin()
    {
        Play(Katana.Draw, 0.7f);
        Changes.Scale(Trait.Damage, weapon.colWeap[0], 1.25f);
        var aim = Pose.Towards(PowerHit);
        back = new() { Lean = 18, Arm = (aim - 135, aim - 165), OtherArm = (aim - 125, aim - 160), Leg = (58, -12), OtherLeg = (-38, -62), Weapon = aim + 180 };
        ahead = new() { Lean = 30, Arm = (aim - 12, aim + 6), OtherArm = (aim - 18, aim), Leg = (-20, -75), OtherLeg = (-55, -80), Weapon = aim };
    }

    protected override void Step()
    {
        if (Elapsed < Round)
            Strike(back, 25);
        else
            Strike(ahead, 35);
        if (Elapsed == prepTime)
        {
            Play(Katana.Cut);
            Send(slash, Owner.Chest.Position + PowerHit * 3, turn: PowerHit.Angle() - 90);
        }
        if (Elapsed is >= prepTime and < Brake)
            Dash(speedDash);
        else if (Elapsed == Brake)
            Dash(speedDash * 0.2f);
    }
}
