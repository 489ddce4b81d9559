using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class SaberTests
{
    [Fact]
    public void Every_firing_joins_the_sabers_or_gives_one_back_to_the_second_hand()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var saber = (HeldSabers)Weapon.Find("saber")!.GiveTo(owner);
        var second = saber.SecondGripJoint!.Object;
        for (var firing = 1; firing <= 6; firing++)
        {
            saber.Do(new(DeedKind.Fire, firing % saber.PowerCount, Way: new(firing % 2 == 0 ? 1 : -1, 0.2f), Seed: 7));
            fight.World.Play(1.2f);
            var joined = firing % 2 == 1;
            Assert.Equal((joined, joined, !joined), (saber.IsJoined, saber.OtherEnd.Active, second.Active));
            if (!joined)
                Assert.InRange(Vector2.Distance(second.Position, owner.Hands[1].Object.ToWorld(HeldWeapon.Palm)), 0, 0.5f);
        }
    }
}
