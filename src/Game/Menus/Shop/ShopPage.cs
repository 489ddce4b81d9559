using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Where coins come from and where they go: a prize a day, rewards for adverts, and landscapes for the menu. Pages outside the game are found here, too.</summary>
public sealed class ShopPage : Component
{
    /// <summary>What stays free around the prizes.</summary>
    private const float Margin = 26;

    /// <summary>What one sees of the ground above the tabs that stand on it.</summary>
    private const float Edge = 14;

    /// <summary>From the upper edge down to the open tab: below the shop's name.</summary>
    private const float Top = 108,
        TopInTall = 310;

    private readonly Menu menu;
    private readonly PrizeWeek prizes;
    private readonly Rewards rewards;
    private readonly SceneObject room,
        row,
        rewardsTab;
    private readonly List<(SceneObject Button, Component Content)> tabs = [];
    private Component open;

    public ShopPage(Menu menu)
    {
        this.menu = menu;
        var services = GameServices.Instance;
        // Where the device speaks Vietnamese, those pages have nothing for the player.
        var networks = new Links(menu, services.Language == "vi" ? [] : services.Settings.Networks);
        var games = new Links(menu, services.Settings.Games);
        (prizes, rewards) = (new(menu), new(menu));
        open = prizes;
        _ = new SceneObject("Shop")
        {
            this,
            Place.Fill(),
            new SceneObject("Room") { new Place() }.As(out room),
            RoundButton("icon-back", menu.GoHome).At(Anchor.TopLeft, 24, -20).InTall(Anchor.TopLeft, 24, -20, 1.4f).Back(),
            Banner(Hue.Teal, Texts.Shop, 340).At(Anchor.Top, 0, -16).InTall(Anchor.Top, 0, -150, 1.7f),
            new Purse(menu).Object.At(Anchor.TopRight, -24, -28).InTall(Anchor.TopRight, -40, -30, 1.4f),
            Across(
                    12,
                    Tab(Texts.DailyPrizes, "icon-gift", prizes),
                    Tab(Texts.Rewards, "icon-film", rewards).As(out rewardsTab),
                    Tab(Texts.Backgrounds, "icon-hills", new Backgrounds(menu)),
                    Tab(Texts.FollowUs, "icon-heart", networks),
                    Tab(Texts.OtherGames, "icon-gamepad", games)
                )
                .At(Anchor.Bottom, 0, 8)
                .InTall(Anchor.Bottom, 0, 20, 1.9f, growth: 1.25f)
                .As(out row),
            networks.Question,
            games.Question,
        };
        foreach (var (button, content) in tabs)
        {
            button.Active = content is not Links { IsEmpty: true };
            room.Add(content.Object.Hidden());
        }
    }

    /// <summary>A reward can be asked for.</summary>
    private static bool Pays => GameServices.Instance.Adverts.Available;

    public void ShowPrizes()
    {
        menu.Prizes.Show();
        Open(prizes);
    }

    /// <summary>Opens it where there are coins to be had.</summary>
    public void ShowCoins() => Open(Pays && !menu.Prizes.IsPrizeWaiting ? rewards : prizes);

    protected override void OnFrame()
    {
        rewardsTab.Active = Pays || open == rewards;
        GiveRoom();
    }

    private void Open(Component first)
    {
        if (Object.Active)
        {
            Show(first);
            return;
        }
        if (!menu.BeginTurn(MenuSounds.Open))
            return;
        menu.Turn(this, tabs.Find(tab => tab.Content == first).Button.Need<Button>());
        Show(first);
        if (prizes.Object.Active && prizes.Claimer is { } claimer)
            World.Pages.BeginAt(claimer);
    }

    private void Show(Component chosen)
    {
        open = chosen;
        GiveRoom();
        foreach (var (button, content) in tabs)
        {
            button.Need<Slab>().Hue = content == open ? Hue.Amber : Hue.Purple;
            content.Object.Active = content == open;
        }
        open.Object.SlideIn(760, 0);
        // Behind the prizes nobody is seen.
        menu.Scenery.Cast = open == prizes ? [] : [0];
    }

    /// <summary>The prizes have all that name and tabs leave. Anything else stands beside the fighter.</summary>
    private void GiveRoom()
    {
        var (ground, top) = (Place.On(row).Bounds.High.Y + Edge, World.Pages.Tall ? TopInTall : Top);
        menu.Scenery.Shelf = ground;
        if (open == prizes)
            room.Within(Margin, ground + Margin, Margin, top);
        else
            menu.Scenery.PutBesideFighter(room, top);
    }

    private SceneObject Tab(string text, string icon, Component content)
    {
        var slab = new Slab(Hue.Purple, 18, 0.6f);
        var button = new SceneObject(text)
        {
            new Place(236, 104),
            Click(() => Show(content)),
            slab,
            slab.Content(
                Picture(icon, 44, 44).At(Anchor.Top),
                new SceneObject("Text") { Place.Fixed(Anchor.Bottom, 0, 0, 214, 32), new Label(text, Words(27)) }
            ),
        };
        tabs.Add((button, content));
        return button;
    }
}
