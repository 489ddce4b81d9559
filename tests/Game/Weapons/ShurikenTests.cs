using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class ShurikenTests
{
    [Fact]
    public void After_three_throws_it_is_coal_until_the_fire_has_been_and_gone()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var shuriken = (HeldShuriken)Weapon.Find("shuriken")!.GiveTo(owner);
        fight.World.Play(2.1f);
        var seen = "";
        for (var time = 0; time < 5; time++)
        {
            seen += $"{shuriken.AbilityNumber}{Look()}";
            owner.Push(Vector2.UnitX);
            fight.World.Play(0.1f);
            owner.Push(Vector2.Zero);
            fight.World.Play(0.1f);
            seen += $"{Look()} ";
            fight.World.Play(4);
        }
        Assert.Equal("0ss 0ss 0sc 1fc 0ss ", seen);

        // Star, coal or fire.
        char Look() =>
            !shuriken.Star.Enabled ? 'f'
            : shuriken.Star.Tint == Color.White ? 's'
            : 'c';
    }
}
