using Brivo.Fighter;
using Brivo.Tests.Game.Fighter;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class ShotTests : IDisposable
{
    private readonly Fight fight = new(0, 1);
    private readonly WEAPON_CLASS weapon;
    private readonly SceneObject muzzle = new("muzzle");

    public ShotTests()
    {
        weapon = Weapon.Find("sword")!.GiveTo(Owner);
        weapon.Object.Add(muzzle);
        weapon.colWeap[0].DAMAGE = 0;
    }

    private PlayerDirection Owner => fight.Fighters[0].Fighter;

    private IEnumerable<SceneObject> Flying => fight.World.FindAll<Effect>().Select(effect => effect.Object);

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(false, 1, 0)]
    [InlineData(true, 0, 1)]
    public void Shots_fly_along_the_aim_or_the_barrel_and_without_one_left_the_weapon_only_kicks(bool alongBarrel, float x, float y)
    {
        var shots = Shots(alongBarrel);
        muzzle.Rotation = 0;
        Owner.dirPower = Vector2.UnitX;
        Fire(shots);
        Assert.Equal(0, Vector2.Distance(new Vector2(x, y) * 30, Flying.Single().Need<Body>().Velocity), 0.01f);
        Fire(shots);
        var place = weapon.Rb!.Position.X;
        Fire(shots);
        fight.World.Frame(0.02f);
        Assert.Equal(2, Flying.Count());
        Assert.True(weapon.Rb.Position.X < place - 0.2f);
    }

    [Theory]
    [InlineData(1.2f, true)]
    [InlineData(-1.2f, false)]
    public void A_shot_meets_an_enemy_who_hugs_its_owner_before_the_muzzle(float side, bool hit)
    {
        var enemy = fight.Fighters[1];
        foreach (var part in enemy.Parts)
            part.Position += new Vector2(side - 8, 0);
        var shots = Shots(alongBarrel: false);
        muzzle.Position = Owner.Chest.Position + new Vector2(3, 0.2f);
        Owner.dirPower = Vector2.UnitX;
        Fire(shots);
        fight.World.Frame(0.02f);
        Assert.Equal(hit, enemy.Hp < 1);
    }

    [Theory]
    [InlineData(false, 6, true)]
    [InlineData(true, 6, false)]
    [InlineData(true, 2, false)]
    public void Walls_stop_shots_where_the_rules_say_so_even_if_the_muzzle_is_behind_them(bool rule, float away, bool passes)
    {
        Brawl.Here.Rules = new() { ShotsMeetWalls = rule };
        var chest = Owner.Chest.Position;
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, chest - new Vector2(away, 0), tag: Tags.Ground) { new Box(0.5f, 20) });
        var shots = Shots(alongBarrel: false);
        muzzle.Position = chest - new Vector2(3, 0);
        Owner.dirPower = -Vector2.UnitX;
        Fire(shots);
        fight.World.Play(0.4f);
        Assert.Equal(passes, Flying.Any());
    }

    private InstanteProjectil Shots(bool alongBarrel) => weapon.Object.With(new InstanteProjectil
    {
        Bullet = () => new("bullet", Layer.Weapon0) { new Body { Gravity = 0 }, new Circle(0.1f), new CollisionWeapon { DAMAGE = 0.1f }, new AdaptCollision(), new ball { InstantDestroy = true } },
        SpawnPoint = muzzle, Pool = 2, DirArme = alongBarrel, recoilForce = 20,
    });

    private void Fire(InstanteProjectil shots) => shots.activated(10);
}
