using System.Net.NetworkInformation;

namespace Brivo.Services;

/// <summary>What surrounds the game: figures, updates and the device. Adverts have <see cref="Adverts"/>.</summary>
public sealed class GameServices : Component
{
    private Task<Version?>? update;

    public static GameServices Instance =>
        World.Current.Shared<GameServices>() ?? throw new InvalidOperationException("This world has no services.");

    public ServiceSettings Settings { get; private set; } = null!;

    public Adverts Adverts { get; } = new();

    public IAnalytics Analytics { get; set; } = new NoAnalytics();

    /// <summary>The player's answer, if he was asked: somebody else may learn of what he does here, or it may be written down.</summary>
    public bool? Agreed
    {
        get => World.Preferences.GetInt(StoreKey.Consent) is var answer and not 0 ? answer > 0 : null;
        set =>
            World.Preferences.Set(
                StoreKey.Consent,
                value switch
                {
                    true => 1,
                    false => -1,
                    _ => 0,
                }
            );
    }

    /// <summary>There is something to agree to.</summary>
    public bool NeedsAnswer => Settings.Figures || Settings.Adverts && Adverts.Provider is { TellsOthers: true };

    /// <summary>Of the device, in two letters; empty where it is unknown.</summary>
    public string Language { get; set; } = SystemLanguage();

    /// <summary>Whether the device is in any network.</summary>
    public Func<bool> IsOnline { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Matches pay now.</summary>
    public bool Pays => !Settings.PaysOnlyOnline || IsOnline();

    /// <summary>Opens the game's page in its store, if there is a browser; none where it is in no store, and nobody is asked to rate it.</summary>
    public Func<bool>? OpenStorePage { get; set; }

    /// <summary>Ends the program.</summary>
    public Action Quit { get; set; } = static () => { };

    /// <summary>Asked when the player closes the window. True keeps it open, as there is a question first.</summary>
    public Func<bool>? KeepsWindowOpen { get; set; }

    /// <summary>Shows a page in the player's browser, if there is one.</summary>
    public Func<Uri, bool> OpenPage { get; set; } = static _ => false;

    /// <summary>From now on, how the game is played is told to this one.</summary>
    public void TellFigures<T>(T analytics)
        where T : Component, IAnalytics
    {
        Analytics = analytics;
        Object.Add(analytics);
    }

    /// <summary>A newer version of the game, told once.</summary>
    public Version? TakeNewVersion()
    {
        if (update is not { IsCompletedSuccessfully: true, Result: { } newest })
            return null;
        update = null;
        return newest;
    }

    protected override void OnCreate()
    {
        World.Share(this);
        Settings = Adverts.Settings = new(World.Folder, World.Log);
        if (Settings.StoreAddress is { } page)
            OpenStorePage = () => OpenPage(page);
        if (Settings.VersionAddress is { } address)
            update = UpdateCheck.FindNewer(address, UpdateCheck.OwnVersion);
        Object.Add(Adverts);
    }

    private static string SystemLanguage()
    {
        // An empty one counts as not set. Windows and macOS have none of them, and are asked themselves.
        var locale =
            ((string[])["LC_ALL", "LC_MESSAGES", "LANG"])
                .Select(Environment.GetEnvironmentVariable)
                .FirstOrDefault(static value => !string.IsNullOrEmpty(value))
            ?? Devices.Language;
        return locale.Length >= 2 && char.IsAsciiLetterLower(locale[0]) && char.IsAsciiLetterLower(locale[1]) ? locale[..2] : "";
    }
}
