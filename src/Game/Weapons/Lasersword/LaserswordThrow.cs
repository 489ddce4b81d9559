using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Throws the blade, which sticks in the first fighter that it meets and burns him until it is called home.</summary>
public sealed class LaserswordThrow : Ability
{
    private const float SpinSpeed = 1100,
        BurnDamage = 0.04f;

    private const int HomewardSteps = 25,
        LeastFlightSteps = 20,
        StepsPerBurn = 14;

    private const float ThrowSpeed = 30;

    private SceneObject embers = null!;
    private Sticking sticking = null!;

    protected override void Make()
    {
        embers = Make(Lasersword.Embers(), Weapon.Body!);
        sticking = Object.With(new Sticking { At = new(0, Lasersword.TipAt - 0.4f) });
    }

    protected override void Begin()
    {
        Play(Lasersword.Throw);
        Throw(ThrowSpeed, spin: -SpinSpeed * Side);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
    }

    protected override void Step()
    {
        if (StepsLeft <= HomewardSteps)
        {
            sticking.Loosen();
            ComeHome(42, strikes: true);
            return;
        }
        if (Elapsed % StepsPerBurn == 0 && sticking.Struck is { } part && Object.Strike(part.Object, BurnDamage) != null)
            Send(embers, Weapon.Body!.Position);
    }

    protected override void End() => sticking.Loosen();

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || StepsLeft <= HomewardSteps || sticking.Struck != null)
            return;
        if (Health.Of(contact.OtherObject) != null)
        {
            sticking.Stick(contact.OtherBody!);
            Weapon.Body!.AngularVelocity = 0;
        }
        // Parried, it comes home sooner.
        else if (contact.OtherObject.Tag == Tags.WeaponPart)
            StepsLeft = Math.Min(StepsLeft, HomewardSteps + Math.Max(0, LeastFlightSteps - Elapsed));
    }
}
