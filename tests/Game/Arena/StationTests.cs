using Brivo.Arena;
using Brivo.Duel;

namespace Brivo.Tests.Game.Arena;

public class StationTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_train_hits_who_stands_on_its_track_and_its_danger_ends_with_it()
    {
        using var visit = world.Enter();
        (GameManager.instance.HealthBar, GameManager.instance.Damage) = (true, true);
        world.Spawn(new SceneObject("camera") { new Camera() });
        var station = world.Spawn(Arenas.Find(19)!.Build());
        var train = station.GetAllBelow<Train>().MinBy(train => train.Object.Position.Y)!;
        var health = world.Fighter(new Vector2(0, Stickman.HipHeight));
        world.Play(8);
        Assert.Equal(1, health.Hp);
        Assert.True(train.Danger.Active);
        world.Play(4);
        Assert.InRange(health.Hp, 0.5f, 0.9f);
        world.Play(29.5f);
        Assert.False(train.Danger.Active);
    }
}
