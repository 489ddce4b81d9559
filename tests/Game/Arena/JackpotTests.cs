using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class JackpotTests
{
    [Fact]
    public void Reels_dont_flicker_while_they_spin()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera", at: new(0, 7)) { new Camera { Size = 2 } });
        world.Spawn(Arenas.Find(33)!.Build());
        world.Play(2.1f);
        using var film = new Film(world, 16, 9);
        var light = new List<int>();
        for (var step = 0; step < 50; step++)
        {
            world.Play(0.02f);
            light.Add(film.Shoot()[2 * 16 + 8].G);
        }
        Assert.InRange(light.Max() - light.Min(), 1, 40);
    }

    [Fact]
    public void Hearts_that_nobody_has_caught_fall_again()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var rain = Heart.Rain();
        world.Spawn(new SceneObject("rain") { rain });
        world.Play(0.1f);
        for (var payout = 0; payout < 2; payout++)
        {
            rain.Pour();
            world.Play(1.4f);
            Assert.Equal(5, world.Roots().Count(static thing => thing is { Name: "Heart", Active: true, Position.Y: > 0 }));
            world.Play(12);
        }
    }
}
