using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class StaffTests : IDisposable
{
    private readonly Fight fight = new(0);
    private readonly HeldWeapon staff;

    public StaffTests() => staff = Weapon.Find("staff")!.GiveTo(fight.Fighters[0].Fighter);

    public void Dispose() => fight.Dispose();

    /// <summary>Ahead, where it meets nothing, and at the ground, which stops its growth and takes its owner up. The last stands on something that lies loose.</summary>
    [Theory]
    [InlineData(1, 0.1f, 2.2f, 2.4f, -1, 0.5f)]
    [InlineData(0.1f, -1, 1.2f, 2.4f, 1.5f, 12)]
    [InlineData(0.1f, -1, 1.2f, 2.4f, 1.5f, 12, true)]
    public void It_grows_and_lifts_its_owner_off_the_ground(
        float x,
        float y,
        float least,
        float most,
        float from,
        float upTo,
        bool isLoose = false
    )
    {
        if (isLoose)
        {
            fight.PutOnParcel(staff.Owner);
            fight.World.Play(1);
        }
        var (chest, size) = (fight.Fighters[0].Chest, staff.Object.Scale);
        var start = chest.Position.Y;
        staff.Do(new(DeedKind.Fire, 0, Way: new Vector2(x, y).Unit(), Seed: 1));
        fight.World.Play(1.36f);
        Assert.InRange(staff.Object.Scale.Y / size.Y, least, most);
        Assert.InRange(chest.Position.Y - start, from, upTo);
        fight.World.Play(0.4f);
        Assert.Equal(size.Y, staff.Object.Scale.Y, 0.001f);
    }
}
