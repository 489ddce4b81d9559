using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Throws the trident. It impales the first head or limb that it meets, and drags the rest of him along.</summary>
public sealed class throwTrident : ABILITY_CLASS
{
    /// <summary>The step in which it leaves the hands, and the one in which it turns back.</summary>
    private const int timeAttack = 13, Back = 36;

    /// <summary>Steps for which it drags whom it has impaled.</summary>
    private const int Drags = 25;

    /// <summary>What is heavier doesn't stay on the prongs.</summary>
    private const float Heavy = 2;

    private SceneObject spray = null!, splash = null!;
    private Pose back = new(), ahead = new();
    private CharHP? prey;

    /// <summary>In units a second, free and with somebody on its prongs.</summary>
    public float SpeedBullet { get; init; } = 32;

    public float speedStuckInPlayer { get; init; } = 11;

    protected override void Make()
    {
        spray = Make(Trident.Spray(), weapon.Rb!, weapon.Object);
        splash = Make(Trident.Splash(), weapon.Rb!);
    }

    protected override void Begin()
    {
        prey = null;
        var aim = Pose.Towards(PowerHit);
        back = new() { Lean = -12, Arm = (aim + 150, aim + 80), OtherArm = (aim, aim), Leg = (45, 5), OtherLeg = (-30, -45), Weapon = aim };
        ahead = new() { Lean = 14, Arm = (aim - 20, aim), OtherArm = (-50, -20), Leg = (40, -5), OtherLeg = (-30, -45) };
        Changes.Scale(Trait.Damage, weapon.colWeap[0], 0.8f);
        Changes.Set(Trait.On, weapon.Second!, false);
    }

    protected override void Step()
    {
        Strike(Elapsed < timeAttack ? back : ahead, 25);
        if (Elapsed < timeAttack)
            return;
        if (Elapsed == timeAttack)
            shotTrident();
        else if (prey != null)
            Drag();
        else if (Elapsed < Back)
            weapon.Rb!.Velocity = PowerHit * SpeedBullet;
        else
            ComeHome(42);
    }

    protected override void End() => spray.Stream(false);

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || !weapon.Away || prey != null || Elapsed >= Back || contact.OtherBody is not { Mass: <= Heavy } || CharHP.Of(contact.OtherObject) is not { } struck)
            return;
        (prey, time) = (struck, Drags);
        Play(Trident.Impale);
        Send(splash, contact.Point);
        Changes.Set(Trait.Layer, weapon.Object, Layer.Passing);
    }

    private void shotTrident()
    {
        Play(Trident.Hurl);
        spray.Stream(true);
        ThrowStraight(SpeedBullet);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
        Changes.Hold(weapon.Rb!, Holds.Rotation);
        PutInAction(weapon.Object);
    }

    /// <summary>All of him goes with the prongs, or they would only tear at a limb.</summary>
    private void Drag()
    {
        var way = PowerHit * speedStuckInPlayer;
        weapon.Rb!.Velocity = way;
        if (prey!.Object.IsAlive() && !prey.death)
            prey.Throw(time > 1 ? way : Vector2.Zero);
    }
}
