using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Makes a giant of its owner. As long as he is one, his flask punches wherever he points, and takes him off his feet with every punch.</summary>
public sealed class PotionGiant : Ability
{
    private const float PunchSpeed = 9;

    /// <summary>Added to his aim: level, he would punch over the heads of all who are no giants.</summary>
    private static readonly Vector2 Down = new(0, -0.4f);

    /// <summary>So long he holds it over his mouth.</summary>
    private const int DrinkingSteps = 15;

    private const int StepsPerPunch = 20,
        BackswingSteps = 4;

    private SceneObject splash = null!,
        fizz = null!;

    /// <summary>What keeps him on his feet; every punch takes it from him.</summary>
    private Component[] footing = [];
    private readonly Changes stagger = new();

    protected override bool EndsWithFight => true;

    protected override void Make()
    {
        splash = Make(Potion.Splash(), Weapon.Body!);
        fizz = Make(Potion.Fizz(), Owner.Chest, Owner.Chest.Object);
        footing = [.. Owner.Balance, .. Owner.Footings];
    }

    protected override void Begin()
    {
        Play(Potion.Grow);
        fizz.Active = true;
        Owner.Health.Grow(Changes);
        Changes.Set(Trait.Size, Weapon.Object, Weapon.Object.LocalScale * 1.5f);
        // He strikes as long as he is one.
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 0.8f);
    }

    protected override void Step()
    {
        if (Elapsed <= DrinkingSteps)
            Point(Vector2.UnitY, 30);
        var step = (Elapsed - 1) % StepsPerPunch;
        if (step == 0)
            stagger.End();
        else if (step == BackswingSteps)
            stagger.Rest(Owner, footing);
        var speed = step < BackswingSteps ? -PunchSpeed : PunchSpeed;
        Weapon.Body!.MoveTo(Weapon.Body.Position + (Owner.Aim + Down).Unit() * (speed * World.Time.Step));
    }

    protected override void End()
    {
        stagger.End();
        Play(Potion.Small);
        fizz.Active = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (Enabled && !splash.Active && (Layer.IsBody(contact.OtherObject.Layer) || contact.OtherObject.Tag == Tags.WeaponPart))
            Send(splash, contact.Point);
    }
}
