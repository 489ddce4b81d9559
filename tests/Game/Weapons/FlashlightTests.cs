using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class FlashlightTests
{
    [Theory]
    [InlineData(1, true)]
    [InlineData(5, true)]
    [InlineData(60, false)]
    public void Its_beam_pushes_things_that_are_not_too_heavy(float mass, bool goes)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var crate = fight.World.Spawn(
            new SceneObject("Crate", Layer.Loose, new(6, 2))
            {
                new Body { Mass = mass },
                new Box(2, 4),
            }
        );
        var light = Weapon.Find("flashlight")!.GiveTo(owner.Fighter);
        fight.World.Play(0.5f);
        owner.Fighter.Aim = Vector2.UnitX;
        light.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(1.5f);
        Assert.Equal(goes, crate.Position.X > 8);
    }
}
