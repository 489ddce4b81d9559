namespace Brivo.Services;

/// <summary>Loads, shows and reports adverts. When one is shown, and what it pays, is the game's own affair.</summary>
public interface IAdvertProvider
{
    /// <summary>Somebody outside learns of it, so the player must have agreed where the law wants it.</summary>
    bool TellsOthers { get; }

    /// <summary>Prepares one; answers whether that went well.</summary>
    void Load(Action<bool> done);

    /// <summary>Shows the one that was prepared.</summary>
    /// <param name="weapon">The number of the weapon for which somebody watches it; 0 if it is for something else.</param>
    void Show(int weapon, Action<AdvertEnd> done);
}

public enum AdvertEnd
{
    Watched,
    Closed,
    Failed,
}
