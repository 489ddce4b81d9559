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

    [Theory]
    [InlineData("buckler", 1, true)]
    [InlineData("battle-axe", 1, true)]
    [InlineData("spring", 2, true)]
    [InlineData("lasersword", 2, true)]
    [InlineData("guitar", 2, false)]
    public void Some_also_strike_whoever_is_in_their_way_home(string name, int trick, bool strikes)
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var thrown = Weapon.Find(name)!.GiveTo(owner.Fighter);
        fight.World.Play(0.4f);
        enemy.Object.Carry(new(-40, 0));
        thrown.Do(new(DeedKind.Fire, trick, Way: Vector2.UnitX, Seed: 1));
        Vector2 way;
        do
        {
            fight.World.Frame(0.02f);
            way = thrown.Body!.Position - owner.Chest.Position;
        } while (thrown.Away && (way.X < 3 || thrown.Body.Velocity.X > -20));
        enemy.Object.Carry(owner.Chest.Position + way / 2 - enemy.Chest.Position);
        fight.World.Play(1.5f);
        Assert.Equal(strikes, enemy.Amount < 1);
        Assert.False(thrown.Away);
    }
}
