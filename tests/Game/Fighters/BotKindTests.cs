using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Rehearse;

namespace Brivo.Tests.Game.Fighters;

public sealed class BotKindTests : IDisposable
{
    private readonly Fight fight = new(0, 1);

    private Fighter Own => fight.Fighters[0].Fighter;

    private Fighter Enemy => fight.Fighters[1].Fighter;

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(-15)]
    [InlineData(15)]
    public void A_radar_finds_its_enemy_and_runs_at_him(float far)
    {
        Enemy.Object.Carry(new(Own.Chest.Position.X + far - Enemy.Chest.Position.X, 0));
        Own.Drive(new RadarBot());
        var nearest = far;
        for (var step = 0; step < 40; step++)
        {
            fight.World.Play(0.1f);
            nearest = Math.Min(MathF.Abs(nearest), Vector2.Distance(Own.Chest.Position, Enemy.Chest.Position));
        }
        Assert.InRange(nearest, 0, 3);
    }

    [Fact]
    public void The_beam_of_a_radar_is_seen_only_while_it_steers()
    {
        Own.Drive(new RadarBot());
        fight.World.Play(0.1f);
        Assert.NotNull(fight.World.Find<RadarBeamPiece>());
        Own.TakeStick(fight);
        Assert.Null(fight.World.Find<RadarBeamPiece>());
        Own.Controls.GiveBack(fight);
        fight.World.Play(0.1f);
        Assert.NotNull(fight.World.Find<RadarBeamPiece>());
    }

    [Fact]
    public void It_leaves_a_place_that_is_about_to_be_struck()
    {
        Watch(Own);
        fight.World.Play(0.6f);
        var place = Own.Chest.Position.X;
        fight.World.Spawn(Threat.Build(new(place, 0), width: 6, height: 9, marked: false)).Active = true;
        fight.World.Play(1);
        Assert.True(MathF.Abs(Own.Chest.Position.X - place) > 3);
    }

    [Fact]
    public void It_leaps_back_from_a_blow_and_then_needs_a_breath()
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        play.Play(1.5f);
        using var visit = play.World.Enter();
        var (own, enemy) = (play.Fighter(0)!, play.Fighter(1)!);
        Watch(own);
        play.Play(0.6f);
        foreach (var dodges in (bool[])[true, false])
        {
            enemy.Object.Carry(own.Chest.Position + new Vector2(2.2f, 0) - enemy.Chest.Position);
            var (leaps, step) = (false, 0);
            play.Play(
                0.5f,
                () =>
                {
                    play.Push(1, new(-0.3f, step++ / 5 % 2 == 0 ? 1 : -1));
                    leaps |= own.Direction is { X: < -0.6f, Y: > 0.7f };
                }
            );
            Assert.Equal(dodges, leaps);
            play.Push(1, Vector2.Zero);
            play.Play(1.2f);
        }
    }

    private static void Watch(Fighter fighter)
    {
        var moods = new MoodyBot { Level = 10 };
        fighter.Drive(moods);
        fighter.Object.Add(new BotLookout { Warned = moods });
    }
}
