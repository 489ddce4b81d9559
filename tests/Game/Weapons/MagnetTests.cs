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
}
