using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class SkyHiveTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_cell_carries_who_stands_on_it_and_the_hornet_throws_who_is_in_its_way_but_kills_nobody()
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { BlowsHurt = false };
        world.Spawn(new SceneObject("camera") { new Camera() });
        var plan = Arenas.Find(13)!;
        var hive = world.Spawn(plan.Build());
        var cell = hive.GetBelow<CellRing>()!.Cells[3].Object;
        var (rider, guard) = (Fighter(2), Fighter(1));
        world.Play(6);
        Assert.InRange(cell.Position.Y, -2, 2);
        Assert.Equal(cell.Position.X, rider.Chest.Position.X, 2.5f);
        Assert.InRange(rider.Chest.Position.Y - cell.Position.Y, 3, 5);
        Assert.Equal(plan.Starts[1].X, guard.Chest.Position.X, 0.5f);
        var fastest = 0f;
        for (var time = 0f; time < 2.5f; time += 0.1f)
        {
            world.Play(0.1f);
            fastest = Math.Max(fastest, guard.Chest.Velocity.Length());
        }
        Assert.InRange(fastest, 5, 18);
        Assert.NotInRange(guard.Chest.Position.X, plan.Starts[1].X - 3, plan.Starts[1].X + 3);
        Assert.False(guard.IsDead);

        Health Fighter(int slot) => world.Fighter(plan.Starts[slot] + new Vector2(0, FighterTemplate.HipHeight), slot);
    }
}
