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
}
