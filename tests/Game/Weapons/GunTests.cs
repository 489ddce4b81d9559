using Brivo.Fighter;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class GunTests
{
    [Fact]
    public void Held_down_it_fires_four_shots_and_then_three_after_every_reload()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var owner = world.Spawn(Stickman.Build(0)).Need<PlayerDirection>();
        var gun = (gunCont)Weapon.Find("gun")!.GiveTo(owner);
        var (between, reload) = (gun.TimeRepeatShoot, 2 * gun.TimeRepeatShoot + 50);
        var shots = new List<int>();
        owner.Push(Vector2.UnitX);
        for (var step = 1; shots.Count < 8; step++)
        {
            var before = gun.NumShoot;
            world.Frame(0.02f);
            if (gun.NumShoot > before)
                shots.Add(step);
        }
        Assert.Equal([between, between, between, reload, between, between, reload], shots.Zip(shots.Skip(1), (one, next) => next - one));
        Assert.Equal(100, shots[0]);

        owner.Push(Vector2.Zero);
        var left = gun.NumShoot;
        world.Play(3);
        Assert.Equal(left, gun.NumShoot);
    }

    [Fact]
    public void Its_salvo_fans_out_along_the_aim()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var owner = world.Spawn(Stickman.Build(0)).Need<PlayerDirection>();
        var gun = Weapon.Find("gun")!.GiveTo(owner);
        owner.dirPower = Vector2.UnitX;
        gun.Abilities[0].activated(20);
        var ways = world.FindAll<Effect>().Select(slug => slug.Object.Need<Body>().Velocity.Angle()).ToArray();
        Assert.Equal([-12, 0, 12], ways.Select(way => MathF.Round(way)));
    }
}
