using Brivo.Fighters;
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

    /// <summary>With someone in the way it first has to come round through him, and wash him away.</summary>
    [Theory]
    [InlineData(1.7f)]
    [InlineData(12)]
    public void While_its_water_flows_it_still_strikes_whoever_comes_close(float distance)
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0].Fighter, fight.Fighters[1]);
        var umbrella = Weapon.Find("umbrella")!.GiveTo(owner);
        fight.World.Play(2);
        Stand(distance);
        umbrella.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.8f);
        Assert.InRange(enemy.Chest.Position.X - owner.Chest.Position.X, 3, 30);
        Assert.Equal(1, enemy.Amount);
        Stand(3.5f);
        fight.World.Play(0.3f);
        Assert.InRange(enemy.Amount, 0, 0.95f);

        void Stand(float ahead) => Teleport.Move(enemy.Fighter, owner.Belly.Position + new Vector2(ahead, 0));
    }

    /// <summary>Whoever lets his energy shield go has aimed down.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(0, -1)]
    public void Whoever_stands_has_the_open_canopy_before_him_and_whoever_leaps_has_it_above(float x, float y)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var umbrella = Weapon.Find("umbrella")!.GiveTo(owner);
        fight.World.Play(2);
        umbrella.Do(new(DeedKind.Fire, 2, Way: new(x, y), Seed: 1));
        fight.World.Play(0.8f);
        Assert.True(umbrella.Object.Up.X > 0.9f);
        // Nobody holds a stick quite level.
        owner.Push(new(1, 0.1f));
        fight.World.Play(0.4f);
        Assert.True(umbrella.Object.Up.X > 0.9f);
        // Somebody who thinks better of a jump.
        owner.Push(new(0.1f, 0.99f));
        fight.World.Play(0.3f);
        owner.Push(Vector2.Zero);
        fight.World.Play(0.3f);
        Assert.True(umbrella.Object.Up.X > 0.5f);
        owner.Push(Vector2.UnitY);
        fight.World.Play(0.5f);
        Assert.True(umbrella.Object.Up.Y > 0.9f);
    }

    /// <summary>Down there it would stay for a while.</summary>
    [Fact]
    public void Whoever_turns_round_takes_the_open_canopy_over_his_head_and_not_through_the_ground()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var umbrella = Weapon.Find("umbrella")!.GiveTo(owner);
        fight.World.Play(2);
        umbrella.Do(new(DeedKind.Fire, 2, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.6f);
        foreach (var side in (int[])[-1, 1, -1])
        {
            owner.Push(new(side, 0));
            for (var step = 0; step < 25; step++)
            {
                fight.World.Play(0.02f);
                Assert.InRange(umbrella.Object.Up.Y, -0.15f, 1);
            }
            Assert.True(umbrella.Object.Up.X * side > 0.9f);
        }
    }

    /// <summary>It comes round from below, and would take him up over whoever he aims at.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    [InlineData(270)]
    public void Its_water_lifts_only_whoever_aims_at_the_ground(float degrees)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var umbrella = Weapon.Find("umbrella")!.GiveTo(owner.Fighter);
        fight.World.Play(2);
        var stood = owner.Chest.Position.Y;
        Assert.InRange(Rise(Vector2.UnitX), 0, 0.6f);
        Assert.InRange(Rise(-Vector2.UnitY), 2, 12);

        float Rise(Vector2 aim)
        {
            var highest = 0f;
            owner.Fighter.Push(Vector2.UnitX.Turned(degrees));
            fight.World.Play(0.04f);
            owner.Fighter.Push(Vector2.Zero);
            umbrella.Do(new(DeedKind.Fire, 0, Way: aim, Seed: 1));
            for (var step = 0; step < 80; step++)
            {
                fight.World.Frame(0.02f);
                highest = Math.Max(highest, owner.Chest.Position.Y - stood);
            }
            return highest;
        }
    }
}
