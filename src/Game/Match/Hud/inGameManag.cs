using Brivo.Arena;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>The buttons of a running match: pause, go on, fight again, leave.</summary>
public sealed class inGameManag : Component
{
    /// <summary>The scene after the match; this room doesn't know what is in it.</summary>
    private const int Menu = 1;

    private const float Curtain = 0.3f;

    private bool leaving, advertDue;

    /// <summary>What the first person takes along into the next round instead of his weapon.</summary>
    private Weapon? armed;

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

    /// <summary>The match as it stands: with this round counted, once it is decided.</summary>
    public static MatchRecord Last => StickmanManag.Instance!.Result?.Record ?? StickmanManag.Instance.Record;

    private static GameManager Own => GameManager.instance;

    protected override void OnStart()
    {
        Own.ApplyVolumes();
        var match = StickmanManag.Instance!.Record;
        musicManagAdress.instance?.Begin(GameBegin.Instance!.Arena.Music ?? match.Game.Music(match));
        PausePanel.Closed.Add(GoOn);
        advertDue = GameServices.Instance.Adverts.IsDue(match.Mode == Modes.MiniGame, match.Mode == Modes.Survival);
        GameServices.Instance.Analytics.RoundStart();
        Fade(0);
    }

    protected override void OnFrame()
    {
        // Whoever is called away finds the match as it was.
        if (!World.Input.Near && Pause.Active)
            PauseG();
    }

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

    private void GoOn()
    {
        if (!Paused)
            return;
        Paused = false;
        World.Time.Scale = pace;
        World.Sounds.Muted = false;
    }

    /// <summary>The fight is over, and the ways on are shown: no more pauses, and the keys belong to the page.</summary>
    public void OfferWays()
    {
        Pause.Active = false;
        Object.Need<Page>().Walked = true;
    }

    /// <summary>Back to the menu. Whoever leaves a running match gives it up.</summary>
    public void HomeG()
    {
        if (StickmanManag.Instance is { Result: null })
            Last.Game.GiveUp(Last, Own);
        GameServices.Instance.Analytics.MatchEnd();
        Leave(() => World.Scenes.Load(Menu));
    }

    /// <summary>Back to the menu, and through one of its doors.</summary>
    public void Visit(Door door)
    {
        Own.Invitation = door.Mode;
        HomeG();
    }

    /// <summary>Another round in a fresh scene.</summary>
    /// <param name="arena">Where; none: where the players wanted it before.</param>
    public void Replay(ArenaPlan? arena = null)
    {
        if (leaving)
            return;
        var next = Last.Game.Again(Last, Own);
        if (arena != null)
            (Own.map, next) = (arena.Number, next with { Arena = arena });
        Replay(next);
    }

    /// <summary>Another round, as the game wants it.</summary>
    public void Replay(MatchRecord next) => Leave(() =>
    {
        next = next with { Seed = World.Random.Seed(), LineUp = armed is { } weapon ? next.WithWeapon(weapon.Number) : next.LineUp };
        if (advertDue)
            GameServices.Instance.Adverts.ShowVideo(() => MatchScene.Open(next));
        else
            MatchScene.Open(next);
    });

    /// <summary>Gives the running match up and begins it anew.</summary>
    public void Restart()
    {
        Last.Game.GiveUp(Last, Own);
        Replay();
    }

    /// <summary>The first person has a new weapon, and chooses it.</summary>
    public void Arm(Weapon weapon)
    {
        armed = weapon;
        Own.Weapons[Last.LineUp.TakeWhile(static entrant => entrant?.Kind != 0).Count()] = weapon.Number;
        Own.SaveParam();
    }

    /// <summary>Takes the price of another try, or of a thing, or says why it can't.</summary>
    /// <returns>It is paid.</returns>
    public bool Charge(int price, Flags? owned = null, int index = 0)
    {
        // A second press must not pay again.
        if (leaving)
            return false;
        var refusal = Own.coins < price ? Texts.TooFewCoins(price - Own.coins) : Own.Pay(price, owned, index) ? null : Texts.NotBought;
        if (refusal != null)
            Banners.Note(refusal);
        soundEffectManag.Play(refusal == null ? CommonSounds.Coin : CommonSounds.Wrong, 0.5f);
        return refusal == null;
    }

    private void Leave(Action open)
    {
        if (leaving)
            return;
        leaving = true;
        // A second press must neither pay again nor choose another way.
        (Cover.Solid, Cover.Modal) = (true, true);
        Fade(1).Then(open);
    }

    private Tween Fade(float to) => World.Tweens.Value(Cover, "alpha", () => Cover.Alpha, to, Curtain, alpha => Cover.Alpha = alpha).InRealTime();
}
