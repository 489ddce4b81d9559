using Brivo.Fighters;
using Brivo.Menus;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Menus;

public class MenuTests
{
    [Fact]
    public void A_page_at_rest_makes_no_garbage()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var menu = new Menu();
        menu.Scenery.Cast = [];
        world.Spawn(menu.Scenery.Build());
        world.Spawn(menu.Object);
        world.Play(4);
        // A countdown may change its figure in one of them, when a minute is over.
        Assert.InRange(Math.Min(Rest(), Rest()), 0, 1000);

        long Rest()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            world.Play(2);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void However_low_the_window_is_all_fighters_stand_on_the_hills()
    {
        using var visitor = new MenuUser();
        visitor.World.Input.Screen = new(4000, 300);
        visitor.Click("2 PLAYERS");
        visitor.World.Play(3);
        var fighters = visitor.World.FindAll<Fighter>();
        Assert.Equal(2, fighters.Count);
        Assert.All(fighters, static fighter => Assert.True(fighter.Chest.Position.Y > 0));
    }

    [Fact]
    public void Nobody_on_the_hills_is_hurt_by_what_he_carries()
    {
        using var visitor = new MenuUser(before: static game =>
            (game.Choices.Players[0].Weapon, game.Choices.Players[1].Weapon) = ((int)WeaponKind.Bazooka, (int)WeaponKind.Gun)
        );
        visitor.Click("2 PLAYERS");
        var before = visitor.World.FindAll<Health>();
        for (var seconds = 0; seconds < 20; seconds++)
        {
            visitor.World.Play(1);
            Assert.All(before, static fighter => Assert.Equal(1, fighter.Amount));
        }
    }

    [Theory]
    [InlineData("icon-menu", 1280, 720)]
    [InlineData("icon-menu", 1280, 720, true)]
    [InlineData("icon-menu", 800, 600)]
    [InlineData("icon-sound", 700, 900)]
    public void A_notice_hides_nothing_on_an_open_panel(string opener, int width, int height, bool wasThere = false)
    {
        using var visitor = new MenuUser(before: _ => World.Current.Input.Screen = new(width, height));
        if (wasThere)
            visitor.Menu.Say(Texts.NotKept);
        visitor.Click(opener);
        var controls = visitor.Reachable.ToArray();
        if (!wasThere)
            visitor.Menu.Say(Texts.NotKept);
        visitor.World.Play(0.5f);
        var notice = Place.On(visitor.World.Find("Notice")!).Bounds;
        Assert.True(visitor.Menu.HasNotice);
        Assert.All(controls, control => Assert.True(Place.On(control.Object).Bounds.Low.Y > notice.High.Y));
    }

    [Fact]
    public void A_notice_stays_until_slow_readers_have_read_it()
    {
        using var visitor = new MenuUser();
        visitor.Menu.Say(Texts.NotBought);
        visitor.World.Play(3);
        Assert.True(visitor.Menu.HasNotice);
        visitor.World.Play(1);
        Assert.False(visitor.Menu.HasNotice);
    }

    [Fact]
    public void Settings_outlive_the_program()
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        using (var visitor = new MenuUser(folder))
        {
            visitor.Click("icon-sound");
            visitor.World.FindAll<Slider>()[0].Value = 1;
            visitor.Press(Key.Escape);
            visitor.Click("icon-menu");
            visitor.Click("Switch");
            visitor.Choose(0, 0);
            visitor.World.Play(1);
            Assert.Contains("2 NGƯỜI CHƠI", visitor.Words);
        }
        using (var visitor = new MenuUser(folder))
        {
            Assert.Contains("2 NGƯỜI CHƠI", visitor.Words);
            Assert.Equal((0.2f, true), (visitor.Game.MusicVolume.Value, visitor.Game.LeftHanded.Value));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void An_advert_doubles_the_coins_of_the_next_matches_and_is_offered_again_when_they_are_played()
    {
        using var visitor = new MenuUser();
        visitor.Click("DOUBLE COINS");
        visitor.World.Play(8);
        Assert.Equal(-1, visitor.Game.DoubleCoinMatches);
        visitor.World.Play(2);
        Assert.Equal((12, 12), (visitor.Game.DoubleCoinMatches, visitor.World.Saves.Get(StoreKey.BonusCoins, 0)));
        Assert.Contains("13 MATCHES LEFT", visitor.Words);
        visitor.Click("DOUBLE COINS");
        visitor.World.Play(10);
        Assert.Equal((12, -1), (visitor.Game.DoubleCoinMatches, visitor.Game.DoubleExperienceMatches));
        visitor.Game.DoubleCoinMatches = 1;
        visitor.Click("DOUBLE COINS");
        visitor.World.Play(10);
        Assert.Equal(14, visitor.Game.DoubleCoinMatches);
    }

    [Fact]
    public void The_head_of_a_spear_is_seen_beside_the_buttons()
    {
        using var visitor = new MenuUser(before: static own =>
            (own.Unlocks.Weapons[(int)WeaponKind.Spear - 1], own.Choices.Players[0].Weapon) = (true, (int)WeaponKind.Spear)
        );
        var (low, high) = Place.On(visitor.Reachable.First(static button => button.Object.Name == Texts.MiniGames).Object).Bounds;
        for (var step = 0; step < 20; step++)
        {
            visitor.World.Play(0.25f);
            for (var y = low.Y; y < high.Y + 200; y += 8)
            {
                var edge = visitor.World.Stage.Camera!.ToWorld(new Vector2(low.X, y) * visitor.World.Pages.Scale);
                Assert.Null(visitor.World.Physics.Point(edge, Layer.Mask(Layer.Weapon0), triggers: true));
            }
        }
    }

    [Fact]
    public void After_the_tutorial_the_daily_prizes_open_once_by_themselves()
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        List<bool> opened = [];
        foreach (var done in (int[])[0, 1, 1])
            using (var visitor = new MenuUser(folder, game => game.World.Preferences.Set(StoreKey.TutorialDone, done)))
                opened.Add(visitor.Menu.Shop.Object.Active);
        Assert.Equal([false, true, false], opened);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Survival_and_mini_games_have_a_tune_of_their_own()
    {
        using var visitor = new MenuUser(before: static game => game.Experience = 100_000);
        List<Clip?> heard = [];
        foreach (var door in (string[])[Texts.Survival, Texts.MiniGames, "1 PLAYER"])
        {
            visitor.Click(door);
            heard.Add(visitor.World.FindAll<SoundSource>().Find(static source => source.IsMusic)!.Clip);
            visitor.Click("icon-back");
        }
        Assert.Equal([Music.Survival, Music.Games, Music.Menu], heard);
    }
}
