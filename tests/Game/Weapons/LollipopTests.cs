using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class LollipopTests
{
    [Theory]
    [InlineData(2.5f)]
    [InlineData(4)]
    public void Whoever_stands_near_is_caught_also_if_the_candy_was_behind_its_owner(float distance)
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0].Fighter, fight.Fighters[1].Fighter);
        var lollipop = Weapon.Find("lollipop")!.GiveTo(owner);
        owner.Push(-Vector2.UnitX);
        fight.World.Play(0.5f);
        enemy.Object.Carry(new(owner.Chest.Position.X + distance - enemy.Chest.Position.X, 0));
        owner.Push(Vector2.Zero);
        lollipop.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        for (var step = 0; step < 40 && enemy.Enabled; step++)
            fight.World.Frame(0.02f);
        Assert.False(enemy.Enabled);
    }

    [Theory]
    [InlineData(2.5f)]
    [InlineData(3.5f)]
    public void Whoever_it_slams_to_both_sides_does_not_push_his_captor_away(float distance)
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0].Fighter, fight.Fighters[1].Fighter);
        var lollipop = Weapon.Find("lollipop")!.GiveTo(owner);
        enemy.Object.Carry(new(owner.Chest.Position.X + distance - enemy.Chest.Position.X, 0));
        fight.World.Play(1);
        var start = owner.Chest.Position;
        lollipop.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        var (left, right) = (0f, 0f);
        for (var step = 0; step < 100; step++)
        {
            fight.World.Frame(0.02f);
            var aside = enemy.Chest.Position.X - owner.Chest.Position.X;
            (left, right) = (Math.Min(left, aside), Math.Max(right, aside));
            Assert.InRange((owner.Chest.Position - start).Length(), 0, 7);
        }
        Assert.True(left < -3 && right > 3);
    }

    [Fact]
    public void Whoever_catches_somebody_past_the_last_edge_does_not_fly_on_with_him()
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0].Fighter, fight.Fighters[1].Fighter);
        var lollipop = Weapon.Find("lollipop")!.GiveTo(owner);
        owner.Object.Carry(new(97, 0));
        fight.World.Play(0.5f);
        enemy.Object.Carry(owner.Chest.Position + new Vector2(8, 0) - enemy.Chest.Position);
        lollipop.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(1.2f);
        Assert.False(enemy.Enabled);
        Assert.InRange(owner.Chest.Position.X, 97, 112);
    }

    [Fact]
    public void Gum_swells_on_it_from_the_touch_of_a_weapon_until_it_is_spat()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var lollipop = Weapon.Find("lollipop")!.GiveTo(owner);
        fight.World.Play(0.5f);
        var blade = new SceneObject("Blade", Layer.Weapon(1), owner.Chest.Position + new Vector2(3, 0), tag: Tags.WeaponPart);
        fight.World.Spawn(blade).Add(new Box(0.5f, 4));
        lollipop.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.3f);
        var (chewed, gum) = (lollipop.Object.Find("Chewed")!, lollipop.Things.Single(thing => thing.Name == "Shot"));
        Assert.Equal((true, false), (chewed.Active, gum.Active));
        var size = chewed.LocalScale.X;
        fight.World.Play(0.3f);
        Assert.InRange(chewed.LocalScale.X, size + 0.2f, 1);
        fight.World.Play(0.3f);
        Assert.Equal((false, true), (chewed.Active, gum.Active));
    }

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
