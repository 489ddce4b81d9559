using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class LanceTests
{
    [Fact]
    public void A_charge_ends_also_at_whom_the_point_touched_before_it()
    {
        using var fight = new Fight(0, 1);
        var (owner, foe) = (fight.Fighters[0], fight.Fighters[1]);
        var lance = Weapon.Find("lance")!.GiveTo(owner.Fighter);
        owner.Fighter.HoldsFire = true;
        foe.Object.Carry(new Vector2(-4, 0));
        foreach (var part in foe.Parts)
            part.Hold(this, Holds.All);
        owner.Fighter.Push(new(1, 0));
        fight.World.Play(1);
        lance.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.3f);
        Assert.False(lance.IsInAction);
    }
}
