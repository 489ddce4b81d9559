using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class LollipopTests
{
    [Fact]
    public void Whoever_is_held_by_one_grabs_nobody_with_his_own()
    {
        using var fight = new Fight(0, 1);
        var (first, second) = (fight.Fighters[0].Fighter, fight.Fighters[1].Fighter);
        HeldWeapon[] lollipops = [Weapon.Find("lollipop")!.GiveTo(first), Weapon.Find("lollipop")!.GiveTo(second)];
        Fire(0, Vector2.UnitX);
        for (var step = 0; step < 40 && second.Enabled; step++)
            fight.World.Frame(0.02f);
        Assert.False(second.Enabled);
        Fire(1, -Vector2.UnitX);
        for (var step = 0; step < 60; step++)
        {
            fight.World.Frame(0.02f);
            Assert.True(first.Enabled);
        }

        void Fire(int slot, Vector2 aim) => lollipops[slot].Do(new(DeedKind.Fire, 0, Way: aim, Seed: 1));
    }
}
