using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class BattleAxeTests
{
    /// <summary>The blade flies ahead, the handle behind.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Thrown_it_stuns_also_whom_it_touches_from_the_start(float ahead)
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var axe = Weapon.Find("battle-axe")!.GiveTo(owner.Fighter);
        foreach (var part in (SceneObject[])[owner.Object, enemy.Object])
        foreach (var body in part.GetAllBelow<Body>())
            body.Hold(this, Holds.All);
        enemy.Chest.Position = owner.Chest.Position + Vector2.UnitX * ahead;
        fight.World.Play(0.2f);
        axe.Do(new(DeedKind.Fire, 1, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.1f);
        Assert.True(axe.Things.Single(static thing => thing.Name == "Shock").Active);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    [InlineData(2, 1)]
    [InlineData(2, -1)]
    public void Its_blow_lands_where_its_owner_aims_also_from_a_foot(int limb, int side)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var axe = Weapon.Find("battle-axe")!.GiveTo(owner.Fighter, limb);
        fight.World.Play(0.5f);
        axe.Do(new(DeedKind.Fire, 0, Way: new(0.8f * side, 0.6f), Seed: 1));
        fight.World.Play(0.5f);
        var blast = axe.Things.Single(static thing => thing.Name == "Blast");
        Assert.True(blast.Active);
        Assert.InRange((blast.Position.X - owner.Chest.Position.X) * side, 1, 8);
        Assert.True(blast.Position.Y > 0);
    }
}
