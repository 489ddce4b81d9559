using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>Tricks of somebody who stands on a ride.Vehicle.</summary>
public sealed class VehicleTests : IDisposable
{
    private readonly Ride ride = new();

    private Fighter Owner => ride.Rider;

    public void Dispose() => ride.Dispose();

    /// <summary>All of these bring him to a stand first, or take him straight up.</summary>
    [Theory]
    [InlineData("slingshot", 0)]
    [InlineData("bow", 0)]
    [InlineData("arm-cannon", 1)]
    [InlineData("plasma-guns", 0)]
    [InlineData("fan", 0)]
    [InlineData("spring", 0)]
    [InlineData("shovel", 0)]
    [InlineData("wheels", 0)]
    public void Whoever_does_a_trick_where_he_stands_is_not_left_behind(string name, int number)
    {
        Fire(name, number, name is "shovel" or "wheels" ? Vector2.UnitY : Vector2.UnitX);
        var place = ride.Place(Owner.Chest.Object);
        ride.World.Play(3);
        Assert.Equal(place, ride.Place(Owner.Chest.Object), 3f);
    }

    [Theory]
    [InlineData("arm-cannon", 1)]
    [InlineData("plasma-guns", 0)]
    [InlineData("fan", 0)]
    public void Whoever_stands_still_for_a_shot_goes_down_with_a_lift(string name, int number)
    {
        ride.Vehicle.Need<Shuttle>().FirstVelocity = new(0, -4);
        Fire(name, number, Vector2.UnitX);
        for (var i = 0; i < 100; i++)
        {
            ride.World.Frame(0.02f);
            Assert.InRange(ride.Vehicle.ToLocal(Owner.Chest.Position).Y, 0, 4.5f);
        }
    }

    [Theory]
    [InlineData("ice-cream", "Mountain")]
    [InlineData("portal-gun", "Portal")]
    [InlineData("pickaxe", "Piston")]
    [InlineData("paintbrush", "Ink floor")]
    [InlineData("scepter", "Wall", 2, 2)]
    public void What_is_put_there_rides_on(string name, string thing, int number = 0, float up = -0.6f)
    {
        var weapon = Fire(name, number, Vector2.Normalize(new(0.8f, up)));
        ride.World.Play(1);
        var standing = Assert.Single(weapon.Things, one => one.Active && one.Name == thing);
        var place = ride.Place(standing);
        ride.World.Play(1);
        Assert.Equal(place, ride.Place(standing), 0.5f);
    }

    [Fact]
    public void Whoever_has_fallen_off_is_caught_where_he_calls_a_wall()
    {
        var weapon = Weapon.Find("scepter")!.GiveTo(Owner);
        ride.World.Play(2);
        Owner.Object.Carry(new(60, 0));
        weapon.Do(new(DeedKind.Fire, 2, Way: -Vector2.UnitY, Seed: 1));
        var wall = Assert.Single(weapon.Things, static one => one.Active && one.Name == "Wall");
        var place = wall.Position;
        ride.World.Play(1);
        Assert.Equal(place, wall.Position);
    }

    [Fact]
    public void A_wall_that_is_called_from_a_cogwheel_does_not_turn_with_it()
    {
        ride.Vehicle.Need<Shuttle>().Enabled = false;
        var wall = Assert.Single(
            Fire("scepter", 2, Vector2.Normalize(new(0.8f, 0.6f))).Things,
            static one => one.Active && one.Name == "Wall"
        );
        var place = wall.Position;
        for (var step = 0; step < 20; step++)
        {
            ride.Vehicle.Rotation += 1;
            ride.World.Frame(0.02f);
        }
        Assert.InRange(Vector2.Distance(place, wall.Position), 0, 0.2f);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void What_has_sunk_with_its_ground_is_back_in_its_old_place_only_where_that_makes_sense(bool comesBack)
    {
        var thing = ride.World.Spawn(new SceneObject("Thing", at: new(300, 0)) { new GoesWithGround { ComesBack = comesBack } });
        for (var step = 0; step < 20; step++)
        {
            ride.Vehicle.Position -= new Vector2(0, 0.5f);
            ride.World.Play(0.02f);
        }
        ride.Vehicle.Position += new Vector2(0, 40);
        ride.World.Play(0.04f);
        Assert.Equal(comesBack ? 0 : -10, thing.Position.Y, 0.6f);
    }

    private HeldWeapon Fire(string name, int number, Vector2 aim)
    {
        var weapon = Weapon.Find(name)!.GiveTo(Owner);
        ride.World.Play(2);
        weapon.Do(new(DeedKind.Fire, number, Way: aim, Seed: 1));
        return weapon;
    }
}
