using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class BoomerangTests : IDisposable
{
    private readonly Fight fight = new(0, 1, 2);
    private readonly Health thrower;
    private readonly HeldBoomerang boomerang;

    public BoomerangTests()
    {
        thrower = fight.Fighters[2];
        boomerang = (HeldBoomerang)Weapon.Find("boomerang")!.GiveTo(thrower.Fighter);
        fight.World.Play(2.2f);
    }

    private WeaponDamage Blow => boomerang.HurtingPieces[0];

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(-1, 0, 1.5f)]
    [InlineData(0, 1, 1.5f)]
    [InlineData(0.6f, -0.8f, 1.5f)]
    public void It_flies_away_and_returns_to_the_hand_which_can_throw_it_again_at_once(float x, float y, float most)
    {
        var before = (Blow.Damage, Blow.WeaponPush);
        fight.Fire(thrower, new Vector2(x, y));
        fight.World.Play(0.3f);
        Assert.True(boomerang.SquaredDistance > 25);
        Assert.NotEqual(before, (Blow.Damage, Blow.WeaponPush));
        fight.World.Play(most);
        Assert.True(boomerang.SquaredDistance < 2);
        Assert.True(boomerang.Ready);
        Assert.Equal(before, (Blow.Damage, Blow.WeaponPush));
    }

    [Fact]
    public void Letting_go_throws_it_also_for_who_has_an_attack_button()
    {
        thrower.Fighter.HasButtons = true;
        thrower.Fighter.Push(-Vector2.UnitX);
        fight.World.Frame(0.02f);
        thrower.Fighter.Push(Vector2.Zero);
        fight.World.Play(0.3f);
        Assert.True(boomerang.SquaredDistance > 25);
    }

    [Fact]
    public void A_hit_sends_it_back_through_everybody()
    {
        var victim = fight.Fighters[1];
        fight.Fire(thrower, new Vector2(-1, 0.1f));
        for (var step = 0; step < 50 && victim.Amount == 1; step++)
            fight.World.Frame(0.02f);
        Assert.Equal(Layer.Passing, boomerang.Object.Layer);
        Assert.True(boomerang.Body!.Velocity.X > 0);
        fight.World.Play(0.4f);
        Assert.Equal(Layer.Weapon(2), boomerang.Object.Layer);
    }

    [Fact]
    public void Who_stands_near_is_hit_no_more_often_than_others()
    {
        var victim = fight.Fighters[1];
        thrower.Fighter.Object.Carry(new(victim.Chest.Position.X + 2.5f - thrower.Chest.Position.X, 0));
        fight.Fire(thrower, new Vector2(-1, 0));
        fight.World.Play(0.36f);
        Assert.True(victim.Amount < 1);
        Assert.False(boomerang.Ready);
        fight.World.Play(0.4f);
        Assert.True(boomerang.Ready);
    }

    [Fact]
    public void It_does_not_return_to_the_dead()
    {
        fight.Fire(thrower, new Vector2(-1, 0));
        fight.World.Play(0.3f);
        thrower.Lose(5);
        fight.World.Play(1.5f);
        Assert.True(boomerang.SquaredDistance > 9);
        Assert.False(boomerang.GripJoint!.Enabled);
        Assert.Equal(0, Blow.Damage);
    }

    [Fact]
    public void A_mega_throw_comes_at_the_latest_with_the_tenth_after_the_last()
    {
        var (since, longest, megas) = (0, 0, 0);
        for (var round = 0; round < 60; round++)
        {
            since++;
            if (boomerang.IsMega)
                (since, megas) = (0, megas + 1);
            longest = Math.Max(longest, since);
            Assert.Equal(boomerang.IsMega ? 1.5f : 1, boomerang.Object.Scale.X, 0.001f);
            boomerang.Catch();
            fight.World.Frame(0.02f);
        }
        Assert.InRange(longest, 2, 9);
        Assert.InRange(megas, 7, 20);
    }
}
