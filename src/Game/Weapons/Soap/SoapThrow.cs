using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The bar slips out of the hand and spins whom it meets. It loses a bubble now and then, and some of its speed with it, and slips back.</summary>
public sealed class SoapThrow : Ability
{
    private const float StunSeconds = 0.8f;

    private const int OutwardSteps = 41,
        StepsPerBubble = 10;

    /// <summary>By each bubble.</summary>
    private const float SpeedKept = 0.7f;

    private const float HomewardSpeed = 42;

    /// <summary>Off a weapon.</summary>
    private const float BounceSpeed = 9;

    private const float ThrowSpeed = 30;

    private SceneObject[] bubbles = [];

    protected override void Make() => bubbles = Weapon.Make(Soap.Bubble, 4);

    protected override void Begin()
    {
        Play(Soap.Slip);
        PutInAction(Weapon.Object);
        Changes.Set(Trait.Mass, Weapon.Body!, 0.5f);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        Throw(ThrowSpeed);
    }

    protected override void Step()
    {
        // Its cord trails behind.
        var body = Weapon.Body!;
        body.TurnTo((body.Position - Weapon.HoldingLimb.Position).Angle() - 90);
        if (Elapsed > OutwardSteps)
            ComeHome(HomewardSpeed);
        else if (Elapsed % StepsPerBubble == 0)
            ReleaseBubble();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled)
            return;
        Health.Of(contact.OtherObject)?.SpinAround(StunSeconds);
        if (contact.OtherObject.Tag == Tags.WeaponPart)
            Weapon.Body!.Velocity += (Weapon.Body.Position - contact.Point).Unit() * BounceSpeed;
    }

    private void ReleaseBubble()
    {
        if (bubbles.Free() is not { } bubble)
            return;
        Send(bubble, Weapon.Object.ToWorld(new(0, 1.7f)));
        Weapon.Body!.Velocity *= SpeedKept;
    }
}
