using Brivo.Sound;

namespace Brivo.Profile;

/// <summary>What the player sets once, for all matches.</summary>
public sealed partial class LocalProfile
{
    public Setting<bool> HasMusic => field ??= new(this, "sound.hasMusic", true);

    public Setting<float> MusicVolume => field ??= new(this, "sound.music", 0.15f, most: 0.2f);

    public Setting<bool> HasEffects => field ??= new(this, "sound.hasEffects", true);

    public Setting<float> EffectVolume => field ??= new(this, "sound.effects", 0.1875f, most: 0.25f);

    /// <summary>The stick of whoever plays alone is on the left.</summary>
    public Setting<bool> LeftHanded => field ??= new(this, "controls.left");

    /// <summary>A person who plays alone wants to steer with a stick and buttons; see <see cref="HasButtons"/>.</summary>
    public Setting<bool> WantsButtons => field ??= new(this, "controls.buttons");

    public Setting<bool> FillsScreen => field ??= new(this, "screen.full");

    public Setting<bool> ShowsFrameRate => field ??= new(this, "screen.frameRate");

    /// <summary>The number of the landscape behind the menu.</summary>
    public Setting<int> Background => field ??= new(this, "menu.background");

    /// <summary>Tells the speakers how loud the player wants music and effects.</summary>
    private void ApplyVolumes()
    {
        var wasSilent = World.Sounds.MusicVolume == 0;
        World.Sounds.MusicVolume = HasMusic.Value ? MusicVolume.Value / MusicVolume.Most : 0;
        // Music begins anew, rather than somewhere in the middle.
        if (wasSilent && World.Sounds.MusicVolume > 0)
            MusicPlayer.Source?.Play();
        World.Sounds.EffectVolume = HasEffects.Value ? EffectVolume.Value / EffectVolume.Most : 0;
    }

    /// <summary>What was set is heard at once, told to whoever reads the record, and written before long.</summary>
    internal void KeepSettings()
    {
        ApplyVolumes();
        RecordText.Store(World.Preferences, StoreKey.SettingsData, PassSettings);
        // A slider that is pulled sets many values a second.
        if (!IsPending(World.Preferences.FlushAside))
            Later(World.Preferences.FlushAside, 1);
    }
}
