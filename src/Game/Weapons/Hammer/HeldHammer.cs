using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Holds the hammer. The further its head is off the aim, the harder it swings there; while it whirls, each hit shoves a fighter away.</summary>
public sealed class HeldHammer : HeldWeapon
{
    private const float SteeringPerDegree = 20;

    /// <summary>Turns a shove into speed.</summary>
    private const float Might = 3;

    /// <summary>They outlast the burst of the hit.</summary>
    private const int ShovingSteps = 3;

    private Health? struckFighter;
    private int shoveStepsLeft;
    private bool metBody;
    private Vector2 lastVelocity;

    private HammerWhirl Whirl => (HammerWhirl)Abilities[0];

    private bool Whirls => Whirl.Enabled;

    protected override void OnStep()
    {
        base.OnStep();
        if (shoveStepsLeft > 0 && struckFighter.IsAlive())
            Strike(struckFighter);
        else
            lastVelocity = Body!.Velocity;
        shoveStepsLeft--;
    }

    protected override void Steer()
    {
        if (Whirls || Direction == Vector2.Zero)
            return;
        var off = MathHelper.ToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(Object.Up, Direction.Unit()), -1, 1)));
        Body!.Push(Direction * ((SteeringForce + off * SteeringPerDegree) * World.Time.Step));
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        var isBody = Layer.IsBody(other.Layer);
        if (Whirls && (isBody || other.Tag == Tags.WeaponPart) && other.Holder() is { } fighter)
            (struckFighter, metBody, shoveStepsLeft) = (fighter, isBody, ShovingSteps);
        else if (other.Layer == Layer.Loose)
            Whirl.PassThrough();
    }

    /// <summary>Throws a fighter out of the way, the harder if the hammer met his weapon.</summary>
    private void Strike(Health fighter)
    {
        var away = (fighter.Chest.Position - Owner.Belly.Position).Unit();
        var axis = Object.Up * Hammer.HeadAt;
        var swing = lastVelocity.Unit();
        var shove = metBody ? (away + axis + swing) * 0.9f : (away + axis) * 0.5f + swing * 4.5f;
        fighter.Throw(shove * Might);
        Whirl.PassThrough();
    }
}
