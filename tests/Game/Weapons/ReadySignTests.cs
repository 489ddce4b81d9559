using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class ReadySignTests
{
    [Theory]
    [InlineData("arm-cannon")]
    [InlineData("bow")]
    [InlineData("crossbow")]
    public void A_weapon_shows_that_its_trick_rests_however_often_it_shoots_meanwhile(string name)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var weapon = Weapon.Find(name)!.GiveTo(owner.Fighter);
        fight.World.Play(2.2f);
        fight.Fire(owner, Vector2.UnitX);
        owner.Fighter.Push(Vector2.UnitX);
        fight.World.Play(2.5f);
        Assert.True(weapon.CoolsDown);
        Assert.Equal(weapon.CooldownTint, weapon.ReadySprite!.Tint);
    }
}
