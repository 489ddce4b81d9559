namespace Brivo.Services;

/// <summary>Decides whether and when adverts are shown, and sees to it that the play goes on afterwards, whatever becomes of them.</summary>
public sealed class Adverts : Component
{
    /// <summary>Machines with less memory are spared, in bytes.</summary>
    private const long LeastMemory = 2010L << 20;

    /// <summary>How often the seconds from one try to load to the next double.</summary>
    private const int Doublings = 6;

    /// <summary>Seconds in which none comes unasked after another.</summary>
    private const float Rest = 10;

    private int failedLoads;
    private bool started,
        ready,
        isShowing;

    private double lastWatched;

    /// <summary>None shows no adverts at all.</summary>
    public IAdvertProvider? Provider { get; set; }

    public ServiceSettings Settings { get; set; } = null!;

    /// <summary>An advert can be watched now. Without it nothing offers one.</summary>
    public bool Available => ready && !isShowing;

    /// <summary>An advert that the player asked for can't be shown. Whoever has the page tells him.</summary>
    public Signal Failed { get; } = new();

    /// <summary>Lets the provider begin, unless the machine is too small or the player hasn't agreed.</summary>
    /// <param name="agreed">Or the law doesn't ask.</param>
    public void Start(bool agreed)
    {
        if (
            started
            || !Settings.Adverts
            || Provider == null
            || Provider.TellsOthers && !agreed
            || GC.GetGCMemoryInfo().TotalAvailableMemoryBytes <= LeastMemory
        )
            return;
        started = true;
        Load();
    }

    /// <summary>Shows an advert that the player asked for.</summary>
    /// <param name="paid">Called once, if he has watched it to its end.</param>
    /// <param name="weapon">The number of the weapon that he gets for it, if it is one.</param>
    /// <param name="unpaid">Called once, if he hasn't.</param>
    public void ShowForReward(Action paid, int weapon = 0, Action? unpaid = null) =>
        Show(
            weapon,
            end =>
            {
                if (end == AdvertEnd.Failed)
                    Failed.Tell();
                if (end != AdvertEnd.Watched)
                {
                    unpaid?.Invoke();
                    return;
                }
                World.Preferences.Set(StoreKey.MatchesSinceAdvert, 1);
                lastWatched = World.Time.Real;
                paid();
            }
        );

    /// <summary>Counts a match that begins.</summary>
    /// <param name="every">The matches from one to the next; 0 is none, and 1 one after each.</param>
    /// <returns>An advert is due after it.</returns>
    public bool CountMatch(int every)
    {
        if (!Settings.UnaskedAdverts || !started || every == 0)
            return false;
        if (every == 1)
            return true;
        if (Settings.AdvertInterval != 0)
            return Settings.AdvertInterval > 0 && World.Time.Real - lastWatched >= Settings.AdvertInterval;
        var match = World.Preferences.GetInt(StoreKey.MatchesSinceAdvert) + 1;
        World.Preferences.Set(StoreKey.MatchesSinceAdvert, match);
        return match % every == 0;
    }

    /// <summary>Shows an advert that nobody asked for, if there is one, and goes on.</summary>
    public void ShowUnasked(Action onClosed)
    {
        if (!Settings.UnaskedAdverts || !Available || lastWatched > 0 && World.Time.Real - lastWatched < Rest)
        {
            onClosed();
            return;
        }
        lastWatched = World.Time.Real;
        Show(
            0,
            end =>
            {
                if (end != AdvertEnd.Failed)
                    GameServices.Instance.Analytics.UnaskedAdvertShown();
                onClosed();
            }
        );
    }

    protected override void OnCreate() => World.Share(this);

    private void Show(int weapon, Action<AdvertEnd> done)
    {
        if (isShowing)
            return;
        if (!ready)
        {
            done(AdvertEnd.Failed);
            return;
        }
        (isShowing, ready) = (true, false);
        World.Time.Hold(this);
        var muted = World.Sounds.Muted;
        World.Sounds.Muted = true;
        Provider!.Show(
            weapon,
            end =>
            {
                // Each is shown once, and told once.
                if (!isShowing)
                    return;
                isShowing = false;
                World.Time.LetGo(this);
                World.Sounds.Muted = muted;
                Load();
                done(end);
            }
        );
    }

    private void Load() =>
        Provider!.Load(loaded =>
        {
            ready = loaded;
            failedLoads = loaded ? 0 : failedLoads + 1;
            if (!loaded)
                Later(Load, 1 << Math.Min(Doublings, failedLoads));
        });
}
