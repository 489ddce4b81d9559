namespace Brivo.Weapons;

/// <summary>Holds the guitar. After a chord anything may follow, but neither the tone nor the held note comes twice in a row.</summary>
public sealed class HeldGuitar : HeldWeapon
{
    protected override int NextAbility() =>
        AbilityNumber switch
        {
            GuitarAbilities.HeldNote => Luck.Range(0, GuitarAbilities.HeldNote),
            GuitarAbilities.Tone => Luck.Range(0, PowerCount) is not GuitarAbilities.Tone and var next ? next : GuitarAbilities.Chord,
            _ => Luck.Range(0, PowerCount),
        };
}
