using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Makes a giant of its owner. As long as he is one, his flask punches wherever he points.</summary>
public sealed class PotionGeant : ABILITY_CLASS
{
    /// <summary>Steps from punch to punch, and how many of them he swings back.</summary>
    private const int Cycle = 20, Back = 5;

    /// <summary>Steps from one splash to the next.</summary>
    private const int Dry = 8;

    private SceneObject flow = null!, fizz = null!;
    private int splashed;

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 9;

    protected override void Make()
    {
        flow = Make(Potion.Splash(), weapon.Rb!);
        fizz = Make(Potion.Fizz(), Owner.Chest, Owner.Chest.Object);
    }

    protected override void Begin()
    {
        splashed = 0;
        Play(Potion.Grow);
        fizz.Active = true;
        Owner.Health.Bigger();
        Changes.Set(Trait.Size, weapon.Object, weapon.Object.LocalScale * 1.5f);
    }

    protected override void Step()
    {
        if (Owner.direction == Vector2.Zero)
            return;
        var speed = Elapsed % Cycle < Back ? -speedDash : speedDash;
        weapon.Rb!.MoveTo(weapon.Rb.Position + Owner.dirPower * (speed * World.Time.Step));
    }

    protected override void End()
    {
        Play(Potion.Small);
        fizz.Active = false;
        Owner.Health.BiggerReverse();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || Elapsed < splashed + Dry || !Layer.IsBody(contact.OtherObject.Layer) && contact.OtherObject.Tag != Tags.WeaponPart)
            return;
        splashed = Elapsed;
        Send(flow, contact.Point);
    }
}
