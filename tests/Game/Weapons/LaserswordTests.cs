using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class LaserswordTests
{
    [Fact]
    public void Parried_in_flight_it_stays_in_sight_and_comes_home()
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var blade = Weapon.Find("lasersword")!.GiveTo(owner.Fighter);
        Weapon.Find("sword")!.GiveTo(enemy.Fighter);
        enemy.Fighter.Push(new(-0.5f, 0.1f));
        fight.World.Play(0.3f);
        enemy.Object.Carry(new(owner.Chest.Position.X + 8 - enemy.Chest.Position.X, 0));
        blade.Do(new(DeedKind.Fire, 2, Way: Vector2.UnitX, Seed: 1));
        var farthest = 0f;
        for (var step = 0; step < 60; step++)
        {
            fight.World.Frame(0.02f);
            farthest = Math.Max(farthest, Vector2.Distance(blade.Body!.Position, owner.Chest.Position));
        }
        Assert.InRange(farthest, 4, 20);
        Assert.False(blade.Away);
    }
}
