using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class IronHandTests
{
    /// <summary>Also at whoever stands so near that he would hold it down again.</summary>
    [Theory, InlineData(4), InlineData(2.4f)]
    public void In_the_hand_of_a_dwarf_it_breathes_at_whoever_stands_before_him_and_not_into_the_ground(float distance)
    {
        using var fight = new Fight(0, 1);
        foreach (var fighter in fight.Fighters)
            fighter.Object.LocalScale = new(2 / 3f);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var fist = Weapon.Find("iron-hand")!.GiveTo(owner.Fighter);
        enemy.Object.Carry(new(owner.Chest.Position.X + distance - enemy.Chest.Position.X, 0));
        fight.World.Play(1);
        owner.Fighter.Push(Vector2.UnitX);
        fight.World.Play(0.2f);
        owner.Fighter.Push(Vector2.Zero);
        fist.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 7));
        fight.World.Play(0.8f);
        Assert.True(fist.IsInAction);
        Assert.InRange(fist.Object.Up.X, 0.9f, 1);
    }

    [Fact]
    public void Where_nobody_holds_it_down_it_comes_round_as_a_fist_and_nobody_slips_through_it()
    {
        using var fight = new Fight(0, 1);
        var owner = fight.Fighters[0].Fighter;
        var fist = Weapon.Find("iron-hand")!.GiveTo(owner);
        fight.World.Play(1);
        owner.Push(-Vector2.UnitX);
        fight.World.Play(0.4f);
        owner.Push(Vector2.Zero);
        Assert.InRange(fist.Object.Up.X, -1, -0.3f);
        fist.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 7));
        while (fist.Object.Up.X < 0.9f)
        {
            Assert.True(fist.IsInAction);
            Assert.Equal(Layer.Weapon(0), fist.Object.Layer);
            fight.World.Play(0.02f);
        }
    }
}
