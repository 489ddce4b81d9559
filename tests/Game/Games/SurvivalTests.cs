using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Rehearse;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Games;

public class SurvivalTests
{
    [Fact]
    public void Who_comes_back_is_stronger_and_worth_more_and_lives_once()
    {
        using var fight = new Fight(0, 2);
        var unit = new ReturningEnemy { Kind = EnemyKind.All[0] };
        fight.World.Spawn(new SceneObject("Unit") { unit });
        var (worth, health) = (new List<int>(), new List<float>());
        for (var life = 0; life < 5; life++)
        {
            unit.Come(new(20, 0), skill: 0);
            fight.World.Play(0.1f);
            Assert.Single(fight.Match.Living, unit.Fighter);
            health.Add(unit.Fighter!.Health.Amount);
            unit.Fighter.Health.FallOut();
            worth.Add(unit.Die());
            Assert.DoesNotContain(unit.Fighter, fight.Match.Living);
            fight.World.Play(2.1f);
            Assert.Null(unit.Fighter);
        }
        Assert.Equal([1, 2, 2, 3, 3], worth);
        Assert.All(health.Zip(health.Skip(1)), static pair => Assert.True(pair.Second > pair.First));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Every_booster_leads_to_a_ledge(ulong seed)
    {
        using var play = Begin<DuskSurvival>(seed, 0);
        using var visit = play.World.Enter();
        play.Play(1.5f);
        Calm(play);
        play.Play(7);
        var hero = play.Fighter(0)!;
        foreach (var booster in play.World.FindAll<Springy>())
        {
            var (x, height) = (booster.Object.Position.X, booster.Object.Position.Y < 15 ? 15 : 30);
            hero.Object.Carry(new Vector2(x, booster.Object.Position.Y + 5) - hero.Chest.Position);
            hero.Health.Throw(Vector2.Zero);
            play.Push(0, Vector2.Zero);
            play.Play(1.2f);
            var stands = false;
            play.Play(
                3,
                () =>
                {
                    // Steers for the middle of the ledge, and brakes in time.
                    var way = x - 8 - hero.Chest.Position.X - 0.5f * hero.Chest.Velocity.X;
                    play.Push(0, new(MathF.Abs(way) > 0.7f ? MathF.Sign(way) : 0, 0));
                    stands |= hero.IsGrounded && hero.Feet.Any(foot => MathF.Abs(foot.Position.Y - height) < 1);
                }
            );
            Assert.True(stands);
        }
    }

    [Fact]
    public void A_heart_waits_near_the_players_and_follows_who_has_gone_on_without_it()
    {
        using var play = Begin<DuskSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(1);
        var heart = new HealingHeart();
        play.World.Spawn(heart.Object);
        heart.Come(Vector2.Zero);
        var first = heart.Object.Position;
        heart.Come(first + new Vector2(25, 0));
        Assert.Equal(first, heart.Object.Position);
        heart.Come(first + new Vector2(120, 0));
        Assert.InRange(heart.Object.Position.X, first.X + 70, first.X + 170);
    }

    [Fact]
    public void A_heart_does_not_leave_a_player_for_the_one_who_is_farther_off()
    {
        using var play = Begin<DuskSurvival>(1, 0, 0);
        using var visit = play.World.Enter();
        play.Play(1.5f);
        Calm(play);
        var (first, second) = (play.Fighter(0)!, play.Fighter(1)!);
        second.Object.Carry(new(first.Chest.Position.X + 15 - second.Chest.Position.X, 0));
        var heart = play.World.Roots().First(static thing => thing.Name == "Healing heart");
        var place = second.Chest.Position + new Vector2(25, 0);
        heart.Restart(place);
        play.SetHealth(1, 0.1f);
        play.Play(1.2f);
        Assert.Equal(place, heart.Position);
    }

    [Fact]
    public void At_first_no_booster_throws_the_player_over_the_first_enemy()
    {
        using var play = Begin<DuskSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(1.5f);
        var (hero, booster) = (play.Fighter(0)!, play.World.Find<Springy>()!.Object.Position);
        hero.Object.Carry(booster + new Vector2(0, 4) - hero.Chest.Position);
        play.Play(1.5f, () => Assert.InRange(hero.Chest.Position.Y, booster.Y, booster.Y + 6));
    }

    [Fact]
    public void Whoever_comes_up_under_a_booster_passes_it_like_its_ledge()
    {
        using var play = Begin<DuskSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(1.5f);
        Calm(play);
        play.Play(7);
        var (hero, booster) = (play.Fighter(0)!, play.World.FindAll<Springy>().Find(static one => one.Object.Position.Y >= 15)!.Object);
        hero.Object.Carry(booster.Position - new Vector2(0, 4) - hero.Chest.Position);
        hero.Health.Throw(new(0, 12));
        play.Play(1);
        Assert.InRange(hero.Chest.Position.Y, booster.Position.Y + 2, booster.Position.Y + 30);
    }

    [Fact]
    public void Who_is_beaten_on_a_booster_stays_lying_there()
    {
        using var play = Begin<DuskSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(1.5f);
        Calm(play);
        play.Play(7);
        var (hero, booster) = (play.Fighter(0)!, play.World.Find<Springy>()!.Object.Position);
        hero.Object.Carry(booster + new Vector2(0, 3) - hero.Chest.Position);
        play.SetHealth(0, 0);
        play.Play(2);
        play.Play(3, () => Assert.InRange(hero.Chest.Position.Y, booster.Y - 1, booster.Y + 4));
    }

    [Fact]
    public void A_block_on_a_booster_is_heard_when_it_falls_there_and_not_while_it_lies()
    {
        using var play = Begin<DuskSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(1.5f);
        play.World.Routines.Stop(play.Match);
        var (hero, booster) = (play.Fighter(0)!, play.World.Find<Springy>()!.Object.Position);
        hero.Object.Carry(booster + new Vector2(6, 4) - hero.Chest.Position);
        SceneObject? block = null;
        while (block == null)
        {
            play.Play(0.1f);
            block = play.World.FindAll<ShrinkingBlock>().Find(static one => one.Object.Name == "Block")?.Object;
        }
        block.Position = booster + new Vector2(0, 6);
        block.Need<Body>().Velocity = Vector2.Zero;
        block.Need<Body>().Hold(play, Holds.X | Holds.Rotation);
        play.Play(4);
        Assert.Single(play.World.Sounds.Record, static one => one.Clip.Name == "booster");
        Assert.InRange(block.Position.Y, booster.Y, booster.Y + 3);
    }

    [Fact]
    public void Who_falls_between_two_waves_is_seen_and_not_the_last_enemy()
    {
        using var play = Begin<DuskSurvival>(1, 0);
        using var visit = play.World.Enter();
        while (play.Match.Living.Count < 2)
            play.Play(0.1f);
        play.World.Routines.Stop(play.Match);
        play.Match.Living[1].Health.FallOut();
        play.Play(2.5f);
        play.SetHealth(0, 0);
        play.Play(4);
        var (hero, view) = (play.Fighter(0)!.Chest.Position, play.World.Stage.Camera!.View);
        Assert.InRange(hero.X, view.Centre.X - 6, view.Centre.X + 6);
    }

    [Fact]
    public void Whoever_is_high_up_as_a_run_ends_comes_down_to_the_beaten_player()
    {
        using var play = Begin<DuskSurvival>(1, 0);
        using var visit = play.World.Enter();
        while (play.Match.Living.Count < 2)
            play.Play(0.1f);
        play.World.Routines.Stop(play.Match);
        var (hero, enemy) = (play.Fighter(0)!, play.Match.Living[1]);
        enemy.Object.Carry(hero.Chest.Position + new Vector2(6, 11) - enemy.Chest.Position);
        play.SetHealth(0, 0);
        play.Play(4);
        Assert.InRange(enemy.Chest.Position.Y - hero.Chest.Position.Y, -2, 5);
    }

    [Fact]
    public void Once_a_run_is_over_no_snowball_comes_and_no_score_floats_over_the_picture()
    {
        using var play = Begin<SnowSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(6);
        Assert.NotNull(play.World.Find<FloatingScore>());
        play.Fighter(0)!.Object.Carry(new(60, 10));
        play.Play(0.2f);
        play.SetHealth(0, 0);
        play.Play(32, () => Assert.Null(play.World.Find<Snowball>()));
        Assert.Null(play.World.Find<FloatingScore>());
    }

    [Fact]
    public void A_snowball_that_has_struck_a_player_is_gone()
    {
        using var play = Begin<SnowSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(4);
        Calm(play);
        var (hero, ball) = (play.Fighter(0)!, play.World.Find<Visits>(withInactive: true)!.Visitor);
        ball.Restart(hero.Chest.Position - new Vector2(6, 0));
        ball.Need<Snowball>().Form(0.1f);
        play.Play(2);
        Assert.False(ball.Active);
    }

    [Fact]
    public void However_far_a_snowball_rolls_it_stays_lower_than_a_fighter()
    {
        using var play = Begin<SnowSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(1);
        var ball = play.World.Find<Visits>(withInactive: true)!.Visitor;
        ball.Restart(new(30, 12));
        ball.Need<Snowball>().Form(0.1f);
        play.Play(6);
        Assert.InRange(ball.Position.X, 70, 110);
        var (low, high) = ball.Need<Circle>().Bounds;
        Assert.InRange(high.Y - low.Y, 3, 4);
    }

    [Fact]
    public void The_score_is_seen_as_soon_as_no_words_stand_where_it_floats()
    {
        using var play = Begin<SnowSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.Play(0.3f);
        var score = play.World.Find<FloatingScore>()!.Object.Need<WorldText>();
        play.Play(3, () => Assert.Equal(0, score.Alpha));
        play.Play(2);
        Assert.Equal(1, score.Alpha);
    }

    [Fact]
    public void The_best_score_so_far_is_seen_for_as_long_as_a_run_lasts()
    {
        using var play = Begin<SnowSurvival>(1, 0);
        using var visit = play.World.Enter();
        play.World.Saves.Raise(StoreKey.BestSurvival, 23);
        MatchScene.Open(play.Match.Record);
        play.Play(1);
        Assert.Single(Shown());
        play.SetHealth(0, 0);
        play.Play(0.1f);
        Assert.Empty(Shown());

        IEnumerable<Label> Shown() => play.World.FindAll<Label>().Where(static label => label.Text == "BEST 23");
    }

    [Fact]
    public void A_best_score_counts_before_the_run_is_over()
    {
        using var play = Begin<DuskSurvival>(1, 0);
        using var visit = play.World.Enter();
        while (play.Match.Living.Count < 2)
            play.Play(0.1f);
        play.Match.Living[1].Health.FallOut();
        play.Play(0.2f);
        Assert.Null(play.Match.Result);
        Assert.Equal(1, play.World.Saves.Get(StoreKey.BestSurvival, 0));
        Assert.Contains(play.World.FindAll<Label>(), static label => label.Text == "BEST 1");
    }

    [Fact]
    public void Whoever_goes_on_keeps_his_score_and_meets_the_same_wave()
    {
        using var first = Begin<SnowSurvival>(1, 0);
        using var visit = first.World.Enter();
        MatchScene.Open(first.Match.Record with { Score = 12, Stage = 4 });
        first.Play(2.5f);
        var run = (SurvivalReferee)first.Match;
        Assert.Equal((12, 5), (run.Score, run.WaveNumber));
        Assert.Equal(
            (0, 0),
            (
                run.Record.Game.Again(run.Record, Brivo.Profile.LocalProfile.Instance).Score,
                run.Record.Game.Again(run.Record, Brivo.Profile.LocalProfile.Instance).Stage
            )
        );
    }

    [Fact]
    public void Whoever_goes_on_is_paid_only_for_what_he_beats_from_then_on()
    {
        using var play = Begin<SnowSurvival>(1, 0);
        using var visit = play.World.Enter();
        MatchScene.Open(play.Match.Record with { Score = 12 });
        play.Play(1);
        play.SetHealth(0, 0);
        play.Play(1);
        Assert.Equal((0, 0), (play.Match.Result!.Gains.Coins, play.Match.Result.Gains.Experience));
    }

    [Fact]
    public void Whoever_goes_on_keeps_the_weapon_that_was_drawn_for_him_until_he_begins_anew()
    {
        using var first = new Rehearsal(new Script { Game = GamePlan.The<SnowSurvival>(), Players = [0, -1, -1, -1] });
        using var visit = first.World.Enter();
        first.Play(0.5f);
        var drawn = Armourer.Instance!.Armed();
        Assert.NotEqual(0, Assert.Single(drawn[0]!.Weapons));

        for (var seed = 2ul; seed < 5; seed++)
        {
            MatchScene.Open(first.Match.Record with { LineUp = drawn, Seed = seed });
            first.Play(0.5f);
            Assert.Equal(drawn[0]!.Weapons, Armourer.Instance!.Armed()[0]!.Weapons);
        }
        var run = first.Match.Record;
        Assert.Equal([0], run.Game.Again(run, Brivo.Profile.LocalProfile.Instance).LineUp[0]!.Weapons);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_first_enemy_comes_straight_at_who_waits_for_him(ulong seed)
    {
        using var play = Begin<DuskSurvival>(seed, 0);
        using var visit = play.World.Enter();
        var struck = false;
        Brawl.Here.Struck.Add(blow => struck |= blow is { By.Team: ReturningEnemy.Team });
        play.Play(7);
        Assert.True(struck);
    }

    [Fact]
    public void Without_gravity_the_way_is_as_long()
    {
        using var play = new Rehearsal(
            new Script { Game = GamePlan.The<DuskSurvival>(), Players = [0, -1, -1, -1] },
            static choices => choices.Rules = choices.Rules with { HasGravity = false }
        );
        play.Fighter(0)!.Health.Immortal = true;
        play.Push(0, new(1, 0.1f));
        play.Play(12);
        Assert.InRange(play.Fighter(0)!.Chest.Position.X, 40, Course.End);
    }

    [Theory, InlineData(0), InlineData(1)]
    public void Of_two_whoever_runs_off_is_held_and_the_other_stays_where_he_is(int runner)
    {
        using var play = Begin<DuskSurvival>(1, 0, 0);
        play.Play(1);
        play.World.Routines.Stop(play.Match);
        var (runs, stays) = (play.Fighter(runner)!.Chest, play.Fighter(1 - runner)!.Chest);
        var place = stays.Position.X;
        play.Push(runner, Vector2.UnitX);
        play.Play(7);
        Assert.InRange(runs.Position.X - place, 15, 26);
        Assert.InRange(stays.Position.X, place - 1, place + 1);
    }

    [Fact]
    public void For_two_who_stand_apart_too_enemies_come_from_outside_the_picture()
    {
        using var play = Begin<DuskSurvival>(1, 0, 0);
        var seen = new HashSet<Fighter>();
        play.Play(1);
        play.Fighter(0)!.Health.Immortal = play.Fighter(1)!.Health.Immortal = true;
        play.Push(1, Vector2.UnitX);
        play.Play(
            30,
            () =>
            {
                var view = play.World.Find<Camera>()!.View;
                foreach (var enemy in play.Match.Living.Where(one => one.Team == ReturningEnemy.Team && seen.Add(one)).ToArray())
                    Assert.NotInRange(enemy.Chest.Position.X, view.Left, view.Right);
            }
        );
        Assert.InRange(seen.Count, 2, 20);
    }

    [Fact]
    public void For_two_the_first_death_ends_it_and_an_enemys_does_not()
    {
        using var play = Begin<DesertSurvival>(1, 0, 0);
        play.Play(6);
        using var visit = play.World.Enter();
        play.Match.Living.Find(static one => one.Team == ReturningEnemy.Team)!.Health.FallOut();
        play.Play(0.2f);
        Assert.Null(play.Match.Result);
        Assert.Equal(1, ((SurvivalReferee)play.Match).Score);
        play.SetHealth(1, 0);
        play.Play(1);
        Assert.Equal(-1, play.Match.Result!.Winner);
    }

    /// <summary>From now on there are neither enemies nor meteors.</summary>
    private static void Calm(Rehearsal play)
    {
        play.World.Routines.Stop(play.Match);
        foreach (var guest in play.World.FindAll<StaysWithPlayers>())
            guest.Object.Active = false;
    }

    private static Rehearsal Begin<T>(ulong seed, params int[] players)
        where T : GamePlan =>
        new(
            new Script
            {
                Game = GamePlan.The<T>(),
                Players = [.. Enumerable.Range(0, 4).Select(slot => slot < players.Length ? players[slot] : -1)],
                Weapons = [-1, -1, -1, -1],
                Seed = seed,
            }
        );
}
