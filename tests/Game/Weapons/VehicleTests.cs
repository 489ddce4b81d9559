using Brivo.Arena;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class VehicleTests
{
    /// <summary>All of these bring their owner to a stand first, or throw him straight up.</summary>
    [Theory]
    [InlineData("slingshot", 0)]
    [InlineData("bow", 0)]
    [InlineData("arm-cannon", 1)]
    [InlineData("plasma-guns", 0)]
    [InlineData("fan", 0)]
    [InlineData("spring", 0)]
    public void Whoever_does_a_trick_where_he_stands_on_a_vehicle_is_not_left_behind(string name, int number)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var vehicle = Ground.Block(GroundMaterial.Grass, 300, 0, 80).Moved(new Shuttle { FirstVelocity = new(9, 0), FirstSteps = 1000 });
        fight.World.Spawn(vehicle);
        owner.Object.Carry(new Vector2(300, 0));
        var weapon = Weapon.Find(name)!.GiveTo(owner.Fighter);
        fight.World.Play(2);
        var place = vehicle.ToLocal(owner.Chest.Position).X;
        weapon.Do(new(DeedKind.Fire, number, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(3);
        Assert.Equal(place, vehicle.ToLocal(owner.Chest.Position).X, 2f);
    }
}
