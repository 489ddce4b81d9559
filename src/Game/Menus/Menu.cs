using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>Runs the menu: opens its pages, one at a time, and leaves for the match.</summary>
public sealed class Menu : Component
{
    /// <summary>Seconds for which a page turns. No other opens meanwhile.</summary>
    private const float Turning = 0.5f;

    /// <summary>Seconds until the way to the map editor is dark.</summary>
    private const float Leaving = 0.3f;

    private readonly Notice notice = new();
    private readonly StorageGuard storage;
    private Component openPage;

    public Menu()
    {
        storage = new(this);
        Sound = new(this);
        SetUp = new(this);
        EquipmentBoard = new(this);
        MissingCoins = new(this);
        Shop = new(this);
        openPage = Home = new(this);
        _ = new SceneObject("Menu")
        {
            this,
            new Page(),
            PopUpQueue,
            storage,
            Home.Object,
            SetUp.Object.Hidden(),
            Shop.Object.Hidden(),
            SetUp.ArenaChooser.Board.Object,
            SetUp.Rules.Object,
            EquipmentBoard.Object,
            MissingCoins.Object,
            // Their questions come in this order.
            new LanguageOffer().Object,
            Settings.Object,
            new TutorialOffer().Object,
            Sound.Object,
            new UpdatePopUp().Object,
            new Announcement().Object,
            notice.Object.At(Anchor.Bottom, 0, 8),
            Curtain.Object,
        };
    }

    /// <summary>That of the open menu.</summary>
    public static Menu? Instance => World.Current.Shared<Menu>();

    /// <summary>It follows the splash, or itself in another language, and not a match.</summary>
    public bool IsFirst => World.Scenes.Before?.Number is SplashPage.Number or MenuScene.Number;

    public PopUpQueue PopUpQueue { get; } = new();

    public HomeScenery Scenery { get; } = new();

    public HomePage Home { get; }

    public SetUpPage SetUp { get; }

    public EquipmentBoard EquipmentBoard { get; }

    public ShopPage Shop { get; }

    public MissingCoinsPopUp MissingCoins { get; }

    public SettingsPanel Settings { get; } = new();

    public SoundPanel Sound { get; }

    public Unlockables Unlocks => Own.Unlocks;

    public DailyPrizes Prizes => field ??= new(Own);

    /// <summary>Coins for adverts; the last pays several times in a row.</summary>
    public IReadOnlyList<TimedReward> Rewards => field ??= TimedReward.All(Own);

    /// <summary>An advert would bring the player some coins just now, wherever he lacks them.</summary>
    public bool PaysAtOnce => GameServices.Instance.Adverts.Available && Rewards[^1].Left > 0;

    public Curtain Curtain { get; } = new();

    /// <summary>Asked before a door opens: true where somebody else leads on from there.</summary>
    public Func<Door, bool> Detour { get; set; } = static _ => false;

    /// <summary>A notice can be read just now.</summary>
    public bool HasNotice => notice.Shows;

    /// <summary>A page turns.</summary>
    public bool IsTurning { get; private set; }

    private static LocalProfile Own => LocalProfile.Instance;

    /// <summary>Begins to turn to another page.</summary>
    /// <returns>False while one turns already.</returns>
    public bool BeginTurn(Clip sound)
    {
        if (IsTurning)
            return false;
        IsTurning = true;
        Later(() => IsTurning = false, Turning);
        Play(sound);
        return true;
    }

    /// <summary>Puts a page in place of the one that is open.</summary>
    /// <param name="first">What enter presses there.</param>
    public void Turn(Component to, Control first)
    {
        to.Object.Active = true;
        World.Pages.BeginAt(first);
        openPage.Object.Active = false;
        openPage = to;
    }

    /// <summary>Goes through a door of the first page.</summary>
    public void Enter(Door door)
    {
        if (!Detour(door))
            SetUp.Open(door);
    }

    /// <summary>Back to the first page, whatever lies over this one.</summary>
    public void GoHome()
    {
        if (!BeginTurn(MenuSounds.Back))
            return;
        // He keeps what he has tried on.
        SetUp.Wardrobe.Use();
        foreach (var panel in Object.GetAllBelow<PopUp>())
            panel.Hide();
        EquipmentBoard.Object.Active = false;
        (Scenery.Choices, Scenery.Cast, Scenery.Next) = (Own.Choices, [0], null);
        MusicPlayer.Play(Music.Menu);
        Turn(Home, Home.First);
    }

    /// <summary>To the drawing board for arenas.</summary>
    public void OpenMapEditor()
    {
        if (!BeginTurn(MenuSounds.Open))
            return;
        Curtain.Spread(Home.Object, Leaving);
        Later(() => World.Scenes.Load("editor"), Leaving);
    }

    /// <summary>Opens the menu anew, with all its texts in another language.</summary>
    /// <param name="language">See <see cref="StoreKey.Language"/>.</param>
    public void Speak(int language)
    {
        World.Preferences.Set(StoreKey.Language, language);
        World.Preferences.Flush();
        World.Scenes.Load(MenuScene.Number);
    }

