using Brivo.Arena;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Arena;

public class OneWayTests
{
    [Theory]
    [InlineData("sword")]
    [InlineData("boots")]
    [InlineData("wheels")]
    public void One_jumps_up_through_a_thin_floor_and_lands_on_it_whatever_one_wears(string weapon)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        Weapon.Find(weapon)!.GiveTo(fighter.Fighter);
        fight.World.Spawn(Ground.Board(0, 5, 12));
        fight.World.Play(0.5f);
        fighter.Throw(new Vector2(0, 12));
        fight.World.Play(4);
        Assert.InRange(fighter.Chest.Position.Y, 8, 9);
    }

    [Fact]
    public void Who_tumbles_into_a_thin_floor_does_not_hang_in_it_by_his_neck()
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        fight.World.Spawn(Ground.Board(0, 9, 12));
        fight.World.Play(0.1f);
        // Head down, with the floor between his head and his chest.
        var neck = (fighter.Fighter.Head.Position + fighter.Chest.Position) / 2;
        foreach (var part in fighter.Parts)
            (part.Position, part.Rotation) = (neck - part.Position + new Vector2(0, 8.9f), part.Rotation + 180);
        fight.World.Play(3);
        Assert.True(fighter.Fighter.Head.Position.Y > fighter.Chest.Position.Y);
    }
}
