using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Throws the boomerang along the aim; it lasts until the boomerang is caught.</summary>
public sealed class BoomerangThrow : Ability
{
    /// <summary>A mega throw is three times as fast.</summary>
    private const float ThrowSpeed = 29.5f;

    /// <summary>After a hit it passes through everybody.</summary>
    private const int PassingSteps = 17;

    /// <summary>It can't be caught before.</summary>
    private const int OutwardSteps = 20;

    private const int HomingDistanceSquared = 25,
        CatchDistanceSquared = 2;

    private const float DamageKeptPerBlow = 0.8f,
        UpwardDegreesPerStep = 0.6f;

    private HeldBoomerang boomerang = null!;
    private WeaponDamage blow = null!;
    private SceneObject chips = null!;
    private int flownSteps;
    private int stepsToNextPull;
    private int passingSteps;

    protected override void Make()
    {
        boomerang = (HeldBoomerang)Weapon;
        blow = Weapon.HurtingPieces[0];
        chips = Make(Boomerang.Chips(), Weapon.Body!);
    }

    protected override void Begin()
    {
        var mega = boomerang.IsMega;
        Play(mega ? Boomerang.MegaThrow : Boomerang.Throw, 0.8f);
        (flownSteps, stepsToNextPull, passingSteps) = (0, 0, 0);
        Changes.Set(Trait.Damage, blow, 0.145f);
        Changes.Set(Trait.KnockBack, blow, Trait.KnockBack.Of(blow) with { Weapon = 13 });
        boomerang.ReturnFactor = mega ? 0.3f : 1;
        Changes.Set(Trait.Gravity, boomerang.Body!, 0);
        boomerang.LetFlyFromChest(Aim * (mega ? 3 * ThrowSpeed : ThrowSpeed), -1300 * Side);
    }

    protected override void Step()
    {
        if (++flownSteps > OutwardSteps && boomerang.SquaredDistance < HomingDistanceSquared)
            ComeIn();
        else
            Fly(boomerang.Body!);
    }

    protected override void End()
    {
        if (Owner.Health.IsDead)
            return;
        Play(Boomerang.Catch, 0.6f);
        boomerang.Catch();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled)
            return;
        if (Layer.IsBody(contact.OtherObject.Layer))
        {
            // Whoever lies on its way home meets it again and again.
            Changes.Scale(Trait.Damage, blow, DamageKeptPerBlow);
            Hit(contact.Point, 0.4f, 78);
        }
        else if (contact.OtherObject.Tag == Tags.WeaponPart)
            Hit(contact.Point, 0.5f, 38);
    }

    private void ComeIn()
    {
        boomerang.Body!.Velocity = boomerang.Way * 14;
        if (boomerang.SquaredDistance < CatchDistanceSquared)
            Finish();
    }

    private void Fly(Body body)
    {
        body.Velocity = body.Velocity.Turned(UpwardDegreesPerStep * Side);
        if (flownSteps > 35)
            boomerang.ReturnFactor += 0.055f;
        if (flownSteps > 40 && boomerang.SquaredDistance < 100)
            body.Push(boomerang.Way * (HeldBoomerang.ReturnStrength * (150 - boomerang.SquaredDistance) / 30 * boomerang.ReturnFactor));
        if (body.Velocity.LengthSquared() > (boomerang.IsMega ? 3500 : 2500))
            body.Velocity /= 1.5f;
        if (passingSteps > 0 && --passingSteps == 0)
            Changes.PutBack(Weapon.Object, Trait.Layer);
        if (stepsToNextPull > 0 && --stepsToNextPull == 0)
            Return(1 / 1.5f, 38);
    }

    /// <summary>Bounces back to the hand, and for a moment through everybody.</summary>
    private void Hit(Vector2 at, float pull, int wait)
    {
        boomerang.Storm.Active = false;
        Send(chips, at);
        Changes.Set(Trait.Layer, Weapon.Object, Layer.Passing);
        passingSteps = PassingSteps;
        Return(pull, wait);
    }

    private void Return(float pull, int wait)
    {
        boomerang.Body!.Kick(boomerang.Way * (HeldBoomerang.ReturnStrength * pull));
        stepsToNextPull = wait;
    }
}
