using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class PlasmaGunsTests
{
    [Fact]
    public void Whom_a_volley_at_the_ground_lifts_flies_where_his_stick_points()
    {
        var (left, right) = (Way(-1), Way(1));
        Assert.InRange(right, 8, 25);
        Assert.InRange(left, -25, -8);

        static float Way(int side)
        {
            using var fight = new Fight(0);
            var owner = fight.Fighters[0];
            var guns = Weapon.Find("plasma-guns")!.GiveTo(owner.Fighter);
            fight.World.Play(0.5f);
            guns.Do(new(DeedKind.Fire, 1, Way: -Vector2.UnitY, Seed: 1));
            owner.Fighter.Push(new(side, 0));
            fight.World.Play(1.3f);
            return owner.Chest.Position.X;
        }
    }
}
