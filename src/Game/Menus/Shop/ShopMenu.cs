using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Where coins come from and where they go: a prize a day, rewards for adverts, and landscapes for the menu.</summary>
public sealed class ShopMenu : Component
{
    private const int Prizes = 0, Rewards = 1, Backgrounds = 2;

    private readonly MenuManager menu;
    private readonly SceneObject[] tabs = new SceneObject[3], contents;
    private int tab;

    public ShopMenu(MenuManager menu)
    {
        this.menu = menu;
        contents = [new PrizeRow(menu).Object, new RewardRow(menu).Object, new BackgroundRow(menu).Object];
        _ = new SceneObject("Shop")
        {
            this, Place.Fill(),
            RoundButton("icon-back", menu.homeButton).At(Anchor.TopLeft, 24, -20).Back(),
            Banner(Hue.Teal, Texts.Shop, 340).At(Anchor.Top, 0, -16).InTall(Anchor.Top, 0, -150, 1.5f),
            new Purse(menu).Object.At(Anchor.TopRight, -24, -28),
            Across(14, Tab(Prizes, Texts.DailyPrizes), Tab(Rewards, Texts.Rewards), Tab(Backgrounds, Texts.Backgrounds)).At(Anchor.Top, 0, -122).InTall(Anchor.Top, 0, -330, 1.4f),
            contents[Prizes].At(Anchor.Middle, 0, -20).InTall(Anchor.Middle, 0, 240, 1.06f),
            contents[Rewards].At(Anchor.Middle, 0, -30).InTall(Anchor.Middle, 0, 240, 1.1f),
            contents[Backgrounds].At(Anchor.Right, -70, -88).InTall(Anchor.Middle, 0, 160, 1.7f),
        };
    }

    /// <summary>A reward can be asked for.</summary>
    private static bool Pays => GameServices.Instance.Adverts.Available;

    public void ShowShopMenu() => Open(Prizes);

    /// <summary>Opens it where there are coins to be had.</summary>
    public void ShowCoinsMenu() => Open(Pays && !menu.Prizes.Waits ? Rewards : Prizes);

    protected override void OnFrame() => tabs[Rewards].Active = Pays || tab == Rewards;

    private void Open(int first)
    {
        if (Object.Active)
        {
            Show(first);
            return;
        }
        if (menu.TransitionIncoming)
            return;
        menu.SetTransition();
        menu.Play(MenuSounds.ButtonPress1);
        menu.Turn(this, tabs[first].Need<Button>());
        Show(first);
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
        // Only landscapes are looked at with somebody in them.
        menu.Scenery.Cast = tab == Backgrounds ? [0] : [];
    }

    private SceneObject Tab(int number, string text) => tabs[number] = SmallButton(Hue.Purple, text, () => Show(number)).Sized(250, 64);
}
