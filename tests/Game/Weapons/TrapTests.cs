using Brivo.Fighters;
using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>What lies, ticks, grows or falls until somebody touches it.</summary>
public sealed class TrapTests : IDisposable
{
    private readonly Fight fight = new(0, 1);

    public TrapTests() => fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });

    private Health Enemy => fight.Fighters[1];

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(false, Layer.Loose, "", 30, false)]
    [InlineData(false, Layer.Loose, "", 60, true)]
    [InlineData(true, Layer.Loose, "", 60, false)]
    [InlineData(false, Layer.Ground, Tags.Ground, 60, false)]
    public void A_touch_shortens_a_fuse_by_what_has_burnt(bool ignoresTouches, int layer, string tag, int burnt, bool ends)
    {
        var bomb = Bomb(ignoresTouches);
        fight.World.Play(burnt * 0.02f);
        Touch(bomb, layer, tag);
        Assert.Equal(ends, !bomb.Need<Sprite>().Enabled);
    }

    [Fact]
    public void Many_touches_at_once_set_a_bomb_off_and_it_is_gone_with_its_blast_each_time()
    {
        var bomb = Bomb(ignoresTouches: false);
        for (var time = 0; time < 2; time++)
        {
            bomb.Restart(new(0, 40 + 20 * time));
            fight.World.Play(0.1f);
            for (var i = 0; i < 40; i++)
                fight.World.Spawn(new SceneObject("crumb", Layer.Loose, tag: Tags.Ground) { new Box(0.2f, 0.2f) }, bomb.Position);
            fight.World.Play(0.06f);
            Assert.Equal((true, false), (bomb.Active, bomb.Need<Sprite>().Enabled));
            fight.World.Play(0.3f);
            Assert.False(bomb.Active);
        }
    }

    [Theory]
    [InlineData(Tags.WeaponPart, true)]
    [InlineData(Tags.Ground, false)]
    public void A_mine_goes_off_three_steps_after_a_weapon_touched_it(string tag, bool goesOff)
    {
        var mine = fight.Send(Trap.Build(), fight.Fighters[0].Fighter, new(0, 40), default);
        fight.World.Frame(0.02f);
        Touch(mine, Layer.Loose, tag);
        Assert.Equal(goesOff, mine.Need<Trap>().IsSetOff);
        fight.World.Play(0.08f);
        Assert.Equal(!goesOff, mine.Active);
        Assert.Equal(goesOff, mine.Need<Trap>().Explosion.Active);
        mine.Restart(new(0, 40));
        Assert.False(mine.Need<Trap>().IsSetOff);
    }

    [Theory]
    [InlineData(Layer.Ground, Tags.Ground, 0, true)]
    [InlineData(Layer.Loose, Tags.WeaponPart, 0, true)]
    [InlineData(Layer.Body0 + 3, Tags.Limb, 180, false)]
    public void A_mountain_grows_away_from_what_its_seed_touches_but_into_bodies(int layer, string tag, float turn, bool thrown)
    {
        fight.World.Spawn(new SceneObject("floor", layer, new(0, 30), tag: tag) { new Box(20, 2) });
        var seed = fight.Send(MountainSeed.Build(), fight.Fighters[0].Fighter, new(0, 33), new(0, -20));
        var mountain = seed.Need<MountainSeed>().Mountain.Object;
        fight.World.Play(0.2f);
        Assert.Equal((false, true), (seed.Active, mountain.Active));
        Assert.Equal(0, MathF.IEEERemainder(mountain.Rotation - turn, 360), 3f);
        Assert.InRange(mountain.LocalScale.Y, 0.05f, 0.95f);
        var before = mountain.Position.Y;
        fight.World.Play(0.4f);
        Assert.True(!thrown || mountain.Position.Y > before + 0.02f);
        Assert.Equal(1, mountain.LocalScale.Y, 0.1f);
        fight.World.Play(4);
        Assert.False(mountain.Active);
    }

    [Fact]
    public void Fired_into_the_ground_a_mountain_grows_against_the_aim()
    {
        fight.World.Spawn(new SceneObject("floor", Layer.Ground, new(0, 30), tag: Tags.Ground) { new Box(20, 2) });
        fight.Fighters[0].Fighter.Aim = Vector2.UnitX;
        var seed = fight.Send(MountainSeed.Build(), fight.Fighters[0].Fighter, new(0, 31), default);
        seed.Need<MountainSeed>().Enabled = false;
        fight.World.Frame(0.02f);
        Assert.Equal(90, seed.Need<MountainSeed>().Mountain.Object.Rotation, 1f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_cage_falls_as_a_weapon_of_its_owners_team_and_then_holds_his_enemies(int team)
    {
        fight.Fighters[0].Fighter.JoinTeam(team, 0);
        var marker = fight.Send(CageMarker.Build("bolt"), fight.Fighters[0].Fighter, new(-20, 1), default);
        var cage = marker.Need<CageMarker>().Cage;
        for (var time = 0; time < 2; time++)
        {
            marker.Restart(new(-20, 1));
            fight.World.Play(0.5f);
            Assert.Equal((true, Layer.Weapon(team)), (cage.Active, cage.Layer));
            fight.World.Play(1.5f);
            Assert.Equal((false, true, Layer.Ability(team)), (marker.Active, cage.Active, cage.Layer));
            Assert.InRange(cage.Position.Y, 1, 3);
        }
        fight.World.Play(5);
        Assert.False(cage.Active);
    }

    [Theory, InlineData(2.4f), InlineData(2.8f)]
    public void A_wall_that_is_called_at_somebody_holds_him_neither_by_an_arm_nor_by_a_leg(float distance)
    {
        var owner = fight.Fighters[0].Fighter;
        var scepter = Weapon.Find("scepter")!.GiveTo(owner);
        Weapon.Find("hammer")!.GiveTo(Enemy.Fighter);
        Enemy.Fighter.Nudge(Fighter.OnGuard(-1));
        fight.World.Play(1.2f);
        Enemy.Object.Carry(new(owner.Chest.Position.X + distance - Enemy.Chest.Position.X, 0));

        scepter.Do(new(DeedKind.Fire, 2, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.7f);

        Assert.DoesNotContain(scepter.Things, static one => one.Active && one.Name == "Wall");
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void What_is_a_weapon_breaks_when_it_holds_an_enemy(int slot, bool stands)
    {
        var held = fight.Fighters[slot];
        var board = new SceneObject("Board", Layer.Weapon0, new(0, 40)) { new Box(5, 0.3f), new GivesWay() };
        held.Object.Carry(board.Position - (held.Chest.Position + held.Fighter.Belly.Position) / 2);
        fight.World.Spawn(board);
        fight.World.Play(0.3f);
        Assert.True(board.Active);
        fight.World.Play(0.4f);
        Assert.Equal(stands, board.Active);
    }

    [Fact]
    public void A_wall_stands_while_somebody_is_only_now_and_then_in_it()
    {
        var wall = fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(0, 40)) { new Box(5, 0.8f), new GivesWay() });
        for (var time = 0; time < 4; time++)
        {
            Enemy.Object.Carry(wall.Position + new Vector2(0, 20 * (time % 2)) - (Enemy.Chest.Position + Enemy.Fighter.Belly.Position) / 2);
            fight.World.Play(0.4f);
        }
        Assert.True(wall.Active);
    }

    [Fact]
    public void A_falling_rock_stuns_the_fighter_whom_it_hits_and_nothing_else()
    {
        fight.World.Spawn(
            new SceneObject("stray limb", Layer.Body(1), Enemy.Fighter.Head.Position + new Vector2(0, 4)) { new Circle(0.2f) }
        );
        var rock = fight.Send(StunningRock.Build(), fight.Fighters[0].Fighter, Enemy.Fighter.Head.Position + new Vector2(0, 10), default);
        for (var step = 0; step < 60 && rock.Active; step++)
            fight.World.Frame(0.02f);
        Assert.False(rock.Active);
        Assert.Equal((true, false), (Enemy.IsStunned, fight.Fighters[0].IsStunned));
        Assert.InRange(Enemy.Amount, 0.9f, 0.99f);
        fight.World.Play(2.6f);
        Assert.False(Enemy.IsStunned);
    }

    [Fact]
    public void A_bomb_that_hits_somebody_goes_off_beside_him()
    {
        var before = Enemy.Chest.Position - new Vector2(1.5f, 0);
        var bomb = fight.Send(LitBomb.Build(fuse: 55), fight.Fighters[0].Fighter, before, new(19, 0));
        for (var step = 0; step < 60 && bomb.Need<Sprite>().Enabled; step++)
            fight.World.Frame(0.02f);
        Assert.InRange(bomb.Position.X, before.X - 1, before.X + 4);
    }

    private SceneObject Bomb(bool ignoresTouches)
    {
        var blast = new SceneObject("blast") { new Lifetime { Steps = 5 } };
        return fight.Send(
            new("bomb", Layer.Ability0)
            {
                new Body { Gravity = 0 },
                new Circle(0.3f),
                new Sprite("round-bomb"),
                new LitBomb
                {
                    FuseSteps = 100,
                    IgnoresTouches = ignoresTouches,
                    Explosion = blast,
                },
            },
            fight.Fighters[0].Fighter,
            new(0, 40),
            default
        );
    }

    /// <summary>Lets something meet a thing once.</summary>
    private void Touch(SceneObject thing, int layer, string tag)
    {
        var other = fight.World.Spawn(new SceneObject("other", layer, tag: tag) { new Box(0.2f, 0.2f) }, thing.Position);
        fight.World.Frame(0.02f);
        other.Destroy();
        fight.World.Frame(0.02f);
    }
}
