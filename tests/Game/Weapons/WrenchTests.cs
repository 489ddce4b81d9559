using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class WrenchTests : IDisposable
{
    private readonly Fight fight = new(2, 1);
    private readonly HeldWeapon wrench;
    private readonly SceneObject[] turrets;

    public WrenchTests()
    {
        fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });
        wrench = Weapon.Find("wrench")!.GiveTo(fight.Fighters[0].Fighter);
        turrets = wrench.Things.Where(thing => thing.Name == "Turret").ToArray();
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void A_turret_stands_by_itself_and_shoots_the_enemy()
    {
        Throw();
        fight.World.Play(1);
        Assert.Equal((true, Layer.Loose), (turrets[0].Active, turrets[0].Layer));
        Assert.InRange(fight.Fighters[1].Amount, 0.9f, 0.99f);
        fight.World.Play(6);
        Assert.InRange(fight.Fighters[1].Amount, 0.5f, 0.99f);
        Assert.Equal(1, fight.Fighters[0].Amount);
        fight.Fighters[1].FallOut();
        fight.World.Play(2);
        Assert.True(turrets[0].Active);
    }

    [Theory]
    [InlineData(1, 4, false, 1)]
    [InlineData(1, 1, true, 0.75f)]
    [InlineData(2, 4, true, 1)]
    public void Four_blows_of_enemy_weapons_break_it_and_only_then_the_next_is_whole(int team, int blows, bool stands, float health)
    {
        Throw();
        turrets[0].Restart(new(0, 40));
        for (var blow = 0; blow < blows; blow++)
        {
            Assert.True(turrets[0].Active);
            var weapon = fight.World.Spawn(
                new SceneObject("weapon", Layer.Weapon(team), tag: Tags.WeaponPart) { new Body(), new Circle(0.3f) },
                turrets[0].Position
            );
            fight.World.Play(0.04f);
            weapon.Destroy();
            fight.World.Play(0.04f);
        }
        Assert.Equal(stands, turrets[0].Active);
        turrets[0].Restart(new(0, 40));
        Assert.Equal(health, turrets[0].Need<Turret>().Health);
    }

    [Fact]
    public void One_too_many_takes_the_place_of_the_oldest()
    {
        for (var i = 0; i < turrets.Length; i++)
            Throw();
        fight.World.Play(3);
        Throw();
        Assert.All(turrets, turret => Assert.True(turret.Active));
        Assert.Equal([true, false], turrets.Select(turret => turret.Need<Body>().Velocity.Length() > 6));
    }

    [Fact]
    public void Its_owners_enemy_has_won_and_is_left_alone()
    {
        Throw();
        fight.Fighters[0].FallOut();
        fight.World.Play(1);
        var shots = 0;
        wrench.Told.Add(_ => shots++);
        fight.World.Play(4);
        Assert.Equal((true, 0), (turrets[0].Active, shots));
    }

    [Theory]
    [InlineData(-5, true)]
    [InlineData(-15, false)]
    public void Fallen_into_the_depths_it_shoots_no_more(float height, bool shoots)
    {
        var shots = 0;
        wrench.Told.Add(_ => shots++);
        turrets[0].Restart(new(0, height));
        fight.World.Play(0.2f);
        Assert.Equal(shoots, shots > 0);
    }

    private void Throw() => wrench.Do(new(DeedKind.Fire, 0, Way: new Vector2(0.6f, 0.8f), Seed: 1));
}
