using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>Runs the menu: opens its pages, one at a time, and leaves for the match.</summary>
public sealed class MenuManager : Component
{
    /// <summary>Seconds for which a page turns. No other opens meanwhile.</summary>
    private const float Turning = 0.5f;

    /// <summary>Seconds until the way to the map editor is dark.</summary>
    private const float Leaving = 0.3f;

    private readonly Notice notice = new();
    private readonly StorageGuard storage;
    private Component page;

    public MenuManager()
    {
        storage = new(this);
        Sound = new(this);
        SetUp = new(this);
        Board = new(this);
        Poor = new(this);
        Shop = new(this);
        page = Home = new(this);
        _ = new SceneObject("Menu")
        {
            this, new Page(), Questions, storage,
            Home.Object,
            SetUp.Object.Hidden(),
            Shop.Object.Hidden(),
            SetUp.Maps.Board.Object,
            SetUp.Rules.Object,
            Board.Object,
            Poor.Object,
            // Their questions come in this order.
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
    public static MenuManager? Instance => World.Current.Shared<MenuManager>();

    /// <summary>It follows the splash, and not a match.</summary>
    public bool IsFirst => World.Scenes.Before?.Number == TestSplash.Number;

    public Questions Questions { get; } = new();

    public HomeScenery Scenery { get; } = new();

    public HomePage Home { get; }

    public SetUpPage SetUp { get; }

    public MenuSelect Board { get; }

    public ShopMenu Shop { get; }

    public S_ConfirmPopup Poor { get; }

    public SettingsPanel Settings { get; } = new();

    public SoundPanel Sound { get; }

    public Unlockables unlocks => Game.Unlocks;

    public DailyPrizes Prizes => field ??= new(Game);

    /// <summary>Coins for adverts; the last pays several times in a row.</summary>
    public IReadOnlyList<TimedReward> Rewards => field ??= TimedReward.All(Game);

    public Curtain Curtain { get; } = new();

    /// <summary>A page turns.</summary>
    public bool TransitionIncoming { get; private set; }

    private static GameManager Game => GameManager.instance;

    /// <summary>Begins to turn to another page.</summary>
    /// <returns>False while one turns already.</returns>
    public bool SetTransition(Clip sound)
    {
        if (TransitionIncoming)
            return false;
        TransitionIncoming = true;
        Later(() => TransitionIncoming = false, Turning);
        Play(sound);
        return true;
    }

    /// <summary>Puts a page in place of the one that is open.</summary>
    /// <param name="first">What enter presses there.</param>
    public void Turn(Component to, Control first)
    {
        to.Object.Active = true;
        World.Pages.BeginAt(first);
        page.Object.Active = false;
        page = to;
    }

    /// <summary>Back to the first page.</summary>
    public void homeButton()
    {
        if (!SetTransition(MenuSounds.ButtonPress6))
            return;
        (Scenery.Cast, Scenery.Next) = ([0], null);
        Turn(Home, Home.First);
    }

    /// <summary>To the drawing board for arenas.</summary>
    public void mapEdit()
    {
        if (!SetTransition(MenuSounds.ButtonPress1))
            return;
        Curtain.Spread(Home.Object, Leaving);
        Later(() => World.Scenes.Load("editor"), Leaving);
    }

    /// <summary>Opens a page outside, or says that nothing here can.</summary>
    public void Browse(Uri page)
    {
        Play(MenuSounds.ButtonPress1);
        if (!GameServices.Instance.OpenURL(page))
            Refuse(Texts.NoBrowser(page));
    }

    public void Say(string text) => notice.Say(text);

    /// <summary>Says why something can't be done.</summary>
    public void Refuse(string why)
    {
        Play(CommonSounds.Wrong, 0.6f);
        Say(why);
    }

    /// <summary>Buys what the player hasn't got yet, or says why he can't.</summary>
    /// <returns>It is his.</returns>
    public bool Acquire(Flags owned, int index, Price price)
    {
        if (owned[index])
            return true;
        if (Game.level < price.Level)
            Refuse(Texts.OpensAt(Texts.ThisOne, price.Level));
        else if (Game.coins < price.Coins)
            Poor.ShowNotEnoughPopup(price.Coins - Game.coins);
        else if (Game.Pay(price.Coins, owned, index))
            Play(CommonSounds.Coin, 0.5f);
        else
        {
            storage.HasTold = true;
            Refuse(Texts.NotBought);
        }
        return owned[index];
    }

    public void Play(Clip sound, float volume = 0.7f) => soundEffectManag.Play(sound, volume);

    protected override void OnCreate()
    {
        World.Share(this);
        GameServices.Instance.Adverts.Failed.Add(RegretAdvert);
        takeData();
    }

    protected override void OnStart()
    {
        Game.PressStart = SetUp.Start.Go;
        World.Pages.BeginAt(Home.First);
        GameServices.Instance.Analytics.CurrentLevel(Game.level);
        if (Game.Invitation is { } mode && Door.All.FirstOrDefault(door => door.Mode == mode) is { } door)
            SetUp.Open(door);
        Game.Invitation = null;
        // The splash has the same hills.
        Curtain.Clear(IsFirst ? 0 : 0.3f);
    }

    protected override void OnDestroy()
    {
        Game.PressStart = null;
        GameServices.Instance.Adverts.Failed.Remove(RegretAdvert);
        Game.SaveParam();
    }

    private void RegretAdvert() => Refuse(Texts.NoAdvert);

    /// <summary>Clears away what the last match has left behind, and what was chosen but isn't in the game.</summary>
    private static void takeData()
    {
        (Game.rescusit, Game.LostRounds, Game.Comforted) = (true, 0, false);
        Game.level = PlayerLevel.Of(Game.exp);
        Game.Mode = Math.Max(Game.Mode, 1);
        if (!Game.Unlocks.Backgrounds[Game.Background])
            Game.Background = 0;
        if (Game.map != MapChooser.RandomMap && Arenas.Find(Game.map) == null)
            Game.map = Arenas.Safe;
        for (var slot = 0; slot < 4; slot++)
            if (Weapon.Find(Game.Weapons[slot]) == null)
                Game.Weapons[slot] = 0;
    }
}
