using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Rehearse;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Arena;

public class ArenaTests
{
    private readonly World world = BrivoGame.Create();

    public static TheoryData<int> Numbers => [.. Arenas.All.Select(static arena => arena.Number)];

    [Theory]
    [MemberData(nameof(Numbers))]
    [InlineData(Arenas.Tutorial)]
    public void Four_fighters_find_ground_and_room_where_they_start(int number)
    {
        var plan = Arenas.Find(number)!;
        world.Spawn(plan.Build());
        Assert.Equal(4, plan.Starts.Count);
        foreach (var start in plan.Starts)
        {
            var floor = world.Physics.Ray(start + new Vector2(0, 1), -Vector2.UnitY, 3, Layer.Mask(Layer.Ground));
            Assert.NotNull(floor);
            Assert.Equal(start.Y, floor.Value.Point.Y, 0.1f);
            Assert.Empty(
                world.Physics.InBox(start + new Vector2(0, 2.7f), new(1.2f, 5), mask: Layer.Mask(Layer.Ground, Layer.Lava), triggers: true)
            );
        }
    }

    [Theory]
    [MemberData(nameof(Numbers))]
    public void Bots_fight_to_the_end_in_it_and_nobody_is_pressed_into_the_ground(int number) =>
        Parallel.For(
            1,
            4,
            seed =>
            {
                using var match = BrivoGame.Create((ulong)seed);
                using var visit = match.Enter();
                match.Preferences.Set(StoreKey.TutorialDone, 1);
                var game = LocalProfile.Instance;
                (game.Choices.Mode, game.Choices.ArenaNumber, game.Choices.Rules) = (
                    Modes.MorePlayers,
                    number,
                    new() { FallsOnlyHurt = true }
                );
                for (var slot = 0; slot < 4; slot++)
                    (game.Choices.Players[slot].Kind, game.Choices.Players[slot].Team) = (2, slot);
                match.Scenes.Load(MatchScene.Number);
                match.Frame(0.02f);
                var stuck = 0;
                for (var second = 0; second < 150 && Referee.Instance!.Result == null; second++)
                {
                    match.Play(1);
                    stuck = Referee.Instance.Living.Any(fighter =>
                        match.Physics.Point(fighter.Chest.Position, Layer.Mask(Layer.Ground)) != null
                    )
                        ? stuck + 1
                        : 0;
                    Assert.InRange(stuck, 0, 2);
                }
                Assert.NotNull(Referee.Instance!.Result);
            }
        );

