using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class CrossbowTests
{
    /// <summary>The blast behind its owner takes him over whoever stands lower.</summary>
    [Fact]
    public void Flung_from_a_ledge_he_hits_whoever_he_has_aimed_at_below()
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        fight.World.Spawn(new SceneObject("Ledge", Layer.Ground, new(-4, 2), tag: Tags.Ground) { new Box(20, 4) });
        owner.Object.Carry(new(4, 4));
        var crossbow = Weapon.Find("crossbow")!.GiveTo(owner.Fighter);
        fight.World.Play(0.5f);
        var way = (enemy.Chest.Position - owner.Chest.Position).Unit();
        owner.Fighter.Push(way);
        fight.World.Play(0.3f);
        owner.Fighter.Push(Vector2.Zero);
        crossbow.Do(new(DeedKind.Fire, 0, Way: way, Seed: 1));
        fight.World.Play(1);
        Assert.True(enemy.Amount < 1);
    }
}
