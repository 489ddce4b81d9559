using Brivo.Fighters;
using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>What a weapon can do to whoever it touches, beside the damage of its pieces.</summary>
public sealed class HitEffectTests : IDisposable
{
    private readonly Fight fight = new(0, 1);

    public HitEffectTests() => fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });

    private Health Owner => fight.Fighters[0];

    private Health Enemy => fight.Fighters[1];

    private Vector2 Chest => Enemy.Chest.Position;

    public void Dispose() => fight.Dispose();

    [Fact]
    public void A_knock_back_blows_bodies_away_and_recoils_from_weapons()
    {
        var push = new PointEffector { Mask = Layer.Enemies(0) };
        var blast = new SceneObject("blast")
        {
            new Lifetime { Steps = 5 },
            new SceneObject("push")
            {
                push,
                new Circle(1) { IsTrigger = true },
            },
        };
        var sword = Weapon.Find("sword")!.GiveTo(Owner.Fighter);
        sword.Object.Add(new KnocksBack { Explosion = blast.Hidden(), KnockForce = 700 });
        fight.World.Spawn(blast);

        Owner.Fighter.Push(-Vector2.UnitX);
        fight.World.Play(0.5f);

        Assert.InRange(Throw(Piece(Layer.Body(1), Tags.Limb)), -3, 3);
        Assert.Equal((true, 700), (blast.Active, push.Force));
        fight.World.Play(0.2f);
        Assert.InRange(Throw(Piece(Layer.Weapon(1), Tags.WeaponPart)), 8, 40);
        Assert.InRange(sword.Body!.Velocity.Length(), 8, 60);
        Assert.Equal((true, 0), (blast.Active, push.Force));

        float Throw(SceneObject piece)
        {
            piece.Position = sword.Object.ToWorld(new(0, 3)) + new Vector2(0, 1.5f);
            piece.Need<Body>().Velocity = new Vector2(0, -30);
            var before = 0f;
            for (var step = 0; step < 10 && !blast.Active; step++)
            {
                before = Owner.Chest.Velocity.X;
                fight.World.Frame(0.02f);
            }
            piece.Destroy();
            return Owner.Chest.Velocity.X - before;
        }
    }

    [Fact]
    public void An_electric_blade_hurts_and_stiffens_for_a_moment_and_rests_between_hits()
    {
        var flash = new SceneObject("flash") { new Lifetime { Steps = 5 } }.Hidden();
        var blade = Area(new ElectricBlade { Damage = 0.2f, HitEffect = flash });
        blade.Add(flash);
        fight.World.Spawn(blade, Chest);
        fight.World.Frame(0.02f);

        Assert.InRange(Enemy.Amount, 0.83f, 0.9f);
        Assert.True(flash.Active);
        Assert.Equal(Holds.Rotation, Enemy.Chest.Held);
        var before = Enemy.Amount;
        fight.World.Play(0.4f);
        Assert.Equal(before, Enemy.Amount);
        fight.World.Play(0.3f);
        Assert.Equal(Holds.None, Enemy.Chest.Held);
    }

    [Fact]
    public void An_electric_blade_throws_weapons_back()
    {
        fight.World.Spawn(Area(new ElectricBlade()), new Vector2(-20, 5));
        var arrow = Piece(Layer.Weapon(1), Tags.WeaponPart);
        (arrow.Position, arrow.Need<Body>().Velocity) = (new(-17, 5), new(-30, 0));
        fight.World.Play(0.2f);
        Assert.Equal(30, arrow.Need<Body>().Velocity.X, 1f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_comes_into_a_paralysing_area_is_stiff_and_then_free_again(bool field)
    {
        Component area = field ? new ElectricField { ParalysisSeconds = 1 } : new ParalysingArea { ParalysisSeconds = 1 };
        var place = fight.World.Spawn(Area(area), Chest);
        fight.World.Frame(0.02f);
        Assert.All(Enemy.Parts, part => Assert.Equal(Holds.Rotation, part.Held));
        Assert.All(Owner.Parts, part => Assert.Equal(Holds.None, part.Held));
        place.Destroy();
        fight.World.Play(1.1f);
        Assert.All(Enemy.Parts, part => Assert.Equal(Holds.None, part.Held));
    }

    [Theory]
    [InlineData(0.5f, 50)]
    [InlineData(2, 25)]
    [InlineData(1, 0, BodyKind.Kinematic)]
    public void A_lollipop_flings_weapons_the_farther_the_lighter_they_are_but_no_shield(
        float mass,
        float speed,
        BodyKind kind = BodyKind.Dynamic
    )
    {
        var head = new Body { Kind = BodyKind.Kinematic };
        fight.World.Spawn(
            new SceneObject("lollipop", at: new(-20, 5))
            {
                head,
                new Circle(1) { IsTrigger = true },
                new FlingsWeapons { Head = head },
            }
        );
        var struck = Piece(Layer.Weapon(1), Tags.WeaponPart, mass);
        (struck.Position, struck.Need<Body>().Kind, head.Velocity) = (new(-18, 5), kind, new(10, 0));
        fight.World.Play(0.1f);
        Assert.Equal(speed, struck.Need<Body>().Velocity.X, 0.5f);
    }

    [Fact]
    public void Who_meets_a_body_with_a_lollipop_recoils()
    {
        var sword = Weapon.Find("sword")!.GiveTo(Owner.Fighter);
        var head = new Body { Kind = BodyKind.Kinematic };
        fight.World.Spawn(
            new SceneObject("lollipop")
            {
                head,
                new Circle(1) { IsTrigger = true },
                new FlingsWeapons { Head = head },
            },
            Chest - new Vector2(2, 0),
            parent: sword.Object
        );
        head.Velocity = new Vector2(8, 0);
        for (var step = 0; step < 20 && Owner.Chest.Velocity.X > -10; step++)
            fight.World.Frame(0.02f);
        Assert.InRange(Owner.Chest.Velocity.X, -25, -10);
    }

    [Fact]
    public void Plasma_flies_on_until_it_sticks_to_a_body_and_ends_there_in_a_blast()
    {
        var life = new Lifetime { Steps = 20 };
        var blast = new SceneObject("blast") { new Lifetime { Steps = 5 } }.Hidden();
        var stuck = new StickyShot { Fuse = life, EndEffect = blast };
        var shot = fight.World.Spawn(
            new SceneObject("plasma", Layer.Weapon0)
            {
                new Body { Gravity = 0, Mass = 0.1f },
                new Circle(0.2f),
                life,
                stuck,
                blast,
            }
        );
        for (var time = 0; time < 2; time++)
        {
            shot.Launch(Chest - new Vector2(20, 0), new Vector2(25, 0));
            fight.World.Play(0.6f);
            Assert.Equal((true, false), (shot.Active, stuck.Sticks));
            for (var step = 0; step < 20 && !stuck.Sticks; step++)
                fight.World.Frame(0.02f);
            Assert.True(stuck.Sticks);
            fight.World.Play(0.3f);
            Assert.InRange(Vector2.Distance(shot.Position, Chest), 0, 1.5f);
            fight.World.Play(0.1f);
            Assert.Equal((false, true), (shot.Active, blast.Active));
            Assert.Equal(shot.Position, blast.Position);
            fight.World.Play(2);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void What_makes_big_works_once_and_for_every_team(int team)
    {
        Enemy.Fighter.JoinTeam(team, 0);
        var gift = fight.World.Spawn(Area(new GrowthPickUp()), Chest);
        fight.World.Frame(0.02f);
        Assert.False(gift.Active);
        Assert.All(Enemy.Parts, part => Assert.Equal(1.3f, part.Object.LocalScale.X, 0.001f));
        Assert.All(Owner.Parts, part => Assert.Equal(1, part.Object.LocalScale.X));
    }

    private static SceneObject Area(Component what) =>
        new("area")
        {
            new Body { Kind = BodyKind.Kinematic },
            new Circle(1) { IsTrigger = true },
            what,
        };

    /// <summary>A thing of the enemy's.</summary>
    private SceneObject Piece(int layer, string tag, float mass = 0.2f) =>
        fight.World.Spawn(
            new SceneObject("piece", layer, tag: tag)
            {
                new Body
                {
                    Gravity = 0,
                    Mass = mass,
                    Continuous = true,
                },
                new Circle(0.3f),
            },
            new Vector2(0, 50)
        );
}
