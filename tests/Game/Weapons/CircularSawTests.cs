using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class CircularSawTests
{
    [Theory]
    [InlineData(4)]
    [InlineData(18)]
    public void A_wall_takes_it_up_however_far_it_has_rolled(float away)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(away + 1, 20), tag: Tags.Ground) { new Box(2, 40) });
        var saw = Weapon.Find("saw")!.GiveTo(owner.Fighter);
        fight.World.Play(0.5f);
        saw.Do(new(DeedKind.Fire, 0, Way: new(0.7f, -0.7f), Seed: 1));
        var highest = owner.Chest.HighestIn(2);
        Assert.InRange(highest, 13, 16);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Its_teeth_run_ahead_to_either_side(int side)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var disc = Weapon.Find("saw")!.GiveTo(owner).Object.Find("Blade")!.Find("Disc")!;
        owner.Push(new(side, 0));
        fight.World.Play(0.1f);
        var before = disc.LocalRotation;
        fight.World.Frame(0.02f);
        // They are drawn for a turn to the right.
        Assert.Equal((side, -side), (disc.LocalScale.X, MathF.Sign(MathF.IEEERemainder(disc.LocalRotation - before, 360))));
    }

    /// <summary>Also where he points only a little down.</summary>
    [Theory]
    [InlineData(1, 0.8f)]
    [InlineData(-1, 0.8f)]
    [InlineData(1, 0.25f)]
    [InlineData(-1, 0.25f)]
    public void It_drags_its_owner_along_also_from_behind_him(int side, float down)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var saw = Weapon.Find("saw")!.GiveTo(owner.Fighter);
        owner.Fighter.Push(new(-side, -0.5f));
        fight.World.Play(0.5f);
        owner.Fighter.Push(Vector2.Zero);
        saw.Do(new(DeedKind.Fire, 0, Way: new Vector2(0, -down) + new Vector2(side, 0) * MathF.Sqrt(1 - down * down), Seed: 1));
        var start = owner.Chest.Position.X;
        fight.World.Play(0.6f);
        Assert.True((owner.Chest.Position.X - start) * side > 3);
        Assert.True((saw.Object.Find("Blade")!.Position.X - owner.Chest.Position.X) * side > 0);
    }

    /// <summary>It bites the side of what he stands on, and would take him up that into the sky.</summary>
    [Theory]
    [InlineData(1, 1.5f)]
    [InlineData(-1, 2)]
    public void Aimed_down_from_a_ledge_it_takes_him_down(int side, float edge)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        fight.World.Spawn(new SceneObject("Ledge", Layer.Ground, new(side * (edge - 10), 2), tag: Tags.Ground) { new Box(20, 4) });
        owner.Object.Carry(new(0, 4));
        var saw = Weapon.Find("saw")!.GiveTo(owner.Fighter);
        fight.World.Play(0.5f);
        var aim = new Vector2(side * 0.78f, -0.62f);
        owner.Fighter.Push(aim);
        fight.World.Play(0.25f);
        owner.Fighter.Push(Vector2.Zero);
        var start = owner.Chest.Position;
        saw.Do(new(DeedKind.Fire, 0, Way: aim, Seed: 1));
        fight.World.Play(1);
        var way = owner.Chest.Position - start;
        Assert.True(way.X * side > 0 && way.Y < 0);
    }
}
