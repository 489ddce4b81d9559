using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class FanTests
{
    [Fact]
    public void While_they_rest_the_second_fan_tells_which_wind_they_sent()
    {
        using var fight = new Fight(0);
        var fans = Weapon.Find("fan")!.GiveTo(fight.Fighters[0].Fighter);
        var colour = fans.ReadyTint;
        fans.Do(new(DeedKind.Fire, fans.AbilityNumber, Way: Vector2.UnitX, Seed: 1));
        Assert.Equal([Color.White, colour], [fans.ReadySprite!.Tint, fans.Lights[0].Tint]);
    }
}
