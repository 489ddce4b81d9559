using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Menus;

public class SetUpTests
{
    [Theory]
    [InlineData("1 PLAYER", 2, new[] { 0, 0, 2, 1 }, new[] { 0, 1, -1, -1 }, 1)]
    [InlineData("1 PLAYER", 3, new[] { 0, 3, 2, -1 }, new[] { 0, 3, -1, -1 }, 1)]
    [InlineData("2 PLAYERS", 1, new[] { 0, 2, -1, -1 }, new[] { 0, 0, -1, -1 }, 2)]
    [InlineData("2 PLAYERS", 2, new[] { 0, 2, -1, -1 }, new[] { 0, 2, -1, -1 }, 2)]
    [InlineData("2 PLAYERS", 2, new[] { 0, -1, -1, -1 }, new[] { 0, 0, -1, -1 }, 2)]
    [InlineData("3-4 FIGHTERS", Modes.Boss, new[] { 0, 2, -1, -1 }, new[] { 0, 2, 1, -1 }, 3)]
    [InlineData("3-4 FIGHTERS", 3, new[] { 0, 0, 3, 2 }, new[] { 0, 0, 3, 2 }, 3)]
    [InlineData("MINI-GAMES", 2, new[] { 0, 0, -1, -1 }, new[] { 0, 0, -1, -1 }, Modes.MiniGame)]
    [InlineData("MINI-GAMES", 1, new[] { 0, 3, -1, -1 }, new[] { 0, 3, -1, -1 }, Modes.MiniGame)]
    [InlineData("MINI-GAMES", Modes.MiniGame, new[] { 0, -1, -1, -1 }, new[] { 0, 1, -1, -1 }, Modes.MiniGame)]
    [InlineData("BATTLE MODES", Modes.Survival, new[] { 0, -1, -1, -1 }, new[] { 0, 1, -1, -1 }, Modes.Battle)]
    [InlineData("BOSS FIGHT", 1, new[] { 0, 1, -1, -1 }, new[] { 0, 1, -1, -1 }, Modes.Boss)]
    public void A_mode_brings_its_line_up_and_keeps_what_fits(string button, int before, int[] kinds, int[] line, int mode)
    {
        using var visitor = new MenuUser(before: game =>
            (game.Experience, game.Choices.Mode, game.Choices.SlotKinds) = (200, before, kinds)
        );
        visitor.Click(button);
        Assert.Equal(line, visitor.Game.Choices.SlotKinds);
        Assert.Equal(mode, visitor.Game.Choices.Mode);
    }

