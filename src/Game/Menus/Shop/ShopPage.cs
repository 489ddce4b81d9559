using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Where coins come from and where they go: a prize a day, rewards for adverts, and landscapes for the menu. Pages outside the game are found here, too.</summary>
public sealed class ShopPage : Component
{
    private const int Prizes = 0,
        Rewards = 1,
        Backgrounds = 2,
        Social = 3,
        OtherGames = 4;

    private const float TabWidth = 226;

    /// <summary>Where the open tab begins in a high window: below all tabs, from the top.</summary>
    private const float BelowTabs = -470;

    private readonly Menu menu;
    private readonly SceneObject[] tabs = new SceneObject[5],
        contents;
    private int tab;

    public ShopPage(Menu menu)
    {
        this.menu = menu;
        var services = GameServices.Instance;
        // Where the device speaks Vietnamese, those pages have nothing for the player.
        var networks = services.Language == "vi" ? [] : services.Settings.Networks;
        var others = services.Settings.Games;
        var (social, games) = (new LinkRow(menu, networks), new LinkRow(menu, others));
        var shown = 3 + (networks.Count > 0 ? 1 : 0) + (others.Count > 0 ? 1 : 0);
        contents = [new PrizeWeek(menu).Object, new RewardRow(menu).Object, new BackgroundRow(menu).Object, social.Object, games.Object];
        _ = new SceneObject("Shop")
        {
            this,
            Place.Fill(),
            RoundButton("icon-back", menu.GoHome).At(Anchor.TopLeft, 24, -20).InTall(Anchor.TopLeft, 24, -20, 1.4f).Back(),
            Banner(Hue.Teal, Texts.Shop, 340).At(Anchor.Top, 0, -16).InTall(Anchor.Top, 0, -150, 1.5f),
            new Purse(menu).Object.At(Anchor.TopRight, -24, -28).InTall(Anchor.TopRight, -40, -30, 1.4f),
            Across(
                    12,
                    Tab(Prizes, Texts.DailyPrizes),
                    Tab(Rewards, Texts.Rewards),
                    Tab(Backgrounds, Texts.Backgrounds),
                    Tab(Social, Texts.FollowUs),
                    Tab(OtherGames, Texts.OtherGames)
                )
                .At(Anchor.Top, 0, -122)
                .InTall(Anchor.Top, 0, -330, Math.Min(1.4f, 1240 / (shown * (TabWidth + 12f)))),
            contents[Prizes].At(Anchor.Bottom, 0, 66).InTall(Anchor.Top, 0, BelowTabs, 1.25f),
            contents[Rewards].At(Anchor.Middle, 0, -30).InTall(Anchor.Top, 0, BelowTabs, 1.5f),
            contents[Backgrounds].At(Anchor.Right, -70, -88).InTall(Anchor.Top, 0, BelowTabs, 1.7f),
            contents[Social].At(Anchor.Middle, 0, -20).InTall(Anchor.Top, 0, BelowTabs, 1.5f),
            contents[OtherGames].At(Anchor.Middle, 0, -20).InTall(Anchor.Top, 0, BelowTabs, 1.5f),
            social.Question,
            games.Question,
        };
        (tabs[Social].Active, tabs[OtherGames].Active) = (networks.Count > 0, others.Count > 0);
    }

    /// <summary>A reward can be asked for.</summary>
    private static bool Pays => GameServices.Instance.Adverts.Available;

    public void ShowPrizes()
    {
        menu.Prizes.Show();
        Open(Prizes);
    }

    /// <summary>Opens it where there are coins to be had.</summary>
    public void ShowCoins() => Open(Pays && !menu.Prizes.IsPrizeWaiting ? Rewards : Prizes);

    protected override void OnFrame() => tabs[Rewards].Active = Pays || tab == Rewards;

    private void Open(int first)
    {
        if (Object.Active)
        {
            Show(first);
            return;
        }
        if (!menu.BeginTurn(MenuSounds.Open))
            return;
        menu.Turn(this, tabs[first].Need<Button>());
        Show(first);
        if (first == Prizes && contents[Prizes].Need<PrizeWeek>().Claimer is { } claimer)
            World.Pages.BeginAt(claimer);
    }

    private void Show(int chosen)
    {
        tab = chosen;
        for (var one = 0; one < tabs.Length; one++)
        {
            tabs[one].Need<Slab>().Hue = one == tab ? Hue.Amber : Hue.Purple;
            contents[one].Active = one == tab;
        }
        contents[tab].SlideIn(0, -420);
        // Behind the prizes, or a wide row of cards, nobody is seen.
        menu.Scenery.Cast = tab == Backgrounds || World.Pages.Tall && tab != Prizes ? [0] : [];
    }

    private SceneObject Tab(int number, string text) =>
        tabs[number] = SmallButton(Hue.Purple, text, () => Show(number)).Sized(TabWidth, 64);
}
