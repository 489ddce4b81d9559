using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>The bumper shoots out on the whole length of its spring and snaps back. Off a wall or the ground it kicks its owner the other way.</summary>
public sealed class springRedAbility : ABILITY_CLASS
{
    /// <summary>Steps until it snaps back.</summary>
    private const int Out = 15;

    private Coil chain = null!;
    private bool collide;

    /// <summary>Of the punch, of the way home and of the kick, in units a second.</summary>
    public float speedLaunch { get; init; } = 34;

    public float returnSpeed { get; init; } = 36;

    public float Kick { get; init; } = 13;

    protected override void Make() => chain = Make(new SceneObject("Chain") { new Coil { Turns = 22, Width = 0.33f, Wire = 0.15f, Order = -1 } }, weapon.Rb!, weapon.Object).Need<Coil>();

    protected override void Begin()
    {
        Play(Spring.Boing);
        collide = false;
        // Hanging down it would only meet the ground.
        ThrowStraight(speedLaunch, ahead: 0.8f);
        PutInAction(weapon.Object);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
        Changes.Set(Trait.Mass, weapon.Rb!, 0.5f);
        Changes.Set(Trait.Tint, weapon.sp!, weapon.weapData.col[2]);
        Changes.Scale(Trait.Damage, weapon.colWeap[0], 1.7f);
        chain.Object.Active = true;
        OnLateFrame();
    }

    protected override void Step()
    {
        weapon.Rb!.TurnTo((weapon.Rb.Position - Owner.Chest.Position).Angle() - 90, 30);
        if (collide && Elapsed < Out)
            time = TotalTime - Out;
        if (Elapsed >= Out)
            ComeHome(returnSpeed);
    }

    protected override void End() => chain.Object.Active = false;

    protected override void OnLateFrame() => chain.Lay(weapon.rbAttached.Position, weapon.Object.Position);

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || collide || contact.OtherObject.Layer != Layer.Ground)
            return;
        collide = true;
        Play(Spring.Boing);
        Fly(-PowerHit * Kick);
    }
}
