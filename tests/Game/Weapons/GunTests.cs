using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class GunTests
{
    [Fact]
    public void Held_down_it_fires_four_shots_and_then_three_after_every_reload()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var owner = world.Spawn(FighterTemplate.Build(0)).Need<Fighter>();
        var gun = (HeldGun)Weapon.Find("gun")!.GiveTo(owner);
        var (between, reload) = (gun.ShotInterval, 2 * gun.ShotInterval + 50);
        var shots = new List<int>();
        owner.Push(Vector2.UnitX);
        for (var step = 1; shots.Count < 8; step++)
        {
            var before = gun.ShotsFired;
            world.Frame(0.02f);
            if (gun.ShotsFired > before)
                shots.Add(step);
        }
        Assert.Equal([between, between, between, reload, between, between, reload], shots.Zip(shots.Skip(1), (one, next) => next - one));
        Assert.Equal(100, shots[0]);

        owner.Push(Vector2.Zero);
        var left = gun.ShotsFired;
        world.Play(3);
        Assert.Equal(left, gun.ShotsFired);
    }

    [Fact]
    public void Its_salvo_fans_out_along_the_aim()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var owner = world.Spawn(FighterTemplate.Build(0)).Need<Fighter>();
        var gun = Weapon.Find("gun")!.GiveTo(owner);
        owner.Aim = Vector2.UnitX;
        gun.Abilities[0].StartRun(20);
        var ways = world.FindAll<Effect>().Select(slug => slug.Object.Need<Body>().Velocity.Angle()).ToArray();
        Assert.Equal([-12, 0, 12], ways.Select(way => MathF.Round(way)));
    }
}
