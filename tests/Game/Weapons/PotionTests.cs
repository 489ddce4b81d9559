using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class PotionTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_giant_lifts_the_flask_to_his_mouth_and_punches_with_it_also_while_his_stick_rests(int side)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var potion = Weapon.Find("potion")!.GiveTo(owner.Fighter);
        fight.World.Play(0.5f);
        potion.Do(new(DeedKind.Fire, 0, Way: new(side, 0), Seed: 1));
        fight.World.Play(0.3f);
        Assert.True(potion.Body!.Centre.Y > owner.Fighter.Head.Position.Y);
        fight.World.Play(1);
        for (var time = 0; time < 5; time++)
        {
            fight.World.Play(0.4f);
            Assert.InRange(side * (potion.Body.Centre.X - owner.Chest.Position.X), 1, 9);
        }
    }

    [Fact]
    public void A_giant_strikes_whoever_stands_before_him_and_not_over_his_head()
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0].Fighter, fight.Fighters[1]);
        var potion = Weapon.Find("potion")!.GiveTo(owner);
        fight.World.Play(0.5f);
        potion.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        for (var time = 0; time < 48; time++)
        {
            owner.Push(new(MathF.Sign(enemy.Chest.Position.X - owner.Chest.Position.X), 0));
            fight.World.Play(0.1f);
        }
        Assert.InRange(enemy.Amount, 0, 0.8f);
    }

    [Fact]
    public void Each_punch_takes_a_giant_off_his_feet_and_his_flask_is_empty_until_the_next_potion_is_ready()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var potion = Weapon.Find("potion")!.GiveTo(owner);
        fight.World.Play(2.1f);
        potion.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        Assert.Equal((true, true), Now());
        fight.World.Play(0.2f);
        Assert.Equal((false, true), Now());
        fight.World.Play(0.26f);
        Assert.Equal((true, true), Now());
        fight.World.Play(4.6f);
        Assert.Equal((true, false), Now());
        fight.World.Play(4);
        Assert.Equal((true, true), Now());

        (bool Stands, bool IsFull) Now() => (owner.Footings[0].Enabled && owner.Balance[0].Enabled, potion.ReadySprite!.Enabled);
    }

    [Fact]
    public void Where_a_flask_has_burst_nobody_is_hurt_once_its_cloud_is_gone()
    {
        using var fight = new Fight(0, 1);
        var late = fight.Fighters[1];
        var flask = Weapon.Find("potion")!.GiveTo(fight.Fighters[0].Fighter).Things.First(static thing => thing.Name == "Flask");
        flask.Restart(new(-8, 1));
        fight.World.Play(2.5f);
        Teleport.Move(late.Fighter, flask.Position + new Vector2(0, FighterTemplate.HipHeight));
        fight.World.Play(1);
        Assert.Equal(1, late.Amount);
    }
}
