using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Profile;

/// <summary>The four records that other programs may read. They are there from the first start on.</summary>
public sealed partial class LocalProfile
{
    private static readonly (float, float) Share = (0, 1);

    private void LoadRecords()
    {
        CostumeChoices = new(World.Preferences);
        HasDamagedRecords =
            RecordText.Load(World.Preferences, StoreKey.PlayerProfile, PassBelongings)
            | RecordText.Load(World.Preferences, StoreKey.SettingsData, PassSettings)
            | CostumeChoices.Load();
        World.Preferences.Flush();
    }

    /// <summary>What belongs to the player there. Nothing earns or costs anything yet, so it stays as it is.</summary>
    private static void PassBelongings(RecordText text)
    {
        foreach (var count in (string[])["Level", "XP", "Coins", "Tokens"])
            text.Whole(count, 0, 0, Most);
        text.Owned("Weapons", Weapon.Last);
        foreach (var clothes in (string[])["HeadSkins", "UpperBodySkins", "LowerBodySkins"])
            text.Owned(clothes, (int)Wardrobe.Last);
    }

    /// <summary>The same settings as under the game's own keys; the record holds where both are there.</summary>
    private void PassSettings(RecordText text)
    {
        HasMusic.Value = text.Switch("MusicOnOff", HasMusic.Value);
        PassVolume("MusicVolume", MusicVolume);
        HasEffects.Value = text.Switch("SoundOnOff", HasEffects.Value);
        PassVolume("SoundVolume", EffectVolume);
        LeftHanded.Value = text.Whole("JoystickType", LeftHanded.Value ? 1 : 0, 0, 1) == 1;

        void PassVolume(string field, Setting<float> volume)
        {
            var share = MathF.Round(volume.Value / volume.Most, 3);
            if (text.Number(field, share, Share) is var stored && stored != share)
                volume.Value = stored * volume.Most;
        }
    }
}
