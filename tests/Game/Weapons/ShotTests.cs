using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class ShotTests : IDisposable
{
    private readonly Fight fight = new(0, 1);
    private readonly HeldWeapon weapon;
    private readonly SceneObject muzzle = new("muzzle");

    public ShotTests()
    {
        weapon = Weapon.Find("sword")!.GiveTo(Owner);
        weapon.Object.Add(muzzle);
        weapon.HurtingPieces[0].Damage = 0;
    }

    private Fighter Owner => fight.Fighters[0].Fighter;

    private IEnumerable<SceneObject> Flying => fight.World.FindAll<Effect>().Select(effect => effect.Object);

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Shots_fly_along_the_aim_and_without_one_left_the_weapon_only_kicks()
    {
        var shots = Shots();
        muzzle.Rotation = 0;
        Owner.Aim = Vector2.UnitX;
        Fire(shots);
        Assert.Equal(0, Vector2.Distance(new Vector2(30, 0), Flying.Single().Need<Body>().Velocity), 0.01f);
        Fire(shots);
        var place = weapon.Body!.Position.X;
        Fire(shots);
        fight.World.Frame(0.02f);
        Assert.Equal(2, Flying.Count());
        Assert.True(weapon.Body.Position.X < place - 0.2f);
    }

    [Theory]
    [InlineData("scepter")]
    [InlineData("atom")]
    [InlineData("shells")]
    public void What_a_swinging_weapon_shoots_leaves_on_the_line_of_the_aim(string name)
    {
        var held = Weapon.Find(name)!.GiveTo(Owner, 1);
        held.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        var way = held.Things.Single(thing => thing.Active && thing.Get<Body>() != null).Position - Owner.Chest.Position;
        Assert.Equal(0, way.Y, 0.01f);
        Assert.True(way.X > 1);
    }

    [Theory]
    [InlineData("arm-cannon")]
    [InlineData("gun")]
    public void After_a_turn_the_first_shot_does_not_set_out_behind_its_owner(string name)
    {
        using var range = new Fight(0);
        var owner = range.Fighters[0];
        var ahead = new List<float>();
        Weapon
            .Find(name)!
            .GiveTo(owner.Fighter)
            .Told.Add(deed =>
            {
                if (deed.What == DeedKind.Send && deed.Way != Vector2.Zero)
                    ahead.Add((deed.At.X - owner.Chest.Position.X) * deed.Way.X);
            });
        foreach (var side in (int[])[1, -1])
        {
            range.World.Play(2.2f);
            owner.Fighter.Push(new(side, 0));
            range.World.Play(0.3f);
            owner.Fighter.Push(Vector2.Zero, touched: true);
        }
        Assert.InRange(ahead.Count, 2, 4);
        Assert.All(ahead, static way => Assert.True(way > -0.1f));
    }

    [Theory]
    [InlineData(1.2f, true)]
    [InlineData(-1.2f, false)]
    public void A_shot_meets_an_enemy_who_hugs_its_owner_before_the_muzzle(float side, bool hit)
    {
        var enemy = fight.Fighters[1];
        foreach (var part in enemy.Parts)
            part.Position += new Vector2(side - 8, 0);
        var shots = Shots();
        muzzle.Position = Owner.Chest.Position + new Vector2(3, 0.2f);
        Owner.Aim = Vector2.UnitX;
        Fire(shots);
        fight.World.Frame(0.02f);
        Assert.Equal(hit, enemy.Amount < 1);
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
        var shots = Shots();
        muzzle.Position = chest - new Vector2(3, 0);
        Owner.Aim = -Vector2.UnitX;
        Fire(shots);
        fight.World.Play(0.4f);
        Assert.Equal(passes, Flying.Any());
    }

    /// <summary>A dragon, and a card that flies through fighters. Steel needs no rule.</summary>
    [Theory, InlineData("katana", 0, false), InlineData("cards", 2, false), InlineData("cards", 2, true)]
    public void They_stop_what_is_steered_or_touches_nothing_as_well(string name, int number, bool steel)
    {
        Brawl.Here.Rules = new() { ShotsMeetWalls = !steel };
        var owner = fight.Fighters[1].Fighter;
        var (held, wall) = (Weapon.Find(name)!.GiveTo(owner), owner.Chest.Position.X + 8);
        var (layer, tag) = steel ? (Layer.Default, Tags.Wall) : (Layer.Ground, Tags.Ground);
        fight.World.Spawn(new SceneObject("Wall", layer, new(wall, 10), tag: tag) { new Box(0.5f, 20) });
        held.Do(new(DeedKind.Fire, number, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(1);
        Assert.DoesNotContain(held.Things, thing => thing is { Active: true, Parent: null } && thing.Position.X > wall);
    }

    /// <summary>Of a weapon that is swung down while its owner aims ahead, or that points down.</summary>
    [Theory]
    [InlineData(1, 0, Layer.Ability0)]
    [InlineData(0, -1, Layer.Ability0)]
    [InlineData(0, -1, Layer.Loose)]
    public void What_the_ground_stops_lands_on_it_even_if_the_muzzle_is_in_it(float x, float y, int layer)
    {
        var shots = Shots(layer);
        muzzle.Position = Owner.Chest.Position + new Vector2(0.5f, -4.5f);
        Owner.Aim = new(x, y);
        Fire(shots);
        Assert.InRange(Flying.Single().Position.Y, -0.01f, 5);
    }

    private SingleShot Shots(int layer = Layer.Weapon0) =>
        weapon.Object.With(
            new SingleShot
            {
                MakeShot = () =>
                    new("bullet", layer)
                    {
                        new Body { Gravity = 0 },
                        new Circle(0.1f),
                        new WeaponDamage { Damage = 0.1f },
                        new MeetsWalls(),
                        new EndsOnHit { EndsAtOnce = true },
                    },
                SpawnPoint = muzzle,
                Pool = 2,
                Recoil = 20,
            }
        );

    private void Fire(SingleShot shots) => shots.StartRun(10);
}
