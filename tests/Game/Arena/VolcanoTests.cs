using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class VolcanoTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void Where_a_head_of_the_totem_is_smashed_the_upper_ones_sink_until_a_new_one_has_grown()
    {
        using var visit = world.Enter();
        var totem = world.Spawn(Totem.Build(0, 0)).Need<Totem>();
        var (low, top) = (totem.Heads[0], totem.Heads[2]);
        world.Play(1);
        var height = top.Position.Y;
        low.Active = false;
        world.Play(3);
        Assert.Equal(height / 2, top.Position.Y, 0.01f);
        world.Play(7);
        Assert.True(low.Active);
        Assert.Equal(height, top.Position.Y, 0.01f);
        Assert.Equal(0, low.Position.Y, 0.01f);
    }
}
