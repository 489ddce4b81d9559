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
}
