using Brivo.Editor;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Net;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Weapons;

namespace Brivo.Gallery;

/// <summary>Pictures of all pages and of what opens on them, in one form of window: whoever changes a part of them sees at once what becomes of the others.</summary>
internal sealed class Album : IDisposable
{
    private static readonly (int Width, int Height)[] Windows = [(1280, 720), (800, 600), (700, 900), (1920, 800)];

    private const string News = "There are three new arenas, and a weapon that nobody has seen yet.";

    /// <summary>Brings what is usually not there: news, and ways to pages outside the game.</summary>
    private const string Surroundings = $$"""
        {
            "news": "{{News}}",
            "games": { "Another game": "https://example.com/game" },
            "address.news": "https://example.com/news",
            "address.store": "https://example.com/store",
            "address.terms": "https://example.com/terms",
            "address.privacy": "https://example.com/privacy",
            "address.youtube": "https://example.com/videos",
            "address.discord": "https://example.com/talk"
        }
        """;

    private readonly string folder;
    private readonly string data = Directory.CreateTempSubdirectory().FullName;
    private readonly World world;
    private readonly Film film;

    private Album(string folder, int width, int height, bool vietnamese)
    {
        this.folder = Path.Combine(folder, $"{width}x{height}{(vietnamese ? "-vi" : "")}");
        File.WriteAllText(Path.Combine(data, ServiceSettings.FileName), Surroundings);
        world = BrivoGame.Create(folder: data);
        world.Input.Screen = new(width, height);
        world.Preferences.Set(StoreKey.Language, vietnamese ? 0 : 1);
        world.Preferences.Set(StoreKey.TutorialDone, 1);
        world.Preferences.Set(StoreKey.NewsRead, News);
        world.Preferences.Set(StoreKey.Rated, 1);
        film = new(world, width, height);
    }

    public static void Print(string folder, bool vietnamese) =>
        Parallel.ForEach(
            Windows,
            window =>
            {
                using var album = new Album(folder, window.Width, window.Height, vietnamese);
                using var visit = album.world.Enter();
                album.TakeAll();
            }
        );

    public void Dispose()
    {
        film.Dispose();
        world.Dispose();
        Directory.Delete(data, recursive: true);
    }

    private void TakeAll()
    {
        var own = LocalProfile.Instance;
        (own.Coins, own.Experience, Session.Instance.IsLocal) = (150, PlayerLevel.StartOf(20), true);
        // Each day begins there.
        Take("shop-prizes");
        Take("home");
        Take("language", () => Open(LanguageOffer.Title));
        Take("first-visit", () => Open(Texts.NewHere));
        Take("news", () => Open(Texts.News));
        Take("new-version", () => Open(Texts.NewVersion));
        Take("settings", () => Press("icon-menu"));
        Take("settings-privacy", () => Press("icon-menu", Texts.Privacy));
        Take("settings-quit", () => Press("icon-menu", Texts.Quit));
        Take("sound", () => Press("icon-sound"));
        Take("missing-coins", () => Menu.Instance!.MissingCoins.Show(1200));
        Take("shop-rewards", () => Press("icon-shop", Texts.Rewards));
        Take("shop-backgrounds", () => Press("icon-shop", Texts.Backgrounds));
        Take("shop-networks", () => Press("icon-shop", Texts.FollowUs));
        Take("shop-games", () => Press("icon-shop", Texts.OtherGames));
        Take("shop-link", () => Press("icon-shop", Texts.FollowUs, "DISCORD"));
        Take("devices", () => Press(Texts.TwoPlayers));
        Take("devices-host", () => Press(Texts.TwoPlayers, NetTexts.Host));
        Take("devices-join", () => Press(Texts.TwoPlayers, NetTexts.Join));
        Take("devices-over", () => world.Find<FarewellPanel>()!.Show(new(Parting.OtherVersion)));
        foreach (var door in Door.All)
            Take($"set-up{door.Icon[4..]}", () => Press(door.Title));
        Take("set-up-two", () => Press(Texts.TwoPlayers, NetTexts.OnThisDevice));
        Take("set-up-four", () => Press(Texts.MorePlayers, Texts.MoreThere));
        Take("arenas", () => Press(Texts.OnePlayer, "Picture"));
        Take("rules", () => Press(Texts.OnePlayer, "icon-rules"));
        foreach (var slot in (int[])[0, 1])
        {
            Take($"weapons-{slot + 1}", () => Equip(slot, Texts.Weapon));
            Take($"looks-{slot + 1}", () => Equip(slot, Texts.Look));
            Take($"colours-{slot + 1}", () => Equip(slot, Texts.Colours));
        }
        var offered = Weapon.All.Last(static weapon => Offer.CanBeWatchedFor(Price.OfWeapon(weapon.Number)));
        Take("weapons-offer", () => Equip(0, offered.Title));
        foreach (var (tab, title) in Rack.Titles.Index())
            Take($"wardrobe-{tab + 1}", () => Press(Texts.CostumeDuel, title));
        foreach (var game in GamePlan.All.Where(static game => game.Doors is [{ Place: >= 0 }, ..]))
        {
            Take($"match-{game.Name}", () => Fight(game));
            Take($"match-{game.Name}-end", () => Fight(game), () => Referee.Instance!.Decide(0), () => world.Play(4));
        }
        Take("pause", () => Fight(GamePlan.All[0]), () => Press("icon-pause"));
        Take("tutorial", () => Menu.Instance!.StartTutorial(), () => world.Play(5));
        Take("editor", Build);
        Take("editor-surroundings", Build, () => Press("icon-sky"));
        Take("editor-levels", Build, () => world.Find<LevelPages>()!.ShowLevels());
        Take("editor-name", Build, () => Open(EditorTexts.NameIt));
        Take("editor-unsaved", Build, () => Open(EditorTexts.Unsaved));
        Take("editor-delete", Build, () => world.Find<LevelPages>()!.ShowLevels(), () => Press(EditorTexts.Delete));
        // Nobody watches it to its end, and so no other comes after it.
        Take("advert", () => GameServices.Instance.Adverts.ShowForReward(static () => { }));
    }

    /// <param name="way">Leads there from the first page.</param>
    private void Take(string name, params ReadOnlySpan<Action> way)
    {
        world.Scenes.Load(MenuScene.Number);
        world.Play(0.6f);
        foreach (var step in way)
            step();
        world.Play(1.2f);
        Book.Save(film, world, Path.Combine(folder, $"{name}.png"));
    }

    private void Press(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
        {
            // What has only just opened doesn't listen yet.
            world.Play(0.1f);
            world.FindAll<Button>().Last(button => button.Usable && button.Object.Name == name).Clicked.Tell();
            world.Play(0.7f);
        }
    }

    /// <summary>Shows a panel that comes by itself.</summary>
    private void Open(string title) => world.FindAll<PopUp>(withInactive: true).Find(panel => panel.Object.Name == title)!.Show();

    private void Equip(int slot, string press)
    {
        Press(Texts.OnePlayer);
        Menu.Instance!.EquipmentBoard.Show(slot, atWeapons: true);
        Press(press);
    }

    private void Fight(GamePlan game)
    {
        var choices = game.Doors[0].Choices();
        game.Doors[0].LineUp(choices);
        MatchScene.Open(game.Prepare(choices));
        world.Play(4);
    }

    private void Build()
    {
        world.Scenes.Load(EditorScene.Number);
        world.Play(1);
    }
}
