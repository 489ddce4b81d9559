using Brivo.Arena;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Rehearse;
using Brivo.Tests.Game.Fighters;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Games;

public class GameTests
{
    public static TheoryData<string> Names =>
        [.. GamePlan.All.Where(static game => game is MiniGame or BattleMode).Select(static game => game.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Bots_play_it_to_its_end(string name) =>
        Parallel.For(
            1,
            4,
            seed =>
            {
                using var world = Begin(GamePlan.All.Single(game => game.Name == name), (ulong)seed);
                using var visit = world.Enter();
                for (var second = 0; second < 240 && Referee.Instance!.Result == null; second++)
                    world.Play(1);
                Assert.NotNull(Referee.Instance!.Result);
            }
        );

    /// <summary>However long the game has run, and after another match.</summary>
    [Fact]
    public void The_same_record_gives_the_same_match_whenever_it_is_played()
    {
        Assert.All(
            GamePlan.All.Where(static game => game is Duel or MiniGame),
            static game =>
            {
                using var world = BrivoGame.Create(1);
                using var visit = world.Enter();
                var match = Prepare(game, 1);
                var first = Play(match);
                world.Time.Now += 3600.3;
                Assert.Equal(first, Play(match));
            }
        );

        static string Play(MatchRecord match)
        {
            MatchScene.Open(match);
            // The last match may have ended in slow motion, in which eight seconds have more frames.
            World.Current.Frame(0);
            World.Current.Play(8);
            return string.Join(' ', Referee.Instance!.Living.Select(static fighter => fighter.Chest.Position));
        }
    }

    [Fact]
    public void What_a_game_is_about_stays_until_slow_readers_have_read_it()
    {
        using var world = Begin(GamePlan.The<Dodgeball>(), 1, bots: false);
        using var visit = world.Enter();
        while (!IsTold())
            world.Play(0.1f);
        world.Play(3.8f);
        Assert.True(IsTold());
        world.Play(1);
        Assert.False(IsTold());

        bool IsTold() => world.FindAll<Label>().Exists(static label => label.Text.EndsWith("Two touches lose.", StringComparison.Ordinal));
    }

    [Fact]
    public void Two_games_with_one_number_behind_a_door_are_refused_with_both_names()
    {
        var error = Assert.Throws<InvalidOperationException>(static () => GamePlan.Order([new Giants(), new Titans()]));
        Assert.True(error.Message.Contains("'giants'") && error.Message.Contains("'titans'"));
    }

    [Fact]
    public void In_mutation_longer_legs_stand_on_a_thin_floor_and_not_in_it()
    {
        for (var seed = 1u; seed <= 12; seed++)
        {
            using var play = new Rehearsal(
                new Script
                {
                    Game = GamePlan.The<Mutation>(),
                    Players = [0, 0, -1, -1],
                    Arena = new SoapBubble().Number,
                    Seed = seed,
                }
            );
            play.Play(2);
            for (var slot = 0; slot < 2; slot++)
                Assert.All(play.Fighter(slot)!.Feet, static foot => Assert.True(foot.Position.Y > 0));
        }
    }

    /// <summary>What the menu shows in their hands is what they fight with.</summary>
    [Fact]
    public void Players_bring_their_own_weapon_unless_the_game_gives_them_one()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var (own, harp) = (LocalProfile.Instance, (int)WeaponKind.Harp);
        own.Choices.Players[0].Weapon = harp;
        Assert.All(
            GamePlan.All.Where(static game => game.Doors.Count > 0),
            game => Assert.Equal(game.Gives == null, game.Prepare(own.Choices).LineUp[0]!.Weapons[0] == harp)
        );
        Assert.Null(GamePlan.The<DuskSurvival>().Gives);
    }

    [Fact]
    public void Whatever_is_drawn_in_the_boot_fight_leaves_the_feet_to_the_boots()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        Assert.All(
            GamePlan.The<BootFight>().RandomWeapons(new MatchChoices()),
            number =>
            {
                var fighter = world.Fighter(Vector2.Zero).Fighter;
                Weapon.Find(number)!.GiveTo(fighter);
                Assert.True(fighter.Occupy(2), Weapon.Find(number)!.Name);
            }
        );
    }

