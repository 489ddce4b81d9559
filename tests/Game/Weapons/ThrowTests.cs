using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>Weapons that leave the hand.</summary>
public class ThrowTests
{
    /// <summary>As far as the fastest of them gets where nothing is in its way.</summary>
    private const float InSight = 32;

    [Theory]
    [InlineData("battle-axe", 1)]
    [InlineData("buckler", 1)]
    [InlineData("lasersword", 2)]
    public void Parried_in_flight_it_stays_in_sight_and_comes_home(string name, int trick)
    {
        for (var apart = 5f; apart < 11; apart += 1.5f)
        {
            using var fight = new Fight(0, 1);
            var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
            var thrown = Weapon.Find(name)!.GiveTo(owner.Fighter);
            Weapon.Find("staff")!.GiveTo(enemy.Fighter);
            enemy.Fighter.Push(new(-0.6f, 0.2f));
            fight.World.Play(0.4f);
            enemy.Object.Carry(new(owner.Chest.Position.X + apart - enemy.Chest.Position.X, 0));
            thrown.Do(new(DeedKind.Fire, trick, Way: Vector2.UnitX, Seed: 1));
            var farthest = 0f;
            for (var step = 0; step < 120; step++)
            {
                fight.World.Frame(0.02f);
                farthest = Math.Max(farthest, Vector2.Distance(thrown.Body!.Position, owner.Chest.Position));
            }
            Assert.InRange(farthest, 1, InSight);
            Assert.False(thrown.Away);
        }
    }

    [Fact]
    public void A_shield_thrown_over_an_enemy_strikes_him_on_its_way_home()
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var shield = Weapon.Find("buckler")!.GiveTo(owner.Fighter);
        fight.World.Play(0.4f);
        enemy.Object.Carry(new(5 - enemy.Chest.Position.X, 0));
        shield.Do(new(DeedKind.Fire, 1, Way: new(0.8f, 0.6f), Seed: 1));
        fight.World.Play(1);
        Assert.Equal(1, enemy.Amount);
        fight.World.Play(1.2f);
        Assert.InRange(enemy.Amount, 0.5f, 0.99f);
        Assert.False(shield.Away);
    }
}
