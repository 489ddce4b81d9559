using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class BootsTests
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(-1, 0.5f)]
    public void They_blow_up_where_they_land_however_long_their_owner_flies_and_he_steers_again_before(float x, float y)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var boots = Weapon.Find("boots")!.GiveTo(owner);
        fight.World.Play(2.2f);
        fight.Fire(fight.Fighters[0], new Vector2(x, y));
        var blast = boots.Things.Single(static thing => thing.Name == "Blast");
        foreach (var steers in (bool[])[false, true])
        {
            fight.World.Play(0.48f);
            Assert.Equal((steers, false), (owner.Strides[0].Enabled, blast.Active));
        }
        for (var step = 0; step < 150 && !blast.Active; step++)
            fight.World.Frame(0.02f);
        Assert.True(blast.Active);
        Assert.InRange(blast.Position.Y, -0.5f, 0.5f);
    }

    [Fact]
    public void Whoever_has_won_lands_without_blowing_up()
    {
        using var fight = new Fight(0, 1);
        var boots = Weapon.Find("boots")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.2f);
        fight.Fire(fight.Fighters[0], Vector2.UnitY);
        fight.World.Play(0.3f);
        fight.Fighters[1].FallOut();
        var blast = boots.Things.Single(static thing => thing.Name == "Blast");
        for (var step = 0; step < 150; step++)
        {
            fight.World.Frame(0.02f);
            Assert.False(blast.Active);
        }
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(1, 5.5f)]
    public void They_blow_up_at_once_where_they_are_aimed_at_the_ground_under_them_or_a_ledge_above(float y, float height)
    {
        using var fight = new Fight(0);
        fight.World.Spawn(new SceneObject("Ledge", Layer.Ground, new(0, 6), tag: Tags.Ground) { new Box(8, 1) });
        var boots = Weapon.Find("boots")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.2f);
        fight.Fire(fight.Fighters[0], new Vector2(0, y));
        fight.World.Play(0.3f);
        var blast = boots.Things.Single(static thing => thing.Name == "Blast");
        Assert.True(blast.Active);
        Assert.InRange(blast.Position.Y, height - 0.5f, height + 0.5f);
    }

    [Fact]
    public void Where_the_ground_goes_on_in_another_piece_they_blow_up_as_on_a_single_one()
    {
        using var fight = new Fight(0);
        foreach (var x in (float[])[-7, 13])
            fight.World.Spawn(new SceneObject("Slab", Layer.Ground, new(x, 0), tag: Tags.Ground) { new Box(20, 4) });
        fight.Fighters[0].Object.Carry(new(0, 2));
        var boots = Weapon.Find("boots")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.2f);
        fight.Fire(fight.Fighters[0], new Vector2(0.75f, -0.66f));
        fight.World.Play(0.2f);
        Assert.True(boots.Things.Single(static thing => thing.Name == "Blast").Active);
    }

    /// <summary>And don't blow up under his feet.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(1.5f)]
    public void Aimed_past_an_edge_they_take_their_owner_to_whoever_stands_below(float size)
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        fight.World.Spawn(new SceneObject("Ledge", Layer.Ground, new(-4, 2), tag: Tags.Ground) { new Box(20, 4) });
        owner.Object.LocalScale = new(size);
        owner.Object.Carry(new(4, 4 + FighterTemplate.HipHeight * (size - 1)));
        Weapon.Find("boots")!.GiveTo(owner.Fighter);
        fight.World.Play(2.2f);
        fight.Fire(owner, enemy.Chest.Position - owner.Chest.Position);
        fight.World.Play(1);
        Assert.True(enemy.Amount < 1);
    }
}
