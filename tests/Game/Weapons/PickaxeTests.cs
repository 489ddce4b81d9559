using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class PickaxeTests
{
    [Fact]
    public void A_piston_goes_with_the_ground_out_of_which_it_came()
    {
        using var fight = new Fight(0, 1);
        var lift = fight.World.Spawn(
            new SceneObject("Lift", Layer.Ground, new(4, 0), tag: Tags.Ground)
            {
                new Body { Kind = BodyKind.Kinematic },
                new Box(3, 1) { At = new(0, -0.4f) },
            }
        );
        var pickaxe = Weapon.Find("pickaxe")!.GiveTo(fight.Fighters[0].Fighter);
        var piston = pickaxe.Things.Single(thing => thing.Name == "Piston");
        for (var time = 0; time < 2; time++)
        {
            pickaxe.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
            lift.Need<Body>().Velocity = new(0.5f, 2);
            fight.World.Play(0.4f);
            Assert.Equal(lift.Position.Y + 0.1f, piston.Position.Y, 0.1f);
            Assert.Equal(piston.Position.Y, piston.Find("Ram")!.Position.Y, 0.1f);
        }
    }

    /// <summary>The piston, and the first of the spikes.</summary>
    [Theory]
    [InlineData(0, "Piston", 100)]
    [InlineData(1, "Spike", 100)]
    [InlineData(0, "Piston", 60)]
    public void Before_an_edge_or_a_wall_it_wakes_the_ground_that_is_there(int number, string name, float end)
    {
        using var fight = new Fight(0, 1);
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(65, 0), tag: Tags.Ground) { new Box(10, 20) });
        var owner = fight.Fighters[0];
        owner.Object.Carry(new(end - 1.5f, 0));
        var pickaxe = Weapon.Find("pickaxe")!.GiveTo(owner.Fighter);
        pickaxe.Do(new(DeedKind.Fire, number, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.1f);
        Assert.InRange(pickaxe.Things.Single(thing => thing.Name == name && thing.Active).Position.X, end - 1, end);
    }

    [Fact]
    public void A_rock_that_hits_nobody_falls_past_a_ceiling_and_breaks_on_the_ground()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        fight.World.Spawn(new SceneObject("Ceiling", Layer.Ground, owner.AtFeet + new Vector2(6, 7)) { new Box(4, 1) });
        var pickaxe = Weapon.Find("pickaxe")!.GiveTo(owner);
        pickaxe.Do(new(DeedKind.Fire, 2, Way: Vector2.UnitX, Seed: 1));
        var rock = pickaxe.Things.Single(static thing => thing.Name == "Rock");
        fight.World.Play(1);
        Assert.False(rock.Active);
        Assert.InRange(rock.Position.Y - owner.AtFeet.Y, -0.6f, 1);
    }
}