    [Theory]
    [MemberData(nameof(Numbers))]
    public void Who_still_looks_for_the_stick_survives_the_first_seconds(int number)
    {
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [Weapon.Find("boxing")!.Number, Weapon.Find("hammer")!.Number, -1, -1],
                Arena = number,
            }
        );
        play.Play(8);
        Assert.Equal(2, play.Match.Living.Count());
    }

    [Theory]
    [MemberData(nameof(Numbers))]
    public void No_drawing_lies_between_the_fighters_and_no_large_word_over_a_score(int number)
    {
        foreach (var window in (Vector2[])[new(1280, 720), new(700, 900)])
            CheckPicture(number, window);
    }

    private static void CheckPicture(int number, Vector2 window)
    {
        using var play = new Rehearsal(
            ScriptReader.Read([$"match players=human,human,human,human weapons=none arena={number}"]),
            _ => World.Current.Input.Screen = window
        );
        play.Play(1);
        var ground = play.World.Find<MatchOpening>()!.Ground!;
        var drawings = ground.GetAllBelow<Visual>(withInactive: true).Where(static one => one.SortLayer == 0);
        Assert.Empty(drawings.Where(static one => one.Order is > FighterTemplate.Behind and < -9).Select(static one => one.Object.Name));
        CheckWords();
        for (var slot = 1; slot < 4; slot++)
            play.SetHealth(slot, 0);
        play.Play(0.6f);
        CheckWords();

        void CheckWords()
        {
            using var visit = play.World.Enter();
            var words = Banners.Instance!.Object.GetAllBelow<Label>();
            Assert.NotEmpty(words);
            var (camera, page) = (play.World.Stage.Camera!, play.World.Pages.Scale);
            foreach (var score in ground.GetAllBelow<WorldText>())
            foreach (var word in words)
            {
                var distance = MathF.Abs(camera.ToScreen(score.Object.Position).Y / page - Place.On(word.Object).Centre.Y);
                Assert.True(distance > (word.Lettering.Size + score.Height * camera.PixelsPerUnit / page) / 2, word.Text);
            }
        }
    }

    [Theory]
    [InlineData(23, "Jaw")]
    [InlineData(39, "Chute")]
    public void Whoever_is_caught_in_something_is_seen_before_the_back_of_it(int number, string thing)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, 0, 0], Arena = number });
        play.Play(1);
        var drawings = play.World.Find<MatchOpening>()!.Ground!.GetAllBelow<Sprite>().Where(one => one.Object.Name == thing);
        Assert.Contains(drawings, static one => one.Order <= FighterTemplate.Behind);
    }

    /// <summary>They stand on it with one corner.</summary>
    [Theory]
    [InlineData(19, "Train", 14, 4.1f)]
    [InlineData(26, "House", 7, 0)]
    public void What_is_long_carries_limbs_all_along_it(int number, string name, int half, float top)
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var ground = world.Spawn(Arenas.Find(number)!.Build()).Find(name)!;
        var limbs = Enumerable
            .Range(-half, 2 * half + 1)
            .Select(x =>
                world.Spawn(
                    new SceneObject("Limb", Layer.Body(0), ground.Position + new Vector2(x, top + 1), turn: 30)
                    {
                        new Body(),
                        new Box(0.3f, 1.1f),
                    }
                )
            )
            .ToArray();

        world.Play(1);

        Assert.All(limbs, limb => Assert.InRange(limb.Position.Y - ground.Position.Y - top, 0, 2));
    }

    [Fact]
    public void The_tutorial_has_its_own_arena_whatever_is_chosen_and_nothing_in_it_hurts()
    {
        using var visit = world.Enter();
        var game = LocalProfile.Instance;
        (game.Choices.Mode, game.Choices.ArenaNumber) = (1, 21);
        (game.Choices.Players[0].Kind, game.Choices.Players[1].Kind) = (0, -1);
        MatchScene.Open(GamePlan.The<Tutorial>().Prepare(game.Choices));
        world.Play(1.5f);
        Assert.Equal(Arenas.Tutorial, MatchOpening.Instance!.Arena.Number);
        Assert.True(MatchOpening.Instance.IsArenaReady);
        var fighter = Referee.Instance!.Living[0];
        foreach (var side in (float[])[1, -1])
        {
            world.Input.Pads[0].Set(new(side, 0), Vector2.Zero, default);
            world.Play(6);
            Assert.InRange(side * fighter.Chest.Position.X, 14, 18);
        }
        Assert.Equal(1, fighter.Health.Amount);
    }

    [Theory]
    [InlineData(true, true, 0.9f)]
    [InlineData(true, false, -1)]
    [InlineData(false, true, -1)]
    public void The_limit_throws_back_and_hurts_where_health_counts_and_else_kills(bool healthBar, bool damage, float health)
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { BlowsHurt = healthBar, FallsOnlyHurt = damage };
        var backdrop = world.Spawn(Backdrop.Build()).Need<Backdrop>();
        backdrop.Show(Sky.Day, new());
        var hp = world.Fighter(new Vector2(30, -10));
        world.Play(1.3f);
        Assert.Equal(health, hp.Amount, 0.001f);
        Assert.True(hp.Chest.Velocity.Y > 0);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, -1)]
    public void Where_only_a_fall_decides_whoever_is_struck_by_a_danger_lives(bool falls, float health)
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { BlowsHurt = false };
        var hp = world.Fighter(Vector2.Zero);
        world.Spawn(
            new SceneObject("Danger", Layer.Lava)
            {
                new Box(10, 10) { IsTrigger = true },
                new KillZone { Harm = 0.1f, IsFall = falls },
            }
        );
        world.Play(0.5f);
        Assert.Equal(health, hp.Amount);
        Assert.Equal(falls, hp.FellOut);
    }

    /// <summary>Nobody hops up and down beside the arena until he is dead, also where something stands at its edge, where the ground moves, or while he pushes the stick.</summary>
    [Theory]
    [InlineData(18, 24, 0)]
    [InlineData(33, -27, 0)]
    [InlineData(40, -35, 0)]
    [InlineData(20, -35, 0)]
    [InlineData(2, -28, 0)]
    [InlineData(28, -26, 0)]
    [InlineData(33, -45, 1)]
    [InlineData(9, -45, 1)]
    public void Where_falls_only_hurt_whoever_falls_beside_the_ground_is_soon_back_on_it(int number, float x, float push)
    {
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [-1, -1, -1, -1],
                Arena = number,
            },
            static choices => choices.Rules = choices.Rules with { FallsOnlyHurt = true }
        );
        play.Play(1);
        var fallen = play.Fighter(0)!;
        fallen.Object.Carry(new Vector2(x, 3) - fallen.Chest.Position);
        play.Push(0, new(push, 0));
        play.Play(9);
        Assert.InRange(fallen.Health.Amount, 0.75f, 0.95f);
        Assert.InRange(MathF.Abs(fallen.Chest.Position.X), 0, MathF.Abs(x) - 1);
        Assert.InRange(fallen.Chest.Position.Y, -1, 16);
    }

    [Theory]
    [InlineData(61, 5)]
    [InlineData(0, 43)]
    [InlineData(-5, -15)]
    public void Without_gravity_one_way_out_costs_one_tenth(float x, float y)
    {
        using var visit = world.Enter();
        world.Physics.Gravity = Vector2.Zero;
        Brawl.Here.Rules = new() { HasGravity = false, FallsOnlyHurt = true };
        world.Spawn(Backdrop.Build()).Need<Backdrop>().Show(Sky.Day, new());
        var fighter = world.Fighter(new Vector2(x, y));
        world.Play(12);
        Assert.Equal(0.9f, fighter.Amount, 0.001f);
    }
}
