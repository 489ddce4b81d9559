using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class WheelsTests
{
    [Fact]
    public void He_is_a_motorcycle_until_he_fires_again()
    {
        using var fight = new Fight(0, 1);
        var (rider, away) = (fight.Fighters[0].Fighter, new Vector2(-1, 0));
        var wheels = (HeldWheels)Weapon.Find("wheels")!.GiveTo(rider);
        fight.World.Play(2);
        var height = rider.Head.Position.Y;

        Fire();
        fight.World.Play(4);
        Assert.Same(rider.Hands[0], wheels.SecondGripJoint!.Other);
        Assert.InRange(rider.Head.Position.Y, 0, height - 0.7f);

        Fire();
        fight.World.Play(2);
        Assert.Same(rider.Feet[1], wheels.SecondGripJoint.Other);
        Assert.All(rider.Balance, part => Assert.True(part.Enabled));
        Assert.InRange(rider.Head.Position.Y, height - 0.5f, height + 0.5f);

        void Fire() => wheels.Do(new(DeedKind.Fire, 0, Way: away = -away, Seed: 1));
    }

    /// <summary>Whoever lets go after a jump aims straight up.</summary>
    [Fact]
    public void The_boost_also_takes_him_up()
    {
        using var fight = new Fight(0);
        var rider = fight.Fighters[0].Fighter;
        var wheels = Weapon.Find("wheels")!.GiveTo(rider);
        fight.World.Play(2);
        var from = rider.Chest.Position.Y;
        wheels.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitY, Seed: 1));
        fight.World.Play(0.6f);
        Assert.InRange(rider.Chest.Position.Y - from, 3, 12);
    }

    /// <summary>A boost takes five seconds to gather again.</summary>
    [Fact]
    public void A_second_boost_has_to_wait()
    {
        using var fight = new Fight(0);
        var rider = fight.Fighters[0].Fighter;
        var wheels = (HeldWheels)Weapon.Find("wheels")!.GiveTo(rider);
        fight.World.Play(2);
        var first = Fire();
        fight.World.Play(2);
        var second = Fire();
        fight.World.Play(5);
        var third = Fire();
        Assert.InRange(second, 0, first / 2);
        Assert.InRange(third, first * 0.9f, first * 1.1f);

        float Fire()
        {
            wheels.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
            var from = rider.Chest.Position.X;
            fight.World.Play(0.3f);
            return rider.Chest.Position.X - from;
        }
    }
}
