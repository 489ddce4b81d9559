using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>The buttons of a running match: pause, go on, fight again, leave.</summary>
public sealed class MatchButtons : Component
{
    /// <summary>The scene after the match; this room doesn't know what is in it.</summary>
    private const int MenuNumber = 1;

    private const float FadeTime = 0.3f;

    private bool leaving,
        advertDue;

    /// <summary>A player wants the match to rest.</summary>
    private bool isResting;

    /// <summary>What the first person takes along into the next round instead of his weapon.</summary>
    private Weapon? newWeapon;

    /// <summary>The only person has chosen in a pause whether he steers with a stick and buttons.</summary>
    private bool? hasButtons;

    /// <summary>Covers everything while scenes change.</summary>
    public required Group Cover { get; init; }

    public required PopUp PausePanel { get; init; }

    public SceneObject PauseButton { get; set; } = null!;

    /// <summary>Comes once between a decided match and the next, and is told how to go on from there.</summary>
    public Action<Action>? Interlude { get; set; }

    /// <summary>Time stands still: until the panel is gone, and so a little longer than anybody wants it.</summary>
    public bool Paused { get; private set; }

    /// <summary>A player wants the match to rest now, or to go on.</summary>
    public Signal<bool> PauseChanged { get; } = new();

    /// <summary>There is a menu to go back to.</summary>
    public static bool HasMenu => World.Current.Scenes.Has(MenuNumber);

    /// <summary>The match as it stands: with this round counted, once it is decided.</summary>
    public static MatchRecord CurrentMatch => Referee.Instance!.Result?.Record ?? Referee.Instance.Record;

    private static LocalProfile Own => LocalProfile.Instance;

    public void Pause()
    {
        if (isResting || leaving)
            return;
        isResting = true;
        World.Time.Hold(this);
        Paused = true;
        World.Sounds.Muted = true;
        World.Pages.BeginAt(null);
        PausePanel.Show();
        PauseChanged.Tell(true);
    }

    public void Resume()
    {
        if (isResting)
            PausePanel.Hide();
    }

    /// <summary>The fight is over, and the ways on are shown: no more pauses, and the keys belong to the page.</summary>
    public void OfferWays()
    {
        PauseButton.Active = false;
        Object.Need<Page>().Walked = true;
    }

    /// <summary>Back to the menu. Whoever leaves a running match gives it up.</summary>
    public void GoHome()
    {
        Referee.Instance?.Conclude();
        var isRunning = Referee.Instance is { Result: null };
        if (isRunning)
            CurrentMatch.Game.GiveUp(CurrentMatch, Own);
        GameServices.Instance.Analytics.MatchEnded();
        Leave(isRunning ? OpenMenu : () => AfterAdvert(OpenMenu));
    }

    /// <summary>Back to the menu, and through one of its doors.</summary>
    public void Visit(Door door)
    {
        Own.Invitation = door.Mode;
        GoHome();
    }

    /// <summary>Another round in a fresh scene.</summary>
    /// <param name="arena">Where; none: where the players wanted it before.</param>
    public void PlayAgain(ArenaPlan? arena = null)
    {
        if (leaving)
            return;
        var next = CurrentMatch.Game.Again(CurrentMatch, Own);
        if (arena != null)
        {
            next.Choices?.ArenaNumber = arena.Number;
            next = next with { Arena = arena };
        }
        PlayAgain(next);
    }

    /// <summary>Another round, as the game wants it.</summary>
    public void PlayAgain(MatchRecord next)
    {
        if (Interlude is { } interlude && !leaving)
        {
            Interlude = null;
            interlude(() => PlayAgain(next));
            return;
        }
        Leave(() =>
        {
            next = next.Sown(World.Random) with { LineUp = newWeapon is { } weapon ? next.WithWeapon(weapon.Number) : next.LineUp };
            if (hasButtons is { } has && next.Game.HowToSteer == null)
                next = next.ForAll(one => one with { HasButtons = has && one.Kind == 0 });
            if (next.Game.MusicGoesOn)
                MusicPlayer.Source?.Object.KeepAcrossScenes();
            AfterAdvert(() => MatchScene.Open(next));
        });
    }

