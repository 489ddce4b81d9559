using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class SeaTests
{
    private readonly World world = BrivoGame.Create();

    [Theory]
    [InlineData(11, 16)]
    [InlineData(-14, 16)]
    [InlineData(2, 16)]
    [InlineData(1, 28)]
    [InlineData(11, 16, 150)]
    public void Who_falls_in_pays_once_and_is_thrown_back_to_the_ground_even_from_under_it_or_after_a_long_fall(
        float x,
        float width,
        float pull = 10
    )
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        world.Spawn(Ground.Block(GroundMaterial.Grass, 0, 0, width));
        world.Spawn(Sea.Zone(new HitSounds(), new Particles("ray"), harm: 0.25f), new Vector2(0, -8));
        var health = world.Fighter(new Vector2(x, -5.2f));
        health.Fighter.FallAnew(pull);
        world.Play(5);
        Assert.Equal(0.75f, health.Amount, 0.001f);
        Assert.InRange(health.Chest.Position.X, -width / 2 - 0.5f, width / 2 + 0.5f);
        Assert.InRange(health.Chest.Position.Y, 0.3f, 5);
    }

    /// <summary>Right up, he would strike against it, and under the ground he would be thrown to and fro.</summary>
    [Fact]
    public void Who_falls_in_beside_a_high_wall_flies_around_it()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        world.Spawn(Ground.Block(GroundMaterial.Grass, 0, 0, 40));
        world.Spawn(new SceneObject("wall", Layer.Ground, new(20.4f, 1), tag: Tags.Ground) { new Box(0.8f, 14) });
        world.Spawn(Sea.Zone(new HitSounds(), new Particles("ray"), harm: 0.25f), new Vector2(0, -14));
        var health = world.Fighter(new Vector2(22, -11));
        world.Play(1);
        Assert.Equal(0.75f, health.Amount, 0.001f);
        Assert.InRange(health.Chest.Position.X, 22, 30);
    }

    [Fact]
    public void Who_falls_into_the_lake_of_the_crystal_cave_is_not_caught_under_its_ground()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        world.Spawn(new CrystalCave().Build());
        var health = world.Fighter(new Vector2(-17, -7));
        world.Play(4);
        Assert.True(health.Chest.Position.Y > 0);
    }

    [Fact]
    public void Two_who_touch_a_zone_in_the_same_step_both_pay()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        Health[] fighters = [world.Fighter(new Vector2(-6, 5)), world.Fighter(new Vector2(6, 5), team: 1)];
        world.Play(0.1f);
        world.Spawn(
            new SceneObject("Zone", Layer.Lava)
            {
                new Box(40, 20) { IsTrigger = true },
                new KillZone { Harm = 0.25f },
            }
        );
        world.Play(0.1f);
        Assert.All(fighters, fighter => Assert.Equal(0.75f, fighter.Amount, 0.001f));
    }

    /// <summary>He stands in the middle of it, or at its edge.</summary>
    [Theory]
    [InlineData(0, true, 0)]
    [InlineData(0, false, 0.75f)]
    [InlineData(3, true, 0.75f)]
    public void On_two_devices_something_heavy_kills_whom_it_buries(float aside, bool networked, float left)
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { HasOtherTricks = networked };
        world.Spawn(new SceneObject("camera") { new Camera() });
        var health = world.Fighter(new Vector2(aside, 5));
        world.Play(0.1f);
        world.Spawn(
            new SceneObject("Zone", Layer.Lava)
            {
                new Box(10, 20) { IsTrigger = true },
                new KillZone { Harm = 0.25f, Crushes = (2, float.PositiveInfinity) },
            }
        );
        world.Play(0.1f);
        Assert.Equal(left, Math.Max(0, health.Amount), 0.001f);
    }

    [Fact]
    public void Who_stands_still_in_a_drain_is_caught_all_the_same()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var drain = new KillZone
        {
            ThrowsToGround = true,
            Harm = 0.25f,
            IsOff = true,
        };
        world.Spawn(new SceneObject("Drain", Layer.Lava) { new Box(20, 2), drain });
        var health = world.Fighter(new Vector2(0, 4));
        world.Play(3);
        foreach (var part in health.Parts)
            part.Hold(this, Holds.All);
        world.Play(1);
        Assert.Equal(1, health.Amount);
        drain.IsOff = false;
        world.Play(0.2f);
        Assert.Equal(0.75f, health.Amount, 0.001f);
    }
}
