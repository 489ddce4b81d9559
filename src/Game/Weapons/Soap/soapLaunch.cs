using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>The bar slips out of the hand and spins whom it meets. It loses a bubble now and then, and some of its speed with it, and slips back.</summary>
public sealed class soapLaunch : ABILITY_CLASS
{
    /// <summary>Steps in which it flies out, and from one bubble to the next.</summary>
    private const int Out = 41, Pause = 10;

    /// <summary>What each bubble leaves of its speed.</summary>
    private const float Slower = 0.7f;

    /// <summary>How fast it returns, and how fast a weapon throws it back, in units a second.</summary>
    private const float Home = 42, Off = 9;

    private SceneObject[] bullets = [];

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 30;

    /// <summary>How long it spins somebody, in seconds.</summary>
    public float timeStun { get; init; } = 0.8f;

    protected override void Make() => bullets = weapon.Make(Soap.Bubble, 4);

    protected override void Begin()
    {
        Play(Soap.Slip);
        PutInAction(weapon.Object);
        Changes.Set(Trait.Mass, weapon.Rb!, 0.5f);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
        Throw(PowerHit * SpeedBullet);
    }

    protected override void Step()
    {
        // Its cord trails behind.
        var body = weapon.Rb!;
        body.TurnTo((body.Position - weapon.rbAttached.Position).Angle() - 90);
        if (Elapsed > Out)
            ComeHome(Home);
        else if (Elapsed % Pause == 0)
            releaseBubble();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled)
            return;
        CharHP.Of(contact.OtherObject)?.StunTurnante(timeStun);
        if (contact.OtherObject.Tag == Tags.WeaponPart)
            weapon.Rb!.Velocity += (weapon.Rb.Position - contact.Point).Unit() * Off;
    }

    private void releaseBubble()
    {
        if (bullets.Free() is not { } bubble)
            return;
        Send(bubble, weapon.Object.ToWorld(new(0, 1.7f)));
        weapon.Rb!.Velocity *= Slower;
    }
}
