using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Throws the boomerang along the aim; it lasts until the boomerang is caught.</summary>
public sealed class BoomerangLaunch : ABILITY_CLASS
{
    /// <summary>Steps for which it passes through everybody after a hit.</summary>
    private const int Passing = 17;

    /// <summary>Steps after which it can be caught, and squared distances within which it heads for the hand and is there.</summary>
    private const int Out = 20, Near = 25, There = 2;

    /// <summary>Degrees by which its way bends upwards in a step.</summary>
    private const float Bend = 1;

    private BoomerangCont boomerang = null!;
    private CollisionWeapon blow = null!;
    private SceneObject MiniExplose = null!;
    private int timeToRetakeBoomerang;
    private int timeRecoverBoomerang;
    private int TimeRepear;

    /// <summary>The strength of a throw.</summary>
    public float LaunchSpeed { get; init; } = 3.4f;

    protected override void Make()
    {
        boomerang = (BoomerangCont)weapon;
        blow = weapon.colWeap[0];
        MiniExplose = Make(Boomerang.Chips(), weapon.Rb!);
    }

    protected override void Begin()
    {
        var mega = boomerang.megaAbilityReady;
        Play(mega ? Boomerang.MegaThrow : Boomerang.Throw, 0.8f);
        (timeToRetakeBoomerang, timeRecoverBoomerang, TimeRepear) = (0, 0, 0);
        Changes.Set(Trait.Damage, blow, 0.145f);
        Changes.Set(Trait.KnockBack, blow, Trait.KnockBack.Of(blow) with { Weapon = 13 });
        boomerang.SpeedReturnFactor = mega ? 0.3f : 1;
        boomerang.LetGo();
        var body = boomerang.Rb!;
        Changes.Set(Trait.Gravity, body, 0);
        body.Velocity = Vector2.Zero;
        body.Kick(PowerHit * (LaunchSpeed * (mega ? 4 : 1.3f)));
        body.AngularVelocity = -1300 * Side;
    }

    protected override void Step()
    {
        if (++timeToRetakeBoomerang > Out && boomerang.Distance < Near)
            ComeIn();
        else
            Fly(boomerang.Rb!);
    }

    protected override void End()
    {
        if (!Owner.Health.death)
            boomerang.Caught();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled)
            return;
        if (Layer.IsBody(contact.OtherObject.Layer))
            Hit(contact.Point, 0.4f, 78);
        else if (contact.OtherObject.Tag == Tags.WeaponPart)
            Hit(contact.Point, 0.5f, 38);
    }

    private void ComeIn()
    {
        boomerang.Rb!.Velocity = boomerang.Way * 14;
        if (boomerang.Distance >= There)
            return;
        Play(Boomerang.Catch, 0.6f);
        Finish();
    }

    private void Fly(Body body)
    {
        body.Velocity = body.Velocity.Turned(Bend * Side);
        if (timeToRetakeBoomerang > 35)
            boomerang.SpeedReturnFactor += 0.055f;
        if (timeToRetakeBoomerang > 40 && boomerang.Distance < 100)
            body.Push(boomerang.Way * (boomerang.retrunspeed * (150 - boomerang.Distance) / 30 * boomerang.SpeedReturnFactor));
        if (body.Velocity.LengthSquared() > (boomerang.megaAbilityReady ? 3500 : 2500))
            body.Velocity /= 1.5f;
        if (TimeRepear > 0 && --TimeRepear == 0)
            Changes.PutBack(weapon.Object, Trait.Layer);
        if (timeRecoverBoomerang > 0 && --timeRecoverBoomerang == 0)
            Return(1 / 1.5f, 38);
    }

    /// <summary>Bounces back to the hand, and for a moment through everybody.</summary>
    private void Hit(Vector2 at, float pull, int wait)
    {
        boomerang.Storm.Active = false;
        Send(MiniExplose, at);
        Changes.Set(Trait.Layer, weapon.Object, Layer.Passing);
        TimeRepear = Passing;
        timeToRetakeBoomerang = Math.Max(timeToRetakeBoomerang, 18);
        Return(pull, wait);
    }

    private void Return(float pull, int wait)
    {
        boomerang.Rb!.Kick(boomerang.Way * (boomerang.retrunspeed * pull));
        timeRecoverBoomerang = wait;
    }
}
