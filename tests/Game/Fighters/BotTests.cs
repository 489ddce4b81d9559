using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Fighters;

public sealed class BotTests : IDisposable
{
    private readonly Fight fight = new(0, 1);

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(2, 0, false, -1, 0)]
    [InlineData(4, 0, false, 1, 0)]
    [InlineData(20, 0, false, 0.17f, 0.98f)]
    [InlineData(45, 0, false, 0.5f, 0.87f)]
    [InlineData(60, 0, false, 0.64f, 0.77f)]
    [InlineData(-20, 0, false, -1, 0)]
    [InlineData(20, 0, true, 1, 0)]
    public void With_lava_on_its_right_it_leaps_at_an_enemy_beyond(float x, float y, bool inTheAir, float goesX, float goesY)
    {
        var (own, target) = (fight.Fighters[0].Fighter, fight.Fighters[1].Fighter);
        own.IsGrounded = !inTheAir;
        target.IsGrounded = true;
        var senses = new BotSenses { SeesEnemy = true };
        senses.Right.HasLava = true;
        senses.Left.HasGround = true;
        var way = new Vector2(x, y);
        var goes = BotSteering.Choose(senses, own, target, ref way, fight.World.Random);
        Assert.InRange(Vector2.Distance(new Vector2(goesX, goesY), goes), 0, 0.001f);
    }

    [Fact]
    public void Thrown_over_the_edge_a_good_bot_comes_back()
    {
        using var play = new Rehearsal(new Script { Players = [3, 0, -1, -1], Arena = 21 });
        play.Play(1.5f);
        var bot = play.Fighter(0)!;
        bot.Object.Carry(new Vector2(-19, 4) - bot.Chest.Position);
        foreach (var part in bot.Health.Parts)
            part.Velocity = new Vector2(-4, 3);

        play.Play(5);

        Assert.False(bot.Health.IsDead);
        Assert.InRange(bot.Chest.Position.X, -17.5f, 17.5f);
    }

    /// <summary>At whichever moments it happens to look around.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Also_the_weakest_turns_back_when_it_flies_past_the_ground(ulong seed)
    {
        using var world = BrivoGame.Create(seed);
        using var visit = world.Enter();
        Ground(world, 20, 0);
        world.Fighter(new(0, FighterTemplate.HipHeight), slot: 1);
        var bot = world.Fighter(new(16, 20)).Fighter;
        bot.Drive(new Bot());
        bot.Push(Vector2.UnitX);
        world.Play(1.1f);
        Assert.Equal(-Vector2.UnitX, bot.Direction);
    }

    [Theory]
    [InlineData(-18, -14, 1)]
    [InlineData(-27, -5, 1)]
    [InlineData(-28, 12, -1)]
    public void Thrown_too_fast_for_the_next_ground_it_brakes(float x, float speed, float goes)
    {
        using var play = new Rehearsal(new Script { Players = [2, 0, -1, -1], Arena = 21 });
        play.Play(0.5f);
        var bot = play.Fighter(0)!;
        bot.Object.Carry(new Vector2(x, 3) - bot.Chest.Position);
        bot.Chest.Velocity = new Vector2(speed, 0);
        bot.IsGrounded = false;
        var senses = new BotSenses();
        senses.ProbePlace(play.World.Physics, bot);
        Assert.Equal(new Vector2(goes, 0), senses.WayOut);
    }

    /// <summary>The middle one looked around twice a second, and stood up again before it was ready to jump.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Whoever_ducks_before_a_gap_jumps(int level)
    {
        using var world = BrivoGame.Create(1);
        using var visit = world.Enter();
        Ground(world, 8, -7, 7);
        world.Spawn(new SceneObject("Lava", Layer.Lava, new(0, -4)) { new Box(40, 2) });
        world.Fighter(new(4.5f, FighterTemplate.HipHeight), slot: 1);
        var bot = world.Fighter(new(-4.5f, FighterTemplate.HipHeight)).Fighter;
        bot.Drive(new Bot { Level = level });
        var jumped = false;
        Brawl.Here.Jumped.Add(_ => jumped = true);
        while (bot.Crouch == 0)
            world.Play(WorldTime.UsualStep);
        while (bot.Crouch > 0)
            world.Play(WorldTime.UsualStep);
        Assert.True(jumped);
    }

    /// <summary>They met in the air, and both fell.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Before_a_gap_it_waits_for_an_enemy_who_jumps_over_it(int level)
    {
        using var world = BrivoGame.Create(1);
        using var visit = world.Enter();
        var (bot, enemy) = AtGap(world, level);
        enemy.Leap(new(-30, 170));
        world.Play(0.6f);
        Assert.False(bot.Flying);
        Assert.Equal(0, bot.Crouch);
    }

    /// <summary>It stood there for as long as he did that.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Before_a_gap_it_does_not_wait_for_an_enemy_who_hangs_in_the_air(int level)
    {
        using var world = BrivoGame.Create(1);
        using var visit = world.Enter();
        var (bot, enemy) = AtGap(world, level);
        for (var steps = 0; steps < 50 && !bot.Flying; steps++)
        {
            enemy.LeaveGround();
            foreach (var part in enemy.Health.Parts)
                part.Velocity = new(-0.2f, 0);
            world.Play(WorldTime.UsualStep);
        }
        Assert.True(bot.Flying);
    }

    /// <summary>It steered to and fro ten times a second, and swung its weapon around with that.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Over_a_gap_it_flies_on_quietly(int level)
    {
        using var world = BrivoGame.Create(1);
        using var visit = world.Enter();
        Ground(world, 12, -12, 12);
        world.Fighter(new(16, FighterTemplate.HipHeight), slot: 1);
        var bot = world.Fighter(new(-5, 6)).Fighter;
        bot.LeaveGround();
        bot.JumpAndShield.LoseGround();
        bot.Health.Throw(new(6, 8));
        bot.Drive(new Bot { Level = level });
        var (side, turns) = (1, 0);
        while (bot.Flying)
        {
            world.Play(WorldTime.UsualStep);
            if (bot.Direction.X * side < 0)
                (side, turns) = (-side, turns + 1);
        }
        Assert.InRange(turns, 0, 2);
        Assert.InRange(bot.Chest.Position.X, 5.5f, 18);
    }

    /// <summary>It turned back in the air, and two of them stood on both sides for good.</summary>
    [Theory]
    [InlineData(2, "gun", 1)]
    [InlineData(3, "saw", 3)]
    public void A_bot_jumps_over_a_gap_that_people_jump_over(int kind, string weapon, ulong seed)
    {
        TileData[] banks = [new(0, new(-20, -1.25f), 0, new(25, 2.5f)), new(0, new(20, -1.25f), 0, new(25, 2.5f))];
        var script = new Script
        {
            Players = [0, kind, -1, -1],
            Weapons = [1, Weapon.Find(weapon)!.Number, 1, 1],
            Level = new Level(Arenas.FirstOwn, "Banks", new([.. banks])),
            Seed = seed,
        };
        using var play = new Rehearsal(script);
        var bot = play.Fighter(1)!;
        var isOver = false;
        play.PlayOut(15, null, () => isOver |= bot.Chest.Position is { X: < -7.5f, Y: > 0 });
        Assert.True(isOver);
    }

    /// <summary>Run over, the edge of its ground would stop it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Off_ground_that_is_about_to_be_struck_it_jumps_to_the_next(int level)
    {
        using var world = BrivoGame.Create(1);
        using var visit = world.Enter();
        Ground(world, 4.8f, 0);
        Ground(world, 8, 10, -10);
        world.Fighter(new(12, FighterTemplate.HipHeight), slot: 1);
        var bot = world.Fighter(new(0, FighterTemplate.HipHeight)).Fighter;
        world.Play(0.5f);
        bot.Drive(new Bot { Level = level });
        world.Spawn(Threat.Build(new(0, -1), width: 10.6f, height: 8, marked: false)).Active = true;
        world.Play(2);
        Assert.InRange(MathF.Abs(bot.Chest.Position.X), 5, 15);
        Assert.True(bot.Chest.Position.Y > 0);
    }

    [Fact]
    public void Ground_hides_an_enemy_and_is_remembered()
    {
        var (own, enemy) = (fight.Fighters[0].Fighter, fight.Fighters[1].Fighter);
        var senses = new BotSenses();
        Assert.True(Look());
        fight.World.Spawn(new SceneObject("Wall", Layer.Ground, new Vector2(4, 3), tag: Tags.Ground) { new Box(0.5f, 6) });
        Assert.False(Look());
        Assert.True(senses.SeesGround);
        Assert.Equal(0.5f, senses.BlindSeconds);

        bool Look() => senses.Look(fight.World.Physics, own.Chest.Position, enemy, 0.5f);
    }

    [Fact]
    public void It_leaves_an_area_that_is_about_to_be_struck()
    {
        var own = fight.Fighters[0].Fighter;
        var place = own.Chest.Position;
        var senses = new BotSenses();
        senses.ProbePlace(fight.World.Physics, own);
        Assert.Equal(Vector2.Zero, senses.WayOut);
        fight.World.Spawn(new SceneObject("peril", Layer.Lava, place - new Vector2(1, 0)) { new Box(4, 4) { IsTrigger = true } });
        senses.ProbePlace(fight.World.Physics, own);
        Assert.Equal(new Vector2(1, 0), senses.WayOut);
    }

    [Theory]
    [InlineData(110, 0, -1, 0)]
    [InlineData(-110, 0, 1, 0)]
    [InlineData(110, -10, 0, 1)]
    public void In_the_air_beyond_the_edge_it_steers_back_to_ground_that_it_can_still_reach(float x, float y, float goesX, float goesY)
    {
        var own = fight.Fighters[0].Fighter;
        foreach (var part in fight.Fighters[0].Parts)
            part.Position += new Vector2(x, y);
        own.LeaveGround();
        var senses = new BotSenses();
        senses.ProbePlace(fight.World.Physics, own);
        Assert.Equal(new Vector2(goesX, goesY), senses.WayOut);
    }

    /// <summary>Over a gap, up a ledge that is too high for a step, and both in one jump.</summary>
    [Theory]
    [InlineData(7, 0)]
    [InlineData(0, 5.5f)]
    [InlineData(5, 5.5f)]
    public void It_finds_its_way_to_an_enemy_on_other_ground(float left, float top)
    {
        using var world = BrivoGame.Create(3);
        using var visit = world.Enter();
        Add(new(-10, -4), new(20, 8));
        Add(new(left + 10, top - 6), new(20, 12));
        var bot = world.Fighter(new(-5, FighterTemplate.HipHeight));
        var enemy = world.Fighter(new(left + 9, top + FighterTemplate.HipHeight), slot: 1);
        bot.Fighter.Drive(new Bot { Level = 2 });
        var nearest = float.MaxValue;
        for (var time = 0f; time < 8; time += 0.1f)
        {
            world.Play(0.1f);
            nearest = Math.Min(nearest, Vector2.Distance(bot.Chest.Position, enemy.Chest.Position));
        }
        Assert.InRange(nearest, 0, 4);

        void Add(Vector2 at, Vector2 size) =>
            world.Spawn(new SceneObject("Ground", Layer.Ground, at, tag: Tags.Ground) { new Box(size.X, size.Y) });
    }

    /// <summary>Over the abyss, around a slab, and around one with walls down its sides.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(16, 1)]
    [InlineData(16, 8)]
    public void Without_gravity_it_gets_at_an_enemy_below_and_fires(float width, float sides)
    {
        using var world = BrivoGame.Create(3);
        using var visit = world.Enter();
        world.Physics.Gravity = Vector2.Zero;
        Brawl.Here.Rules = new() { HasGravity = false };
        world.Spawn(new SceneObject("Abyss", Layer.Lava, new(0, -20)) { new Box(400, 2) });
        if (width > 0)
            world.Spawn(
                new SceneObject("Ground", Layer.Ground, new(0, 12), tag: Tags.Ground)
                {
                    new Box(width, 1),
                    new Box(1, sides) { At = new(-width / 2, -sides / 2) },
                    new Box(1, sides) { At = new(width / 2, -sides / 2) },
                }
            );
        var (bot, enemy) = (world.Fighter(new(0, 18)), world.Fighter(new(0, 6), slot: 1));
        Weapon.Find("sword")!.GiveTo(bot.Fighter);
        bot.Fighter.Drive(new Bot { Level = 2 });
        var (nearest, fired) = (float.MaxValue, 0);
        Brawl.Here.Fired.Add(_ => fired++);
        for (var time = 0f; time < 15; time += 0.1f)
        {
            world.Play(0.1f);
            nearest = Math.Min(nearest, Vector2.Distance(bot.Chest.Position, enemy.Chest.Position));
        }
        Assert.InRange(nearest, 0, 3.5f);
        Assert.True(fired > 0);
    }

    /// <summary>At whichever moments it happens to look around, and to react.</summary>
    [Fact]
    public void A_hard_bot_always_gets_to_fire()
    {
        for (var seed = 1ul; seed <= 10; seed++)
        {
            using var play = new Rehearsal(
                new Script
                {
                    Players = [0, 3, -1, -1],
                    Weapons = [-1, 1, -1, -1],
                    Arena = 21,
                    Seed = seed,
                }
            );
            var fired = 0;
            using (play.World.Enter())
                Brawl.Here.Fired.Add(_ => fired++);
            play.PlayOut(6);
            Assert.True(fired > 0, $"seed {seed}");
        }
    }

    /// <summary>Until it first looks around, which may take it a second.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void At_go_a_bot_keeps_its_weapon_raised(ulong seed)
    {
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 3, -1, -1],
                Arena = 21,
                Seed = seed,
            }
        );
        while (play.Phase == "ready")
            play.Step();
        play.Play(0.14f);
        Assert.NotEqual(Vector2.Zero, play.Fighter(1)!.Direction);
    }

    /// <summary>A stronger push to the side would take it out of there.</summary>
    [Fact]
    public void Whoever_only_runs_at_it_is_struck_out_of_the_shelter_of_its_shield()
    {
        var own = fight.Fighters[0].Fighter;
        var fencing = new BotFencing(own) { IsRushed = true };
        Assert.Equal(1, Push().X);
        using (fight.World.Enter())
            own.JumpAndShield.CopyShield((100, 4));
        fight.World.Play(0.4f);
        Assert.InRange(Push().X, 0.01f, 0.2f);

        Vector2 Push() => fencing.Choose(way: new(4, 0), lost: false, new BotSenses(), 0.1f, fight.World.Random);
    }

    /// <summary>Pointing straight down it stood there for good, as did a rider with one wheel over the edge.</summary>
    [Theory]
    [InlineData(-1.3f, true, -1)]
    [InlineData(1.3f, true, 1)]
    [InlineData(0, false, 0)]
    public void Above_an_enemy_who_is_out_of_reach_it_does_not_stand_still(float aside, bool falls, int goes)
    {
        var own = fight.Fighters[0].Fighter;
        fight.World.Play(1);
        own.HasExtraGravity = falls;
        var push = new BotFencing(own).Choose(new(aside, -7), lost: false, new BotSenses(), 0.1f, fight.World.Random);
        Assert.Equal(new Vector2(goes, falls ? 0 : -1), push);
    }

    /// <summary>He stands at the other edge, and shoots at whoever jumps over.</summary>
    [Theory]
    [InlineData("bow")]
    [InlineData("sniper")]
    public void Over_a_gap_it_shoots_back_at_whoever_only_runs_at_it(string weapon)
    {
        var own = fight.Fighters[0].Fighter;
        using (fight.World.Enter())
            Weapon.Find(weapon)!.GiveTo(own);
        fight.World.Play(0.1f);
        // It raises no shield now.
        own.LeaveGround();
        var senses = new BotSenses();
        senses.Right.HasLava = true;
        var push = new BotFencing(own) { IsRushed = true }.Choose(way: new(16, 0), lost: false, senses, 0.1f, fight.World.Random);
        Assert.InRange(push.X, 0.1f, 0.2f);
        Assert.InRange(push.Y, -0.1f, 0.1f);
    }

    /// <summary>However long the rules make the run-up.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(55)]
    public void Who_is_wedged_between_an_enemy_and_a_wall_jumps_out(float jumpTime)
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { JumpTime = jumpTime };
        Ground(world, 200, 0);
        world.Spawn(new SceneObject("Wall", Layer.Ground, new Vector2(-2, 10), tag: Tags.Wall) { new Box(2, 30) });
        var (own, enemy) = (world.Fighter(new(0, FighterTemplate.HipHeight)), world.Fighter(new(8, FighterTemplate.HipHeight), slot: 1));
        own.Fighter.Drive(new Bot { Level = 2 });
        var highest = 0f;
        for (var time = 0f; time < 8; time += 0.1f)
        {
            enemy.Object.Carry(own.Chest.Position + new Vector2(1.2f, 0) - enemy.Chest.Position);
            world.Play(0.1f);
            highest = Math.Max(highest, own.Chest.Position.Y);
        }
        Assert.InRange(highest, 6, 20);
    }

    /// <param name="middles">Of so many pieces, all as wide.</param>
    private static void Ground(World world, float width, params float[] middles)
    {
        foreach (var x in middles)
            world.Spawn(new SceneObject("Ground", Layer.Ground, new(x, -1), tag: Tags.Ground) { new Box(width, 2) });
    }

    /// <summary>A bot that gets ready to jump over a gap of 12 units, and an enemy who stands on the other side.</summary>
    private static (Fighter Bot, Fighter Enemy) AtGap(World world, int level)
    {
        Ground(world, 20, -16, 16);
        var enemy = world.Fighter(new(8, FighterTemplate.HipHeight), slot: 1).Fighter;
        var bot = world.Fighter(new(-8, FighterTemplate.HipHeight)).Fighter;
        bot.Drive(new Bot { Level = level });
        while (bot.Crouch < 0.5f)
            world.Play(WorldTime.UsualStep);
        return (bot, enemy);
    }
}
