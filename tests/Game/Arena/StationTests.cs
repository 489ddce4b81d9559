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

    /// <summary>A limb that stands on it with one corner.</summary>
    [Fact]
    public void The_roof_of_a_train_carries_limbs_all_along_it()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var train = world.Spawn(Arenas.Find(19)!.Build()).GetAllBelow<Train>().MinBy(train => train.Object.Position.Y)!.Object;
        var limbs = Enumerable
            .Range(-14, 29)
            .Select(x =>
                world.Spawn(
                    new SceneObject("Limb", Layer.Body(0), train.Position + new Vector2(x, 5), turn: 30) { new Body(), new Box(0.3f, 1.1f) }
                )
            )
            .ToArray();

        world.Play(1);

        Assert.All(limbs, limb => Assert.InRange(limb.Position.Y - train.Position.Y, 4, 6));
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
