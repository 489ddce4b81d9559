using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class HarpTests
{
    private const int HidingSong = 2;

    [Fact]
    public void Its_song_hides_nobody_who_has_won()
    {
        using var fight = new Fight(0, 1);
        var owner = fight.Fighters[0];
        var look = owner.Chest.Object.GetBelow<Sprite>()!;
        Weapon.Find("harp")!.GiveTo(owner.Fighter).Do(new(DeedKind.Fire, HidingSong, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.3f);
        Assert.True(look.Alpha < 1);
        fight.Fighters[1].FallOut();
        fight.World.Play(0.3f);
        // From then on nothing but the ground meets him.
        Assert.Equal((1, Layer.Passing), (look.Alpha, owner.Chest.Object.Layer));
    }
}
