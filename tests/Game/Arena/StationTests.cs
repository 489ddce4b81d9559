using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class StationTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_train_hits_who_stands_on_its_track_and_its_danger_ends_with_it()
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { FallsOnlyHurt = true };
        world.Spawn(new SceneObject("camera") { new Camera() });
        var station = world.Spawn(Arenas.Find(19)!.Build());
        var train = station.GetAllBelow<Train>().MinBy(train => train.Object.Position.Y)!;
        var health = world.Fighter(new Vector2(0, FighterTemplate.HipHeight));
        world.Play(8);
        Assert.Equal(1, health.Amount);
        Assert.True(train.Danger.Active);
        world.Play(4);
        Assert.InRange(health.Amount, 0.5f, 0.9f);
        world.Play(29.5f);
        Assert.False(train.Danger.Active);
    }

    [Fact]
    public void A_canopy_lets_through_who_comes_from_below_and_carries_who_comes_from_above()
    {
        using var visit = world.Enter();
        world.Spawn(Tracks.Canopy(0, 0));
        var (below, above) = (Fighter(-1.5f, -5), Fighter(1.5f, 5));
        world.Play(0.1f);
        foreach (var part in below.Parts)
            part.Velocity = new(0, 16);
        world.Play(0.6f);
        Assert.True(below.Chest.Position.Y > 2);
        world.Play(4);
        Assert.InRange(above.Chest.Position.Y, 0.5f, 4);
        Assert.InRange(below.Chest.Position.Y, 0.5f, 4);

        Health Fighter(float x, float y) => world.Fighter(new(x, y), Brawl.Here.Living.Count, team: 0);
    }
}