    /// <summary>Goes on from a decided match, after an advert if one is due.</summary>
    public void AfterAdvert(Action on)
    {
        var isDue = advertDue;
        advertDue = false;
        if (isDue)
            GameServices.Instance.Adverts.ShowUnasked(on);
        else
            on();
    }

    /// <summary>Gives the running match up and begins it anew.</summary>
    public void Restart()
    {
        Referee.Instance!.Conclude();
        CurrentMatch.Game.GiveUp(CurrentMatch, Own);
        PlayAgain();
    }

    /// <summary>The first person has a new weapon, and chooses it.</summary>
    public void Arm(Weapon weapon)
    {
        newWeapon = weapon;
        if (CurrentMatch.Choices is not { } choices)
            return;
        var person = CurrentMatch.LineUp.TakeWhile(static entrant => entrant?.Kind != 0).Count();
        CurrentMatch.Game.WhoseWeapon(choices, person).Weapon = weapon.Number;
        choices.Save();
    }

    /// <summary>Gives the only person buttons beside his stick, or takes them away: at once, and for all matches to come.</summary>
    public void GiveButtons(bool has)
    {
        hasButtons = Own.WantsButtons.Value = has;
        Brawl.Here.Living.Find(static fighter => fighter.Kind == 0)?.HasButtons = has;
        // It comes when the play goes on, between stick and buttons; in an upright window there is only room above them.
        var howTo = StickTexts.HowToFight(has, Brawl.Here.Rules.HasEnergyShield);
        Banners.Instance?.Say(howTo, 28, Color.White, Widgets.ReadingTime(howTo), World.Pages.Tall ? -195 : -270);
    }

    /// <summary>The way on is chosen: a second press must neither pay for it again nor choose another.</summary>
    public void TakeNoMore() => (Cover.Solid, Cover.Modal) = (true, true);

    /// <summary>Takes the price of another try, or of a thing, or says why it can't.</summary>
    /// <returns>It is paid.</returns>
    public bool Charge(int price, Flags? owned = null, int index = 0)
    {
        // A second press must not pay again.
        if (leaving)
            return false;
        var refusal =
            Own.Lacks(price) is > 0 and var missing ? Texts.TooFewCoins(missing)
            : Own.Pay(price, owned, index) ? null
            : Texts.NotBought;
        if (refusal != null)
            Banners.Note(refusal);
        SoundEffects.Play(refusal == null ? CommonSounds.Coin : CommonSounds.Wrong, 0.5f);
        return refusal == null;
    }

    protected override void OnStart()
    {
        var match = Referee.Instance!.Record;
        MusicPlayer.Play(MatchOpening.Instance!.Arena.Music ?? match.Game.Music(match));
        PausePanel.Closing.Add(() => PauseChanged.Tell(isResting = false));
        PausePanel.Closed.Add(GoOn);
        advertDue = GameServices.Instance.Adverts.CountMatch(match.Game.MatchesPerAdvert);
        GameServices.Instance.Analytics.RoundStarted();
        Fade(0);
    }

    protected override void OnFrame()
    {
        // Whoever is called away finds the match as it was.
        if (!World.Input.HasFocus && PauseButton.Active && CurrentMatch.Game.PausesWhenAway)
            Pause();
    }

    private void GoOn()
    {
        if (!Paused)
            return;
        Paused = false;
        World.Time.LetGo(this);
        World.Sounds.Muted = false;
    }

    private void OpenMenu()
    {
        // It may have come from match to match, and would go on here, too.
        MusicPlayer.Source?.Object.Destroy();
        World.Scenes.Load(MenuNumber);
    }

    private void Leave(Action open)
    {
        if (leaving)
            return;
        leaving = true;
        TakeNoMore();
        Fade(1).Then(open);
    }

    private Tween Fade(float to) =>
        World.Tweens.Value(Cover, "alpha", () => Cover.Alpha, to, FadeTime, alpha => Cover.Alpha = alpha).InRealTime();
}
