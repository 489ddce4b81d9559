using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class DaggerTests
{
    [Fact]
    public void The_first_dart_stops_at_an_enemy_and_the_second_goes_through_him_and_ends_at_a_run()
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var dagger = Weapon.Find("dagger")!.GiveTo(owner.Fighter);
        fight.World.Play(2.5f);
        fight.Fire(owner, Vector2.UnitX);
        fight.World.Play(0.45f);
        Assert.True(owner.Chest.Position.X < enemy.Chest.Position.X);
        fight.World.Play(1);
        var start = owner.Chest.Position.X;
        fight.Fire(owner, Vector2.UnitX);
        Assert.Equal(1, dagger.AbilityNumber);
        fight.World.Play(0.45f);
        Assert.True(owner.Chest.Position.X > enemy.Chest.Position.X);
        Assert.InRange(owner.Chest.Position.X - start, 6, 18);
        Assert.InRange(owner.Chest.Velocity.Length(), 0, 9);
        Assert.Equal(Layer.Body(0), owner.Chest.Object.Layer);
    }
}
