using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class UmbrellaTests
{
    /// <summary>Of the owner's own team, of an enemy's, and what nobody owns.</summary>
    [Theory]
    [InlineData(Layer.Ability0, false)]
    [InlineData(19, true)]
    [InlineData(Layer.Loose, true)]
    public void Its_water_washes_away_whatever_flies_but_its_own_sides(int layer, bool washes)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var umbrella = Weapon.Find("umbrella")!.GiveTo(owner.Fighter);
        umbrella.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.6f);
        var thing = fight.World.Spawn(
            new SceneObject("Thing", layer, owner.Chest.Position + new Vector2(8, 0))
            {
                new Body { Gravity = 0 },
                new Box(0.6f, 3),
            }
        );
        fight.World.Play(0.3f);
        Assert.Equal(washes, thing.Need<Body>().Velocity.X > 1);
    }

    /// <summary>Arm and umbrella turn there around the same side: else they would hold each other back for a second.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(210)]
    public void Its_water_soon_flows_where_it_is_aimed_wherever_the_arm_was(float degrees)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var umbrella = Weapon.Find("umbrella")!.GiveTo(owner);
        fight.World.Play(2);
        owner.Push(Vector2.UnitX.Turned(degrees));
        fight.World.Play(0.6f);
        owner.Push(Vector2.UnitX);
        fight.World.Play(0.2f);
        owner.Push(Vector2.Zero);
        umbrella.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.5f);
        Assert.True(umbrella.Object.Up.X > 0.9f);
    }
}
