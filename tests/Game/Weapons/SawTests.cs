using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class SawTests
{
    [Theory]
    [InlineData(0.8f, -0.6f, true)]
    [InlineData(-0.8f, -0.6f, true)]
    [InlineData(0.8f, 0.6f, false)]
    public void It_runs_off_with_its_owner_once_it_has_bitten_the_ground(float x, float y, bool bites)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var saw = Weapon.Find("pizza-saw")!.GiveTo(owner.Fighter);
        fight.World.Play(2);
        var start = owner.Chest.Position;
        saw.Do(new(DeedKind.Fire, 0, Way: new(x, y), Seed: 1));
        fight.World.Play(1.6f);
        var way = (owner.Chest.Position.X - start.X) * MathF.Sign(x);
        Assert.InRange(way, bites ? 4 : -1, bites ? 16 : 3);
        Assert.InRange(owner.Chest.Position.Y, start.Y - 2, start.Y + 2);
    }

    /// <summary>And not on into the sky.</summary>
    [Fact]
    public void Up_the_side_of_a_ledge_it_takes_its_owner_onto_it()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var edge = owner.Chest.Position.X + 2;
        fight.World.Spawn(new SceneObject("Ledge", Layer.Ground, new(edge + 15, 2), tag: Tags.Ground) { new Box(30, 4) });
        var saw = Weapon.Find("pizza-saw")!.GiveTo(owner.Fighter);
        fight.World.Play(1);
        saw.Do(new(DeedKind.Fire, 0, Way: new(0.78f, 0.62f), Seed: 1));
        var highest = 0f;
        for (var step = 0; step < 150; step++)
        {
            fight.World.Frame(0.02f);
            highest = Math.Max(highest, owner.Fighter.AtFeet.Y);
        }
        Assert.InRange(highest, 4, 9);
        Assert.InRange(owner.Chest.Position.X, edge, edge + 12);
    }
}
