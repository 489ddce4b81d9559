using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Levels the lance and gallops along the aim, faster and faster, until the point has found somebody.</summary>
public sealed class LanceCharge : Ability
{
    private const int StepsPerBound = 6;

    private const float FirstSpeed = 6,
        FullSpeed = 21;

    private SceneObject wind = null!,
        clash = null!;
    private Pose one = new(),
        other = new();

    protected override void Make()
    {
        wind = Make(Lance.Wind(), Weapon.Body!, Weapon.Object);
        clash = Make(Lance.Clash(), Weapon.Body!);
    }

    protected override void Begin()
    {
        Play(Lance.Gallop);
        wind.Stream(true);
        var aim = Pose.Towards(Aim);
        one = new()
        {
            Lean = 24,
            Arm = (aim - 45, aim),
            OtherArm = (aim - 70, aim - 10),
            Leg = (62, -20),
            OtherLeg = (-50, -75),
            Weapon = aim,
        };
        other = one with { Leg = one.OtherLeg, OtherLeg = one.Leg };
    }

    protected override void Step()
    {
        Strike(Elapsed / StepsPerBound % 2 == 0 ? one : other, 20);
        Dash(MathHelper.Lerp(FirstSpeed, FullSpeed, Math.Min(1, Elapsed * 1.5f / TotalSteps)));
    }

    protected override void End() => wind.Stream(false);

    /// <summary>Whom it touched already as he set off would hang on the point all the way.</summary>
    protected override void OnContactStay(in Contact contact)
    {
        if (Elapsed > StepsPerBound)
            OnContactBegin(contact);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || Health.Of(contact.OtherObject) == null)
            return;
        Send(clash, contact.Point);
        Finish();
    }
}
