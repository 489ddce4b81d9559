using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class ShellsTests
{
    [Fact]
    public void A_nautilus_comes_round_to_where_the_stick_points()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var shells = Weapon.Find("shells")!.GiveTo(owner);
        shells.Do(new(DeedKind.Fire, 0, Way: new(0.8f, 0.6f), Seed: 1));
        var nautilus = shells.Things.Single(thing => thing.Active);
        fight.World.Play(0.2f);
        Assert.True(nautilus.Need<Body>().Velocity.X > 5);
        owner.Aim = new(-0.8f, 0.6f);
        fight.World.Play(1);
        Assert.True(nautilus.Need<Body>().Velocity.X < -5);
        Assert.True(nautilus.Right.X < 0);
        Assert.Equal(-1, nautilus.Find("Picture")!.LocalScale.Y);
    }
}