    [Theory, InlineData(Modes.Battle, 0), InlineData(Modes.MiniGame, 4)]
    public void Double_trouble_hands_out_other_pairs_for_another_round(int mode, int game)
    {
        using var player = new MenuUser(
            before: own => (own.Choices.Mode, own.Choices.GameNumber, own.Choices.SlotKinds) = (mode, game, [0, 1, -1, -1]),
            scene: MatchScene.Number
        );
        HashSet<string> dealt = [];
        for (var round = 0; round < 3; round++)
        {
            dealt.Add(string.Join(' ', Referee.Instance!.Record.LineUp.SelectMany(static entrant => entrant?.Weapons ?? [])));
            Referee.Instance.Decide(0);
            player.World.Play(5);
            player.Click(Texts.Again);
        }
        Assert.NotEqual(1, dealt.Count);
    }

    /// <summary>
    /// Plays until the strong bot is clearly ahead, which takes a few matches in most games. Where somebody new
    /// always loses, or never does, it never gets there. How strong each is, the tour of Rehearse measures.
    /// </summary>
    [Fact]
    public void Somebody_new_loses_to_a_strong_bot_more_often_than_to_a_weak_one() =>
        Parallel.ForEach(
            GamePlan.All.Where(GameTour.Teaches),
            static game =>
            {
                var lead = 0;
                for (var seed = 1ul; lead < 4; seed++)
                {
                    Assert.True(seed <= 60, $"{game.Name}: has the Beginner of Rehearse been taught it?");
                    lead += (GameTour.IsLost(game, 3, seed) ? 1 : 0) - (GameTour.IsLost(game, 1, seed) ? 1 : 0);
                }
            }
        );

    /// <summary>Even where nobody gets on for a while at first.</summary>
    [Fact]
    public void In_the_train_run_all_barriers_come_and_the_finish_stands_behind_the_last()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(16);
        Assert.Single(Barriers());
        HashSet<TrackObstacle> seen = [];
        var timetable = world.Find<Timetable>()!;
        for (var step = 0; step < 50 * 60 && !timetable.IsOver; step++)
        {
            foreach (var rider in Referee.Instance!.Living)
            {
                rider.Object.Carry(new(0.4f, 0));
                rider.Health.Amount = 1;
            }
            world.Play(0.02f);
            seen.UnionWith(Barriers());
        }
        Assert.Equal(11, seen.Count);
        Assert.InRange(timetable.Finish - seen.Max(static barrier => barrier.Object.Position.X), 1, 10);

