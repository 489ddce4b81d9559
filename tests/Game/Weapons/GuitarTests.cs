using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class GuitarTests
{
    [Fact]
    public void Thrown_at_somebody_armed_it_hangs_in_the_air_ahead_of_its_owner()
    {
        using var fight = new Fight(0, 1);
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var guitar = Weapon.Find("guitar")!.GiveTo(owner.Fighter);
        Weapon.Find("sword")!.GiveTo(enemy.Fighter);
        enemy.Fighter.Push(new(-0.5f, 0.1f));
        fight.World.Play(0.3f);
        enemy.Object.Carry(new(owner.Chest.Position.X + 7 - enemy.Chest.Position.X, 0));
        guitar.Do(new(DeedKind.Fire, GuitarAbilities.HeldNote, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.5f);
        Assert.InRange(guitar.Body!.Position.X - owner.Chest.Position.X, 2, 12);
    }

    [Fact]
    public void Thrown_at_the_ground_it_plays_above_it_and_comes_home()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        var guitar = Weapon.Find("guitar")!.GiveTo(owner);
        fight.World.Play(0.5f);
        guitar.Do(new(DeedKind.Fire, GuitarAbilities.HeldNote, Way: -Vector2.UnitY, Seed: 1));
        fight.World.Play(1);
        Assert.InRange(guitar.Body!.Centre.Y - owner.AtFeet.Y, -0.5f, 2);
        fight.World.Play(0.6f);
        Assert.False(guitar.Away);
    }
}
