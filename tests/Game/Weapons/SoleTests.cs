using Brivo.Arena;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class SoleTests
{
    [Theory]
    [InlineData("boots")]
    [InlineData("wheels")]
    public void What_feet_wear_is_no_shelter_from_what_hurts(string weapon)
    {
        using var fight = new Fight(0, 1);
        var wearer = fight.Fighters[0];
        Weapon.Find(weapon)!.GiveTo(wearer.Fighter);
        fight.World.Spawn(
            new SceneObject("Drain", Layer.Lava, new(-30, 0))
            {
                new Box(12, 1),
                new KillZone { Harm = 0.2f },
            }
        );
        fight.World.Play(0.5f);
        wearer.Object.Carry(new Vector2(-30, 4.2f) - wearer.Chest.Position);
        fight.World.Play(1.5f);
        Assert.Equal(0.8f, wearer.Amount, 0.01f);
    }
}
