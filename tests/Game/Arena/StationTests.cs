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
    public void Whoever_is_drawn_under_a_loading_gauge_by_his_legs_does_not_hang_there()
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        var gauge = fight.World.Spawn(Tracks.Gauge(1));
        var hip = fighter.Fighter.Belly.Position;
        foreach (var part in fighter.Parts)
        {
            var way = part.Position - hip;
            (part.Position, part.Rotation) = (gauge.Position + new Vector2(-way.Y - 1.2f, way.X + 2), part.Rotation + 90);
        }
        fight.World.Play(1);
        Assert.False(fighter.Fighter.IsCaughtIn(gauge));
        Assert.InRange(fighter.Chest.Position.X, 15, 24);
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
