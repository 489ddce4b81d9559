using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class SniperTests : IDisposable
{
    private readonly Fight fight = new(0, 1);
    private readonly HeldSniper rifle;

    public SniperTests()
    {
        rifle = (HeldSniper)Weapon.Find("sniper")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.5f);
    }

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(true, 15, true)]
    [InlineData(false, 15, false)]
    public void A_hit_on_the_head_ends_the_reload_and_any_other_shortens_it(bool head, int steps, bool ready)
    {
        var prey = fight.Fighters[1];
        Shoot(head ? prey.Fighter.Head : prey.Chest);
        for (var step = 0; step < steps; step++)
            fight.World.Frame(0.02f);
        Assert.True(prey.Amount < 0.9f);
        Assert.Equal(ready, rifle.Ready);
        Assert.InRange(rifle.CooldownStepsLeft, -15, 112);
        Assert.Equal(ready, rifle.ReadySprite!.Tint == rifle.ReadyTint);
    }

    /// <summary>Hands that hold the same rifle can't get apart, and the quicker they are, the harder the stick would tug at them.</summary>
    [Fact]
    public void A_giant_leaps_no_faster_with_it_than_he_runs()
    {
        var owner = rifle.Owner;
        owner.Quicken(hands: 2.25f);
        owner.Health.Throw(new Vector2(0, 20));
        owner.Push(Vector2.UnitX);
        fight.World.Play(1.5f);
        Assert.InRange(owner.Chest.Velocity.X, 6, 10);
    }

    [Fact]
    public void The_colour_of_its_burst_tells_a_head_from_other_limbs_and_from_a_stone()
    {
        var prey = fight.Fighters[1];
        var stone = fight.World.Spawn(
            new SceneObject("Stone", Layer.Loose, new(0, 30))
            {
                new Body { Mass = 5 },
                new Box(1, 1),
            }
        );
        var colours = new[] { prey.Fighter.Head, prey.Chest, stone.Need<Body>() }.Select(hit =>
        {
            var burst = Shoot(hit).Need<SniperBullet>().HitEffect;
            fight.World.Play(0.1f);
            Assert.True(burst.Active);
            return burst.Need<Particles>().Tint;
        });
        Assert.Equal(3, colours.Distinct().Count());
    }

    [Fact]
    public void Held_for_a_picture_it_drags_nobody_through_the_air()
    {
        var shooter = fight.Fighters[0].Fighter;
        Truce.Keep(shooter);
        shooter.Object.Carry(new(0, 20));
        var start = shooter.Belly.Position.X;
        for (var step = 0; step < 50; step++)
        {
            Truce.Point(shooter, new(0.9f, -0.42f));
            fight.World.Frame(0.02f);
        }
        Assert.InRange(shooter.Belly.Position.X - start, -1, 1);
    }

    [Fact]
    public void A_ready_rifle_stays_ready_and_a_shot_throws_nobody_off_an_island()
    {
        rifle.Reward(Tags.Head);
        Assert.True(rifle.Ready);
        var prey = fight.Fighters[1];
        var start = prey.Chest.Position.X;
        Shoot(prey.Chest);
        for (var step = 0; step < 150; step++)
        {
            fight.World.Frame(0.02f);
            Assert.InRange(prey.Chest.Position.X - start, -1, 10);
        }
    }

    [Fact]
    public void Whoever_turns_round_and_shoots_at_once_shoots_where_he_aims()
    {
        var shooter = fight.Fighters[0];
        shooter.Fighter.Push(-Vector2.UnitX);
        fight.World.Play(0.5f);
        shooter.Fighter.Push(Vector2.UnitX);
        fight.World.Play(0.06f);
        shooter.Fighter.Push(Vector2.Zero);
        fight.World.Frame(0.02f);
        fight.World.Frame(0.02f);
        var bullet = rifle.Things.First(static thing => thing.Name == "Bullet" && thing.Active);
        Assert.InRange(bullet.Position.Y - shooter.Chest.Position.Y, -0.3f, 0.3f);
    }

    /// <summary>From two units before him, so that nothing but the part is in the way.</summary>
    private SceneObject Shoot(Body part)
    {
        rifle.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        var bullet = rifle.Things.First(thing => thing.Name == "Bullet" && thing.Active);
        bullet.Launch(part.Position - new Vector2(2, 0), new(62, 0));
        return bullet;
    }
}
