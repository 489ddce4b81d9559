using Brivo.Fighters;
using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>What abilities send out, and what it does on its way.</summary>
public sealed class SentEffectTests : IDisposable
{
    private readonly Fight fight = new(0, 1);

    public SentEffectTests() => fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });

    private Health Owner => fight.Fighters[0];

    private Health Enemy => fight.Fighters[1];

    public void Dispose() => fight.Dispose();

    [Fact]
    public void A_shot_that_still_flies_is_called_back_and_fired_again_from_rest()
    {
        var weapon = Weapon.Find("sword")!.GiveTo(Owner.Fighter);
        var muzzle = new SceneObject("muzzle", at: new(0, 3));
        weapon.Object.Add(muzzle);
        var shots = weapon.Object.With(
            new ShotsInTurn
            {
                MakeShot = () => Still("star", Layer.Weapon0),
                Pool = 2,
                SpawnPoint = muzzle,
            }
        );
        Owner.Fighter.Aim = Vector2.UnitY;
        for (var i = 0; i < 3; i++)
        {
            shots.StartRun(10);
            fight.World.Play(0.2f);
        }
        var stars = weapon.Things.Where(thing => thing.Name == "star").ToArray();
        Assert.Equal(2, stars.Length);
        Assert.All(stars, star => Assert.Equal(30, star.Need<Body>().Velocity.Length(), 0.01f));
        Assert.True(stars[0].Position.Y < stars[1].Position.Y);
    }

    [Fact]
    public void A_comet_bursts_only_where_it_hits()
    {
        var scepter = Weapon.Find("scepter")!.GiveTo(Owner.Fighter);
        var comet = scepter.Things.First(static thing => thing.Name == "Shot");
        Assert.False(Bursts(new(0, 60)));
        Assert.True(Bursts(Enemy.Chest.Position - new Vector2(3, 0)));
        Assert.False(Bursts(new(0, 60)));

        bool Bursts(Vector2 from)
        {
            comet.Launch(from, new(30, 0));
            fight.World.Play(0.9f);
            Assert.False(comet.Active);
            var burst = scepter.Things.Any(static thing => thing is { Name: "Blast", Active: true });
            fight.World.Play(1);
            return burst;
        }
    }

    [Fact]
    public void A_ghost_hits_harder_on_its_way_home_and_ends_there()
    {
        var ghost = Send(FliesHome.Build(), Owner.Fighter.Hand.Position, new(20, 0));
        var hurt = ghost.Need<AreaDamage>();
        fight.World.Play(0.2f);
        Assert.Equal((true, 0.03f), (ghost.Active, hurt.Damage));
        fight.World.Play(0.5f);
        Assert.Equal((true, 0.05f), (ghost.Active, hurt.Damage));
        fight.World.Play(2);
        Assert.Equal((false, 0), (ghost.Active, hurt.Damage));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_steered_shot_pushes_every_enemy_and_breaks_at_the_second_weapon(int team)
    {
        Enemy.Fighter.JoinTeam(team, 0);
        var broken = 0;
        var dragon = Steered(new(0, 30));
        dragon.Need<SteeredShot>().Broken = () => broken++;
        dragon.Need<Body>().Velocity = new Vector2(20, 0);
        Still("limb", Layer.Body(team), new(1.5f, 30), Tags.SmallLimb, mass: 0.04f);
        fight.World.Play(0.12f);
        Assert.Equal(0, broken);
        for (var hit = 1; hit <= 2; hit++)
        {
            Assert.True(dragon.Active);
            Still("weapon", Layer.Weapon(team), dragon.Position + new Vector2(0.5f, 0), Tags.WeaponPart);
            fight.World.Play(0.1f);
        }
        Assert.Equal((false, 1), (dragon.Active, broken));
    }

    [Fact]
    public void A_steered_shot_follows_the_stick_and_is_gone_when_it_has_faded()
    {
        var dragon = Steered(new(0, 30));
        for (var time = 0; time < 2; time++)
        {
            dragon.Restart(new(0, 30));
            Owner.Fighter.Aim = Vector2.UnitX;
            fight.World.Play(0.5f);
            Assert.True(dragon.Position.X > 2);
            Owner.Fighter.Aim = -Vector2.UnitX;
            fight.World.Play(2);
            Assert.True(dragon.Need<Body>().Velocity.X < -5);
            Assert.Equal(1, dragon.Children[0].Need<Sprite>().Alpha);
            fight.World.Play(1.2f);
            Assert.False(dragon.Active);
        }
    }

    [Fact]
    public void A_ring_fills_the_circle_evenly_and_goes_off_once_for_the_last_time_it_was_shown()
    {
        var holder = Send(new SceneObject("holder") { new RingOfShots { MakeShot = () => Still("note", Layer.Weapon0) } }, new(0, 30));
        var shots = Owner.Object.GetBelow<HeldWeapon>()!.Things.Where(thing => thing.Name == "note").ToArray();
        fight.World.Play(0.5f);
        holder.Flash();
        fight.World.Play(0.5f);
        Assert.DoesNotContain(shots, shot => shot.Active);
        fight.World.Play(0.32f);
        Assert.False(holder.Active);
        var ways = shots.Select(shot => shot.Need<Body>().Velocity).ToArray();
        for (var i = 0; i < 7; i++)
            Assert.Equal(MathF.Cos(MathF.Tau / 7), Vector2.Dot(ways[i].Unit(), ways[(i + 1) % 7].Unit()), 0.001f);
    }

    [Fact]
    public void A_rift_brings_its_owner_in_one_piece_clear_of_walls()
    {
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new(-30, 4)) { new Box(3, 12) });
        var (pose, size) = (Pose(), 0.4f);
        var rift = Send(TeleportRift.Build(), new(-30, 4));
        fight.World.Play(0.68f);
        Assert.DoesNotContain(Colliders(), collider => collider.Enabled);
        fight.World.Play(0.04f);
        Assert.False(rift.Active);
        Assert.All(Colliders(), collider => Assert.True(collider.Enabled));
        Assert.InRange(Owner.Chest.Position.X, -40, -20);
        Assert.All(Owner.Parts, part => Assert.Null(fight.World.Physics.Point(part.Position, Layer.Mask(Layer.Ground))));
        Assert.All(Pose().Zip(pose), pair => Assert.InRange(Vector2.Distance(pair.First, pair.Second), 0, size));

        Vector2[] Pose() => [.. Owner.Parts.Select(part => part.Position - Owner.Chest.Position)];
    }

    [Fact]
    public void Nobody_is_pulled_through_the_floor_on_which_the_shot_lies()
    {
        fight.World.Spawn(new SceneObject("Floor", Layer.Ground, new(0, 19.75f), tag: Tags.Ground) { new Box(60, 0.5f) });
        Owner.Object.Carry(new(0, 20));
        Send(
            new SceneObject("Hand")
            {
                new Body { Gravity = 0 },
                new PullsOwner(),
            },
            new(6, 20.5f)
        );
        fight.World.Play(0.2f);
        Assert.InRange(Owner.Chest.Position.X, 5, 10);
        Assert.InRange(Owner.Chest.Position.Y, 23, 25);
    }

    [Fact]
    public void No_blow_takes_a_rift_and_its_owner_out_of_the_arena()
    {
        var start = Owner.Chest.Position;
        Send(TeleportRift.Build(), start + new Vector2(0, 8)).Need<Body>().Velocity = new(-150, 0);
        fight.World.Play(0.72f);
        Assert.InRange(Owner.Chest.Position.X - start.X, -20, -5);
    }

    [Fact]
    public void Whose_colliders_a_rift_took_gets_them_back_when_it_ends_early()
    {
        Owner.Parts[2].Object.Need<Collider>().Enabled = false;
        var rift = Send(TeleportRift.Build(), new(-30, 4));
        fight.World.Play(0.66f);
        Assert.DoesNotContain(Colliders(), collider => collider.Enabled);
        rift.Active = false;
        Assert.Equal(Owner.Parts.Length - 1, Colliders().Count(collider => collider.Enabled));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_veil_hides_friends_only_and_gives_them_back_as_they_were(int team)
    {
        Owner.Fighter.JoinTeam(team, 0);
        var rim = Owner.Chest.Object.GetBelow<FighterRim>()!.Object.Need<Sprite>();
        rim.Alpha = 0.5f;
        Send(FriendVeil.Build(steps: 20), Enemy.Chest.Position);
        Send(FriendVeil.Build(steps: 20), Owner.Chest.Position);
        fight.World.Play(0.1f);
        Assert.All(Owner.Parts, part => Assert.Equal(Layer.Passing, part.Object.Layer));
        Assert.InRange(rim.Alpha, 0.1f, 0.2f);
        Assert.All(Enemy.Parts, part => Assert.Equal(Layer.Body(1), part.Object.Layer));
        fight.World.Play(0.7f);
        Assert.All(Owner.Parts, part => Assert.Equal(Layer.Body(team), part.Object.Layer));
        Assert.Equal(0.5f, rim.Alpha, 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_beam_ends_at_what_it_meets_and_hurts_only_that(bool wall)
    {
        var (from, to) = (Owner.Chest.Position, Enemy.Chest.Position);
        if (wall)
            fight.World.Spawn(new SceneObject("Wall", Layer.Ground, (from + to) / 2) { new Box(1, 9) });
        var beam = Beam.Build(new Beam());
        Send(beam, from).Restart(from, -90);
        fight.World.Play(0.5f);
        Assert.Equal(wall, Enemy.Amount == 1);
        Assert.InRange(beam.Need<Beam>().Length, 2, wall ? 4 : 8.5f);
    }

    [Fact]
    public void A_raised_shield_stops_a_beam()
    {
        Enemy.Fighter.JumpAndShield.CopyShield((100, 4));
        fight.World.Play(0.3f);
        Send(Beam.Build(new Beam()), Owner.Chest.Position).Restart(Owner.Chest.Position, -90);
        fight.World.Play(0.5f);
        Assert.Equal(1, Enemy.Amount);
    }

    [Fact]
    public void Whoever_stands_between_the_shooter_and_his_lens_is_hurt()
    {
        var lens = Enemy.Chest.Position + Vector2.UnitX;
        Send(Beam.Build(new Beam()), lens).Restart(lens, -90);
        fight.World.Play(0.3f);
        Assert.InRange(Enemy.Amount, 0, 0.99f);
    }

    [Fact]
    public void The_dead_are_no_prey_and_their_strings_are_gone()
    {
        var cord = fight.World.Spawn(Cord.Build());
        cord.Need<Cord>().Tie(Enemy.Fighter, Enemy.Chest.Object, Vector2.Zero, Owner.Chest.Object, Vector2.Zero);
        fight.World.Frame(0.02f);
        Assert.Equal((true, Enemy.Fighter), (cord.Active, Enemies.Nearest(0, Owner.Chest.Position)));
        Assert.Null(Enemies.Nearest(0, Owner.Chest.Position, within: 3));
        Enemy.FallOut();
        fight.World.Frame(0.02f);
        Assert.Equal((false, null), (cord.Active, Enemies.Nearest(0, Owner.Chest.Position)));
    }

    private IEnumerable<Collider> Colliders() => Owner.Parts.Select(part => part.Object.Need<Collider>());

    private SceneObject Steered(Vector2 at)
    {
        var picture = new SceneObject("Picture") { new Sprite("bolt") };
        return Send(
            new("Dragon", Layer.Ability0)
            {
                new Body { Mass = 0.3f, Gravity = 0 },
                new Circle(0.4f),
                new SteeredShot { Picture = picture },
                picture,
            },
            at
        );
    }

    private SceneObject Still(string name, int layer, Vector2 at = default, string tag = "", float mass = 0.2f)
    {
        var thing = new SceneObject(name, layer, tag: tag)
        {
            new Body { Gravity = 0, Mass = mass },
            new Circle(0.2f),
        };
        return at == default ? thing : fight.World.Spawn(thing, at);
    }

    private SceneObject Send(SceneObject effect, Vector2 at, Vector2 velocity = default) => fight.Send(effect, Owner.Fighter, at, velocity);
}
