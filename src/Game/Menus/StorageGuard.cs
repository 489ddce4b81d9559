using Brivo.Profile;

namespace Brivo.Menus;

/// <summary>Tells the player when his settings were damaged, and once when nothing can be kept.</summary>
public sealed class StorageGuard(Menu menu) : Component
{
    /// <summary>He knows that nothing can be kept.</summary>
    public bool HasTold { get; set; }

    protected override void OnStart()
    {
        if (menu.IsFirst && (World.Preferences.Damaged || World.Saves.Damaged || LocalProfile.Instance.HasDamagedRecords))
            menu.Say(Texts.Damaged);
    }

    protected override void OnFrame()
    {
        if (HasTold || !World.Preferences.Failing && !World.Saves.Failing)
            return;
        HasTold = true;
        menu.Say(Texts.NotKept);
    }
}
