using Brivo.Arena;
using Brivo.Net;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Net;

public class DuelLinkTests
{
    /// <summary>Of the client's fighter, and of his sword, on both devices.</summary>
    private const int Client = 1;

    [Theory]
    [InlineData("sword", 1)]
    [InlineData("sword", 2)]
    [InlineData("gun", 3)]
    [InlineData("grapple", 4)]
    [InlineData("boxing", 5)]
    public void Over_a_bad_line_both_devices_hold_the_same_true(string weapon, ulong seed)
    {
        using var pair = new DevicePair(Duel(weapon, 2, seed));
        while (!pair.Over)
            pair.Step();
        Assert.All(pair.Plays, static play => Assert.NotNull(play.Match.Result));
        Assert.Equal(pair.Plays[0].Match.WinningTeam, pair.Plays[1].Match.WinningTeam);
        for (var slot = 0; slot < 2; slot++)
            Assert.Equal(pair.Plays[0].Fighter(slot)!.Health.Amount, pair.Plays[1].Fighter(slot)!.Health.Amount);
        Assert.All(pair.Plays, static play => Assert.DoesNotContain(play.World.Log.Lines, static line => line.Level > LogLevel.Info));
    }

    /// <summary>Each tells of blows that he can't have struck.</summary>
    [Theory]
    [InlineData("from afar")]
    [InlineData("with the other's sword")]
    [InlineData("before it is fired")]
    [InlineData("health")]
    public void A_client_that_lies_costs_nobody_health(string lie)
    {
        using var pair = new DevicePair(Duel("sword", 0, 1));
        while (pair.Time < 3)
            pair.Step();
        var before = Health(pair.Plays[0]);
        var (host, now) = (pair.Plays[0], new Moment(1, pair.Plays[1].World.Time.Real));
        for (var i = 0; i < 200; i++)
        {
            var (own, other) = lie == "with the other's sword" ? (0, Client) : (Client, 0);
            now.Time = pair.Plays[1].World.Time.Real;
            if (lie == "health")
                pair.Offices[1].Send(new HealthMessage(now, 0, 0, true, 0));
            else if (lie == "before it is fired")
                pair.Offices[1].Send(new DeedMessage(now, new(DeedKind.Fire, 0, Way: -Vector2.UnitX, Seed: 1)));
            else
                foreach (var piece in (int[])[12, 13, 14])
                    pair.Offices[1]
                        .Send(
                            new TouchMessage(
                                now,
                                new(new(own, piece), new(other, 0), default, default, new(50, 0), default, new(50, 0), false, false),
                                true,
                                true
                            )
                        );
            pair.Step();
        }
        Assert.Equal(before, Health(host));
        Assert.False(host.Match.IsOver);
    }

    private static (float, float) Health(Rehearsal play) => (play.Fighter(0)!.Health.Amount, play.Fighter(1)!.Health.Amount);

    private static Script Duel(string weapon, int level, ulong seed)
    {
        var number = Weapon.Find(weapon)!.Number;
        return new()
        {
            Players = [level, level, -1, -1],
            Weapons = [number, number, -1, -1],
            Arena = new Meadow().Number,
            Seed = seed,
            Connection = Connection.Away(0.05f, 0.05f),
        };
    }
}
