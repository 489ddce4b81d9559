using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class HoverboardTests : IDisposable
{
    private readonly Fight fight = new(0);
    private readonly HeldHoverboard board;

    public HoverboardTests()
    {
        board = (HeldHoverboard)Weapon.Find("hoverboard")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.5f);
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Let_go_it_is_ridden_where_the_stick_points_and_let_go_again_it_is_back_in_the_hands()
    {
        var rider = fight.Fighters[0];
        board.Energy = 0.7f;
        fight.Fire(rider, Vector2.UnitX);
        var start = rider.Chest.Position;
        rider.Fighter.Push(new(0.9f, 0.4f));
        fight.World.Play(1.5f);
        Assert.True(board.IsRidden);
        Assert.True(rider.Chest.Position.X > start.X + 12 && rider.Chest.Position.Y > start.Y + 4, $"{start} to {rider.Chest.Position}");
        Assert.InRange(board.Energy, 0.4f, 0.6f);
        rider.Fighter.Push(Vector2.Zero);
        fight.World.Play(2);
        Assert.False(board.IsRidden || board.Away);
        Assert.All(rider.Fighter.Footings, foot => Assert.True(foot.Enabled));
    }

    [Theory, InlineData(1), InlineData(-1)]
    public void It_flies_off_where_the_stick_pointed_before_it_was_let_go(int side)
    {
        var chest = fight.Fighters[0].Chest;
        board.Energy = 0.7f;
        fight.Fire(fight.Fighters[0], new(side, 0));
        var start = chest.Position.X;
        fight.World.Play(1);
        Assert.True(board.IsRidden);
        Assert.Equal(side, board.Side);
        Assert.InRange(side * (chest.Position.X - start), 8, 25);
    }

    [Theory]
    [InlineData(0.2f, false, 0)]
    [InlineData(0.9f, true, 0)]
    [InlineData(1, true, 4)]
    public void Only_a_full_board_drops_bombs_and_an_empty_one_carries_nobody(float energy, bool rides, int bombs)
    {
        var sent = 0;
        board.Told.Add(deed => sent += deed.What == DeedKind.Send && board.Things[deed.Number].Name == "Bomb" ? 1 : 0);
        board.Energy = energy;
        fight.Fire(fight.Fighters[0], Vector2.UnitY);
        fight.Fighters[0].Fighter.Push(new(0, 0.5f));
        fight.World.Play(1.9f);
        Assert.Equal((rides, bombs), (board.IsRidden, sent));
    }
}