    [Theory, InlineData("1 PLAYER", false), InlineData("MINI-GAMES", true)]
    public void Whoever_steers_with_buttons_reads_of_the_shield_only_where_there_is_one(string door, bool hasShield)
    {
        using var visitor = new MenuUser(before: static own =>
            (own.WantsButtons.Value, own.Choices.Rules) = (true, new() { HasEnergyShield = false })
        );
        visitor.Click(door);
        Assert.Contains(StickTexts.HowToFight(buttons: true, hasShield), visitor.Words);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_falls_flat_when_he_pushes_down_has_read_of_it(bool hasButtons)
    {
        using var visitor = new MenuUser(before: own => own.WantsButtons.Value = hasButtons);
        visitor.Click(Texts.CostumeDuel);
        visitor.Press(Key.Escape);
        Assert.Contains(visitor.Words, static words => words.Contains("dive"));
    }

    [Fact]
    public void Where_the_stick_only_steers_nobody_is_promised_buttons_or_has_any()
    {
        using var visitor = new MenuUser(before: static own => own.WantsButtons.Value = true);
        visitor.Click("MINI-GAMES");
        var (ride, choices) = (GamePlan.The<TrainRun>(), visitor.Game.Choices);
        choices.GameNumber = ride.Number;
        Assert.Contains(ride.HowToSteer, visitor.Words);
        Assert.False(ride.Prepare(choices).LineUp[0]!.HasButtons);
    }

    [Fact]
    public void Whoever_steers_with_buttons_reads_of_those_that_he_has_in_his_hands()
    {
        using var visitor = new MenuUser(before: static own => own.WantsButtons.Value = true);
        visitor.Click("1 PLAYER");
        visitor.World.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, PadButton.Y);
        visitor.World.Play(0.04f);
        Assert.Contains(
            visitor.Words,
            static words => words.EndsWith("X strikes, A jumps, B raises the shield.", StringComparison.Ordinal)
        );
        visitor.World.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, default);
        visitor.Press(Key.J);
        Assert.Contains(
            visitor.Words,
            static words => words.EndsWith("J strikes, K jumps, L raises the shield.", StringComparison.Ordinal)
        );
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(800, 600)]
    public void The_longest_weapons_reach_neither_each_other_nor_the_card_between_them(int width, int height)
    {
        using var visitor = new MenuUser(before: _ => World.Current.Input.Screen = new(width, height));
        visitor.Click("1 PLAYER");
        foreach (var kind in new[] { WeaponKind.Lance, WeaponKind.Trident, WeaponKind.Boomerang, WeaponKind.Scythe, WeaponKind.Saber })
        {
            foreach (var player in visitor.Game.Choices.Players)
                player.Weapon = (int)kind;
            visitor.World.Play(1.5f);
            var weapons = visitor.World.FindAll<HeldWeapon>().Select(Bounds).OrderBy(static weapon => weapon.Left).ToArray();
            Assert.True(weapons[0].Right < weapons[1].Left, $"{kind} {weapons[0]} {weapons[1]}");
            var (low, high) = Place.On(visitor.Menu.SetUp.ArenaChooser.Object).Bounds;
            var (scale, camera) = (visitor.World.Pages.Scale, visitor.World.Stage.Camera!);
            for (var place = low; place.Y < high.Y; place = place.X < high.X ? place with { X = place.X + 8 } : new(low.X, place.Y + 8))
                Assert.True(
                    visitor.World.Physics.Point(camera.ToWorld(place * scale), Layer.Mask(Layer.Weapon0), triggers: true) == null,
                    $"{kind} reaches the card."
                );
        }

        static Area Bounds(HeldWeapon weapon) =>
            Area.Around([
                .. weapon
                    .Object.GetAllBelow<Sprite>()
                    .Where(static sprite => sprite is { SortLayer: 0, Drawing: not "" })
                    .Select(static sprite => sprite.Bounds)
                    .SelectMany(static area => new[] { new Vector2(area.Left, area.Bottom), new Vector2(area.Right, area.Top) }),
            ]);
    }

    [Fact]
    public void Whoever_waits_for_the_fight_has_a_full_flask_and_a_whole_ice_cream()
    {
        using var visitor = new MenuUser(before: static own =>
        {
            foreach (var (slot, kind) in new[] { WeaponKind.Potion, WeaponKind.IceCream }.Index())
                (own.Unlocks.Weapons[(int)kind - 1], own.Choices.Players[slot].Weapon) = (true, (int)kind);
        });
        visitor.Click("1 PLAYER");
        Assert.InRange(visitor.World.Find<HeldPotion>()!.ReadySprite!.Size!.Value.X, 1.7f, 1.9f);
        var iceCream = visitor.World.Find<HeldIceCream>()!;
        Assert.Equal((1.5f, true), (iceCream.ReadySprite!.Size!.Value.X, iceCream.Cherry.Enabled));
    }

    [Fact]
    public void Boots_and_wheels_stand_on_the_hills_and_not_in_them()
    {
        using var visitor = new MenuUser(before: static own =>
        {
            foreach (var (slot, kind) in new[] { WeaponKind.Boots, WeaponKind.Wheels }.Index())
                (own.Unlocks.Weapons[(int)kind - 1], own.Choices.Players[slot].Weapon) = (true, (int)kind);
        });
        visitor.Click("1 PLAYER");
        var ground = visitor.World.FindAll<Box>().First(static box => box.Object.Layer == Layer.Ground).Bounds.High.Y;
        var soles = visitor.World.FindAll<Sole>().Select(static sole => sole.Object.Need<Collider>().Bounds.Low.Y).ToArray();
        Assert.Equal(4, soles.Length);
        Assert.All(soles, sole => Assert.True(sole > ground - 0.05f, $"{sole} {ground}"));
    }

    [Theory]
    [InlineData(1280, 720, "3-4 FIGHTERS", "icon-check")]
    [InlineData(700, 900, "3-4 FIGHTERS", "icon-check")]
    [InlineData(720, 1280, null, "MINI-GAMES")]
    public void The_highest_hat_is_seen_below_the_buttons_over_it(int width, int height, string? door, string above)
    {
        using var visitor = new MenuUser(before: own =>
        {
            World.Current.Input.Screen = new(width, height);
            own.Choices.Players[0].Outfit = new(Outfit.Ink, LookNumber: Look.Called("WIZARD").Number);
        });
        if (door != null)
            visitor.Click(door);
        visitor.World.Play(2);
        var wizard = visitor.World.Find<Fighter>()!;
        var tip = visitor.World.Stage.Camera!.ToScreen(wizard.Head.Position + new Vector2(0, wizard.HatHeight)) / visitor.World.Pages.Scale;
        Assert.InRange(tip.Y, 0, Place.On(visitor.Reachable.First(button => button.Object.Name == above).Object).Bounds.Low.Y);
    }

    [Theory, InlineData("1 PLAYER", new[] { 0, 0, 1, 1 }), InlineData("BOSS FIGHT", new[] { 0, 0, 0, 1 })]
    public void Three_or_four_find_their_teams_again_after_something_else(string other, int[] teams)
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        using (
            var visitor = new MenuUser(
                folder,
                game => (game.Experience, game.Choices.FourthKind, game.Choices.ChosenTeams) = (200, 1, teams)
            )
        )
        {
            visitor.Click(other);
            visitor.Press(Key.Escape);
            visitor.Click("3-4 FIGHTERS");
            Assert.Equal(teams, visitor.Game.Choices.SlotTeams);
            visitor.Press(Key.Escape);
            visitor.Click(other);
        }
        using (var visitor = new MenuUser(folder))
        {
            // On the first page, too, nobody wears a team's colours who wasn't in one.
            Assert.Equal([0, 1], visitor.Game.Choices.Teams);
            visitor.Click("3-4 FIGHTERS");
            Assert.Equal(teams, visitor.Game.Choices.SlotTeams);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Theory, InlineData(0), InlineData(1)]
    public void Three_who_are_all_in_one_team_find_somebody_to_fight(int team)
    {
        using var visitor = new MenuUser(before: game => game.Choices.ChosenTeams = [team, team, team, 3]);
        visitor.Click("3-4 FIGHTERS");
        Assert.Equal([team, team + 1, team], visitor.Game.Choices.Teams);
    }

    [Fact]
    public void A_fourth_fighter_waits_also_where_one_has_left_while_he_was_shown()
    {
        using var visitor = new MenuUser();
        visitor.Click("3-4 FIGHTERS");
        visitor.Click(Texts.MoreThere);
        visitor.Click("icon-plus");
        visitor.Press(Key.Escape);
        visitor.Click("1 PLAYER");
        visitor.Press(Key.Escape);
        visitor.Click("3-4 FIGHTERS");
        Assert.Equal([0, 1, 1, 1], visitor.Game.Choices.SlotKinds);
    }

    [Fact]
    public void Going_back_forgets_nothing()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        visitor.Choose(1, 4);
        visitor.Press(Key.Escape);
        visitor.Click("2 PLAYERS");
        Assert.Equal([0, 3, -1, -1], visitor.Game.Choices.SlotKinds);
    }

    [Fact]
    public void What_was_set_up_outlives_the_program_though_nobody_has_played()
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        int arena;
        using (var visitor = new MenuUser(folder))
        {
            visitor.Click("3-4 FIGHTERS");
            visitor.Choose(1, 4);
            visitor.Click("icon-next");
            arena = visitor.Game.Choices.ArenaNumber;
        }
        using (var visitor = new MenuUser(folder))
        {
            Assert.NotEqual(Arenas.Safe, arena);
            Assert.Equal(
                (arena, 3, 3),
                (visitor.Game.Choices.ArenaNumber, visitor.Game.Choices.Players[1].Kind, visitor.Game.Choices.Mode)
            );
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Survival_and_battle_modes_begin_with_their_first_game_and_mini_games_with_their_last()
    {
        using var visitor = new MenuUser(before: static game => game.Experience = PlayerLevel.StartOf(5));
        Assert.Equal([0, 0, 0], Open());
        Assert.Equal([0, 0, 1], Open());

        List<int> Open()
        {
            List<int> shown = [];
            foreach (var door in (string[])["SURVIVAL", "BATTLE MODES", "MINI-GAMES"])
            {
                visitor.Click(door);
                shown.Add(visitor.Menu.SetUp.Game.Number);
                visitor.Click("icon-next");
                visitor.Press(Key.Escape);
            }
            return shown;
        }
    }

    [Theory, InlineData(Modes.OnePlayer), InlineData(Modes.Battle)]
    public void What_will_be_played_comes_down_from_above_behind_every_door(int mode)
    {
        using var visitor = new MenuUser();
        visitor.Menu.Enter(Door.Find(mode)!);
        visitor.World.Play(0.06f);
        var card = Assert.Single(visitor.Menu.SetUp.Object.GetAllBelow<Slab>(), static slab => slab.Object.Name == "Card").Object;
        Assert.InRange(card.LocalPosition.Y, 100, 420);
        visitor.World.Play(1);
        Assert.Equal(Vector2.Zero, card.LocalPosition);
    }

    [Fact]
    public void Go_comes_from_nothing_each_time_the_page_opens()
    {
        using var visitor = new MenuUser();
        for (var visit = 0; visit < 2; visit++)
        {
            visitor.Menu.Enter(Door.Find(Modes.OnePlayer)!);
            visitor.World.Play(0.1f);
            Assert.Equal(Vector2.Zero, visitor.Menu.SetUp.Start.Button.Object.LocalScale);
            visitor.World.Play(2);
            Assert.InRange(visitor.Menu.SetUp.Start.Button.Object.LocalScale.X, 1, 1.1);
            visitor.Press(Key.Escape);
        }
    }

    [Fact]
    public void Bosses_wait_for_the_fourth_level()
    {
        using var visitor = new MenuUser(before: game => game.Experience = PlayerLevel.StartOf(4) - 1);
        visitor.Click("BOSS FIGHT");
        Assert.Equal(1, visitor.Game.Choices.Mode);
        Assert.Contains(Texts.FromLevel(4, 1), visitor.Words);
    }

    [Fact]
    public void Every_course_of_survival_is_open()
    {
        using var visitor = new MenuUser(before: static game => game.Experience = PlayerLevel.StartOf(5));
        visitor.Click("SURVIVAL");
        visitor.Click("icon-previous");
        Assert.Equal(2, visitor.Game.Choices.GameNumber);
        visitor.Click("Go");
        visitor.World.Play(1.2f);
        Assert.Equal("match", visitor.World.Scenes.Current.Name);
    }

    [Fact]
    public void A_nonsensical_boss_progress_keeps_no_page_from_opening()
    {
        using var visitor = new MenuUser(before: _ => World.Current.Saves.Set(StoreKey.BossProgress, -7));
        visitor.Click("1 PLAYER");
        visitor.Click("Go");
        visitor.World.Play(1);
        Assert.Equal("match", visitor.World.Scenes.Current.Name);
    }

    [Fact]
    public void Four_players_are_set_up_in_pairs()
    {
        using var visitor = new MenuUser();
        visitor.Click("3-4 FIGHTERS");
        visitor.Click(Texts.MoreThere);
        Assert.Contains(Texts.Player(2), visitor.Words);
        visitor.Click("icon-plus");
        visitor.Choose(1, 3);
        visitor.Click("icon-check", which: 4);
        Assert.Equal([0, 1, 1, 3], visitor.Game.Choices.SlotKinds);
        Assert.Equal([0, 1, 2, 0], visitor.Game.Choices.SlotTeams);
        visitor.Click(Texts.MoreThere);
        Assert.Contains(Texts.Player(0), visitor.Words);
    }

    [Fact]
    public void The_arrows_go_round_through_the_random_choice()
    {
        using var visitor = new MenuUser(before: game => game.Choices.ArenaNumber = Arenas.All[^1].Number);
        visitor.Click("1 PLAYER");
        visitor.Click("icon-next");
        Assert.Equal(MatchChoices.RandomArena, visitor.Game.Choices.ArenaNumber);
        visitor.Click("icon-next");
        Assert.Equal(Arenas.All[0].Number, visitor.Game.Choices.ArenaNumber);
        visitor.Click("icon-previous");
        visitor.Click("icon-previous");
        Assert.Equal(Arenas.All[^1].Number, visitor.Game.Choices.ArenaNumber);
    }

    [Fact]
    public void A_press_on_the_picture_shows_all_arenas_to_choose_from()
    {
        using var visitor = new MenuUser();
        visitor.Click("1 PLAYER");
        visitor.Click("Picture");
        Assert.Subset(visitor.Words.ToHashSet(), Arenas.All.Select(static arena => ArenaChooser.NameOf(arena.Number)).ToHashSet());
        // It opens with the chosen one in sight.
        Assert.Contains(ArenaChooser.NameOf(visitor.Game.Choices.ArenaNumber), visitor.Buttons);
        var chosen = Arenas
            .All.Select(static arena => arena.Number)
            .First(arena => arena != visitor.Game.Choices.ArenaNumber && visitor.Buttons.Contains(ArenaChooser.NameOf(arena)));
        visitor.Click(ArenaChooser.NameOf(chosen));
        Assert.Equal(chosen, visitor.Game.Choices.ArenaNumber);
        Assert.Contains("Go", visitor.Buttons);
    }

    [Fact]
    public void Whoever_plays_alone_has_all_keys_and_a_side_for_the_stick()
    {
        using var visitor = new MenuUser();
        visitor.Click("1 PLAYER");
        Assert.Equal((2, 0), Keys());
        // The arrows stand for a pad's stick.
        visitor.World.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, PadButton.Y);
        visitor.World.Play(0.1f);
        Assert.Equal((1, 0), Keys());
        visitor.Press(Key.LeftShift);
        visitor.Click("icon-stick");
        Assert.True(visitor.Game.LeftHanded.Value);
        visitor.Choose(1, 1);
        Assert.Equal((1, 1), Keys());
        Assert.DoesNotContain("icon-stick", visitor.Buttons);

        (int, int) Keys() =>
            (
                visitor.Menu.SetUp.Left.Footer.Object.GetAllBelow<KeyCaps>().Count(),
                visitor.Menu.SetUp.Right.Footer.Object.GetAllBelow<KeyCaps>().Count()
            );
    }

    [Fact]
    public void Whoever_puts_a_bot_in_his_friends_place_may_choose_the_side_of_the_stick()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        Assert.DoesNotContain("icon-stick", visitor.Buttons);
        visitor.Choose(1, 2);
        visitor.Click("icon-stick");
        Assert.True(visitor.Game.LeftHanded.Value);
    }

    [Fact]
    public void The_switch_takes_just_the_shown_arena_out_of_the_draw()
    {
        using var visitor = new MenuUser(before: game => game.Choices.ArenaNumber = Arenas.All[^1].Number);
        visitor.Click("1 PLAYER");
        visitor.Click("Switch");
        var draw = visitor.World.Saves.Get<bool[]>(StoreKey.RandomArenas, []);
        Assert.Equal([Arenas.All[^1].Number], Enumerable.Range(0, draw.Length).Where(arena => !draw[arena]));
    }
}
