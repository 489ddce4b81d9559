using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Arena;

public sealed class SpringyTests : IDisposable
{
    private readonly Fight fight = new(0);

    private Health Owner => fight.Fighters[0];

    public void Dispose() => fight.Dispose();

    [Fact]
    public void It_throws_up_whoever_touches_it_but_nobody_whose_weapon_lands_on_it_from_afar()
    {
        var cap = new SceneObject("Cap");
        fight.World.Spawn(
            new SceneObject("Mushroom", Layer.Ground, new(9, 3), tag: Tags.Ground)
            {
                new Box(2, 6),
                new Springy { Cap = cap },
                cap,
            }
        );
        Weapon.Find("buckler")!.GiveTo(Owner.Fighter).Do(new(DeedKind.Fire, 1, Way: Vector2.UnitX, Seed: 1));
        Assert.True(Owner.Chest.HighestIn(1) < FighterTemplate.HipHeight + 2);
        Owner.Object.Carry(new Vector2(9, 9) - Owner.Chest.Position);
        Assert.True(Owner.Chest.HighestIn(2) > 11);
    }
}
