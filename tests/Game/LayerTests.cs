namespace Brivo.Tests.Game;

public class LayerTests
{
    [Theory]
    [InlineData(0x100, 0, 0x100)]
    [InlineData(0x100, 1, 0x800)]
    [InlineData(0x100, 3, 0x800000)]
    [InlineData(0xC00800, 0, 0xC00800)]
    [InlineData(0xC00800, 1, 0xC00100)]
    [InlineData(0xC00800, 2, 0x800900)]
    [InlineData(0xC00800, 3, 0x400900)]
    [InlineData(0x900, 2, 0x900)]
    [InlineData(0x10401, 2, 0x10401)]
    [InlineData(0x40300, 2, 0x5400000)]
    public void A_mask_drawn_for_team_0_spares_or_means_the_team_that_gets_it(int mask, int team, int expected) =>
        Assert.Equal(expected, Layer.MaskForTeam(mask, team));
}
