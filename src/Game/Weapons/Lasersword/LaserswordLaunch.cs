using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Throws the blade, which sticks in the first fighter that it meets and burns him until it is called home.</summary>
public sealed class LaserswordLaunch : ABILITY_CLASS
{
    /// <summary>Steps that are left when it is called home, and from one burn to the next.</summary>
    private const int Homeward = 25, Pace = 14;

    private SceneObject embers = null!;
    private Sticking sticking = null!;

    /// <summary>In units a second.</summary>
    public float LaunchSpeed { get; init; } = 30;

    /// <summary>In degrees a second.</summary>
    public float RotSpeed { get; init; } = 1100;

    /// <summary>Of each burn.</summary>
    public float DAMAGE { get; init; } = 0.04f;

    protected override void Make()
    {
        embers = Make(Lasersword.Embers(), weapon.Rb!);
        sticking = Object.With(new Sticking { At = new(0, Lasersword.TipAt - 0.4f) });
    }

    protected override void Begin()
    {
        Play(Lasersword.Launch);
        Throw(PowerHit * LaunchSpeed, spin: -RotSpeed * Side);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
    }

    protected override void Step()
    {
        if (time <= Homeward)
        {
            sticking.Loosen();
            ComeHome(42);
        }
        else if (Elapsed % Pace == 0 && sticking.Struck is { } part && Object.Strike(part.Object, DAMAGE) != null)
            Send(embers, weapon.Rb!.Position);
    }

    protected override void End() => sticking.Loosen();

    protected override void OnContactBegin(in Contact contact)
    {
        if (Enabled && time > Homeward && sticking.Struck == null && CharHP.Of(contact.OtherObject) != null)
        {
            sticking.Stick(contact.OtherBody!);
            weapon.Rb!.AngularVelocity = 0;
        }
    }
}
