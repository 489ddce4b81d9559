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
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        Weapon.Find("harp")!.GiveTo(owner.Fighter).Do(new(DeedKind.Fire, HidingSong, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.3f);
        Assert.Equal(Layer.Passing, owner.Chest.Object.Layer);
        Brawl.Here.Decided = true;
        fight.World.Play(0.1f);
        Assert.Equal(Layer.Body(0), owner.Chest.Object.Layer);
    }
}
