using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class EffectTests : IDisposable
{
    private readonly World world = BrivoGame.Create();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_blast_grows_from_its_first_size_every_time_it_is_shown()
    {
        var blast = world.Spawn(
            new SceneObject("blast")
            {
                new Growing { FirstSize = 2, Growth = 0.5f },
            }
        );
        for (var time = 0; time < 3; time++)
        {
            Assert.Equal(2, blast.LocalScale.X);
            world.Play(0.06f);
            Assert.Equal(3, blast.LocalScale.X);
            blast.Restart(Vector2.Zero);
        }
    }

    /// <summary>More than three flashes a second of a large light can cause seizures.</summary>
    [Fact]
    public void A_humming_light_doesnt_flicker()
    {
        var light = new Sprite("white");
        world.Spawn(new SceneObject("light") { light, new Hum() });
        var seen = new List<float>();
        for (var frame = 0; frame < 50; frame++)
        {
            world.Frame(0.02f);
            seen.Add(light.Alpha);
        }
        var peaks = seen.Zip(seen.Skip(1), seen.Skip(2)).Count(static three => three.Second > three.First && three.Second > three.Third);
        Assert.InRange(peaks, 1, 3);
    }

    [Theory]
    [InlineData(Tags.Head, Layer.Body0, true, 9)]
    [InlineData(Tags.WeaponPart, Layer.Weapon0, false, 11)]
    [InlineData(Tags.Ground, Layer.Ground, false, 2)]
    public void An_arrow_sticks_in_bodies_only_and_is_gone_soon_after_any_hit(string tag, int layer, bool sticks, int steps)
    {
        world.Spawn(
            new SceneObject("target", layer, new(0, 5), tag: tag)
            {
                new Body { Gravity = 0, Mass = 50 },
                new Box(4, 2),
            }
        );
        var flying = Arrow();
        flying.Object.Launch(Vector2.Zero, new Vector2(0, 20));
        while (!flying.HasTouched)
            world.Frame(0.02f);
        Assert.Equal(sticks, flying.SticksInBody);
        for (var i = 1; i < steps; i++)
            world.Frame(0.02f);
        Assert.True(flying.Object.Active);
        Assert.False(flying.EndEffect!.Active);
        world.Frame(0.02f);
        Assert.False(flying.Object.Active);
        Assert.True(flying.EndEffect.Active);
    }

    [Fact]
    public void An_arrow_that_meets_nothing_is_gone_in_time_and_flies_again_from_rest()
    {
        var flying = Arrow();
        for (var shot = 0; shot < 2; shot++)
        {
            flying.Object.Launch(Vector2.Zero, new Vector2(20, 0));
            world.Frame(0.02f);
            Assert.Equal(20, flying.Object.Need<Body>().Velocity.Length(), 0.5f);
            world.Play(5);
            Assert.False(flying.Object.Active || flying.EndEffect!.Active);
        }
    }

    [Fact]
    public void A_shot_leaves_its_flash_and_both_come_back()
    {
        world.Spawn(new SceneObject("wall", Layer.Ground, new(3, 0), tag: Tags.Ground) { new Box(1, 9) });
        var flash = new SceneObject("flash") { new Lifetime { Steps = 10 } };
        var shot = new SceneObject("shot", Layer.Ability0)
        {
            new Body { Gravity = 0 },
            new Circle(0.1f),
            new EndsOnHit { EndEffect = flash },
            flash,
        };
        flash.Active = shot.Active = false;
        world.Spawn(shot);
        for (var time = 0; time < 2; time++)
        {
            shot.Launch(Vector2.Zero, new Vector2(30, 0));
            world.Play(0.2f);
            Assert.False(shot.Active);
            Assert.True(flash.Active);
            Assert.Equal(shot.Position, flash.Position);
            world.Play(0.3f);
            Assert.False(flash.Active);
        }
    }

    private Arrow Arrow()
    {
        var splinters = new SceneObject("splinters").Hidden();
        var flying = new Arrow { EndEffect = splinters };
        world.Spawn(
            new SceneObject("arrow", Layer.Ability(1))
            {
                new Body { Gravity = 0, Continuous = true },
                new Box(0.1f, 0.8f),
                flying,
                splinters,
            }
        );
        return flying;
    }
}