        IEnumerable<TrackObstacle> Barriers() => world.FindAll<TrackObstacle>().Where(static one => one.Object.Name == "Barrier");
    }

    [Fact]
    public void Whoever_rides_through_the_finish_is_seen_before_it()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        var finish = Metro.Gate().Need<Sprite>();
        var riders = Referee.Instance!.Living.SelectMany(static rider => rider.Object.GetAllBelow<Sprite>());
        Assert.All(riders.Where(static one => one.SortLayer == 0), one => Assert.True(one.Order > finish.Order, one.Drawing));
    }

    [Fact]
    public void In_the_train_run_whom_a_train_pushes_back_is_seen_until_he_is_brought_on()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        world.Input.Pads[0].Set(Vector2.UnitX, Vector2.Zero, default);
        world.Input.Pads[1].Set(Vector2.UnitX, Vector2.Zero, default);
        world.Play(4);
        var (first, last) = (Referee.Instance!.Living[0], Referee.Instance.Living[1]);
        while (first.Chest.Position.X - last.Chest.Position.X < 33)
        {
            last.Health.Throw(new(-25, 0));
            world.Play(0.02f);
            Assert.True(world.Stage.Camera!.View.Contains(last.Chest.Position));
        }
    }

    /// <summary>At the start of a match and after a goal it is, and it lurched there at full speed.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_picture_glides_to_a_ball_that_is_put_elsewhere(float seconds)
    {
        using var world = new World();
        using var visit = world.Enter();
        var camera = world.Spawn(
            new("Camera")
            {
                new Camera(),
                new FollowCamera { Floor = 0 },
            }
        );
        var ball = world.Spawn(new("Ball") { new Body { Kind = BodyKind.Kinematic } }).Need<Body>();
        FollowCamera.Frame(ball);
        world.Play(seconds);
        ball.Position = new(30, 0);
        var (place, speed, jolt) = (camera.Position, Vector2.Zero, 0f);
        for (var step = 0; step < 100; step++)
        {
            world.Play(0.02f);
            var now = camera.Position - place;
            (place, speed, jolt) = (camera.Position, now, Math.Max(jolt, Vector2.Distance(now, speed)));
        }
        Assert.InRange(jolt, 0, 0.5f);
        Assert.Equal(30, place.X, 0.5f);
    }

    /// <summary>In survival whoever fell off a hill was lost below the picture.</summary>
    [Fact]
    public void Whoever_falls_is_in_the_picture()
    {
        using var world = new World();
        using var visit = world.Enter();
        world.Spawn(new("Camera") { new Camera(), GamePlan.All.OfType<Survival>().First().Camera() });
        var body = new Body { Kind = BodyKind.Kinematic, Velocity = new(0, -28) };
        world.Spawn(new("Body", at: new(0, 100)) { body });
        FollowCamera.Frame(body);
        world.Play(3);
        Assert.True(world.Stage.Camera!.View.Contains(body.Position));
    }

    [Fact]
    public void A_train_breaks_the_barriers_on_its_track_and_leaves_the_others()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1);
        var barriers = new[] { 0, 1 }.Select(lane => world.Spawn(TrackObstacle.Barrier(), new Vector2(300, Metro.Lanes[lane]))).ToArray();
        var train = world.Spawn(TrackObstacle.Train(), new Vector2(320, Metro.Lanes[0]));
        world.Play(1.5f);
        Assert.False(barriers[0].IsAlive());
        Assert.True(barriers[1].IsAlive());
        Assert.Equal(320 - 24, train.Position.X, 1f);
    }

    [Fact]
    public void No_train_sets_out_any_more_once_a_rider_is_out()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(8);
        Assert.NotNull(world.Find<TrackObstacle>());
        Referee.Instance!.Living[0].Health.FallOut();
        world.Play(11);
        Assert.Null(world.Find<TrackObstacle>());
    }

    [Fact]
    public void A_rider_who_hangs_on_something_is_soon_on_a_free_track()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1);
        var rider = Referee.Instance!.Living[0];
        var place = new Vector2(20, Metro.Lanes[2]);
        rider.Object.Carry(place - rider.Chest.Position);
        world.Spawn(
            new SceneObject("Pocket", Layer.Ground)
            {
                new Box(1, 8) { At = new(3, 0) },
                new Box(14, 1) { At = new(-4, -3.8f) },
            },
            place
        );
        world.Input.Pads[0].Set(new(0.9f, 0.4f), Vector2.Zero, default);
        world.Play(3.5f);
        Assert.True(rider.Chest.Position.X > place.X + 4, $"still at {rider.Chest.Position}");
    }

    [Fact]
    public void A_good_rider_does_not_dodge_a_far_barrier_into_a_near_one()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var rider = Referee.Instance!.Living[0];
        rider.Object.Carry(new Vector2(20, Metro.Lanes[2]) - rider.Chest.Position);
        world.Spawn(TrackObstacle.Barrier(), new Vector2(70, Metro.Lanes[2]));
        world.Spawn(TrackObstacle.Barrier(), new Vector2(32, Metro.Lanes[1]));
        rider.Drive(new TrainRunBot { Level = 2 });
        world.Play(0.1f);
        Assert.InRange(rider.Direction.Y, -0.1f, 0.1f);
        Assert.True(rider.Direction.X > 0.9f);
    }

    [Fact]
    public void Riders_of_the_train_run_stay_on_their_boards_when_they_let_go()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        world.Input.Pads[0].Set(Vector2.UnitX, Vector2.Zero, default);
        world.Play(4);
        var board = Referee.Instance!.Living.Single(static rider => rider.Team == 0).Object.GetBelow<HeldHoverboard>()!;
        Assert.True(board.IsRidden);
        world.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, default);
        world.Play(1);
        Assert.True(board.IsRidden);
    }

    [Fact]
    public void Whoever_wins_the_train_run_stops_on_his_board()
    {
        using var world = Begin(GamePlan.The<TrainRun>(), 1, bots: false);
        using var visit = world.Enter();
        world.Input.Pads[0].Set(Vector2.UnitX, Vector2.Zero, default);
        world.Play(4);
        world.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, default);
        var (winner, other) = (Referee.Instance!.Living[0], Referee.Instance.Living[1]);
        other.Health.BeCrushed();
        world.Play(0.5f);
        var place = winner.Chest.Position.X;
        world.Play(2);
        Assert.InRange(winner.Chest.Position.X - place, -5, 5);
    }

    [Fact]
    public void Nobody_kicks_the_ball_into_his_own_goal()
    {
        using var world = Begin(GamePlan.All.First(static game => game is Football), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var referee = (FootballReferee)Referee.Instance!;
        var keeper = referee.Living.Single(static fighter => fighter.Team == 0);
        referee.Ball.Body.Position = keeper.Chest.Position - new Vector2(1.6f, 0);
        referee.Ball.Body.Velocity = Vector2.Zero;
        keeper.Health.Throw(new(-9, 0));
        world.Play(0.2f);
        // As fast as he is, and not twice that.
        Assert.InRange(-referee.Ball.Body.Velocity.X, 1, 11);
    }

    [Theory, InlineData(-1), InlineData(1)]
    public void Without_gravity_a_guard_floats_before_each_goal_and_throws_the_ball_back(int side)
    {
        using var world = Begin(GamePlan.The<Weightless>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var ball = ((FootballReferee)Referee.Instance!).Ball.Body;
        var guard = world.FindAll<Lift>().Single(guard => guard.Object.Position.X * side > 0).Object;
        var height = guard.Position.Y;
        (ball.Position, ball.Velocity) = (guard.Position - new Vector2(4 * side, 0), new(20 * side, 0));
        world.Play(0.5f);
        Assert.True(ball.Velocity.X * side < -5);
        world.Play(1.5f);
        Assert.True(MathF.Abs(guard.Position.Y - height) > 1);
    }

    [Fact]
    public void A_shot_gives_the_ball_the_colour_of_whoever_fired_it()
    {
        using var world = Begin(GamePlan.The<Weightless>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var ball = ((FootballReferee)Referee.Instance!).Ball;
        var before = ball.Object.Need<Sprite>().Tint;
        var shot = new SceneObject("Shot", Layer.Ability0)
        {
            new Body { Gravity = 0 },
            new Circle(0.3f),
        };
        world.Spawn(shot, ball.Object.Position - new Vector2(3, 0)).Need<Body>().Velocity = new(27, 0);
        world.Play(0.2f);
        Assert.NotEqual(before, ball.Object.Need<Sprite>().Tint);
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(-4, false)]
    public void An_arrow_over_the_ball_tells_who_stands_right_for_a_shot(float ahead, bool shows)
    {
        using var world = Begin(GamePlan.All.First(static game => game is Football), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var referee = (FootballReferee)Referee.Instance!;
        referee.Ball.Body.Position = referee.Living.Single(static fighter => fighter.Team == 0).Chest.Position + new Vector2(ahead, 0);
        world.Play(0.2f);
        Assert.Equal(shows, world.FindAll<ShotMark>().Single(static mark => mark.Team == 0).Size > 0.5f);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(-1, 1)]
    public void A_goal_counts_once_costs_its_keeper_and_sends_all_back(int side, int scorer)
    {
        using var world = Begin(GamePlan.All.First(static game => game is Football), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var referee = (FootballReferee)Referee.Instance!;
        var places = referee.Living.Select(static fighter => fighter.Chest.Position).ToArray();
        for (var goal = 1; goal <= 3; goal++)
        {
            Assert.Null(referee.Result);
            referee.Ball.Object.Need<Body>().Position = new(side * (Pitch.GoalLine + 2), 3);
            world.Play(1.1f);
            Assert.All(world.FindAll<Trail>(), static trail => Assert.InRange(trail.Bounds.Size.X, 0, 5));
            world.Play(0.5f);
            if (goal < 3)
                Assert.All(
                    referee.Living.Zip(places),
                    static pair => Assert.InRange((pair.First.Chest.Position - pair.Second).Length(), 0, 0.5f)
                );
            Assert.Equal(goal, referee.Figures.ElementAt(scorer).Value);
            world.Play(1.5f);
        }
        Assert.Equal(scorer, referee.Result!.Winner);
    }

    [Fact]
    public void After_a_goal_all_are_seen_at_their_places_whatever_trick_they_fire()
    {
        using var world = Begin(GamePlan.The<Weightless>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var referee = (FootballReferee)Referee.Instance!;
        referee.Ball.Object.Need<Body>().Position = new(Pitch.GoalLine + 2, 3);
        world.Play(1.1f);
        var (fighter, ways) = (referee.Living[0], new List<float>());
        var place = fighter.Chest.Position;
        ((HeldWeapon)fighter.Weapons[0]).Do(new(DeedKind.Fire, Number: 2, Way: Vector2.UnitX, Seed: 1));
        for (var step = 0; step < 20; step++)
        {
            world.Frame(0.02f);
            ways.Add(Vector2.Distance(fighter.Chest.Position, place));
        }
        Assert.InRange(ways.Max(), 0, 0.5f);
    }

    [Fact]
    public void The_ball_hurts_once_a_second_and_its_second_hit_takes_a_fighter_apart()
    {
        using var world = Begin(GamePlan.The<Dodgeball>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var referee = (DodgeballReferee)Referee.Instance!;
        var loser = referee.Living.Single(static fighter => fighter.Team == 0);
        Hit();
        Hit();
        Assert.Equal(0.45f, loser.Health.Amount, 0.001f);
        (referee.Ball.Body.Position, referee.Ball.Body.Velocity) = (referee.Ball.Spot + new Vector2(0, 5), Vector2.Zero);
        world.Play(1);
        Hit();
        world.Play(1);
        Assert.Equal(1, referee.Result!.Winner);
        Assert.True(Vector2.Distance(loser.Head.Position, loser.Chest.Position) > 2);

        void Hit()
        {
            (referee.Ball.Body.Position, referee.Ball.Body.Velocity) = (loser.Head.Position + new Vector2(0, 2), new(0, -12));
            world.Play(0.1f);
        }
    }

    [Fact]
    public void The_laser_throws_back_to_the_roofs_and_its_second_touch_decides()
    {
        using var world = Begin(GamePlan.The<Tower>(), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var referee = (TowerReferee)Referee.Instance!;
        var loser = referee.Living.Single(static fighter => fighter.Team == 0);
        for (var touch = 1; touch <= 2; touch++)
        {
            Assert.Null(referee.Result);
            var line = referee.Laser.Object;
            line.Position = new(0, loser.Feet.Min(static foot => foot.Position.Y) + 0.5f);
            world.Play(0.04f);
            line.Position = new(0, -6);
            Assert.Equal(touch, referee.Laser.Touches[0]);
            if (touch == 1)
                Assert.True(loser.Chest.Velocity.Y > 3);
            Assert.Equal(1 - 0.6f * touch, loser.Health.Amount, 0.001f);
            referee.Living.Single(static fighter => fighter.Team == 1).Health.Amount = 1;
            world.Play(2.5f);
        }
        Assert.Equal(1, referee.Result!.Winner);
    }

    [Fact]
    public void A_block_belongs_to_the_tower_after_176_steps_of_rest()
    {
        using var world = Begin(GamePlan.The<Tower>(), 2, bots: false);
        using var visit = world.Enter();
        world.Play(1);
        var referee = (TowerReferee)Referee.Instance!;
        referee.Laser.Enabled = false;
        var (block, rest, nudged) = (referee.Next!, 0, false);
        var body = block.Object.Need<Body>();
        while (true)
        {
            if (rest == 175 && !nudged)
                (body.Velocity, nudged) = (new(0, 2), true);
            world.Play(0.02f);
            if (block.Stands)
                break;
            rest = !body.Simulated || MathF.Abs(body.Velocity.Y) > 0.3f ? 0 : rest + 1;
            Assert.True(world.Time.Now < 60);
        }
        Assert.True(nudged);
        Assert.Equal(176, rest);
        Assert.True(referee.TowerHeight >= block.Top);
    }

    [Fact]
    public void Once_all_blocks_stand_the_tower_counts_as_higher_until_some_have_sunk()
    {
        using var world = Begin(GamePlan.The<Tower>(), 2, bots: false);
        using var visit = world.Enter();
        world.Play(1);
        var referee = (TowerReferee)Referee.Instance!;
        referee.Laser.Enabled = false;
        while (referee.Next != null)
            world.Play(1);
        // The last ones come to rest.
        world.Play(15);
        var height = referee.TowerHeight;
        world.Play(6);
        Assert.Equal(height + 1, referee.TowerHeight, 0.001f);
        referee.Laser.Object.Position = new(0, 100);
        world.Play(3);
        Assert.NotNull(referee.Next);
    }

    [Fact]
    public void Whoever_jumps_under_a_block_comes_up_through_it_and_stands_on_it()
    {
        using var world = Begin(GamePlan.The<Tower>(), 2, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var fighter = Referee.Instance!.Living.Single(static one => one.Team == 0);
        var lid = new TowerBlock(Rooms.All[1], 0) { Stood = static _ => { } };
        world.Spawn(lid.Build(new(fighter.Chest.Position.X, 7.5f)));
        lid.Object.Layer = Layer.Ground;
        (lid.Object.Need<Body>().Kind, lid.Object.Need<Body>().Simulated) = (BodyKind.Static, true);
        world.Input.Pads[0].Set(Vector2.UnitY, Vector2.Zero, default);
        world.Play(1.2f);
        world.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, default);
        world.Play(1.5f);
        Assert.InRange(fighter.Feet.Min(static foot => foot.Position.Y), lid.Top, lid.Top + 1);
    }

    private static World Begin(GamePlan game, ulong seed, bool bots = true)
    {
        var world = BrivoGame.Create(seed);
        using var visit = world.Enter();
        MatchScene.Open(Prepare(game, seed, bots));
        world.Frame(0.02f);
        return world;
    }

    private static MatchRecord Prepare(GamePlan game, ulong seed, bool bots = true)
    {
        var choices = LocalProfile.Instance.Choices;
        if (game.Doors is [var door, ..])
            door.LineUp(choices);
        choices.SlotKinds = bots ? [3, 3, -1, -1] : [0, 0, -1, -1];
        return game.Prepare(choices) with { Seed = seed };
    }

    private sealed class Titans() : BattleMode(new Giants().Number);
}
