using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class SpringTests
{
    /// <summary>The last stands on something that lies loose.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(2, true)]
    public void Off_the_ground_it_throws_its_owner_up(int number, bool isLoose = false)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        if (isLoose)
            fight.PutOnParcel(owner.Fighter);
        var spring = Weapon.Find("spring")!.GiveTo(owner.Fighter);
        fight.World.Play(2);
        var (stood, highest) = (owner.Chest.Position.Y, 0f);
        spring.Do(new(DeedKind.Fire, number, Way: -Vector2.UnitY, Seed: 1));
        for (var step = 0; step < 100; step++)
        {
            owner.Fighter.Push(new(0, number == 0 ? -0.3f : 0));
            fight.World.Frame(0.02f);
            highest = Math.Max(highest, owner.Chest.Position.Y - stood);
        }
        Assert.InRange(highest, 1.5f, 12);
    }
}
