namespace Brivo.Weapons;

/// <summary>What the harp plays: notes all around, a lullaby, and a song in which friends are hidden.</summary>
public sealed class HarpAbilities : Ability
{
    /// <summary>The kinds; the third is the song that hides.</summary>
    private const int Notes = 0,
        Lullaby = 1;

    public const int HidingSteps = 150;

    private SceneObject song = null!,
        wave = null!,
        veil = null!;

    /// <summary>Nobody who has won is hidden.</summary>
    protected override bool EndsWithFight => true;

    protected override void Make() =>
        (song, wave, veil) = (Make(Harp.Song(), Weapon.Body!), Make(Harp.Wave(), Weapon.Body!), Make(Harp.Veil(HidingSteps), Weapon.Body!));

    protected override void Begin()
    {
        Play(
            Kind switch
            {
                Notes => Harp.Run,
                Lullaby => Harp.Lullaby,
                _ => Harp.Hush,
            }
        );
        var chest = Owner.Chest.Position;
        if (Kind == Notes)
            Send(song, chest + Aim * 1.5f, Aim * 14);
        else if (Kind == Lullaby)
            Send(wave, chest + Aim * 1.5f, Aim * 17);
        else
            Send(veil, chest);
    }

    protected override void End() => veil.Active = false;
}
