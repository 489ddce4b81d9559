using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The bumper shoots out on the whole length of its spring and snaps back. Off a wall or the ground it kicks its owner the other way.</summary>
public sealed class SpringPunch : Ability
{
    private const float PunchSpeed = 34,
        ReturnSpeed = 36,
        KickSpeed = 13;

    private const int OutwardSteps = 15;

    private Coil coil = null!;
    private bool hasHitGround;

    protected override void Make() =>
        coil = Make(
                new SceneObject("Chain")
                {
                    new Coil
                    {
                        Turns = 22,
                        Width = 0.33f,
                        Wire = 0.15f,
                        Order = -1,
                    },
                },
                Weapon.Body!,
                Weapon.Object
            )
            .Need<Coil>();

    protected override void Begin()
    {
        Play(Spring.Boing);
        hasHitGround = false;
        // Hanging down it would only meet the ground.
        ThrowStraight(PunchSpeed, ahead: 0.8f);
        PutInAction(Weapon.Object);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        Changes.Set(Trait.Mass, Weapon.Body!, 0.5f);
        Changes.Set(Trait.Tint, Weapon.ReadySprite!, Weapon.Data.ReadyColours[2]);
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.7f);
        coil.Object.Active = true;
        OnLateFrame();
    }

    protected override void Step()
    {
        Weapon.Body!.TurnTo((Weapon.Body.Position - Owner.Chest.Position).Angle() - 90, 30);
        if (hasHitGround && Elapsed < OutwardSteps)
            StepsLeft = TotalSteps - OutwardSteps;
        if (Elapsed >= OutwardSteps)
            ComeHome(ReturnSpeed, strikes: true);
    }

    protected override void End() => coil.Object.Active = false;

    protected override void OnLateFrame() => coil.Lay(Weapon.HoldingLimb.Position, Weapon.Object.Position);

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || hasHitGround || !Tags.IsArena(contact.OtherObject))
            return;
        hasHitGround = true;
        Play(Spring.Boing);
        Fly(-Aim * KickSpeed);
    }
}
