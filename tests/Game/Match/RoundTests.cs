using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;
using Brivo.Rehearse;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Match;

public class RoundTests
{
    [Fact]
    public void The_last_team_wins_the_round_once()
    {
        using var fight = new Fight(0, 1, 1);
        fight.World.Play(3);

        fight.Fighters[0].Lose(1);
        fight.Fighters[1].Lose(1);
        fight.World.Play(0.2f);
        fight.Fighters[2].Lose(1);
        fight.World.Play(0.2f);

        Assert.Equal(1, fight.Match.WinningTeam);
        Assert.Equal([0, 1, 1, 0], fight.Match.Result!.Record.Wins);
        Assert.Equal(1, Fight.Game.MatchesPlayed);
        Assert.Equal((true, true), (fight.Match.Result.Gains.HumanPresent, fight.Match.Result.Gains.HumanWon));
    }

    [Fact]
    public void Nobody_moves_before_the_word_nor_after_the_last_blow()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        var winner = play.Fighter(0)!;
        play.Push(0, Vector2.UnitX);
        play.Play(0.75f);
        Assert.InRange(winner.Chest.Position.X, -7.3f, -6.7f);

        play.Play(1);
        Assert.InRange(winner.Chest.Velocity.X, 5, 9);

        play.SetHealth(1, 0);
        play.Play(1.5f);
        Assert.InRange(winner.Chest.Velocity.Length(), 0, 1.5f);
        Assert.InRange(MathF.IEEERemainder(winner.Chest.Rotation, 360), -5, 5);
        Assert.Equal(1, play.World.Time.Scale);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_wins_jumps_on_no_board_any_more_and_gets_off_the_one_he_rides(bool rides)
    {
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [(int)WeaponKind.Hoverboard, -1, -1, -1],
                Arena = 21,
            }
        );
        play.Play(3.6f);
        var board = play.Fighter(0)!.Object.GetBelow<HeldHoverboard>()!;
        play.Push(0, Vector2.UnitX);
        play.Play(0.1f);
        if (rides)
        {
            play.Push(0, Vector2.Zero);
            play.Play(0.1f);
            play.Push(0, Vector2.UnitX);
            play.Play(0.8f);
            play.Push(0, -Vector2.UnitX);
            play.Play(0.8f);
        }
        Assert.Equal(rides, board.IsRidden);

        play.SetHealth(1, 0);
        play.Play(3);
        Assert.False(board.IsRidden || board.Away);
    }

    [Fact]
    public void Whoever_wins_lying_on_his_wheels_stands_up_even_while_they_rest()
    {
        using var play = Duel((int)WeaponKind.Wheels);
        var winner = play.Fighter(0)!;
        foreach (var push in (float[])[1, 0, 1, -1])
        {
            play.Push(0, new(push, 0));
            play.Play(0.2f);
        }
        Assert.True(winner.Object.GetBelow<WheelsRide>()!.IsRiding);

        play.SetHealth(1, 0);
        play.Play(4);
        Assert.InRange(MathF.IEEERemainder(winner.Chest.Rotation, 360), -10, 10);
    }

    [Fact]
    public void Whoever_wins_as_a_giant_punches_no_more_and_stands_on_the_ground()
    {
        using var play = Duel((int)WeaponKind.Potion);
        var winner = play.Fighter(0)!;
        using (play.World.Enter())
            winner.Object.GetBelow<HeldPotion>()!.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        play.Play(0.6f);
        play.SetHealth(1, 0);
        play.Play(4);

        Assert.Null(play.World.Find("Podium"));
        Assert.InRange(MathF.IEEERemainder(winner.Chest.Rotation, 360), -10, 10);
    }

    [Fact]
    public void Whoever_wins_in_the_air_beside_the_ground_neither_falls_nor_dies()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        play.Push(1, new(1, 0.3f));
        play.Play(3.4f);
        var winner = play.Fighter(1)!;
        winner.Object.Carry(new(3, 1));
        play.SetHealth(0, 0);
        play.Play(5);

        Assert.False(winner.Health.IsDead);
        Assert.InRange(winner.Chest.Position.Y, -4, 6);
        Assert.InRange(winner.Chest.Velocity.Length(), 0, 1);
        Assert.NotNull(play.World.Physics.Ray(winner.AtFeet, -Vector2.UnitY, 1.5f, Layer.Mask(Layer.Default)));
        Assert.InRange(MathF.IEEERemainder(winner.Chest.Rotation, 360), -10, 10);
    }

    /// <summary>Also out of a grip that flings him.</summary>
    [Theory, InlineData(11, 0.3f), InlineData(31, 0)]
    public void Whoever_wins_as_he_is_thrown_up_lands_on_the_ground_and_not_on_a_podium(float speed, float secondsBefore)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        play.Play(3);
        var winner = play.Fighter(1)!;
        var height = winner.Chest.Position.Y;
        winner.Health.Throw(new(0, speed));
        play.Play(secondsBefore);
        play.SetHealth(0, 0);
        play.Play(5);

        Assert.InRange(winner.Chest.Position.Y, height - 1, height + 1);
        Assert.Null(play.World.Find("Podium"));
    }

    [Fact]
    public void Whoever_wins_on_ground_that_carries_him_off_soon_stands_still_on_a_podium()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 30 });
        play.Play(3);
        play.SetHealth(0, 0);
        play.Play(3);
        var winner = play.Fighter(1)!;
        var place = winner.Chest.Position;
        play.Play(4);

        Assert.InRange(Vector2.Distance(place, winner.Chest.Position), 0, 0.3f);
        var podium = play.World.Find("Podium")!.Position;
        Assert.InRange(winner.Feet.Min(static foot => foot.Position.Y) - podium.Y, 0, 1.3f);
        // It stands in nothing.
        Assert.Null(play.World.Physics.Point(podium - Vector2.UnitY, Layer.Mask(Layer.Ground)));
    }

    /// <summary>The rope doesn't pull him off it, and what hung below his feet isn't held under it.</summary>
    [Theory]
    [InlineData("grapple")]
    [InlineData("lollipop")]
    public void Whoever_wins_over_an_abyss_in_the_midst_of_a_trick_stands_upright_on_his_first_podium(string weapon)
    {
        using var play = Duel(Weapon.Find(weapon)!.Number);
        var winner = play.Fighter(0)!;
        using (play.World.Enter())
            ((HeldWeapon)winner.Weapons[0]).Do(new(DeedKind.Fire, 0, Way: new Vector2(0.4f, -0.9f).Unit(), Seed: 5));
        play.Play(0.04f);
        winner.Object.Carry(new(-60, 4));
        play.SetHealth(1, 0);
        play.Play(1.5f);
        var podium = play.World.Find("Podium")!;
        play.Play(2);

        Assert.True(podium.IsAlive());
        Assert.True(winner.Head.Position.Y > podium.Position.Y + 4.3f);
    }

    [Theory]
    [InlineData("boots")]
    [InlineData("wheels")]
    public void Whatever_he_wears_nothing_takes_a_winner_off_his_podium(string worn)
    {
        using var play = Duel(-1, Weapon.Find(worn)!.Number);
        var winner = play.Fighter(1)!;
        play.SetHealth(0, 0);
        play.Play(2);
        using (play.World.Enter())
            winner.Object.Need<Celebration>().Elevate(winner.AtFeet + new Vector2(0, 2));
        play.Play(2);
        var place = winner.Chest.Position;
        using (play.World.Enter())
            play.World.Spawn(
                new SceneObject("Lift", Layer.Ground, place - new Vector2(0.5f, 8), tag: Tags.Ground)
                {
                    new Body { Kind = BodyKind.Kinematic, Velocity = new(0, 5) },
                    new Box(6, 1),
                    new LetsGo(),
                }
            );
        play.Play(3);

        Assert.InRange(Vector2.Distance(place, winner.Chest.Position), 0, 0.5f);
    }

    [Fact]
    public void Whoever_has_lost_where_a_podium_comes_up_is_not_caught_in_it()
    {
        using var play = Duel(-1);
        var (winner, loser) = (play.Fighter(0)!, play.Fighter(1)!);
        play.SetHealth(1, 0);
        play.Play(0.1f);
        using (play.World.Enter())
        {
            winner.Object.Carry(new(0, 10));
            loser.Object.Carry(winner.AtFeet - new Vector2(0, 1.4f) - loser.Belly.Position);
            winner.Object.Need<Celebration>().Elevate(winner.AtFeet);
        }
        play.Play(2);

        Assert.True(loser.Head.Position.Y < play.World.Find("Podium")!.Position.Y - 3);
    }

    [Theory]
    [InlineData("atom", 2)]
    [InlineData("soap", 3)]
    public void Whoever_wins_is_done_with_a_trick_that_would_go_on(string weapon, int trick)
    {
        using var play = Duel(Weapon.Find(weapon)!.Number);
        var held = (HeldWeapon)play.Fighter(0)!.Weapons[0];
        using (play.World.Enter())
            held.Do(new(DeedKind.Fire, trick, Way: Vector2.UnitX, Seed: 1));
        play.Play(0.1f);
        Assert.True(held.IsInAction);
        play.SetHealth(1, 0);
        play.Play(0.5f);
        Assert.False(held.IsInAction);
    }

    [Fact]
    public void Whoever_wins_stunned_gets_up_and_hangs_on_nothing_of_whom_he_beat()
    {
        using var play = Duel(-1, (int)WeaponKind.Pickaxe);
        var (winner, beaten) = (play.Fighter(0)!, play.Fighter(1)!);
        using (play.World.Enter())
            winner.Health.Stun(5);
        play.Play(0.5f);
        play.SetHealth(1, 0);
        play.Play(3);

        Assert.True(winner.Head.Position.Y > winner.AtFeet.Y + 2.5f);
        Assert.All(beaten.Object.GetAllBelow<Collider>(), static shape => Assert.Equal(Layer.Passing, shape.Object.Layer));
    }

    [Fact]
    public void Whoever_wins_under_a_press_stands_up_all_the_same()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 8 });
        play.Play(3);
        var winner = play.Fighter(0)!;
        winner.Object.Carry(new(7, 0));
        play.Play(6.4f);
        play.SetHealth(1, 0);
        var leap = 0f;
        play.Play(4, () => leap = Math.Max(leap, winner.AtFeet.Y - (play.World.Find("Podium")?.Position.Y ?? winner.AtFeet.Y)));

        // All that his limbs strained to straighten would shoot him off his podium.
        Assert.InRange(leap, 0, 1.5f);
        Assert.InRange(MathF.IEEERemainder(winner.Chest.Rotation, 360), -10, 10);
        Assert.True(winner.Head.Position.Y > winner.AtFeet.Y + 2.5f);
    }

    [Fact]
    public void Whoever_wins_frozen_on_his_head_stands_up_on_his_feet()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        play.Play(3);
        var winner = play.Fighter(1)!;
        var middle = winner.Belly.Position;
        foreach (var part in winner.Health.Parts)
            (part.Object.Position, part.Object.Rotation) = (2 * middle - part.Position, part.Rotation + 180);
        winner.Health.Freeze(50);
        play.SetHealth(0, 0);
        play.Play(5);

        Assert.InRange(winner.Head.Position.Y - winner.AtFeet.Y, 2.6f, 4);
        Assert.InRange(winner.Chest.Velocity.Length(), 0, 1);
    }

    [Fact]
    public void Whoever_wins_stunned_and_upside_down_does_not_stay_bent_double()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        play.Play(3);
        var winner = play.Fighter(0)!;
        // For longer than he celebrates.
        winner.Health.Stun(9);
        var middle = winner.Belly.Position;
        foreach (var part in winner.Health.Parts)
            (part.Position, part.Rotation) = (middle + (part.Position - middle).Turned(210) + new Vector2(0, 2), part.Rotation + 210);
        play.SetHealth(1, 0);
        play.Play(5);

        Assert.InRange(MathF.IEEERemainder(winner.Chest.Rotation, 360), -10, 10);
    }

    [Fact]
    public void Two_who_have_won_together_stand_apart()
    {
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, 0, -1],
                Teams = [0, 0, 1, 0],
                Mode = 3,
                Arena = 21,
            }
        );
        play.Play(1);
        var (one, other) = (play.Fighter(0)!, play.Fighter(1)!);
        one.Object.Carry(other.Chest.Position - one.Chest.Position);
        play.SetHealth(2, 0);
        play.Play(4);

        Assert.InRange(MathF.Abs(one.Chest.Position.X - other.Chest.Position.X), 3, 8);
        Assert.Null(play.World.Find("Podium"));
    }

    [Theory]
    [InlineData(0, "PLAYER 1")]
    [InlineData(1, "0")]
    public void Whoever_shares_a_colour_with_a_bot_finds_himself_by_name(int teamOfBot, string over)
    {
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 1, 2, -1],
                Teams = [0, teamOfBot, 2, 0],
                Mode = 3,
                Arena = 21,
            }
        );
        play.Play(0.5f);
        Assert.Equal(over, play.Fighter(0)!.Object.GetBelow<WorldText>()!.Text);
    }

    [Fact]
    public void Two_people_on_one_side_are_told_apart()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, 1, 1], Teams = [0, 0, 1, 1] });
        Color[] marks = [.. Enumerable.Range(0, 4).Select(slot => play.Fighter(slot)!.MarkColour)];
        Assert.NotEqual(marks[0], marks[1]);
        Assert.Equal(marks[2], marks[3]);
    }

    [Theory]
    [InlineData(new[] { 1, 1, 1 }, 3)]
    [InlineData(new[] { 1, 1, 0 }, 1)]
    [InlineData(new[] { 1, -1, 1 }, 1)]
    public void A_record_knows_how_many_rounds_were_won_in_a_row(int[] winners, int row)
    {
        var record = new MatchRecord { Game = GamePlan.All[0] };
        Assert.Equal((winners[^1], row), winners.Aggregate(record, static (match, team) => match.WonBy(team)).WinStreak);
    }

    [Fact]
    public void Two_who_fall_together_make_a_draw()
    {
        using var fight = new Fight(0, 1);

        fight.Fighters[0].Lose(1);
        fight.Fighters[1].Lose(1);
        fight.World.Play(0.2f);

        Assert.Equal(-1, fight.Match.WinningTeam);
        Assert.Equal([0, 0, 0, 0], fight.Match.Result!.Record.Wins);
    }

    /// <summary>The ways on cover the lower part of the picture.</summary>
    [Fact]
    public void After_a_draw_both_lie_over_the_ways_on()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        play.Play(3);
        play.SetHealth(0, 0);
        play.SetHealth(1, 0);
        play.Play(6);

        Assert.Equal(-1, play.Match.WinningTeam);
        var view = play.World.Find<Camera>()!.View;
        Assert.All(
            [play.Fighter(0)!, play.Fighter(1)!],
            fighter =>
            {
                Assert.InRange(fighter.Belly.Position.X, view.Left, view.Right);
                Assert.InRange((fighter.Belly.Position.Y - view.Bottom) / view.Height, 0.3f, 0.8f);
            }
        );
    }

    [Fact]
    public void Where_only_a_fall_decides_blows_hurt_after_a_minute()
    {
        using var play = new Rehearsal(
            new Script { Players = [0, 0, -1, -1], Arena = 21 },
            static choices => choices.Rules = choices.Rules with { BlowsHurt = false, ShowsHealth = false }
        );
        using var visit = play.World.Enter();
        var struck = play.Fighter(0)!.Health;
        foreach (var (time, left) in ((float, float)[])[(2, 1), (57, 1), (3, 0.7f)])
        {
            play.Play(time);
            struck.Hurt(0.3f, play.Fighter(1), play.Fighter(1)!.Object);
            Assert.Equal(left, struck.Amount, 0.001f);
        }
    }

    [Fact]
    public void A_round_that_was_over_at_once_pays_nothing()
    {
        using var fight = new Fight(0, 1);

        fight.Fighters[1].Lose(1);
        fight.World.Play(0.2f);

        Assert.Equal((0, 0), (Fight.Game.Coins, Fight.Game.Experience));
    }

    [Fact]
    public void Who_has_won_together_is_seen_together_in_an_upright_window_too()
    {
        using var play = new Rehearsal(ScriptReader.Read(["match arena=21 players=human,human,cpu1,cpu1 teams=0,0,1,1 seed=24"]));
        using var visit = play.World.Enter();
        play.World.Input.Screen = new(540, 960);
        play.Play(1.6f);
        foreach (var beaten in Brawl.Here.Living.FindAll(static one => one.Team == 1))
            beaten.Health.FallOut();
        play.Play(4);
        var view = play.World.Stage.Camera!.View;
        Assert.All(Brawl.Here.Living, winner => Assert.InRange(winner.Belly.Position.X, view.Left + 1, view.Right - 1));
    }

    /// <summary>Two people on plain ground with these weapons, by their numbers; it has just begun.</summary>
    private static Rehearsal Duel(int first, int second = -1)
    {
        var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [first, second, -1, -1],
                Arena = 21,
            }
        );
        play.Play(3);
        return play;
    }
}
