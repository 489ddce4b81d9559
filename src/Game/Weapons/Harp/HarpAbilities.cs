namespace Brivo.Weapons;

/// <summary>What the harp plays: notes all around, a lullaby, and a song in which friends are hidden.</summary>
public sealed class HarpAbilities : ABILITY_CLASS
{
    /// <summary>Steps for which friends can hide.</summary>
    public const int Hidden = 150;

    private SceneObject song = null!, wave = null!, veil = null!;

    protected override void Make() => (song, wave, veil) = (Make(Harp.Song(), weapon.Rb!), Make(Harp.Wave(), weapon.Rb!), Make(dividBullet.Build(Hidden), weapon.Rb!));

    protected override void Begin()
    {
        Play(numAb switch { 0 => Harp.Run, 1 => Harp.Lullaby, _ => Harp.Hush });
        var chest = Owner.Chest.Position;
        if (numAb == 0)
            Send(song, chest + PowerHit * 1.5f, PowerHit * 14);
        else if (numAb == 1)
            Send(wave, chest + PowerHit * 1.5f, PowerHit * 17);
        else
            Send(veil, chest);
    }

    protected override void End() => veil.Active = false;
}
