using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class BazookaTests
{
    [Fact]
    public void A_top_hunts_the_living_and_spins_whom_it_meets()
    {
        using var fight = new Fight(0, 1, 1);
        fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });
        var bazooka = Weapon.Find("bazooka")!.GiveTo(fight.Fighters[0].Fighter);
        var top = bazooka.Things.First(thing => thing.Name == "Top");
        var (near, far) = (fight.Fighters[1], fight.Fighters[2]);
        top.Launch(new(0, 12), new(0, 5));
        fight.World.Play(0.3f);
        near.FallOut();
        var spun = false;
        for (var step = 0; step < 150; step++)
        {
            fight.World.Frame(0.02f);
            spun |= far.SpinStun.Enabled;
            Assert.False(near.SpinStun.Enabled);
        }
        Assert.True(spun);
        Assert.False(top.Active);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.6f, -0.8f)]
    public void The_kick_of_a_top_takes_its_owner_back(float x, float y)
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        Weapon.Find("bazooka")!.GiveTo(owner.Fighter);
        fight.World.Play(2.2f);
        var before = owner.Chest.Position;
        fight.Fire(owner, new Vector2(x, y));
        fight.World.Play(0.3f);
        Assert.True(Vector2.Dot(owner.Chest.Position - before, new Vector2(x, y)) < -1);
    }

    [Fact]
    public void The_first_rocket_after_a_turn_sets_out_before_its_owner()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0];
        var bazooka = Weapon.Find("bazooka")!.GiveTo(owner.Fighter);
        var ahead = new List<float>();
        bazooka.Told.Add(deed =>
        {
            if (deed.What == DeedKind.Send && bazooka.Things[deed.Number].Name == "Rocket")
                ahead.Add((deed.At.X - owner.Chest.Position.X) * deed.Way.X);
        });
        foreach (var side in (int[])[1, -1])
        {
            fight.World.Play(2.2f);
            owner.Fighter.Push(new(side, 0));
            fight.World.Play(0.5f);
            owner.Fighter.Push(Vector2.Zero);
        }
        Assert.Equal(2, ahead.Count);
        Assert.All(ahead, static way => Assert.True(way > 0));
    }
}
