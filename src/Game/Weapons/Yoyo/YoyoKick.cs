using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Flings the yo-yo, which holds on to the first thing that it meets. Along its string its owner comes flying, foot first.</summary>
public sealed class YoyoKick : Ability
{
    private const float FlingSpeed = 32,
        KickSpeed = 21;

    private const float PullSpeed = 4,
        LooseSpeedPerStep = 1.2f;

    private const int FlightSteps = 20,
        StepsUntilLeap = 7;

    private const float StringLength = 14,
        TearingDistance = 16,
        KickDistance = 1.9f;

    private SceneObject blast = null!;
    private SceneObject? caught;
    private Vector2 place;
    private Pose flying = new();
    private int caughtSteps;

    private HeldYoyo HeldYoyo => (HeldYoyo)Weapon;

    protected override void Make() => blast = Make(Yoyo.Kick(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Yoyo.Fling);
        (caught, caughtSteps, HeldYoyo.FreeLength) = (null, 0, StringLength);
        PutInAction(Weapon.Object);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        // It hangs near the ground, and would hold on to that.
        (Weapon.Body!.Position, Weapon.Body.Velocity) = (Owner.Chest.Position + Aim, Aim * FlingSpeed);
    }

    protected override void Step()
    {
        if (caught == null)
        {
            HeldWeapon.PointArm(Weapon.HoldingLimb, Aim);
            if (Elapsed > FlightSteps)
                Finish();
            return;
        }
        if (!caught.IsAlive() || !caught.ActiveInTree || Vector2.Distance(caught.ToWorld(place), Owner.Chest.Position) > TearingDistance)
        {
            Finish();
            return;
        }
        var yoyo = Weapon.Body!;
        (yoyo.Position, yoyo.Velocity) = (caught.ToWorld(place), Vector2.Zero);
        var way = yoyo.Position - Owner.Chest.Position;
        Strike(flying, 25);
        if (Health.Of(caught) is { } prey)
            prey.Throw(-way.Unit() * PullSpeed);
        else
            caught.GetAbove<Body>()?.Shove(Owner.Aim * LooseSpeedPerStep);
        if (++caughtSteps <= StepsUntilLeap)
            return;
        Dash(KickSpeed, way.Unit());
        if (way.Length() > KickDistance * Owner.Object.Scale.Y && StepsLeft > 1)
            return;
        Send(blast, yoyo.Position);
        Finish();
    }

    protected override void End() => HeldYoyo.FreeLength = 0;

    protected override void OnContactBegin(in Contact contact)
    {
        // Where he stands it has to leave the ground first.
        if (!Enabled || caught != null || contact.OtherObject.Layer == Layer.Ground && Elapsed < 4)
            return;
        Play(Yoyo.Latch, 0.8f);
        caught = contact.OtherObject;
        place = caught.ToLocal(Weapon.Body!.Position);
        Changes.Set(Trait.Layer, Weapon.Object, Layer.Passing);
        var aim = Pose.Towards(Aim);
        flying = new()
        {
            Lean = -0.5f * aim,
            Leg = (aim, aim),
            OtherLeg = (aim - 20, aim - 110),
            Arm = (aim - 30, aim - 10),
            OtherArm = (aim - 160, aim - 120),
        };
    }
}
