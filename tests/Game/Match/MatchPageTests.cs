using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Match;

public class MatchPageTests
{
    [Fact]
    public void A_pause_stops_the_play_and_goes_on_where_it_was()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(2);
        var (time, manager) = (world.Time.Now, world.Find<MatchButtons>()!);
        Brawl.Here.Shaken.Tell(1);

        Press(world, Key.Escape);
        Wait(world, 2);
        Assert.True(manager.Paused);
        Assert.Equal(time, world.Time.Now, 0.1);
        var view = world.Stage.Camera!.View;
        world.Frame(0.02f);
        Assert.Equal(view, world.Stage.Camera.View);

        Press(world, Key.Escape);
        Wait(world, 1);
        Assert.False(manager.Paused);
        Assert.True(world.Time.Now > time + 0.3);
    }

    [Fact]
    public void Keys_begin_each_pause_at_its_first_button()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(1);
        foreach (var way in (Key[])[Key.Escape, Key.Enter, Key.Escape])
        {
            Use(Key.Escape);
            Use(Key.Down);
            Assert.Equal(Texts.Resume, world.Pages.Selected?.Object.Name);
            Use(Key.Down);
            // One goes on, the other fights anew.
            Use(way);
        }

        void Use(Key key)
        {
            Press(world, key);
            Wait(world, 1.5f);
        }
    }

    [Fact]
    public void In_a_pause_enter_shows_where_one_is_and_then_goes_on()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(1);
        Press(world, Key.Escape);
        Wait(world, 1);
        foreach (var rests in (bool[])[true, false])
        {
            Press(world, Key.Enter);
            Wait(world, 0.5f);
            Assert.Equal(rests, world.Find<MatchButtons>()!.Paused);
        }
    }

    [Fact]
    public void A_pause_in_the_last_blow_leaves_the_time_as_it_was()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(3);
        Referee.Instance!.Living[1].Health.FallOut();
        var (slow, manager) = (world.Time.Scale, world.Find<MatchButtons>()!);
        Assert.InRange(slow, 0.01f, 0.5f);

        manager.Pause();
        manager.Resume();
        while (manager.Paused)
            world.Frame(0.02f);
        Assert.Equal(slow, world.Time.Scale);

        manager.Pause();
        manager.PlayAgain();
        Wait(world, 1);
        Assert.NotSame(manager, world.Find<MatchButtons>());
        Assert.Equal((1, 0.02f), (world.Time.Scale, world.Time.Step));
    }

    [Fact]
    public void The_rounds_that_a_winner_has_won_stand_beside_him_clear_of_all_that_he_waves()
    {
        using var world = Begin(before: static world => world.Find<LocalProfile>()!.Choices.Players[0].Weapon = (int)WeaponKind.Fan);
        using var visit = world.Enter();
        world.Play(2);
        var winner = Referee.Instance!.Living[0];
        Referee.Instance.Living[1].Health.FallOut();
        world.Play(4);
        var number = winner.Health.Bar.Object.GetBelow<WorldText>()!;
        Assert.Equal("1", number.Text);
        var way = number.Object.Position - winner.Belly.Position;
        Assert.InRange(way.X, 1, 1.5);
        Assert.InRange(way.Y, -0.2, 0.2);
    }

    [Fact]
    public void A_match_that_nobody_can_see_pauses_and_waits()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(1);
        var manager = world.Find<MatchButtons>()!;
        Assert.False(manager.Paused);

        world.Input.HasFocus = false;
        world.Play(0.1f);
        world.Input.HasFocus = true;
        var stopped = world.Time.Now;
        world.Play(1);

        Assert.Equal((true, stopped), (manager.Paused, world.Time.Now));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_takes_his_hand_off_in_a_pause_fires_only_after_another_push(bool isCalledAway)
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(3);
        var (fired, manager) = (0, world.Find<MatchButtons>()!);
        Brawl.Here.Fired.Add(_ => fired++);

        world.Input.Set(Key.D, true);
        world.Play(0.2f);
        if (isCalledAway)
        {
            world.Input.HasFocus = false;
            world.Input.LetGo();
            world.Frame(0.02f);
            world.Input.HasFocus = true;
        }
        else
            manager.Pause();
        world.Input.Set(Key.D, false);
        world.Play(0.2f);
        manager.Resume();
        world.Play(1);
        Assert.Equal((false, 0), (manager.Paused, fired));

        Press(world, Key.D);
        world.Play(0.1f);
        Assert.Equal(1, fired);
    }

    [Fact]
    public void Whoever_plays_alone_chooses_in_a_pause_how_he_steers_from_now_on()
    {
        using var player = ChangeToButtons();
        Strike();

        player.Press(Key.Escape);
        player.Click(Texts.Restart);
        player.World.Play(3);
        Strike();

        void Strike()
        {
            var struck = false;
            Brawl.Here.Fired.Add(fighter => struck |= fighter.Kind == 0);
            player.Press(Key.J);
            Assert.True(struck);
        }
    }

    [Fact]
    public void Whoever_changes_how_he_steers_has_time_to_read_what_to_press_until_the_ways_on_need_the_room()
    {
        using var player = ChangeToButtons();
        var howTo = StickTexts.HowToFight(buttons: true, shield: true);
        player.World.Play(4);
        Assert.Contains(howTo, player.Words);

        Referee.Instance!.Living[1].Health.FallOut();
        player.World.Play(1.6f);
        Assert.DoesNotContain(howTo, player.Words);
    }

    [Theory, InlineData(1280, 720), InlineData(540, 1170)]
    public void What_to_press_hides_none_of_the_buttons(int width, int height)
    {
        using var player = ChangeToButtons(width, height);
        var howTo = player.World.FindAll<Label>().Find(static label => label.Text == StickTexts.HowToFight(buttons: true, shield: true))!;
        var (low, high) = Place.On(howTo.Object).Bounds;
        Assert.All(
            player.World.FindAll<StickButton>(),
            button =>
            {
                var (from, to) = Place.On(button.Object).Bounds;
                Assert.True(to.X < low.X || to.Y < low.Y || from.Y > high.Y, $"{from} to {to}, {low} to {high}");
            }
        );
    }

    [Fact]
    public void Two_at_one_device_have_no_room_for_buttons()
    {
        using var player = new MenuUser(before: static own => own.Choices.SlotKinds = [0, 0, -1, -1], scene: MatchScene.Number);
        player.Press(Key.Escape);
        Assert.DoesNotContain(Texts.StickAndButtons, player.Words);
    }

    [Fact]
    public void The_sticks_are_gone_before_anything_takes_their_place()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(3);
        Assert.NotNull(world.Find<Joystick>());

        Referee.Instance!.Living[1].Health.FallOut();
        world.Play(0.5f);

        Assert.Null(world.Find<Joystick>());
        Assert.True(world.Find<MatchButtons>()!.PauseButton.Active);
    }

    [Theory]
    [InlineData("finger")]
    [InlineData("key")]
    [InlineData("pad")]
    public void Whoever_goes_on_fighting_chooses_nothing_and_a_press_after_a_rest_leads_on(string hand)
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        LocalProfile.Instance.Coins = 100;
        Strike();
        foreach (var player in Referee.Instance!.Living.Take(2).ToArray())
            player.Health.FallOut();
        var lost = Referee.Instance;
        for (var blow = 0; blow < 10; blow++)
        {
            Wait(world, 0.3f);
            Strike();
        }
        Assert.Same(lost, Referee.Instance);
        Assert.Equal((false, 100), (world.Find<MatchButtons>()!.Paused, LocalProfile.Instance.Coins));

        Wait(world, 1.2f);
        // The ways on differ in what they cost: the first press only shows where one is.
        for (var press = 0; press < 2 && hand != "finger"; press++)
        {
            Assert.Same(lost, Referee.Instance);
            Use(hand == "key" ? Key.Enter : null, PadButton.A);
            Wait(world, 0.8f);
        }
        if (hand == "finger")
            Tap(world, Place.On(world.FindAll<Button>().First(static button => button.Object.Name == BossTexts.SeriesAnew).Object).Centre);
        Wait(world, 1);
        Assert.NotSame(lost, Referee.Instance);
        Assert.Null(Referee.Instance!.Result);

        void Strike()
        {
            if (hand == "finger")
                // Where the ways on will stand.
                for (var x = 340; x < 1000; x += 300)
                    Tap(world, new(x, 90));
            else
                foreach (var (key, button) in new[] { (Key.Right, PadButton.A), (Key.J, PadButton.B) })
                    Use(hand == "key" ? key : null, button);
        }

        void Use(Key? key, PadButton button)
        {
            if (key is { } pressed)
            {
                Press(world, pressed);
                return;
            }
            foreach (var held in new[] { button, default })
            {
                world.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, held);
                world.Frame(0.02f);
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_winner_may_press_again_impatiently_while_the_loser_still_fights(bool byKey)
    {
        using var world = Begin(arena: 1);
        using var visit = world.Enter();
        world.Play(3);
        Referee.Instance!.Living[1].Health.FallOut();
        var before = Referee.Instance;
        for (var press = 0; press < 16 && Referee.Instance == before; press++)
        {
            Press(world, Key.Right);
            if (byKey)
                Press(world, Key.Enter);
            else if (world.FindAll<Button>().Find(static button => button.Object.Name == Texts.Again) is { } again)
                Tap(world, Place.On(again.Object).Centre);
            Wait(world, 0.17f);
        }
        Assert.NotSame(before, Referee.Instance);
        Assert.Equal(1, Referee.Instance!.Record.Arena!.Number);
    }

    [Fact]
    public void Arrows_that_are_pressed_on_and_on_walk_along_the_ways_in_the_end()
    {
        using var world = Begin(arena: 1);
        using var visit = world.Enter();
        world.Play(3);
        Referee.Instance!.Living[1].Health.FallOut();
        for (var press = 0; press < 24; press++)
        {
            Press(world, Key.Right);
            Wait(world, 0.3f);
        }
        Assert.NotNull(world.Pages.Selected);
    }

    [Fact]
    public void Whoever_strikes_where_again_comes_and_clicks_on_waits_until_he_has_seen_who_has_won()
    {
        using var world = Begin(arena: 1);
        using var visit = world.Enter();
        world.Play(3);
        var (before, again) = (Referee.Instance, new Vector2(640, 90));
        Tap(world, again);
        before!.Living[1].Health.FallOut();
        while (before.Result == null)
            world.Frame(0.02f);
        var waited = -world.Time.Real;
        while (Referee.Instance == before && waited + world.Time.Real < 5)
        {
            Tap(world, again);
            Wait(world, 0.15f);
        }
        Assert.InRange(waited + world.Time.Real, 2.8, 3.8);
    }

    [Fact]
    public void Another_round_begins_with_the_score_kept()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(3);
        Referee.Instance!.Living[1].Health.FallOut();
        world.Play(3);
        var before = Referee.Instance;

        Press(world, Key.Enter);
        Press(world, Key.Enter);
        Wait(world, 1);

        Assert.NotSame(before, Referee.Instance);
        Assert.Equal([1, 0], Referee.Instance!.Record.Wins.Take(2));
        Assert.Equal(2, Referee.Instance!.Living.Count);
        Assert.Equal((1, false), (world.Time.Scale, world.Sounds.Muted));
    }

    [Fact]
    public void The_tune_that_ends_a_match_is_not_heard_in_the_next()
    {
        using var world = Begin();
        using var visit = world.Enter();
        LocalProfile.Instance.HasMusic.Value = false;
        var (ended, mixer, heard) = (Referee.Instance!, world.Sounds.Output = new Mixer(patient: true), new float[2 * 882]);
        ended.Living[1].Health.FallOut();
        Listen(() => world.Time.Real < 4);
        Assert.True(heard.Max(Math.Abs) > 0.01f);

        Press(world, Key.Enter);
        Press(world, Key.Enter);
        Listen(() => Referee.Instance == ended);
        Assert.True(heard.Max(Math.Abs) < 0.01f);

        void Listen(Func<bool> until)
        {
            while (until())
            {
                world.Frame(0.02f);
                mixer.Fill(heard);
            }
        }
    }

    [Fact]
    public void Impatient_clicks_after_a_lost_boss_fight_lead_back_to_the_first()
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        foreach (var player in Referee.Instance!.Living.Take(2).ToArray())
            player.Health.FallOut();
        var lost = Referee.Instance;
        for (var click = 0; click < 12 && Referee.Instance == lost; click++)
        {
            if (world.FindAll<Button>().Find(static button => button.Object.Name == BossTexts.SeriesAnew) is { } anew)
                Tap(world, Place.On(anew.Object).Centre);
            Wait(world, 0.3f);
        }
        Assert.NotSame(lost, Referee.Instance);
    }

    [Theory]
    [InlineData("BACK TO BOSS 1", 5, 100)]
    [InlineData("THIS BOSS AGAIN", 7, 70)]
    public void A_double_click_after_a_lost_boss_fight_counts_once(string way, int fight, int coins)
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        var game = LocalProfile.Instance;
        foreach (var player in Referee.Instance!.Living.Take(2).ToArray())
            player.Health.FallOut();
        Wait(world, 4);
        game.Coins = 100;
        var button = Place.On(world.FindAll<Button>().First(button => button.Object.Name == way).Object).Centre;

        for (var click = 0; click < 2; click++)
            Tap(world, button);
        Wait(world, 1);

        Assert.Equal((fight, coins), (BossProgress.Next, game.Coins));
        Assert.Null(Referee.Instance.Result);
    }

    [Theory, InlineData(true, 3), InlineData(false, 0)]
    public void The_track_of_a_series_leads_on_after_a_won_boss_fight_and_back_to_its_start_after_a_lost_one(bool isWon, int place)
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        foreach (var beaten in Referee.Instance!.Living.Where(one => one.Team == Bosses.BossSlot == isWon).ToArray())
            beaten.Health.FallOut();
        Wait(world, 5);
        var track = world.Find<SeriesProgress>()!;
        Assert.Equal(place, track.ShownWins, 0.1f);
        Assert.Equal($"{place} / 5", track.Number.Text);
    }

    [Theory]
    [InlineData(18, 2, "stadium music")]
    [InlineData(21, 2, "duel music")]
    [InlineData(21, 3, "brawl music")]
    public void An_arena_with_music_of_its_own_keeps_it(int arena, int mode, string tune)
    {
        using var world = Begin(mode, arena: arena);
        using var visit = world.Enter();
        Wait(world, 0.5f);
        Assert.Equal((tune, true), (MusicPlayer.Source!.Clip!.Name, MusicPlayer.Source.Playing));
    }

    [Fact]
    public void A_lost_boss_fight_goes_on_only_for_who_can_pay()
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        var game = LocalProfile.Instance;
        foreach (var player in Referee.Instance!.Living.Take(2).ToArray())
            player.Health.FallOut();
        Wait(world, 3);
        game.Coins = Bosses.ContinuePrice - 1;
        var (manager, goOn) = (
            world.Find<MatchButtons>(),
            world.FindAll<Button>().First(static button => button.Object.Name == BossTexts.SameFight)
        );

        goOn.Clicked.Tell();
        Wait(world, 1);
        Assert.Same(manager, world.Find<MatchButtons>());

        game.Coins++;
        goOn.Clicked.Tell();
        Wait(world, 1);
        Assert.NotSame(manager, world.Find<MatchButtons>());
        Assert.Equal((7, 0), (BossProgress.Next, game.Coins));
    }

    [Fact]
    public void Whoever_leaves_a_running_boss_fight_has_lost_its_series_for_good()
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        world.Find<MatchButtons>()!.GoHome();
        Assert.Equal(5, world.Saves.Get(StoreKey.BossNext, 0));
    }

    /// <summary>For a moment after the last blow both might still fall.</summary>
    [Fact]
    public void Whoever_has_beaten_a_boss_has_won_however_soon_he_leaves()
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        world.Play(5);
        Referee.Instance!.Living.Find(static fighter => fighter.Team != 0)!.Health.FallOut();
        world.Find<MatchButtons>()!.Pause();
        world.Find<MatchButtons>()!.GoHome();
        Assert.Equal(8, world.Saves.Get(StoreKey.BossNext, 0));
    }

    [Fact]
    public void A_watched_advert_pays_for_another_try_at_a_boss()
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        foreach (var player in Referee.Instance!.Living.Take(2).ToArray())
            player.Health.FallOut();
        Wait(world, 3);
        var manager = world.Find<MatchButtons>();

        world.FindAll<Button>().Last(static button => button.Object.Name == BossTexts.SameFight).Clicked.Tell();
        Wait(world, 12);

        Assert.NotSame(manager, world.Find<MatchButtons>());
        Assert.Equal((7, 0), (BossProgress.Next, LocalProfile.Instance.Coins));
    }

    [Fact]
    public void A_regular_player_is_asked_once_to_rate_the_game()
    {
        using var world = Begin();
        using var visit = world.Enter();
        var opened = 0;
        GameServices.Instance.OpenStorePage = () => ++opened > 0;
        world.Saves.Set(StoreKey.GamesPlayed, 9);

        Win();
        Press(world, Key.Enter);
        Wait(world, 1);
        Assert.Equal((1, 1), (opened, world.Preferences.GetInt(StoreKey.Rated)));

        Win();
        Press(world, Key.Enter);
        Wait(world, 1);
        Assert.Equal(1, opened);

        void Win()
        {
            world.Play(3);
            Referee.Instance!.Living[1].Health.FallOut();
            Wait(world, 4);
        }
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void An_advert_that_is_due_comes_after_the_match_also_for_whoever_goes_home(bool decided, int shown)
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), """{ "adverts.unasked": true }""");
        using (var world = Begin(folder: folder, before: static world => world.Preferences.Set(StoreKey.MatchesSinceAdvert, 4)))
        {
            using var visit = world.Enter();
            world.Play(3);
            if (decided)
                Referee.Instance!.Living[1].Health.FallOut();
            Wait(world, 4);
            world.Find<MatchButtons>()!.GoHome();
            Wait(world, 2);
            Assert.Equal(shown, world.Time.Scale == 0 ? 1 : 0);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 0)]
    public void Where_a_match_pays_only_in_a_network_the_others_are_told(bool online, int coins)
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), """{ "paysOnlyOnline": true }""");
        using (var world = Begin(folder: folder))
        {
            using var visit = world.Enter();
            GameServices.Instance.IsOnline = () => online;
            world.Play(3);
            Referee.Instance!.Living[1].Health.FallOut();
            var told = false;
            for (var tenth = 0; tenth < 50; tenth++)
            {
                Wait(world, 0.1f);
                told |= world.FindAll<Label>().Any(static label => label.Text == Texts.Offline);
            }
            Assert.Equal(!online, told);
            Assert.Equal(coins, LocalProfile.Instance.Earn(new(3, 5, true, true)).Coins);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_next_game_is_a_press_away_and_the_rounds_go_along()
    {
        using var world = Begin(Modes.Battle);
        using var visit = world.Enter();
        var (own, first) = (LocalProfile.Instance, Referee.Instance!.Record.Game);
        foreach (var game in GamePlan.All.OfType<BattleMode>())
            own.Unlocks.BattleModes[game.Number] = game == first || game is Dwarfs;
        world.Play(3);
        Referee.Instance!.Living[1].Health.FallOut();
        Wait(world, 4);

        // The first press only shows where one is.
        Press(world, Key.Right);
        Press(world, Key.Right);
        Press(world, Key.Enter);
        Wait(world, 1);
        var next = Referee.Instance!.Record;
        Assert.IsType<Dwarfs>(next.Game);
        Assert.Equal([1, 0, 0, 0], next.Wins);
    }

    [Fact]
    public void Enter_pressed_again_and_again_after_a_lost_boss_fight_costs_no_series()
    {
        using var world = Begin(Modes.Boss, fight: 7);
        using var visit = world.Enter();
        world.Play(3);
        foreach (var player in Referee.Instance!.Living.Take(2).ToArray())
            player.Health.FallOut();
        var lost = Referee.Instance;
        for (var press = 0; press < 30; press++)
        {
            Press(world, Key.Enter);
            Wait(world, 0.2f);
        }
        Assert.Same(lost, Referee.Instance);

        // Nor do two quick ones after a rest: the first only shows where one is.
        Wait(world, 2);
        for (var press = 0; press < 2; press++)
        {
            Press(world, Key.Enter);
            Wait(world, 0.3f);
        }
        Wait(world, 1);
        Assert.Same(lost, Referee.Instance);
    }

    [Theory]
    [InlineData(1280, 720, 700, 900)]
    [InlineData(700, 900, 800, 600)]
    public void Turn_the_window_after_a_match_and_nothing_lies_over_another_or_out_of_it(int width, int height, int toWidth, int toHeight)
    {
        using var world = Begin(mode: 1, arena: 1);
        using var visit = world.Enter();
        world.Input.Screen = new(width, height);
        // With another way on, as it is the most that there can be.
        LocalProfile.Instance.Experience = PlayerLevel.StartOf(5) - 1;
        world.Play(3);
        Referee.Instance!.Living[1].Health.FallOut();
        Wait(world, 4);
        world.Input.Screen = new(toWidth, toHeight);
        Wait(world, 0.1f);

        var things = world
            .Find<EndScreen>()!
            .Object.GetAllBelow<Button>()
            .Select(static button => button.Object)
            .Append(world.Find<GainsPanel>()!.Object)
            .Select(static thing => Place.On(thing).Bounds)
            .ToArray();
        Assert.Equal(5, things.Length);
        foreach (var (low, high) in things)
        {
            Assert.Equal((low, high), (Vector2.Max(low, Vector2.Zero), Vector2.Min(high, world.Pages.Size)));
            Assert.Single(things, other => low.X < other.High.X && other.Low.X < high.X && low.Y < other.High.Y && other.Low.Y < high.Y);
        }
    }

    [Theory]
    [InlineData(700, 900)]
    [InlineData(800, 600)]
    public void What_comes_after_a_match_is_at_its_place_from_its_first_picture_on(int width, int height)
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Input.Screen = new(width, height);
        world.Play(3);
        Referee.Instance!.Decide(0);
        HashSet<Placement> seen = [];
        for (var frame = 0; frame < 150; frame++)
        {
            world.Frame(0.02f);
            if (world.Find<GainsPanel>() is { } gains && Place.On(gains.Object) is { Gone: false } place)
                seen.Add(place);
        }
        Assert.Single(seen);
    }

    [Fact]
    public void Large_words_come_in_the_place_of_older_ones_and_not_over_them()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Play(6);
        var banners = Banners.Instance!;
        Say("BURNT!", 120, 190);
        Say("BURNT TOO!", 120, 190);
        Assert.Equal(["BURNT TOO!"], Read());
        Say("K.O.!", 170, 255);
        Banners.Note("7 COINS ARE MISSING");
        Banners.Note(Texts.NoAdvert);
        Assert.Equal(["K.O.!", Texts.NoAdvert], Read());

        void Say(string words, float size, float height) => banners.Say(words, size, Color.White, 1, height);
        IEnumerable<string> Read() => banners.Object.GetAllBelow<Label>().Select(static label => label.Text);
    }

    [Fact]
    public void The_longest_words_fit_into_an_upright_window()
    {
        using var world = Begin();
        using var visit = world.Enter();
        world.Input.Screen = new(720, 1280);
        world.Play(6);
        Banners.Instance!.Say("EIGHT ARMS, THREE WEAPONS", 92, Color.White, 1, 250);
        Banners.Note("BẠN NHẬN ĐƯỢC: SONG SÚNG PLASMA", 56);
        world.Play(0.5f);
        var rooms = Banners.Instance.Object.GetAllBelow<Label>().Select(static label => Place.On(label.Object).Bounds).ToArray();
        Assert.Equal(2, rooms.Length);
        Assert.All(rooms, room => Assert.True(room.Low.X >= 0 && room.High.X <= world.Pages.Size.X));
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    public void A_long_opening_line_lies_between_the_buttons(int width, int height)
    {
        using var player = new MenuUser(
            before: own =>
            {
                World.Current.Input.Screen = new(width, height);
                (own.Choices.Mode, own.Choices.GameNumber) = (Modes.Battle, GamePlan.The<BootFight>().Number);
                own.WantsButtons.Value = true;
            },
            scene: MatchScene.Number
        );
        player.World.Play(1);
        var line = Banners.Instance!.Object.GetAllBelow<Label>().First(static label => label.Text.Contains("boots"));
        var (low, high) = Place.On(line.Object).Bounds;
        var beside = player
            .World.FindAll<StickButton>()
            .Select(static button => Place.On(button.Object).Bounds)
            .Where(button => button.Low.Y < high.Y && button.High.Y > low.Y)
            .ToArray();
        Assert.NotEmpty(beside);
        Assert.All(beside, button => Assert.True(button.High.X < low.X));
    }

    [Fact]
    public void In_an_upright_window_the_rounds_of_both_sides_are_written_equally_large()
    {
        using var world = Begin(Modes.MiniGame);
        using var visit = world.Enter();
        world.Input.Screen = new(700, 900);
        world.Play(1);
        Referee.Instance!.Decide(0);
        Wait(world, 2);
        var sizes = world
            .FindAll<Label>()
            .Where(static label => label.Text == Texts.Rounds)
            .Select(static label => Place.On(label.Object).Up);
        Assert.Equal([new Vector2(0, 1.8f), new Vector2(0, 1.8f)], sizes);
    }

    [Fact]
    public void The_ribbon_that_hangs_before_the_scoreboard_tells_the_goals_itself()
    {
        using var world = Begin(Modes.MiniGame);
        using var visit = world.Enter();
        world.Play(1);
        var board = world.Find<Scoreboard>()!;
        foreach (var side in (int[])[1, 1, -1])
            board.Count(side);
        Referee.Instance!.Decide(0);
        Wait(world, 2);
        var goals = world.FindAll<Label>().Where(static label => label.Object.Name == "Goals").Select(static label => label.Text);
        Assert.Equal(["2", "1"], goals);
        Assert.Equal(Vector2.Zero, board.Figures.Object.LocalScale);
    }

    [Theory]
    [InlineData(0, "YOU FELL!")]
    [InlineData(1, "SLEEPY SID WINS")]
    public void A_boss_who_wins_is_called_by_his_name_only_where_nobody_plays_against_him(int kind, string verdict)
    {
        using var world = Begin();
        using var visit = world.Enter();
        MatchScene.Open(GamePlan.The<Bosses>().Prepare(new() { SlotKinds = [kind, kind, -1, -1] }));
        world.Play(1);
        foreach (var player in Referee.Instance!.Living.Take(2).ToArray())
            player.Health.FallOut();
        Wait(world, 4);
        Assert.Contains(world.FindAll<Label>(), label => label.Text == verdict);
    }

    private static World Begin(int mode = 2, int fight = 0, int arena = Arenas.Safe, string? folder = null, Action<World>? before = null)
    {
        var world = BrivoGame.Create(folder: folder);
        before?.Invoke(world);
        var game = world.Shared<LocalProfile>()!;
        (game.Choices.Mode, game.Choices.SlotKinds, game.Choices.ArenaNumber) = (mode, [0, 0, mode == 3 ? 1 : -1, -1], arena);
        world.Saves.Set(StoreKey.BossNext, fight);
        world.Scenes.Load(MatchScene.Number);
        world.Frame(0);
        while (!world.Find<MatchOpening>()!.HasBegun)
            world.Frame(0.02f);
        return world;
    }

    /// <summary>In a match against a bot he has just chosen in the pause to steer with buttons, too.</summary>
    private static MenuUser ChangeToButtons(int width = 1280, int height = 720)
    {
        var player = new MenuUser(before: static own => own.Choices.SlotKinds = [0, 1, -1, -1], scene: MatchScene.Number);
        player.World.Input.Screen = new(width, height);
        player.World.Play(3);
        player.Press(Key.Escape);
        player.Click("Switch");
        player.Press(Key.Escape);
        return player;
    }

    private static void Press(World world, Key key)
    {
        world.Input.Set(key, true);
        world.Frame(0.02f);
        world.Input.Set(key, false);
        world.Frame(0.02f);
    }

    private static void Tap(World world, Vector2 at)
    {
        world.Input.PutDown(1, at * world.Pages.Scale);
        world.Frame(0.02f);
        world.Input.Lift(1);
        world.Frame(0.02f);
    }

    private static void Wait(World world, float seconds)
    {
        for (var end = world.Time.Real + seconds; world.Time.Real < end; )
            world.Frame(0.02f);
    }
}
