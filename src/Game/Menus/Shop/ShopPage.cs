using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Where coins come from and where they go: a prize a day, rewards for adverts, and landscapes for the menu. Pages outside the game are found here, too.</summary>
public sealed class ShopPage : Component
{
    /// <summary>What stays free around the prizes.</summary>
    private const float Margin = 26;

    /// <summary>From the upper edge down to the open tab: below its name.</summary>
    private const float Top = 108,
        TopInTall = 310;

    private readonly Menu menu;
    private readonly PrizeWeek prizes;
    private readonly Label title;
    private readonly SceneObject room,
        row,
        rewards,
        rewardsTab;
    private readonly List<(SceneObject Button, SceneObject Content)> tabs = [];
    private SceneObject open;

    public ShopPage(Menu menu)
    {
        this.menu = menu;
        var services = GameServices.Instance;
        // Where the device speaks Vietnamese, those pages have nothing for the player.
        var networks = new Links(menu, services.Language == "vi" ? [] : services.Settings.Networks);
        var games = new Links(menu, services.Settings.Games);
        prizes = new(menu);
        open = prizes.Object;
        rewards = new("Rewards")
        {
            new Place(),
            new CardGrid(330, 226),
            menu.Rewards.Select(reward => new RewardCard(menu, reward).Object),
        };
        _ = new SceneObject("Shop")
        {
            this,
            Place.Fill(),
            new SceneObject("Room") { new Place() }.As(out room),
            RoundButton("icon-back", menu.GoHome).At(Anchor.TopLeft, 24, -20).InTall(Anchor.TopLeft, 24, -20, 1.4f).Back(),
            Banner(Hue.Teal, "", 340).At(Anchor.Top, 0, -16).InTall(Anchor.Top, 0, -150, 1.7f).As(out title),
            new Purse(menu).Object.At(Anchor.TopRight, -24, -28).InTall(Anchor.TopRight, -40, -30, 1.4f),
            Across(
                    12,
                    Tab(Texts.DailyPrizes, "icon-gift", prizes.Object),
                    Tab(Texts.Rewards, "icon-film", rewards).As(out rewardsTab),
                    Tab(Texts.Backgrounds, "icon-hills", new Backgrounds(menu).Object),
                    Tab(Texts.FollowUs, "icon-heart", networks.Object),
                    Tab(Texts.OtherGames, "icon-gamepad", games.Object)
                )
                .At(Anchor.Bottom, 0, 8)
                .InTall(Anchor.Bottom, 0, 20, 1.9f, growth: 1.25f)
                .As(out row),
            networks.Question,
            games.Question,
        };
        foreach (var (button, content) in tabs)
        {
            button.Active = content.Get<Links>() is not { IsEmpty: true };
            room.Add(content.Hidden());
        }
    }

    /// <summary>A reward can be asked for.</summary>
    private static bool Pays => GameServices.Instance.Adverts.Available;

    public void ShowPrizes()
    {
        menu.Prizes.Show();
        Open(prizes.Object);
    }

    /// <summary>Opens it where there are coins to be had.</summary>
    public void ShowCoins() => Open(Pays && !menu.Prizes.IsPrizeWaiting ? rewards : prizes.Object);

    protected override void OnFrame()
    {
        rewardsTab.Active = Pays || open == rewards;
        GiveRoom();
    }

    private void Open(SceneObject first)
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

    private void Show(SceneObject chosen)
    {
        open = chosen;
        GiveRoom();
        foreach (var (button, content) in tabs)
        {
            button.Need<Slab>().Hue = content == open ? Hue.Amber : Hue.Purple;
            content.Active = content == open;
            if (content == open)
                title.Text = button.Name;
        }
        open.SlideIn(760, 0);
        // Behind the prizes nobody is seen.
        menu.Scenery.Cast = open == prizes.Object ? [] : [0];
    }

    /// <summary>The prizes have all that name and tabs leave. Anything else stands beside the fighter.</summary>
    private void GiveRoom()
    {
        menu.Scenery.ReachUpTo(row);
        var top = World.Pages.Tall ? TopInTall : Top;
        if (open == prizes.Object)
            room.Within(Margin, menu.Scenery.Shelf + Margin, Margin, top);
        else
            menu.Scenery.PutBesideFighter(room, top);
    }

    private SceneObject Tab(string text, string icon, SceneObject content)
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
