using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Arena;

public class MeltingGlacierTests
{
    private readonly World world = BrivoGame.Create();

    /// <summary>What his feet wear gets there first, and he is thrown back before the rest of him does.</summary>
    [Theory]
    [InlineData("sword")]
    [InlineData("wheels")]
    public void The_sea_throws_a_fighter_back_hurt_and_in_a_lump_of_ice_that_bursts(string weapon)
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { FallsOnlyHurt = true };
        world.Spawn(new SceneObject("camera") { new Camera() });
        var lumps = world.Spawn(Arenas.Find(10)!.Build()).GetAllBelow<IceLump>();
        var health = world.Fighter(new Vector2(-30, 4));
        // One of his team falls in at the same moment.
        world.Fighter(new Vector2(30, 4), slot: 1, team: 0);
        Weapon.Find(weapon)!.GiveTo(health.Fighter);
        world.Play(1.1f);
        Assert.Equal(0.9f, health.Amount, 0.001f);
        Assert.True(health.Chest.Velocity.Y > 0);
        Assert.Equal(2, lumps.Count(static lump => lump.Ice.Enabled));
        world.Play(0.9f);
        Assert.DoesNotContain(lumps, lump => lump.Ice.Enabled);
        Assert.Equal(0.9f, health.Amount, 0.001f);
    }

    [Fact]
    public void A_thin_sheet_melts_under_its_guest_and_freezes_again()
    {
        var drift = world.Spawn(DriftIce.Build(0, 0)).Need<DriftIce>();
        var guest = world.Spawn(
            new SceneObject("guest", Layer.Loose) { new Box(1, 1), new Body() },
            drift.Object.Position + new Vector2(0, 2)
        );
        world.Play(5);
        Assert.InRange(drift.Sheet.LocalScale.X, 0.1f, 2);
        guest.Destroy();
        world.Play(2);
        Assert.False(drift.Sheet.Active);
        world.Play(4);
        Assert.Equal(ShrinkingBlock.Full, drift.Sheet.LocalScale.X, 0.001f);
    }
}