    /// <summary>Opens a page outside, or says that nothing here can.</summary>
    public void Browse(Uri page)
    {
        Play(MenuSounds.Open);
        if (!GameServices.Instance.OpenPage(page))
            Refuse(Texts.NoBrowser(page));
    }

    /// <summary>Tells something.</summary>
    public void Say(string text) => notice.Say(text);

    /// <summary>Says why something can't be done.</summary>
    public void Refuse(string why)
    {
        Play(CommonSounds.Wrong, 0.6f);
        Say(why);
    }

    /// <summary>Shows an advert for some coins at once.</summary>
    public void WatchForCoins() => WatchFor(Rewards[^1]);

    /// <summary>Shows an advert, and pays for it.</summary>
    public void WatchFor(TimedReward reward) =>
        GameServices.Instance.Adverts.ShowForReward(() =>
        {
            if (reward.Collect())
                Play(CommonSounds.Coin, 0.5f);
        });

    /// <summary>Opens the tutorial's match once the panel that asked for it is done with this press.</summary>
    public void StartTutorial() => Later(SetUp.Start.StartTutorial, 0);

    /// <summary>Buys what the player hasn't got yet, or says why he can't.</summary>
    /// <returns>It is his.</returns>
    public bool Acquire(Flags owned, int index, Price price)
    {
        if (owned[index])
            return true;
        if (Own.Level < price.Level)
            Refuse(Texts.OpensAt(Texts.ThisOne, price.Level));
        else if (Own.Lacks(price.Coins) is > 0 and var missing)
            MissingCoins.Show(missing);
        else if (Own.Pay(price.Coins, owned, index))
            Play(CommonSounds.Coin, 0.5f);
        else
        {
            storage.HasTold = true;
            Refuse(Texts.NotBought);
        }
        return owned[index];
    }

    public void Play(Clip sound, float volume = 0.7f) => SoundEffects.Play(sound, volume);

    protected override void OnCreate()
    {
        World.Share(this);
        GameServices.Instance.Adverts.Failed.Add(RegretAdvert);
        ClearLeftovers();
    }

    protected override void OnStart()
    {
        World.Pages.BeginAt(Home.First);
        GameServices.Instance.Analytics.MenuOpened(Own.Level);
        if (Own.Invitation is { } mode && Door.Find(mode) is { } door)
            SetUp.Open(door);
        else if (Prizes.AreNews)
            Shop.ShowPrizes();
        Own.Invitation = null;
        // The splash has the same hills.
        Curtain.Clear(IsFirst ? 0 : 0.3f);
    }

    /// <summary>A notice stands at the foot of the page, or where it hides less of what can be read. Who turns the page meanwhile takes it along.</summary>
    protected override void OnLateFrame()
    {
        if (!HasNotice)
            return;
        var isTall = World.Pages.Tall;
        if (Object.GetBelow<PopUp>() != null)
            notice.Object.At(Anchor.Bottom, 0, 8);
        else if (openPage == Shop)
            notice.Object.At(Anchor.Top, 0, isTall ? -172 : -28);
        else if (openPage == Home && isTall)
            notice.Object.At(Anchor.BottomRight, -28, Scenery.Shelf + 10);
        else if (openPage == Home)
            notice.Object.At(Anchor.TopLeft, 28, -224);
        else if (EquipmentBoard.Object.Active && !isTall)
            notice.Object.At(EquipmentBoard.IsOnRight ? Anchor.BottomLeft : Anchor.BottomRight, EquipmentBoard.IsOnRight ? 28 : -28, 8);
        else
            notice.Object.At(Anchor.Bottom, 0, 8);
    }

    protected override void OnDestroy()
    {
        GameServices.Instance.Adverts.Failed.Remove(RegretAdvert);
        Own.SaveChoices();
    }

    private void RegretAdvert() => Refuse(Texts.NoAdvert);

    /// <summary>Clears away what the last match has left behind, and what was chosen but isn't in the game.</summary>
    private static void ClearLeftovers()
    {
        (Own.LostRounds, Own.Comforted) = (0, false);
        // Without them only a fall decides: that is for once, and not for whoever has forgotten it.
        Own.Choices.Rules = Own.Choices.Rules with
        {
            BlowsHurt = true,
            ShowsHealth = true,
        };
        if (Door.Find(Own.Choices.Mode)?.Choices() != Own.Choices)
            Own.Choices.Mode = Modes.OnePlayer;
        if (!Own.Unlocks.Backgrounds[Own.Background.Value])
            Own.Background.Value = 0;
        if (Own.Choices.ArenaNumber != MatchChoices.RandomArena && Arenas.Find(Own.Choices.ArenaNumber) == null)
            Own.Choices.ArenaNumber = Arenas.Safe;
        foreach (var player in Own.Choices.Players)
            if (Weapon.Find(player.Weapon) == null)
                player.Weapon = 0;
    }
}
