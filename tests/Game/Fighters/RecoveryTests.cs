using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Fighters;

public class RecoveryTests
{
    [Theory]
    [InlineData(30, -25.9f)]
    [InlineData(-90, 70.7f)]
    [InlineData(390, -25.9f)]
    public void Balance_turns_a_body_back_whatever_turns_it_has_made(float off, float turn) =>
        Assert.Equal(turn, BodyBalance.Correction(off) * 0.02f, 1);

    [Fact]
    public void A_clash_leaves_the_body_alone_for_37_steps()
    {
        using var fight = new Fight(0);
        var balance = fight.Fighters[0].Fighter.Balance[0];
        balance.Disturb(340);
        fight.World.Play(36 * 0.02f);
        Assert.False(balance.Steady);
        fight.World.Play(0.02f);
        Assert.True(balance.Steady);
    }

    [Fact]
    public void The_fourth_knock_lets_a_part_slip_through_for_80_steps()
    {
        using var fight = new Fight(0, 1);
        var part = fight.Fighters[0].Fighter.Head.Object;
        var slip = part.Need<SlipThrough>();
        var knock = new Contact(
            part.Need<Collider>(),
            fight.Fighters[1].Chest.Object.Need<Collider>(),
            part.Position,
            Vector2.UnitX,
            Vector2.Zero
        );
        for (var i = 0; i < 3; i++)
            Knock();
        Assert.Equal(Layer.Body(0), part.Layer);
        Knock();
        Assert.Equal(Layer.Passing, part.Layer);
        fight.World.Play(79 * 0.02f);
        Assert.Equal(Layer.Passing, part.Layer);
        fight.World.Play(0.02f);
        Assert.Equal(Layer.Body(0), part.Layer);

        void Knock() => ((Component)slip).OnContactBegin(knock);
    }

    /// <summary>Else his own weapon would hurt him there from then on.</summary>
    [Fact]
    public void Who_was_a_shadow_after_a_knock_is_whole_again()
    {
        using var fight = new Fight(0, 1);
        var (fighter, other) = (fight.Fighters[0], fight.Fighters[1].Chest.Object.Need<Collider>());
        var part = fighter.Fighter.Head.Object;
        var knock = new Contact(part.Need<Collider>(), other, part.Position, Vector2.UnitX, Vector2.Zero);
        ((Component)part.Need<SlipThrough>()).OnContactBegin(knock);
        var veil = new Changes();
        veil.Veil(fighter, 0.5f);
        fight.World.Play(1);
        Assert.Equal(Layer.Passing, part.Layer);
        veil.End();
        Assert.Equal(Layer.Body(0), part.Layer);
    }

