using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Makes a giant of its owner. As long as he is one, his flask punches wherever he points.</summary>
public sealed class PotionGiant : Ability
{
    private const float PunchSpeed = 9;

    /// <summary>So long he holds it over his mouth.</summary>
    private const int DrinkingSteps = 15;

    private const int StepsPerPunch = 20,
        BackswingSteps = 4;

    private const int StepsPerSplash = 8;

    private SceneObject splash = null!,
        fizz = null!;
    private int lastSplash;

    protected override void Make()
    {
        splash = Make(Potion.Splash(), Weapon.Body!);
        fizz = Make(Potion.Fizz(), Owner.Chest, Owner.Chest.Object);
    }

    protected override void Begin()
    {
        lastSplash = 0;
        Play(Potion.Grow);
        fizz.Active = true;
        Owner.Health.Grow(Changes);
        Changes.Set(Trait.Size, Weapon.Object, Weapon.Object.LocalScale * 1.5f);
        // He strikes as long as he is one.
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 0.67f);
    }

    protected override void Step()
    {
        if (Elapsed <= DrinkingSteps)
            Point(Vector2.UnitY, 30);
        var speed = (Elapsed - 1) % StepsPerPunch < BackswingSteps ? -PunchSpeed : PunchSpeed;
        Weapon.Body!.MoveTo(Weapon.Body.Position + Owner.Aim * (speed * World.Time.Step));
    }

    protected override void End()
    {
        Play(Potion.Small);
        fizz.Active = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (
            !Enabled
            || Elapsed < lastSplash + StepsPerSplash
            || !Layer.IsBody(contact.OtherObject.Layer) && contact.OtherObject.Tag != Tags.WeaponPart
        )
            return;
        lastSplash = Elapsed;
        Send(splash, contact.Point);
    }
}
