using Brivo.Arena;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class GrappleTests : IDisposable
{
    private readonly Fight fight = new(0, 1);
    private readonly HeldWeapon grapple;

    public GrappleTests()
    {
        grapple = Weapon.Find("grapple")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.5f);
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void The_ceiling_pulls_its_owner_up_until_he_lets_go_and_can_shoot_again_at_once()
    {
        var owner = fight.Fighters[0];
        fight.World.Spawn(new SceneObject("Ceiling", Layer.Ground, new(0, 14), tag: Tags.Ground) { new Box(20, 1) });
        fight.Fire(owner, new(0.1f, 0.99f));
        fight.World.Play(2);
        Assert.InRange(owner.Chest.Position.Y, 8, 12);
        fight.Fire(owner, Vector2.UnitX);
        fight.World.Play(1.5f);
        Assert.InRange(owner.Chest.Position.Y, 2.5f, 4);
        Assert.True(grapple.Ready);
        Assert.All(owner.Fighter.Footings, foot => Assert.True(foot.Enabled));
    }

    [Fact]
    public void What_weapons_smash_but_nobody_moves_pulls_its_owner_up_and_stays_as_it_is()
    {
        var owner = fight.Fighters[0];
        var stone = new Body { Kind = BodyKind.Kinematic };
        fight.World.Spawn(new SceneObject("Stone", Layer.Loose, new(0, 14), tag: Tags.Ground) { new Box(20, 1), stone });
        fight.Fire(owner, new(0.1f, 0.99f));
        fight.World.Play(2);
        Assert.InRange(owner.Chest.Position.Y, 8, 12);
        Assert.Equal(Vector2.Zero, stone.Velocity);
    }

    [Theory, InlineData(Tags.Hazard, false), InlineData(Tags.Ground, true)]
    public void Nothing_that_hurts_holds_the_hook(string tag, bool hurts)
    {
        var owner = fight.Fighters[0];
        var above = new SceneObject("Above", Layer.Ground, new(0, 14), tag: tag) { new Box(20, 1) };
        if (hurts)
            above.Add(new KillZone { Harm = 0.1f });
        fight.World.Spawn(above);
        fight.Fire(owner, new(0.1f, 0.99f));
        fight.World.Play(1);
        Assert.InRange(owner.Chest.Position.Y, 2.5f, 4);
        Assert.True(grapple.Ready);
    }

    [Fact]
    public void Whoever_is_hit_is_pulled_to_its_owner()
    {
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        Assert.True(enemy.Chest.Position.X - owner.Chest.Position.X > 7);
        fight.Fire(owner, Vector2.UnitX);
        fight.World.Play(0.8f);
        Assert.InRange(enemy.Chest.Position.X - owner.Chest.Position.X, 0.5f, 4.5f);
        Assert.False(grapple.Ready);
    }

    [Fact]
    public void Whoever_pulls_himself_along_the_ground_stands_up_where_he_arrives()
    {
        var owner = fight.Fighters[0];
        fight.Fire(owner, new(-0.97f, -0.24f));
        fight.World.Play(2);
        Assert.InRange(owner.Chest.Position.X, -16, -7);
        Assert.All(owner.Fighter.Footings, foot => Assert.True(foot.Enabled));
        Assert.True(grapple.Ready);
    }

    [Fact]
    public void A_thrown_weapon_on_the_hook_moves_neither_its_owner_nor_who_has_shot()
    {
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var sword = Weapon.Find("sword")!.GiveTo(enemy.Fighter);
        enemy.Object.Carry(new(6, 0));
        var places = fight.Fighters.Select(fighter => fighter.Chest.Position.X).ToArray();
        sword.LetFly(Vector2.Zero, 0);
        sword.Body!.Gravity = 0;
        (sword.Body.Position, sword.Body.Rotation) = (owner.Chest.Position + new Vector2(5, 0), 90);
        fight.Fire(owner, Vector2.UnitX);
        fight.World.Play(0.6f);
        Assert.True(grapple.Ready);
        Assert.All(fight.Fighters.Zip(places), pair => Assert.Equal(pair.Second, pair.First.Chest.Position.X, 0.5f));
    }
}
