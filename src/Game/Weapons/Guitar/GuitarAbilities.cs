using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>What the guitar plays: a chord that blasts, a tone that lifts, and a note that holds while the guitar hangs in the air.</summary>
public sealed class GuitarAbilities : Ability
{
    /// <summary>The kinds.</summary>
    public const int Chord = 0,
        Tone = 1,
        HeldNote = 2;

    private const float ChordAhead = 2;

    private const int FlightSteps = 18,
        HomewardSteps = 25;

    private SceneObject[] effects = [];

    /// <summary>Where the sound comes from.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>It isn't thrown for a held note, and a chord keeps it at its angle.</summary>
    public bool StaysInHand { get; init; }

    protected override void Make() =>
        effects = [Make(Guitar.Blow(), Weapon.Body!), Make(Guitar.Lift(), Weapon.Body!), Make(Guitar.Spell(), Weapon.Body!)];

    protected override void Begin()
    {
        switch (Kind)
        {
            case Chord:
                if (StaysInHand)
                {
                    Changes.Hold(Weapon.Body!, Holds.Rotation);
                    // Else the arm would be held, too.
                    FreeWrist();
                }
                else
                    Changes.Set(Trait.AngularDrag, Weapon.Body!, 5);
                Send(effects[Chord], Owner.Chest.Position + Aim * ChordAhead);
                break;
            case Tone:
                Play(Guitar.Riff);
                Send(effects[Tone], SpawnPoint.Position);
                break;
            case HeldNote:
                Play(Guitar.Wail);
                if (StaysInHand)
                {
                    Send(effects[HeldNote], SpawnPoint.Position);
                    break;
                }
                // In the ground, or beyond a ceiling, its sound would reach nobody.
                PutInAction(Weapon.Object);
                Throw(26, spin: -900 * Side);
                Changes.Set(Trait.Gravity, Weapon.Body!, 0);
                // No weapon turns it off its way.
                Changes.Set(Trait.Mass, Weapon.Body!, 5);
                Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.6f);
                break;
        }
    }

    protected override void Step()
    {
        if (Kind == Tone || Kind == HeldNote && StaysInHand)
            effects[Kind].Position = SpawnPoint.Position;
        if (Kind != HeldNote || StaysInHand)
            return;
        if (Elapsed == FlightSteps)
        {
            Changes.Hold(Weapon.Body!, Holds.Position);
            Send(effects[HeldNote], Weapon.Body!.Position);
        }
        if (StepsLeft > HomewardSteps)
            return;
        Changes.Hold(Weapon.Body!, Holds.None);
        effects[HeldNote].Active = false;
        ComeHome(40);
    }

    /// <summary>The chord fades by itself.</summary>
    protected override void End() => effects[Tone].Active = effects[HeldNote].Active = false;
}
