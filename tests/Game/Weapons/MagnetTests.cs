using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class MagnetTests
{
    private const int Poles = 2;

    [Fact]
    public void Its_poles_turn_also_when_a_weapon_touches_it()
    {
        using var fight = new Fight(0);
        var magnet = Weapon.Find("magnet")!.GiveTo(fight.Fighters[0].Fighter);
        magnet.Do(new(DeedKind.Fire, Poles, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.4f);
        var repels = magnet.Object.Find("Repel")!;
        Assert.False(repels.Active);
        var blade = new SceneObject("Blade", Layer.Weapon(1), magnet.Object.ToWorld(new(0, 3)), tag: Tags.WeaponPart);
        fight.World.Spawn(blade).Add(new Box(1, 1));
        fight.World.Play(0.3f);
        Assert.True(repels.Active);
    }

    [Fact]
    public void Its_poles_turn_to_whoever_stands_close_though_it_hung_down_against_him()
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0].Fighter, fight.Fighters[1].Fighter);
        var magnet = Weapon.Find("magnet")!.GiveTo(owner);
        enemy.Object.Carry(new(owner.Chest.Position.X + 2.5f - enemy.Chest.Position.X, 0));
        fight.World.Play(2);
        magnet.Do(new(DeedKind.Fire, Poles, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.2f);
        Assert.InRange(magnet.Object.Up.X, 0.9f, 1);
    }
}
