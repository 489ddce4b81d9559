using Brivo.Services;

namespace Brivo.Menus;

/// <summary>Advertises the game itself: a fight with the weapon that the player will get for it, or with one that he hasn't got yet. Nobody outside learns of it.</summary>
public sealed class HouseAdvert : IAdvertProvider
{
    public bool TellsOthers => false;

    private static string Fault => GameServices.Instance.Settings.AdvertFault;

    public void Load(Action<bool> done)
    {
        if (Fault != "none ready")
            done(Fault != "failed to load");
    }

    public void Show(int weapon, Action<AdvertEnd> done)
    {
        if (Fault == "failed to show")
            done(AdvertEnd.Failed);
        else
            World.Current.Spawn(new AdvertPage(weapon, done).Object);
    }
}
