namespace Brivo.Services;

/// <summary>What surrounds the game: adverts, analytics and the device. Quiet until somebody plugs real services in.</summary>
public sealed class GameServices : Component
{
    public static GameServices Instance => World.Current.Shared<GameServices>() ?? throw new InvalidOperationException("This world has no services.");

    public IAdverts Adverts { get; set; } = new NoAdverts();

    /// <summary>A player has watched an advert to its end; the code is that with which it was asked for.</summary>
    public Signal<int> Rewarded { get; } = new();

    public IAnalytics Analytics { get; set; } = new NoAnalytics();

    /// <summary>Of the device, in two letters; empty where it is unknown.</summary>
    public string Language { get; set; } = SystemLanguage();

    public bool Online { get; set; } = true;

    /// <summary>Opens the game's page in its store; none where it is in no store, and nobody is asked to rate it.</summary>
    public Action? OpenStorePage { get; set; }

    /// <summary>The game fills the screen. Kept for the next time.</summary>
    public bool FullScreen
    {
        get => World.Preferences.GetInt(StoreKey.FullScreen) != 0;
        set => World.Preferences.Set(StoreKey.FullScreen, value ? 1 : 0);
    }

    /// <summary>Ends the program.
    public Action Quit { get; set; } = static () => { };

    /// <summary>Asked when the player closes the window. True keeps it open, as there is a question first.</summary>
    public Func<bool>? Stays { get; set; }

    protected override void OnCreate() => World.Share(this);

    private static string SystemLanguage()
    {
        // An empty one counts as not set.
        var locale = ((string[])["LC_ALL", "LC_MESSAGES", "LANG"]).Select(Environment.GetEnvironmentVariable).FirstOrDefault(static value => !string.IsNullOrEmpty(value)) ?? "";
        return locale.Length >= 2 && char.IsAsciiLetterLower(locale[0]) && char.IsAsciiLetterLower(locale[1]) ? locale[..2] : "";
    }
}
