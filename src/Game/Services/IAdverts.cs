namespace Brivo.Services;

/// <summary>An advert service, as the game sees it.</summary>
public interface IAdverts
{
    /// <summary>False hides every button that offers an advert.</summary>
    bool Available { get; }

    void Start();

    /// <summary>Shows an advert that the player chose to watch. The reward code says what it pays.</summary>
    void ShowReward(int code);

    /// <summary>Shows the advert that is due between two matches, if there is one.</summary>
    void ShowBetweenMatches();
}

/// <summary>No adverts at all.</summary>
public sealed class NoAdverts : IAdverts
{
    public bool Available => false;

    public void Start() { }

    public void ShowReward(int code) { }

    public void ShowBetweenMatches() { }
}
