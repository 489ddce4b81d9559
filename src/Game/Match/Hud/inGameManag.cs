using Brivo.Arena;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;

namespace Brivo.Match;

/// <summary>The buttons of a running match: pause, go on, fight again, leave.</summary>
public sealed class inGameManag : Component
{
    private const int Menu = 1;
    private const float Curtain = 0.3f;

    /// <summary>What a lost boss fight costs to fight again.</summary>
    public const int ContinuePrice = 30;

    private bool leaving;

    /// <summary>How fast time runs when nobody pauses: the last blow slows it down.</summary>
    private float pace = 1;

    /// <summary>Covers everything while scenes change.</summary>
    public required Group Cover { get; init; }

    public required PopUp PausePanel { get; init; }

    /// <summary>The pause button.</summary>
    public SceneObject Pause { get; set; } = null!;

    public bool Paused { get; private set; }

    /// <summary>There is a menu to go back to.</summary>
    public static bool HasMenu => World.Current.Scenes.Has(Menu);

    private static GameManager Game => GameManager.instance;

    protected override void OnStart()
    {
        Game.ApplyVolumes();
        musicManagAdress.instance?.Begin(Arenas.Find(GameBegin.Instance!.RandomMap)?.Music ?? MatchMusic.For(Game.Mode));
        PausePanel.Closed.Add(GoOn);
        GameServices.Instance.Rewarded.Add(Rewarded);
        Fade(0);
    }

    protected override void OnDestroy() => GameServices.Instance.Rewarded.Remove(Rewarded);

    public void PauseG()
    {
        if (Paused || leaving)
            return;
        Paused = true;
        (pace, World.Time.Scale) = (World.Time.Scale, 0);
        World.Sounds.Muted = true;
        PausePanel.Show();
    }

    public void ResumeG() => PausePanel.Hide();

    /// <summary>The fight is over, and the ways on are shown: no more pauses, and the keys belong to the page.</summary>
    public void OfferWays()
    {
        Pause.Active = false;
        Object.Need<Page>().Walked = true;
    }

    /// <summary>Back to the menu.</summary>
    public void HomeG()
    {
        GameServices.Instance.Analytics.MatchEnd(Game.VictoryPl[0], Game.VictoryPl[1]);
        Leave(Menu);
    }

    /// <summary>Another round in a fresh scene.</summary>
    public void Replay()
    {
        GameServices.Instance.Adverts.ShowBetweenMatches();
        Leave(MatchScene.Number);
    }

    /// <summary>The player has been asked, once and for all, to rate the game; the next round follows.</summary>
    public void Rate(bool opensStore)
    {
        World.Preferences.Set(StoreKey.Rated, 1);
        World.Preferences.Flush();
        if (opensStore)
            GameServices.Instance.OpenStorePage?.Invoke();
        Replay();
    }

    /// <summary>Fights a lost boss round again, for coins.</summary>
    public void ContinueForCoins(int price)
    {
        if (Game.coins < price)
        {
            soundEffectManag.Play(CommonSounds.Wrong);
            return;
        }
        soundEffectManag.Play(CommonSounds.Coin, 0.5f);
        Game.Pay(price);
        Replay();
    }

    /// <summary>A watched advert pays for fighting a lost boss round again.</summary>
    private void Rewarded(int code)
    {
        if (Game.Mode == Modes.Boss)
            ContinueForCoins(0);
    }

    private void Leave(int scene)
    {
        if (leaving)
            return;
        leaving = true;
        // A second press must neither pay again nor choose another way.
        (Cover.Solid, Cover.Modal) = (true, true);
        Fade(1).Then(() =>
        {
            GoOn();
            World.Scenes.Load(scene);
        });
    }

    private void GoOn()
    {
        if (!Paused)
            return;
        Paused = false;
        World.Time.Scale = pace;
        World.Sounds.Muted = false;
    }

    private Tween Fade(float to) => World.Tweens.Value(Cover, "alpha", () => Cover.Alpha, to, Curtain, alpha => Cover.Alpha = alpha).InRealTime();
}
