using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class SpearTests : IDisposable
{
    private const int Throw = 1;

    private readonly Fight fight = new(0, 1);
    private readonly HeldWeapon spear;

    public SpearTests() => spear = Weapon.Find("spear")!.GiveTo(fight.Fighters[0].Fighter);

    public void Dispose() => fight.Dispose();

    /// <summary>At an enemy, at the ground before him, and at nothing.</summary>
    [Theory]
    [InlineData(1, 0.05f, 4, 8)]
    [InlineData(0.9f, -0.5f, 2, 8)]
    [InlineData(-0.6f, 0.8f, -1, 1)]
    public void Its_owner_is_where_it_has_hit_and_holds_it_again(float x, float y, float from, float upTo)
    {
        var owner = fight.Fighters[0];
        var (start, damage) = (owner.Chest.Position.X, spear.HurtingPieces[0].Damage);
        spear.Do(new(DeedKind.Fire, Throw, Way: new Vector2(x, y).Unit(), Seed: 1));
        fight.World.Play(1.2f);
        Assert.InRange(owner.Chest.Position.X - start, from, upTo);
        Assert.False(spear.Away);
        Assert.Equal(damage, spear.HurtingPieces[0].Damage, 0.0001f);
        Assert.All(owner.Parts, part => Assert.Null(fight.World.Physics.Point(part.Position, Layer.Mask(Layer.Ground))));
    }

    /// <summary>An island overhead, a roof, and a wall below one.</summary>
    [Theory]
    [InlineData(0, 1, 1, 12.5f, 20)]
    [InlineData(0, 1, 9, 2, 11)]
    [InlineData(-1, 0.2f, 9, 2, 11)]
    public void It_leads_onto_islands_but_not_out_of_a_closed_arena(float x, float y, float thickness, float from, float upTo)
    {
        fight.World.Spawn(new SceneObject("Above", Layer.Ground, new(0, 12 + thickness / 2), tag: Tags.Ground) { new Box(60, thickness) });
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(-20, 6), tag: Tags.Ground) { new Box(thickness, 30) });
        var owner = fight.Fighters[0];
        spear.Do(new(DeedKind.Fire, Throw, Way: new Vector2(x, y).Unit(), Seed: 1));
        for (var step = 0; owner.Chest.Position.Y < 12 && step < 60; step++)
            fight.World.Frame(0.02f);
        Assert.InRange(owner.Chest.Position.Y, from, upTo);
        Assert.InRange(owner.Chest.Position.X, -16, 1);
    }

    [Fact]
    public void It_stabs_three_times()
    {
        fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });
        spear.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(2);
        Assert.Equal(3, fight.World.Sounds.Record.Count(static sound => sound.Clip == Spear.Stab));
    }

    /// <summary>Where the world ends, too.</summary>
    [Fact]
    public void It_leads_nobody_into_lava()
    {
        fight.World.Spawn(new SceneObject("Lava", Layer.Lava, new(0, 20)) { new Box(60, 2) });
        var owner = fight.Fighters[0];
        spear.Do(new(DeedKind.Fire, Throw, Way: Vector2.UnitY, Seed: 1));
        for (var step = 0; step < 100; step++)
        {
            fight.World.Frame(0.02f);
            Assert.InRange(owner.Chest.Position.Y, 0, 10);
        }
    }
}
