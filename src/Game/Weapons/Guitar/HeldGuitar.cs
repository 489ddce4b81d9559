namespace Brivo.Weapons;

/// <summary>Holds the guitar. After a chord anything may follow, but neither the tone nor the held note comes twice in a row.</summary>
public sealed class HeldGuitar : HeldWeapon
{
    protected override int NextAbility()
    {
        if (AbilityNumber == GuitarAbilities.HeldNote)
            return Luck.Range(0, GuitarAbilities.HeldNote);
        var next = Luck.Range(0, PowerCount);
        return next == GuitarAbilities.Tone && AbilityNumber == GuitarAbilities.Tone ? GuitarAbilities.Chord : next;
    }
}
