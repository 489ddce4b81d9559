using Brivo.Fighter;
using Brivo.Tests.Game.Fighter;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class BoomerangTests : IDisposable
{
    private readonly Fight fight = new(0, 1, 2);
    private readonly CharHP thrower;
    private readonly BoomerangCont boomerang;

    public BoomerangTests()
    {
        thrower = fight.Fighters[2];
        boomerang = (BoomerangCont)Weapon.Find("boomerang")!.GiveTo(thrower.Fighter);
        fight.World.Play(2.2f);
    }

    private CollisionWeapon Blow => boomerang.colWeap[0];

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(-1, 0, 1.5f)]
    [InlineData(0, 1, 1.5f)]
    [InlineData(0.6f, -0.8f, 1.5f)]
    public void It_flies_away_and_returns_to_the_hand_which_can_throw_it_again_at_once(float x, float y, float most)
    {
        var before = (Blow.DAMAGE, Blow.chocpowerWeapon);
        fight.Fire(thrower, new Vector2(x, y));
        fight.World.Play(0.3f);
        Assert.True(boomerang.Distance > 25);
        Assert.NotEqual(before, (Blow.DAMAGE, Blow.chocpowerWeapon));
        fight.World.Play(most);
        Assert.True(boomerang.Distance < 2);
        Assert.True(boomerang.Ready);
        Assert.Equal(before, (Blow.DAMAGE, Blow.chocpowerWeapon));
    }

    [Fact]
    public void The_attack_button_throws_it()
    {
        thrower.Fighter.HasButtons = true;
        thrower.Fighter.Nudge(PlayerDirection.OnGuard(-1));
        thrower.Fighter.Press(FighterButton.Attack);
        fight.World.Play(0.3f);
        Assert.True(boomerang.Distance > 25);
    }

    [Fact]
    public void A_hit_sends_it_back_through_everybody()
    {
        var victim = fight.Fighters[1];
        fight.Fire(thrower, new Vector2(-1, 0.1f));
        for (var step = 0; step < 50 && victim.Hp == 1; step++)
            fight.World.Frame(0.02f);
        Assert.Equal(Layer.Passing, boomerang.Object.Layer);
        Assert.True(boomerang.Rb!.Velocity.X > 0);
        fight.World.Play(0.4f);
        Assert.Equal(Layer.Weapon(2), boomerang.Object.Layer);
    }

    [Fact]
    public void It_does_not_return_to_the_dead()
    {
        fight.Fire(thrower, new Vector2(-1, 0));
        fight.World.Play(0.3f);
        thrower.ApplyDamage(5);
        fight.World.Play(1.5f);
        Assert.True(boomerang.Distance > 9);
        Assert.False(boomerang.hj!.Enabled);
        Assert.Equal(0, Blow.DAMAGE);
    }

    [Fact]
    public void A_mega_throw_comes_at_the_latest_with_the_tenth_after_the_last()
    {
        var (since, longest, megas) = (0, 0, 0);
        for (var round = 0; round < 60; round++)
        {
            since++;
            if (boomerang.megaAbilityReady)
                (since, megas) = (0, megas + 1);
            longest = Math.Max(longest, since);
            Assert.Equal(boomerang.megaAbilityReady ? 1.5f : 1, boomerang.Object.Scale.X, 0.001f);
            boomerang.Caught();
            fight.World.Frame(0.02f);
        }
        Assert.InRange(longest, 2, 9);
        Assert.InRange(megas, 7, 20);
    }
}
