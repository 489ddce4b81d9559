using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class PaintbrushTests : IDisposable
{
    private readonly Fight fight = new(0, 1);

    public PaintbrushTests()
    {
        Weapon.Find("paintbrush")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.2f);
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Ink_that_meets_a_wall_is_a_floor_from_the_tip_to_there_and_bears_what_falls_on_it()
    {
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(-13, 5), tag: Tags.Wall) { new Box(2, 10) });
        fight.Fire(fight.Fighters[0], new(-0.98f, 0.2f));
        fight.World.Play(0.6f);

        var floor = Assert.Single(fight.World.FindAll<InkFloor>()).Object;
        var (low, high) = floor.Need<Box>().Bounds;
        Assert.InRange(low.X, -12.4f, -11.6f);
        Assert.InRange(high.X, -7, fight.Fighters[0].Chest.Position.X - 1.5f);
        var stone = fight.World.Spawn(new SceneObject("Stone", Layer.Loose, new((low.X + high.X) / 2, 8)) { new Body(), new Circle(0.3f) });
        fight.World.Play(1.5f);
        Assert.InRange(stone.Position.Y, low.Y, 8);
        fight.World.Play(9);
        Assert.Empty(fight.World.FindAll<InkFloor>());
    }

    [Fact]
    public void A_floor_that_hardens_in_somebody_does_not_hold_him_by_his_waist()
    {
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(-13, 5), tag: Tags.Wall) { new Box(2, 10) });
        fight.Fire(fight.Fighters[0], new(-0.98f, 0.2f));
        fight.World.Play(0.6f);
        var (low, high) = Assert.Single(fight.World.FindAll<InkFloor>()).Object.Need<Box>().Bounds;
        var enemy = fight.Fighters[1].Fighter;
        enemy.Object.Carry((low + high) / 2 - (enemy.Chest.Position + enemy.Belly.Position) / 2);

        fight.World.Play(0.7f);

        Assert.Empty(fight.World.FindAll<InkFloor>());
    }

    [Fact]
    public void Ink_that_meets_nothing_is_a_square_crate_and_falls()
    {
        fight.Fire(fight.Fighters[0], new(-0.8f, 0.6f));
        fight.World.Play(4);

        var crate = Assert.Single(fight.World.FindAll<InkCrate>()).Object;
        Assert.Equal(crate.Scale.X, crate.Scale.Y, 0.05f);
        Assert.Equal(crate.Scale.X / 2, crate.Position.Y, 0.2f);
    }

    [Fact]
    public void Whoever_is_hit_is_dragged_where_the_stick_points_until_the_thread_breaks()
    {
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        fight.Fire(owner, Vector2.UnitX);
        fight.World.Play(0.5f);
        var before = enemy.Chest.Position;
        owner.Fighter.Push(new(-0.6f, 0.8f));
        fight.World.Play(0.5f);
        Assert.True(
            enemy.Chest.Position.X < before.X - 1.5f && enemy.Chest.Position.Y > before.Y + 0.5f,
            $"He went from {before} to {enemy.Chest.Position}."
        );
        fight.World.Play(1.2f);
        Assert.Empty(fight.World.FindAll<InkDrop>());
    }
}
