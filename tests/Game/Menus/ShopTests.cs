using Brivo.Kit;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Menus;

public sealed class ShopTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    [Theory, InlineData(499, 0), InlineData(500, 1)]
    public void A_background_is_worn_once_it_is_paid_and_after_a_restart(int coins, int worn)
    {
        using (var visitor = new MenuUser(folder, own => own.Gain(coins)))
        {
            visitor.Click("icon-shop");
            visitor.Click("BACKGROUNDS");
            visitor.Click("NORTHERN LIGHTS");
            Assert.Equal((worn, coins - 500 * worn), (visitor.Game.Background.Value, visitor.Game.Coins));
        }
        using (var visitor = new MenuUser(folder))
            Assert.Equal((worn, coins - 500 * worn), (visitor.Game.Background.Value, visitor.Game.Coins));
    }

    [Fact]
    public void A_chosen_background_that_nobody_bought_is_not_worn()
    {
        using var visitor = new MenuUser(before: static own => (own.Background.Value, own.Coins) = (1, 900));
        Assert.Equal((0, 900), (visitor.Game.Background.Value, visitor.Game.Coins));
    }

    [Fact]
    public void A_background_that_only_a_newer_game_has_is_kept_for_it()
    {
        const int Newer = 99;
        using (new MenuUser(folder, static own => (own.Background.Value, own.Unlocks.Backgrounds[Newer]) = (Newer, true))) { }
        using var visitor = new MenuUser(folder);
        Assert.Equal(Newer, visitor.Game.Background.Value);
    }

    [Theory, InlineData(3, false), InlineData(10, true)]
    public void The_day_of_a_weapon_shows_coins_where_it_has_brought_them(int taken, bool isHis)
    {
        using var visitor = new MenuUser(before: own =>
        {
            World.Current.Saves.Set(StoreKey.PrizeDay, taken);
            own.Unlocks.Weapons[(int)WeaponKind.Trident - 1] = isHis;
        });
        visitor.Click("icon-shop");
        visitor.Click(Texts.Claim);
        Assert.Equal(isHis, visitor.World.Find("Day 4")!.GetAllBelow<Label>().Any(static label => label.Text == "120"));
    }

    [Theory, InlineData(800, 600, 1), InlineData(800, 600, 0), InlineData(700, 900, 1), InlineData(700, 900, 0)]
    public void In_small_windows_all_can_be_read_and_lies_inside(int width, int height, int language)
    {
        File.WriteAllText(
            Path.Combine(folder, ServiceSettings.FileName),
            """{ "address.discord": "https://example.com/d", "address.terms": "https://example.com/t", "games": { "Boats": "https://example.com/b" } }"""
        );
        using var visitor = new MenuUser(
            folder,
            own =>
            {
                own.Coins = 999_999_999;
                World.Current.Input.Screen = new(width, height);
                World.Current.Preferences.Set(StoreKey.Language, language);
            }
        );
        foreach (var panel in (string[])["icon-menu", "icon-sound"])
        {
            Check("home");
            visitor.Click(panel);
            Check(panel);
            visitor.Press(Key.Escape);
        }
        visitor.Click("icon-shop");
        foreach (var tab in (string[])[Texts.DailyPrizes, Texts.Rewards, Texts.Backgrounds, Texts.FollowUs, Texts.OtherGames])
        {
            visitor.Click(tab);
            Check(tab);
            var (title, purse) = (Bounds(visitor.World.Find<Ribbon>()!), Bounds(visitor.World.Find<Purse>()!));
            Assert.False(title.Grow(40).Touches(purse), $"{tab}: {title} {purse}");
        }
        visitor.Press(Key.Escape);
        visitor.Click(Texts.OnePlayer);
        visitor.Click("Weapon");
        Check("weapons");

        static Area Bounds(Component part)
        {
            var (low, high) = Place.On(part.Object).Bounds;
            return Area.Around([low, high]);
        }

        void Check(string page)
        {
            Assert.True(visitor.SmallestLetters.Size >= 11, $"{page}: {visitor.SmallestLetters}");
            var window = visitor.World.Pages.Size;
            Assert.All(
                visitor.Reachable,
                control =>
                {
                    var (low, high) = Place.On(control.Object).Bounds;
                    Assert.True(low.X >= 0 && low.Y >= 0 && high.X <= window.X && high.Y <= window.Y, $"{page}: {control.Object.Name}");
                }
            );
        }
    }

    [Fact]
    public void A_reward_pays_so_many_times_and_again_when_its_wait_has_ended_while_the_game_was_closed()
    {
        var now = new DateTime(2030, 5, 1, 12, 0, 0);
        Assert.Equal([true, true, false, false], Collect(4));
        now += TimeSpan.FromMinutes(59);
        Assert.Equal([false], Collect(1));
        now += TimeSpan.FromMinutes(1);
        Assert.Equal([true], Collect(1));
        Assert.Equal([true, false], Collect(2));
        now = now.AddYears(-1);
        Assert.Equal([true], Collect(1));

        List<bool> Collect(int presses)
        {
            using var world = BrivoGame.Create(folder: folder);
            using var visit = world.Enter();
            var (own, reward) = (
                LocalProfile.Instance,
                new TimedReward(LocalProfile.Instance, "test", 30, 2, TimeSpan.FromHours(1)) { Now = () => now }
            );
            var before = own.Coins;
            var paid = Enumerable.Range(0, presses).Select(_ => reward.Collect()).ToList();
            Assert.Equal(30 * paid.Count(static one => one), own.Coins - before);
            return paid;
        }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
