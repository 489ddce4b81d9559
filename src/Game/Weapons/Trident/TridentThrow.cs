using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Throws the trident. It impales the first light thing that it meets, be it a limb, a weapon or loose, and drags it along with whoever hangs on it.</summary>
public sealed class TridentThrow : Ability
{
    private const float DragSpeed = 11;

    private const int ThrowStep = 13,
        ReturnStep = 36;

    private const int DraggingSteps = 25;

    /// <summary>What is heavier doesn't stay on the prongs.</summary>
    private const float Heavy = 2;

    private const float ThrowSpeed = 32;

    private SceneObject spray = null!,
        splash = null!;
    private Pose back = new(),
        ahead = new();
    private Body? caught;

    protected override void Make()
    {
        spray = Make(Trident.Spray(), Weapon.Body!, Weapon.Object);
        splash = Make(Trident.Splash(), Weapon.Body!);
    }

    protected override void Begin()
    {
        caught = null;
        var aim = Pose.Towards(Aim);
        back = new()
        {
            Lean = -12,
            Arm = (aim + 150, aim + 80),
            OtherArm = (aim, aim),
            Leg = (45, 5),
            OtherLeg = (-30, -45),
            Weapon = aim,
        };
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 0.8f);
        Changes.Set(Trait.On, Weapon.SecondGripJoint!, false);
    }

    protected override void Step()
    {
        if (Elapsed == ThrowStep)
            Hurl();
        Strike(Elapsed < ThrowStep ? back : ahead, 25);
        if (Elapsed <= ThrowStep)
            return;
        if (caught != null)
            Drag();
        else if (Elapsed < ReturnStep)
            Weapon.Body!.Velocity = Aim * ThrowSpeed;
        else
            ComeHome(42);
    }

    protected override void End() => spray.Stream(false);

    protected override void OnContactBegin(in Contact contact)
    {
        if (
            !Enabled
            || !Weapon.Away
            || caught != null
            || Elapsed >= ReturnStep
            || contact.OtherBody is not { Mass: <= Heavy, Kind: BodyKind.Dynamic } struck
        )
            return;
        (caught, StepsLeft) = (struck, DraggingSteps);
        Play(Trident.Impale);
        Send(splash, contact.Point);
        Changes.Set(Trait.Layer, Weapon.Object, Layer.Passing);
    }

    /// <summary>To where the stick points by now.</summary>
    private void Hurl()
    {
        AimAnew();
        var aim = Pose.Towards(Aim);
        ahead = new()
        {
            Lean = 14,
            Arm = (aim - 20, aim),
            OtherArm = (-50, -20),
            Leg = (40, -5),
            OtherLeg = (-30, -45),
        };
        Play(Trident.Hurl);
        spray.Stream(true);
        ThrowStraight(ThrowSpeed);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        Changes.Hold(Weapon.Body!, Holds.Rotation);
        PutInAction(Weapon.Object);
    }

    /// <summary>All of him goes with the prongs, or they would only tear at a limb.</summary>
    private void Drag()
    {
        var way = Aim * DragSpeed;
        Weapon.Body!.Velocity = way;
        if (!caught.IsAlive())
            return;
        way = StepsLeft > 1 ? way : Vector2.Zero;
        if (Health.Of(caught.Object) is not { } prey)
            caught.Velocity = way;
        else if (!prey.IsDead)
            prey.Throw(way);
    }
}
