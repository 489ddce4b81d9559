using System.Runtime.CompilerServices;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Match;

public class MatchTests
{
    /// <summary>Seconds within which bots come to a decision.</summary>
    private const float Longest = 150;

    public static TheoryData<ulong> Seeds => [.. Enumerable.Range(1, 16).Select(seed => (ulong)seed)];

    [Theory]
    [MemberData(nameof(Seeds))]
    public void Bots_fight_every_match_out(ulong seed)
    {
        using var world = BrivoGame.Create(seed);
        using var visit = world.Enter();
        var game = LocalProfile.Instance;
        var players = 2 + (int)(seed % 3);
        game.Choices.Mode = seed % 5 == 0 ? Modes.Boss : players;
        world.Saves.Set(StoreKey.BossNext, (int)(seed * 13) % BossFights.Count);
        game.Choices.ArenaNumber = -1;
        for (var slot = 0; slot < 4; slot++)
            game.Choices.Players[slot].Kind = slot < players ? 1 + (int)((seed + (ulong)slot) % 3) : -1;
        if (seed % 4 == 0)
            game.Choices.Players[1].Team = game.Choices.Players[3].Team = 1;
        world.Scenes.Load(MatchScene.Number);
        world.Frame(0);
        var match = Referee.Instance!;

        while (match.Result == null && world.Time.Now < Longest)
        {
            world.Frame(0.02f);
            foreach (var fighter in match.Living)
                Assert.True(float.IsFinite(fighter.Chest.Position.LengthSquared() + fighter.Health.Amount));
        }

        Assert.True(
            match.Result != null,
            $"Nobody has won after {Longest} seconds: {string.Join(", ", match.Living.Select(fighter => $"{fighter.Chest.Position} {fighter.Health.Amount}"))}"
        );
        Assert.DoesNotContain(world.Log.Lines, line => line.Level == LogLevel.Error);
        Assert.InRange(match.WinningTeam, -1, 3);
    }

