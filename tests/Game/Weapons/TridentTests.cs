using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class TridentTests : IDisposable
{
    private const int Throw = 0,
        Wave = 2;

    private readonly Fight fight = new(0, 1, 0);
    private readonly HeldWeapon trident;

    public TridentTests() => trident = Weapon.Find("trident")!.GiveTo(fight.Fighters[0].Fighter);

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Thrown_at_a_head_it_drags_him_along_and_is_back_in_the_hands()
    {
        var enemy = fight.Fighters[1];
        var start = enemy.Chest.Position.X;
        Fire(Throw, (enemy.Fighter.Head.Position - fight.Fighters[0].Chest.Position).Unit());
        fight.World.Play(1.3f);
        Assert.InRange(enemy.Chest.Position.X - start, 3, 9);
        Assert.InRange(enemy.Amount, 0.7f, 0.99f);
        Assert.False(trident.Away);
    }

    [Fact]
    public void It_is_thrown_where_the_stick_points_when_it_leaves_the_hands()
    {
        Fire(Throw, Vector2.UnitX);
        fight.Fighters[0].Fighter.Nudge(new(0, 0.19f));
        fight.World.Play(0.5f);
        Assert.True(trident.Away);
        Assert.True(trident.Body!.Velocity.Unit().Y > 0.95f);
    }

    [Theory]
    [InlineData(0.1f, true)]
    [InlineData(1.2f, false)]
    public void A_fish_leaps_out_of_lava_and_later_dives_in(float seconds, bool leaps)
    {
        var fish = trident.Things.First(static thing => thing.Get<HuntingFish>() != null);
        fish.Launch(new(-30, 12), new(0, 0.1f));
        fight.World.Play(seconds);
        fish.Need<Body>().Position = new(-30, 12);
        fish.Need<Body>().Velocity = new(0, -9);
        fight.World.Spawn(new SceneObject("Lava", Layer.Lava, new(-30, 8)) { new Box(30, 4) });
        fight.World.Play(0.3f);
        Assert.Equal(leaps, fish.Position.Y > 11);
    }

    [Theory]
    [InlineData(true, 11, true)]
    [InlineData(false, 11, false)]
    [InlineData(true, 50, false)]
    public void A_fish_takes_a_friend_in_the_air_along_unless_a_blow_has_driven_it_off(bool flies, float speed, bool takes)
    {
        var friend = fight.Fighters[2];
        var fish = trident.Things.First(static thing => thing.Get<HuntingFish>() != null);
        if (flies)
        {
            Teleport.Move(friend.Fighter, new(16, 30));
            fight.World.Play(0.8f);
        }
        var start = friend.Chest.Position.Y;
        fish.Launch(friend.Chest.Position - new Vector2(0, 1), new(0, speed));
        fight.World.Play(0.5f);
        Assert.Equal(takes, friend.Chest.Position.Y > start + 2);
        fight.World.Play(4);
        Assert.False(fish.Active);
    }

    [Fact]
    public void On_the_wave_one_hand_is_free_and_in_the_end_it_takes_its_rider_back()
    {
        var (owner, second) = (fight.Fighters[0], trident.SecondGripJoint!);
        Fire(Wave, -Vector2.UnitX);
        fight.World.Play(1.3f);
        Assert.False(second.Enabled);
        Assert.InRange(owner.Chest.Velocity.X, -13, -9);
        fight.World.Play(0.16f);
        Assert.True(second.Enabled);
        Assert.InRange(owner.Chest.Velocity.X, 1, 9);
    }

    [Fact]
    public void Whoever_is_stiffened_on_the_wave_goes_on_with_it_and_no_faster()
    {
        var owner = fight.Fighters[0];
        owner.Paralyse(1.5f, stopVelocity: true);
        Fire(Wave, -Vector2.UnitX);
        for (var step = 0; step < 70; step++)
        {
            fight.World.Frame(0.02f);
            Assert.InRange(owner.Chest.Velocity.Length(), 0, 30);
        }
    }

    private void Fire(int number, Vector2 aim) => trident.Do(new(DeedKind.Fire, number, Way: aim, Seed: 1));
}