    /// <summary>He was pulled up against it, and hung there for the rest of the fight.</summary>
    [Fact]
    public void Whoever_floats_under_an_island_gets_out_again()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        world.Physics.Gravity = Vector2.Zero;
        Brawl.Here.Rules = new() { HasGravity = false };
        world.Spawn(new SceneObject("Island", Layer.Ground, new(0, -4), tag: Tags.Ground) { new Box(16, 8) });
        var fighter = world.Fighter(new(0, -12)).Fighter;
        world.Play(1);
        fighter.Push(Vector2.UnitX);
        world.Play(4);
        Assert.InRange(fighter.Chest.Position.Y, -6, 22);
    }

    [Theory]
    [InlineData(40, 6)]
    [InlineData(6, 3)]
    [InlineData(4, 7)]
    public void Wedged_into_the_ground_it_is_lifted_in_one_piece_and_clear_of_what_is_above(float board, float lift)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        fight.World.Play(1);
        var over = fighter.Fighter.Belly.Position + new Vector2(0, board);
        fight.World.Spawn(new SceneObject("Board", Layer.Ground, over, tag: Tags.Ground) { new Box(6, 0.6f) });
        var ghost = fighter.Fighter.Hands[1].Object.Need<Collider>();
        ghost.Enabled = false;
        var wedge = fighter.Object.GetBelow<GroundRescue>()!;
        var ground = fight.World.FindTagged(Tags.Ground)!.Need<Collider>();
        var before = fighter.Parts.Select(part => part.Position).ToArray();
        for (var i = 0; i < 76; i++)
            ((Component)wedge).OnContactStay(new Contact(wedge.Object.Need<Collider>(), ground, default, Vector2.UnitY, default));
        fight.World.Play(0.02f);
        Assert.All(fighter.Parts.Zip(before), part => Assert.Equal(lift, part.First.Position.Y - part.Second.Y, 0.2f));
        Assert.DoesNotContain(fighter.Parts, part => part.Object.Need<Collider>().Enabled);

        fight.World.Play(0.02f);
        Assert.Equal([ghost], fighter.Parts.Select(part => part.Object.Need<Collider>()).Where(collider => !collider.Enabled));
    }

    [Theory]
    [InlineData(0.65f)]
    [InlineData(0.84f)]
    public void Who_leaps_off_an_island_and_pushes_back_does_not_hang_at_its_side(float seconds)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 6 });
        var fighter = play.Fighter(0)!;
        play.Play(1);
        fighter.Health.Immortal = true;
        play.Push(0, Vector2.UnitX);
        play.Play(8);
        play.Push(0, new(0.17f, 0.98f));
        while (Footing.IsBelow(play.World.Physics, fighter.Chest.Position) && play.Time < 20)
            play.Step();
        play.Push(0, new(1, 0.2f));
        play.Play(seconds);
        play.Push(0, new(-1, 0.28f));
        var (place, since) = (fighter.Chest.Position, play.Time);
        play.Play(
            6,
            () =>
            {
                var chest = fighter.Chest.Position;
                if (Vector2.Distance(chest, place) > 1 || Footing.IsBelow(play.World.Physics, chest))
                    (place, since) = (chest, play.Time);
                Assert.InRange(play.Time - since, 0, 2);
            }
        );
    }

    /// <summary>A ledge beside one part of him, or a wall that goes on over his head.</summary>
    [Theory]
    [InlineData("Belly", 0, 0.4f, true)]
    [InlineData("Chest", 0, 0.4f, true)]
    [InlineData("Chest", 0.6f, 0.2f, true)]
    [InlineData("Head", 0, 0.4f, true)]
    [InlineData("Chest", 0, 8, false)]
    public void Who_hangs_at_an_edge_and_pushes_towards_it_pulls_himself_up(string part, float above, float height, bool up)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0].Fighter;
        fighter.Object.Carry(new(0, 20));
        fight.World.Spawn(
            new SceneObject("Ledge", Layer.Ground, fighter.Object.Find(part)!.Position + new Vector2(3.5f, above), tag: Tags.Ground)
            {
                new Box(4, height),
            }
        );
        fighter.Chest.Hold(this, Holds.Position);
        fighter.Push(Vector2.UnitX);
        fight.World.Frame(0.02f);
        fighter.LeaveGround();
        fight.World.Play(0.3f);
        fighter.Chest.LetGo(this);
        fight.World.Play(0.06f);
        Assert.Equal(up, fighter.Chest.Velocity.Y > 5);
    }

    /// <summary>He hangs at a pan of the scales with one foot under it.</summary>
    [Theory]
    [InlineData(-25.1f, 1)]
    [InlineData(-24.1f, 1.5f)]
    public void A_foot_under_the_edge_holds_nobody_back_who_pulls_himself_up(float x, float y)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 24 });
        play.Play(2);
        var fighter = play.Fighter(0)!;
        fighter.Object.Carry(new Vector2(x, y) - fighter.Chest.Position);
        play.Push(0, new(0.9f, 0.4f));
        play.Play(4);
        Assert.InRange(fighter.Chest.Position.X, -22, 0);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(-0.9f, 0.3f)]
    public void Nobody_runs_off_the_last_ground_but_a_jump_takes_him_over(float x, float y)
    {
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Arena = 21 });
        var fighter = play.Fighter(x < 0 ? 0 : 1)!;
        play.Play(1);
        play.Push(x < 0 ? 0 : 1, new Vector2(x, y));
        play.Play(5);
        Assert.InRange(MathF.Abs(fighter.Chest.Position.X), 15, 17.3f);
        Assert.InRange(fighter.Chest.Position.Y, 3, 4);

        play.Push(x < 0 ? 0 : 1, new Vector2(0.3f * MathF.Sign(x), 0.95f));
        play.Play(2);
        Assert.True(MathF.Abs(fighter.Chest.Position.X) > 18);
    }

    /// <summary>The more he pushes up, the higher he hops there.</summary>
    /// <param name="run">How far away he begins.</param>
    [Theory]
    [InlineData(9)]
    [InlineData(11)]
    [InlineData(13)]
    public void Whoever_aims_up_at_the_edge_stays_on_it(float run)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        Brivo.Weapons.Weapon.Find("spear")!.GiveTo(fighter.Fighter);
        fighter.Object.Carry(new Vector2(100 - run, 0));
        fight.World.Play(1);
        fighter.Fighter.Push(new Vector2(0.8f, 0.6f));
        fight.World.Play(4);
        Assert.InRange(fighter.Chest.Position.Y, 3, 4);
    }

    /// <summary>What he holds out over it tugs at him all the time.</summary>
    [Theory]
    [InlineData("boxing")]
    [InlineData("claws")]
    [InlineData("hammer")]
    [InlineData("sniper")]
    public void Whoever_pushes_on_at_the_edge_stays_on_it_and_also_once_he_lets_go(string weapon)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        Brivo.Weapons.Weapon.Find(weapon)!.GiveTo(fighter.Fighter);
        fighter.Fighter.HoldsFire = true;
        fighter.Object.Carry(new Vector2(90, 0));
        fight.World.Play(1);
        fighter.Fighter.Push(Vector2.UnitX);
        fight.World.Play(8);
        fighter.Fighter.Push(Vector2.Zero);
        fight.World.Play(2);
        Assert.InRange(fighter.Chest.Position.Y, 3, 4);
    }

    /// <summary>He aims inwards, and with the bow a little down.</summary>
    [Theory]
    [InlineData("bazooka", 0, 0)]
    [InlineData("plasma-guns", 1, -0.4f)]
    [InlineData("spring", 0, 0)]
    [InlineData("bow", 0, -0.35f)]
    public void His_own_shot_throws_nobody_off_the_edge_on_which_he_stands(string weapon, int number, float y) =>
        StayWhileFiring(weapon, number, new Vector2(-1, y).Unit(), [4, 4.4f, 4.8f], running: 1.5f, standing: 0.7f);

    /// <summary>He steps in, or goes on as he ran while the trick has his legs.</summary>
    [Theory]
    [InlineData("spear", 0)]
    [InlineData("battle-axe", 0)]
    [InlineData("shovel", 1)]
    [InlineData("trident", 0)]
    [InlineData("trident", 1)]
    [InlineData("saber", 1)]
    [InlineData("boxing", 0)]
    [InlineData("buckler", 0)]
    public void Whoever_strikes_before_an_edge_stays_on_it(string weapon, int number) =>
        StayWhileFiring(weapon, number, Vector2.UnitX, [2, 2.5f, 3], running: 0.2f, standing: 0);

    /// <summary>He may be in the middle of a stride.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Whoever_lets_go_before_the_edge_does_not_slide_over_it(float gap)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        fighter.Object.Carry(new Vector2(86, 0));
        fight.World.Play(0.6f);
        fighter.Fighter.Push(Vector2.UnitX);
        while (fighter.Chest.Position.X < 100 - gap)
            fight.World.Frame(0.02f);
        fighter.Fighter.Push(Vector2.Zero);
        fight.World.Play(3);
        Assert.InRange(fighter.Chest.Position.Y, 3, 4);
    }

    /// <summary>He pushes on meanwhile, or has let go.</summary>
    [Theory]
    [InlineData("lollipop", 0, 1)]
    [InlineData("wheels", 0, 0)]
    [InlineData("wheels", 0, 1)]
    [InlineData("saber", 2, 0)]
    public void Whom_a_trick_takes_over_a_gap_gets_to_the_other_side(string weapon, int number, float push)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        var held = Brivo.Weapons.Weapon.Find(weapon)!.GiveTo(fighter.Fighter);
        fight.World.Spawn(Ground.Block(GroundMaterial.Grass, 132, 0, 50));
        fighter.Object.Carry(new Vector2(97.5f, 0));
        fight.World.Play(0.5f);
        fighter.Fighter.Push(Vector2.UnitX);
        fight.World.Play(0.08f);
        fighter.Fighter.Push(new(push, 0));
        held.Do(new(DeedKind.Fire, number, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(2);
        Assert.True(fighter.Chest.Position is { X: > 107, Y: > 0 }, $"{fighter.Chest.Position}");
    }

    /// <summary>There is no room for a step back, and he doesn't run on the spot.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(1.6f)]
    public void Whoever_takes_a_step_on_a_narrow_pillar_stands_still_on_it(float width)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        fight.World.Spawn(Ground.Block(GroundMaterial.Grass, 140, 0, width));
        foreach (var step in (float[])[0.12f, 0.18f, 0.24f, 0.3f, 0.36f])
        {
            fighter.Object.Carry(new Vector2(140, 3.4f) - fighter.Chest.Position);
            fight.World.Play(1);
            fighter.Fighter.Push(Vector2.UnitX);
            fight.World.Play(step);
            fighter.Fighter.Push(Vector2.Zero);
            fight.World.Play(2);
            for (var i = 0; i < 50; i++)
            {
                fight.World.Frame(0.02f);
                Assert.Equal(0, fighter.Fighter.Pace);
            }
            Assert.InRange(fighter.Chest.Position.Y, 3, 4);
        }
    }

    [Fact]
    public void Whoever_pushes_on_at_the_edge_of_a_ledge_that_sways_stays_on_it()
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        fight.World.Spawn(Ground.Block(GroundMaterial.Grass, 140, 0, 12).Moved(new Weaving { Way = new(5, 0), Seconds = 8 }));
        fighter.Object.Carry(new Vector2(140, 0));
        fight.World.Play(1);
        fighter.Fighter.Push(Vector2.UnitX);
        fight.World.Play(9);
        Assert.InRange(fighter.Chest.Position.Y, 3, 4);
    }

    /// <summary>It is faster than he steps back from its edge.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(-9)]
    public void Whoever_stops_at_the_rear_end_of_a_fast_vehicle_rides_on(float speed)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        var vehicle = Ground
            .Block(GroundMaterial.Grass, 300, 0, 12)
            .Moved(new Shuttle { FirstVelocity = new(speed, 0), FirstSteps = 1000 });
        fight.World.Spawn(vehicle);
        fighter.Object.Carry(new Vector2(300, 0));
        fight.World.Play(1);
        fighter.Fighter.Push(new(-MathF.Sign(speed), 0));
        while (MathF.Abs(fighter.Chest.Position.X - vehicle.Position.X) < 5)
            fight.World.Frame(0.02f);
        fighter.Fighter.Push(Vector2.Zero);
        fight.World.Play(4);
        Assert.InRange(fighter.Chest.Position.Y, 3, 4);
    }

    /// <summary>At whatever moment of his step.</summary>
    [Fact]
    public void Whoever_steps_back_on_ground_that_is_put_elsewhere_is_not_flung_after_it()
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        fight.World.Spawn(Ground.Block(GroundMaterial.Grass, 300, -8, 12));
        var raft = fight.World.Spawn(Ground.Block(GroundMaterial.Grass, 300, 0, 12).Moved());
        var home = raft.Position;
        for (var steps = 1; steps <= 30; steps++)
        {
            raft.Position = home;
            fighter.Object.Carry(new Vector2(305.6f, 3.4f) - fighter.Chest.Position);
            fighter.Throw(Vector2.Zero);
            fight.World.Play(0.02f * steps);
            raft.Position += new Vector2(60, 0);
            fight.World.Play(0.04f);
            Assert.InRange(fighter.Chest.Velocity.Length(), 0, 20);
        }
    }

    [Fact]
    public void Springs_throw_a_runner_over_the_gap_behind_them()
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        var springs = fight.World.Spawn(Ground.Block(GroundMaterial.Grass, 101.5f, 0, 3));
        springs.Tag = Tags.SpringGround;
        fight.World.Spawn(Ground.Block(GroundMaterial.Grass, 135, 0, 40));
        fighter.Object.Carry(new Vector2(92, 0));
        fight.World.Play(0.5f);
        fighter.Fighter.Push(Vector2.UnitX);
        fight.World.Play(5);
        Assert.InRange(fighter.Chest.Position.Y, 3, 4);
    }

    /// <param name="push">Of his stick, towards the edge.</param>
    [Theory]
    [InlineData(5, 0, true)]
    [InlineData(-5, 0, true)]
    [InlineData(14, 0, false)]
    [InlineData(-14, 0, false)]
    [InlineData(5, 1, true)]
    [InlineData(14, 1, false)]
    public void At_the_edge_he_catches_himself_unless_the_blow_was_hard(float speed, float push, bool stays)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        var edge = speed < 0 ? -100 : 100;
        fighter.Object.Carry(new Vector2(edge - 0.6f * MathF.Sign(edge), 0));
        fighter.Fighter.Push(new Vector2(push, 0));
        fight.World.Play(0.1f);
        fighter.Object.Need<Brace>().Feel();
        fighter.Chest.Object.Need<SlipThrough>().Reel(new Vector2(speed, 0));
        fighter.Throw(new Vector2(speed, 0));
        fight.World.Play(4);
        Assert.Equal(stays, fighter.Chest.Position.Y > 3);
    }

    [Theory]
    [InlineData("boxing")]
    [InlineData("hammer")]
    [InlineData("flail")]
    public void No_blow_throws_a_healthy_fighter_from_the_middle_over_the_edge(string weapon)
    {
        for (var seed = 1ul; seed <= 6; seed++)
        {
            using var play = new Rehearsal(
                new Script
                {
                    Players = [0, 3, -1, -1],
                    Weapons = [-1, Brivo.Weapons.Weapon.Find(weapon)!.Number, -1, -1],
                    Arena = 21,
                    Seed = seed,
                }
            );
            var victim = play.Fighter(0)!;
            while (victim.Health.Amount == 1 && play.Time < 20)
                play.Step();
            var from = victim.Chest.Position.X;
            play.Play(0.6f);
            Assert.InRange(MathF.Abs(victim.Chest.Position.X - from), 0, 9);
        }
    }

    [Fact]
    public void Without_gravity_whoever_floats_away_comes_back_whatever_the_window_shows()
    {
        using var fight = new Fight(0);
        Brawl.Here.Rules = Brawl.Here.Rules with { HasGravity = false };
        fight.World.Physics.Gravity = default;
        var fighter = fight.Fighters[0];
        fighter.Fighter.HasExtraGravity = false;
        fighter.Object.Carry(new Vector2(0, 20) - fighter.Chest.Position);
        fighter.Throw(new Vector2(3, 9));
        var highest = fighter.Chest.HighestIn(6);
        Assert.InRange(highest, 20, 26);
        Assert.InRange(fighter.Chest.Position.Y, -8, 23);
    }

    [Fact]
    public void The_dead_lie_still()
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        fighter.FallOut();
        fighter.Throw(new Vector2(8, 2));
        fight.World.Play(2);
        for (var i = 0; i < 80; i++)
        {
            fight.World.Play(0.1f);
            Assert.InRange(fighter.Chest.Position.Y, 0, 2);
        }
    }

    [Fact]
    public void A_shield_shrinks_only_once_it_is_full_and_never_grows_again()
    {
        using var fight = new Fight(0);
        var shield = fight.Fighters[0].Object.Need<JumpAndShield>().Shield;
        var bubble = shield.Need<ShieldBubble>();
        var sword = fight.World.Spawn(
            new SceneObject("Sword", Layer.Weapon(1), new Vector2(50, 0), tag: Tags.WeaponPart) { new Body(), new Box(1, 1) }
        );
        var hit = new Contact(shield.Need<Collider>(), sword.Need<Collider>(), default, Vector2.UnitX, default);
        shield.Active = true;
        fight.World.Play(0.1f);
        ((Component)bubble).OnContactBegin(hit);
        var young = bubble.Size;
        fight.World.Play(0.6f);
        Assert.InRange(bubble.Size, Math.Max(young, bubble.FullSize), bubble.FullSize + ShieldBubble.GrowthPerStep);

        var full = bubble.Size;
        ((Component)bubble).OnContactBegin(hit);
        fight.World.Play(0.5f);
        Assert.Equal(full - 1, bubble.Size, 3);
    }

    [Theory]
    [InlineData("crossbow")]
    [InlineData("sniper")]
    public void Whoever_hovers_at_the_top_of_a_jump_does_not_jump_on_from_there(string weapon)
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        world.Spawn(new SceneObject("Ground", Layer.Ground, tag: Tags.Ground) { new Box(200, 2) });
        var fighter = world.Fighter(new Vector2(0, 4)).Fighter;
        Weapon.Find(weapon)!.GiveTo(fighter);
        fighter.Push(Vector2.UnitY);
        var highest = fighter.Chest.HighestIn(20);
        Assert.InRange(highest, 8, 25);
    }

    /// <summary>He runs towards an edge from some distances, fires, and is still on his ground afterwards.</summary>
    private static void StayWhileFiring(string weapon, int number, Vector2 aim, float[] distances, float running, float standing)
    {
        using var fight = new Fight(0);
        var fighter = fight.Fighters[0];
        var held = Brivo.Weapons.Weapon.Find(weapon)!.GiveTo(fighter.Fighter);
        fighter.Fighter.HoldsFire = true;
        foreach (var distance in distances)
        {
            fighter.Object.Carry(new Vector2(100 - distance - fighter.Chest.Position.X, 0));
            fight.World.Play(0.5f);
            fighter.Fighter.Push(Vector2.UnitX);
            fight.World.Play(running);
            fighter.Fighter.Push(Vector2.Zero);
            fight.World.Play(standing);
            held.Do(new(DeedKind.Fire, number, Way: aim, Seed: 1));
            fight.World.Play(4);
            Assert.InRange(fighter.Chest.Position.Y, 3, 4);
        }
    }
}
