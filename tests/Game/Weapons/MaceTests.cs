using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class MaceTests : IDisposable
{
    private readonly Fight fight = new(0, 1);
    private readonly HeldWeapon mace;
    private readonly List<Vector2> spikes = [];

    public MaceTests()
    {
        mace = Weapon.Find("mace")!.GiveTo(fight.Fighters[0].Fighter);
        mace.Told.Add(deed =>
        {
            if (deed.What == DeedKind.Send && mace.Things[deed.Number].Name == "Spike")
                spikes.Add(deed.At);
        });
        fight.World.Play(1);
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void The_ice_sets_out_when_the_leap_ends_and_throws_up_whom_it_meets()
    {
        var prey = fight.Fighters[1];
        var start = prey.Chest.Position.Y;
        Fire(Vector2.UnitX);
        fight.World.Play(0.5f);
        Assert.Empty(spikes);
        var top = prey.Chest.HighestIn(2);
        Assert.True(top > start + 1, $"{start} to {top}");
        Assert.InRange(prey.Amount, 0.5f, 0.97f);
        Assert.False(mace.Abilities[0].Enabled);
    }

    /// <summary>On a floor of pieces that meet at seams, up a wall at its end.</summary>
    [Fact]
    public void The_ice_crosses_seams_and_runs_up_walls()
    {
        for (var i = 0; i < 8; i++)
            fight.World.Spawn(new SceneObject("Tile", Layer.Ground, new(-30.5f - i, 10.5f), tag: Tags.Ground) { new Box(1, 1) });
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(-38.5f, 14), tag: Tags.Ground) { new Box(1, 10) });
        var path = mace.Things.Single(thing => thing.Name == "Ice path");
        path.Need<IcePath>().Up = Vector2.UnitY;
        path.Launch(new(-31, 11), new(-20, 0));
        fight.World.Play(0.6f);
        Assert.Contains(spikes, at => at.X < -36 && MathF.Abs(at.Y - 11) < 0.1f);
        Assert.Contains(spikes, at => MathF.Abs(at.X + 38) < 0.1f && at.Y > 13);
    }

    /// <summary>Below a ceiling, and on a wall: up it, unless he aims down.</summary>
    [Theory]
    [InlineData(0, 9.5f, 1, 0.7f, 1, 0)]
    [InlineData(0, 9.5f, -1, 0.7f, -1, 0)]
    [InlineData(-22, 0, -1, 0, 0, 1)]
    [InlineData(-22, 0, -1, -1, 0, -1)]
    public void The_ice_runs_to_where_its_owner_aims(float x, float y, float aimX, float aimY, int wayX, int wayY)
    {
        Vector2? way = null;
        mace.Told.Add(deed =>
        {
            if (deed.What == DeedKind.Send && mace.Things[deed.Number].Name == "Ice path")
                way ??= deed.Way.Unit();
        });
        fight.World.Spawn(new SceneObject("Block", Layer.Ground, new(x, y), tag: Tags.Ground) { new Box(40, y == 0 ? 30 : 2) });
        Fire(new Vector2(aimX, aimY).Unit());
        fight.World.Play(0.6f);
        Assert.Equal(new Vector2(wayX, wayY), way);
    }

    private void Fire(Vector2 aim) => mace.Do(new(DeedKind.Fire, 0, Way: aim, Seed: 1));
}