    /// <summary>However many matches are played, the game needs no more memory.</summary>
    [Fact]
    public void Nothing_holds_on_to_a_match_that_is_left()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        LocalProfile.Instance.Choices.SlotKinds = [3, 3, -1, -1];
        for (var seconds = 2; seconds <= 14; seconds += 3)
        {
            var match = Play(seconds);
            world.Scenes.Load(MenuScene.Number);
            world.Play(1);
            GC.Collect();
            Assert.False(match.IsAlive, $"Something holds on to a match that was left after {seconds} seconds.");
        }

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Play(int seconds)
        {
            world.Scenes.Load(MatchScene.Number);
            world.Play(seconds);
            return new(Referee.Instance);
        }
    }

    [Fact]
    public void From_step_to_step_only_the_solver_makes_garbage()
    {
        var weapons = new[] { "sword", "slingshot", "sniper", "wheels" }.Select(static name =>
            Weapon.All.First(one => one.Name == name).Number
        );
        var arena = Arenas.All.First(static one => one.Title == "Twister").Number;
        using var match = new Rehearsal(
            new Script
            {
                Arena = arena,
                Players = [3, 3, 3, 3],
                Weapons = [.. weapons],
            }
        );
        match.Play(5);
        match.World.Physics.Solver.Enabled = false;
        match.Play(2);
        var clean = 0;
        for (var step = 0; step < 200; step++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            match.Step();
            if (GC.GetAllocatedBytesForCurrentThread() == before)
                clean++;
        }
        // A shot, a sound or a bot's new way may leave something.
        Assert.InRange(clean, 100, 200);
    }

    [Fact]
    public void What_is_only_seen_and_heard_changes_no_match()
    {
        var calm = Places(static _ => { });
        var shaken = Places(static world =>
        {
            Brawl.Here.Shaken.Tell(1);
            world.EffectRandom.Range(0, 3);
        });
        Assert.Equal(calm, shaken);

        static List<Vector2> Places(Action<World> each)
        {
            using var world = BrivoGame.Create(5);
            using var visit = world.Enter();
            (LocalProfile.Instance.Choices.Mode, LocalProfile.Instance.Choices.SlotKinds) = (Modes.MorePlayers, [3, 3, 3, 3]);
            world.Scenes.Load(MatchScene.Number);
            for (var frame = 0; frame < 1000; frame++)
            {
                world.Frame(0.02f);
                each(world);
            }
            return [.. world.FindAll<Body>(withInactive: true).Select(static body => body.Position)];
        }
    }

    [Fact]
    public void The_strongest_bot_beats_the_weakest_two_times_in_three()
    {
        const int matches = 30;
        var won = Enumerable
            .Range(1, matches)
            .AsParallel()
            .Count(seed =>
            {
                using var world = BrivoGame.Create((ulong)seed);
                using var visit = world.Enter();
                var strong = seed % 2;
                (LocalProfile.Instance.Choices.Mode, LocalProfile.Instance.Choices.SlotKinds) = (
                    2,
                    strong == 0 ? [3, 1, -1, -1] : [1, 3, -1, -1]
                );
                world.Scenes.Load(MatchScene.Number);
                world.Frame(0);
                while (Referee.Instance!.Result == null && world.Time.Now < Longest)
                    world.Frame(0.02f);
                return Referee.Instance.WinningTeam == strong;
            });

        Assert.InRange(won, matches * 2 / 3, matches);
    }

    [Fact]
    public void Somebody_new_beats_the_weakest_bot_more_often_than_not()
    {
        const int matches = 72;
        var won = Enumerable
            .Range(1, matches)
            .AsParallel()
            .Count(seed =>
            {
                int Weapon(int of) => Brivo.Weapons.Weapon.All[of % Brivo.Weapons.Weapon.All.Count].Number;
                using var play = new Rehearsal(
                    new Script
                    {
                        Players = [0, 1, -1, -1],
                        Weapons = [Weapon(seed), Weapon(seed / 2), -1, -1],
                        Seed = (ulong)seed,
                    }
                );
                play.PlayOut(Longest, new Newcomer(play, new Random((ulong)seed)).Step);
                return play.Match.WinningTeam == 0;
            });

        Assert.InRange(won, matches * 5 / 9, matches);
    }

    [Fact]
    public void An_arena_that_cannot_be_loaded_is_replaced_and_the_fighters_are_let_go()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        MatchScene.Open(GamePlan.The<Duel>().Prepare(LocalProfile.Instance.Choices) with { Arena = new Ruin() });
        world.Play(1.5f);

        Assert.Equal(21, MatchOpening.Instance!.Arena.Number);
        Assert.False(MatchOpening.Instance.Enabled);
        Assert.All(Referee.Instance!.Living, fighter => Assert.Equal(Holds.None, fighter.Chest.Held));
    }

    private sealed class Ruin() : ArenaPlan(20, "Ruin", "")
    {
        public override SceneObject Build() => throw new InvalidOperationException("It has fallen down.");
    }

    /// <summary>Where both begin near each other, the weapons that they raise for the fight meet.</summary>
    [Theory]
    [InlineData(1, "scepter")]
    [InlineData(13, "guitar")]
    [InlineData(22, "lollipop")]
    public void Nobody_is_hurt_before_anybody_has_moved(int arena, string weapon)
    {
        using var play = new Rehearsal(ScriptReader.Read([$"match arena={arena} players=human,human weapons={weapon},bow seed=5"]));

        play.Play(1.4f);

        Assert.Equal("fight", play.Phase);
        Assert.All([0, 1], slot => Assert.Equal(1, play.Fighter(slot)!.Health.Amount));
    }

    /// <summary>The picture sank by a quarter of its height in a moment, as the ground was too far below to count any more.</summary>
    [Fact]
    public void The_picture_glides_also_where_fighters_leave_the_ground_behind()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        play.Play(2);
        using var visit = play.World.Enter();
        foreach (var part in Brawl.Here.Living.SelectMany(static one => one.Health.Parts))
            part.Hold(this, Holds.All);
        Lift(9);
        play.Play(3);
        Lift(1);
        var camera = play.World.Stage.Camera!.Object;
        var (height, speed, jolt) = (camera.Position.Y, 0f, 0f);
        play.Play(
            1,
            () =>
            {
                var now = camera.Position.Y - height;
                (height, speed, jolt) = (camera.Position.Y, now, Math.Max(jolt, MathF.Abs(now - speed)));
            }
        );
        Assert.InRange(jolt, 0, 0.15f);

        static void Lift(float units) => Brawl.Here.Living.ForEach(one => one.Object.Carry(new(0, units)));
    }

    [Fact]
    public void Without_gravity_nobody_falls()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var game = LocalProfile.Instance;
        (game.Choices.Rules, game.Choices.SlotKinds) = (new() { HasGravity = false }, [0, 0, -1, -1]);
        world.Scenes.Load(MatchScene.Number);
        world.Play(1);
        var fighter = Referee.Instance!.Living[0];
        fighter.Object.Carry(new Vector2(0, 8));
        var height = fighter.Chest.Position.Y;

        world.Play(1);

        Assert.InRange(fighter.Chest.Position.Y, height - 1.5f, height + 3);
    }
}
