using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class ShovelTests : IDisposable
{
    private const int Ride = 0,
        Throw = 1;

    private readonly Fight fight = new(0, 1);
    private readonly HeldShovel shovel;
    private readonly List<float> clods = [];

    public ShovelTests()
    {
        shovel = (HeldShovel)Weapon.Find("shovel")!.GiveTo(fight.Fighters[0].Fighter);
        shovel.Told.Add(deed =>
        {
            if (deed.What == DeedKind.Send && shovel.Things[deed.Number].Name == "Clod")
                clods.Add(deed.Way.Length());
        });
        fight.World.Play(1);
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Whoever_stands_below_a_ride_is_struck_and_its_rest_begins_when_it_ends()
    {
        var (rider, prey) = (fight.Fighters[0], fight.Fighters[1]);
        Fire(Ride, new(0.5f, 0.8f));
        for (var step = 0; step < 110; step++)
        {
            rider.Fighter.Push(new(Math.Clamp(prey.Chest.Position.X - rider.Chest.Position.X, -1, 1), 0));
            fight.World.Frame(0.02f);
        }
        Assert.True(prey.Amount < 0.96f, $"{prey.Amount}");
        Assert.Equal(170, shovel.CooldownStepsLeft);
        fight.World.Play(0.5f);
        Assert.InRange(shovel.CooldownStepsLeft, 130, 169);
    }

    [Fact]
    public void A_swing_flings_three_lumps_each_faster_than_the_one_before()
    {
        Fire(Throw, -Vector2.UnitX);
        fight.World.Play(0.16f);
        Assert.Empty(clods);
        fight.World.Play(0.1f);
        Assert.Equal([19, 25, 31], clods.Select(speed => MathF.Round(speed)));
    }

    private void Fire(int number, Vector2 aim) => shovel.Do(new(DeedKind.Fire, number, Way: aim, Seed: 1));
}
