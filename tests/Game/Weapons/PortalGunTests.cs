using Brivo.Fighters;
using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class PortalGunTests : IDisposable
{
    private readonly Fight fight = new(0, 1);
    private readonly SceneObject[] portals;

    public PortalGunTests()
    {
        fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });
        portals = [.. Weapon.Find("portal-gun")!.GiveTo(Owner.Fighter).Things.Where(thing => thing.Get<Portal>() != null)];
        Weapon.Find("sword")!.GiveTo(Enemy.Fighter);
    }

    private Health Owner => fight.Fighters[0];

    private Health Enemy => fight.Fighters[1];

    public void Dispose() => fight.Dispose();

    [Fact]
    public void On_a_trunk_that_goes_down_it_goes_along_and_is_back_when_that_comes_anew_from_above()
    {
        var trunk = fight.World.Spawn(new SceneObject("Trunk", Layer.Ground, new(-40, 10), tag: Tags.Ground) { new Box(6, 1) });
        var place = new Vector2(-40, 10.5f + PortalGun.HalfSize.Y);
        portals[0].Restart(place);
        for (var step = 0; step < 50; step++)
        {
            trunk.Position -= new Vector2(0, 0.1f);
            fight.World.Play(0.02f);
        }
        Assert.Equal(place.Y - 5, portals[0].Position.Y, 0.2f);
        trunk.Position += new Vector2(0, 30);
        fight.World.Play(0.04f);
        Assert.Equal(place.Y, portals[0].Position.Y, 0.01f);
    }

    [Fact]
    public void A_pair_takes_a_whole_fighter_with_his_speed_and_his_weapon_and_not_back_again()
    {
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(61, 5), tag: Tags.Ground) { new Box(2, 10) });
        portals[0].Restart(Enemy.Chest.Position);
        fight.World.Play(0.2f);
        Assert.Equal((true, 1f), (Enemy.Chest.Position.X < 10, Enemy.Amount));
        var pose = Pose();
        Enemy.Throw(new(6, 0));
        portals[1].Restart(new(59, 2));
        // On another device a touch may be told in the moment in which the pair opens.
        Assert.All(portals, static portal => Assert.True(portal.Need<AreaDamage>().Damage > 0));
        fight.World.Play(0.04f);
        Assert.InRange(Enemy.Chest.Position.X, 55, 60);
        Assert.InRange(Enemy.Chest.Velocity.X, 3, 9);
        Assert.InRange(Enemy.Amount, 0.9f, 0.99f);
        Assert.All(Pose().Zip(pose), pair => Assert.InRange(Vector2.Distance(pair.First, pair.Second), 0, 0.7f));
        Assert.All(Enemy.Parts, part => Assert.Null(fight.World.Physics.Point(part.Position, Layer.Mask(Layer.Ground))));
        fight.World.Play(3);
        Assert.InRange(Enemy.Chest.Position.X, 50, 60);

        Vector2[] Pose() => [.. Enemy.Object.GetAllBelow<Body>().Select(part => part.Position - Enemy.Chest.Position)];
    }

    /// <summary>Under a roof as high as himself, and where the ground ends.</summary>
    [Theory]
    [InlineData(40)]
    [InlineData(99.9f)]
    public void Whoever_comes_out_stands_before_the_portal(float x)
    {
        fight.World.Spawn(new SceneObject("Roof", Layer.Ground, new(40, 5.7f), tag: Tags.Ground) { new Box(8, 1) });
        portals[0].Restart(new(x, PortalGun.HalfSize.Y));
        portals[1].Restart(Enemy.Chest.Position);
        fight.World.Play(0.1f);
        Assert.InRange(Enemy.Chest.Position.X, x - 0.5f, x + 0.5f);
        Assert.InRange(Enemy.Chest.Position.Y, 3, 3.8f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Of_loose_things_only_those_pass_that_are_marked(bool marked)
    {
        portals[0].Restart(new(-30, 20));
        portals[1].Restart(new(40, 20));
        var thing = fight.World.Spawn(
            new SceneObject("thing", Layer.Ability(1))
            {
                new Body { Gravity = 0 },
                new Circle(0.2f),
                new Teleportable { Enabled = marked },
            },
            new Vector2(-33, 20)
        );
        thing.Need<Body>().Velocity = new(10, 0);
        fight.World.Play(0.5f);
        Assert.Equal(marked, thing.Position.X > 30);
        Assert.Equal(10, thing.Need<Body>().Velocity.X, 0.1f);
    }

    [Fact]
    public void The_next_portal_opens_where_it_is_aimed_also_beyond_one_that_stands_there()
    {
        portals[0].Restart(new(-30, 20));
        portals[1].Restart(new(40, 20));
        fight.World.Play(0.1f);
        var seed = Owner.Object.GetBelow<HeldWeapon>()!.Things.First(static thing => thing.Name == "Seed");
        seed.Launch(new(-34, 20), new(26, 0));
        fight.World.Play(0.7f);
        Assert.False(seed.Active);
        Assert.Single(portals, static portal => portal.Position.X is > -20 and < -15);
    }

    [Fact]
    public void A_portal_opens_on_the_ground_and_not_in_it()
    {
        fight.World.Play(2.2f);
        fight.Fire(Owner, new(0.6f, -0.8f));
        fight.World.Play(0.7f);
        var portal = Assert.Single(portals, portal => portal.Active);
        Assert.Equal(PortalGun.HalfSize.Y, portal.Position.Y, 0.2f);
    }

    [Fact]
    public void No_portal_closes_while_somebody_comes_out_of_it()
    {
        portals[0].Restart(new(-60, 6));
        portals[1].Restart(new(60, 6));
        fight.World.Play(11.9f);
        Teleport.Move(Enemy.Fighter, portals[0].Position);
        fight.World.Play(0.3f);
        Assert.True(Enemy.Chest.Position.X > 50);
        Assert.All(portals, static portal => Assert.True(portal.Active));
        fight.World.Play(1);
        Assert.All(portals, static portal => Assert.False(portal.Active));
    }

    /// <summary>It is joined to his feet, and would drag him back.</summary>
    [Theory]
    [InlineData("hoverboard", 0)]
    [InlineData("trident", 2)]
    public void Whoever_rides_passes_with_what_carries_him(string weapon, int trick)
    {
        Enemy.Fighter.FreeLimbs();
        var ride = Weapon.Find(weapon)!.GiveTo(Enemy.Fighter);
        fight.World.Play(2.2f);
        ride.Do(new(DeedKind.Fire, trick, Way: Vector2.UnitX, Seed: 1));
        Enemy.Fighter.Push(new(1, 0.2f));
        fight.World.Play(0.5f);
        portals[0].Restart(new(-60, 6));
        portals[1].Restart(Enemy.Chest.Position + new Vector2(4, 0));
        fight.World.Play(0.5f);
        Assert.InRange(Enemy.Chest.Position.X, -62, -50);
    }
}
