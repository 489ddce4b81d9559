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
}
