using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

/// <summary>What water, weather, beasts and myths do to those who fight among them.</summary>
public sealed class WildernessTests : IDisposable
{
    private readonly World world = BrivoGame.Create();
    private readonly IDisposable visit;

    public WildernessTests()
    {
        visit = world.Enter();
        Brawl.Here.Rules = new() { FallsOnlyHurt = false };
        world.Spawn(new SceneObject("camera") { new Camera { Size = 12 } });
    }

    public void Dispose() => visit.Dispose();

    [Fact]
    public void A_piece_knows_who_stands_on_it_and_not_who_is_under_it()
    {
        var guests = new Guests();
        world.Spawn(Ground.Block(GroundMaterial.Grass, 0, 0, 30));
        world.Spawn(Ground.Block(GroundMaterial.Grass, 0, 5.4f, 6).Moved(guests));
        Fighter(1, 0, 0);
        var upstairs = Fighter(0, 0, 5.4f);
        world.Play(1);
        Assert.Equal([upstairs], guests.Here);
        upstairs.Throw(new(20, 10));
        world.Play(1);
        Assert.Empty(guests.Here);
    }

    [Fact]
    public void A_geyser_shoots_up_who_stands_on_its_stone_and_crushes_nobody_under_it()
    {
        var stone = Spawn(12).GetBelow<Geyser>()!.Stone;
        var rider = Fighter(0, -14, 1.3f);
        world.Play(5.3f);
        Assert.InRange(rider.Chest.Position.Y, 11, 25);
        Assert.Equal(1, rider.Amount);
        var under = Fighter(1, -12.3f, 0.6f);
        foreach (var part in under.Parts)
            part.Hold(this, Holds.All);
        world.Play(3);
        Assert.InRange(stone.Position.Y, 3, 11);
        under.Object.Destroy();
        world.Play(1.5f);
        Assert.Equal(0.95f, stone.Position.Y, 0.01f);
    }

    [Fact]
    public void A_cow_is_in_the_way_of_both_who_duel_around_it()
    {
        var starts = Arenas.Find(6)!.Starts;
        Assert.Equal((starts[0].X + starts[1].X) / 2, Spawn(6).GetBelow<Cow>()!.Object.Position.X, 0.01f);
    }

    /// <summary>However he has come down on it, and whatever else pushes him.</summary>
    [Theory]
    [InlineData(23, -14.5f, 0.5f)]
    [InlineData(26, 0, -1.6f)]
    [InlineData(37, -6.25f, 0)]
    public void What_throws_people_up_throws_nobody_out_of_sight(int arena, float x, float ground)
    {
        Spawn(arena);
        var guest = Fighter(0, x, ground);
        var highest = guest.Chest.HighestIn(12);
        Assert.InRange(highest, 10, 22);
    }

    [Theory]
    [InlineData(0, 0, 0, 0.75f)]
    [InlineData(0, 1, 0, 1)]
    public void The_phoenix_comes_for_the_team_that_has_lit_all_lanterns(int left, int middle, int right, float health)
    {
        var lanterns = Spawn(7).GetBelow<Lanterns>()!;
        Health[] fighters = [Fighter(0, -4, 0), Fighter(1, 4, 0)];
        int[] teams = [left, middle, right];
        world.Play(0.5f);
        for (var i = 0; i < teams.Length; i++)
        {
            var blade = world.Spawn(
                new SceneObject("blade", Layer.Weapon(teams[i]), tag: Tags.WeaponPart)
                {
                    new Body { Gravity = 0 },
                    new Box(1, 1),
                },
                lanterns.Lights[i].Position
            );
            world.Play(0.1f);
            blade.Destroy();
        }
        world.Play(3.5f);
        Assert.Equal(1, fighters[0].Amount);
        Assert.Equal(health, fighters[1].Amount, 0.001f);
    }

    [Fact]
    public void A_flytrap_chews_who_lingers_in_it_and_spits_him_up()
    {
        Spawn(23);
        var (prey, passer) = (Fighter(0, 0, -0.7f), Fighter(1, 14.5f, 9));
        passer.Throw(new(14, 0));
        world.Play(1.8f);
        Assert.InRange(prey.Chest.Position.Y, -1, 5);
        Assert.True(prey.IsStunned);
        world.Play(0.8f);
        Assert.InRange(prey.Chest.Velocity.Y, 3, 30);
        Assert.Equal(0.92f, prey.Amount, 0.001f);
        Assert.False(passer.IsStunned);
    }

    [Theory]
    [InlineData(12, 0, 0, 1)]
    [InlineData(-16, -5, -2.5f, 0.88f)]
    public void The_scales_sink_into_the_fire_where_more_stand(float second, float least, float most, float health)
    {
        var pan = Spawn(24).GetBelow<Balance>()!.Pans[0];
        var guest = Fighter(0, -12, 0);
        Fighter(1, second, 0);
        var lowest = 0f;
        for (var time = 0f; time < 2.4f; time += 0.1f)
        {
            world.Play(0.1f);
            lowest = Math.Min(lowest, pan.Position.Y);
        }
        Assert.InRange(lowest, least - 0.01f, most);
        Assert.Equal(health, guest.Amount, 0.001f);
    }

    [Theory]
    [InlineData(-10, 9, 0.75f)]
    [InlineData(-7, 0, 1)]
    public void Lightning_strikes_who_is_higher_than_the_mast(float x, float ground, float health)
    {
        Spawn(25);
        var fighter = Fighter(0, x, ground);
        world.Play(6.4f);
        Assert.Equal(health, fighter.Amount, 0.001f);
    }

    [Fact]
    public void A_snowball_grows_on_its_way_and_throws_off_who_is_in_it()
    {
        Spawn(5);
        var fighter = Fighter(0, 8, 0.96f);
        world.Play(6.5f);
        var ball = world.Find("Snowball")!;
        Assert.InRange(ball.LocalScale.X, 1.2f, 2);
        world.Play(1.5f);
        Assert.Equal(0.88f, fighter.Amount, 0.001f);
    }

    [Fact]
    public void A_snowball_rolls_under_the_boughs_to_the_foot_of_the_slope_and_strikes_all_on_its_way_once()
    {
        Spawn(5);
        Health[] fighters = [Fighter(0, 0, 2.4f), Fighter(1, 3, 1.86f)];
        world.Play(6.5f);
        var ball = world.Find("Snowball")!;
        world.Play(2.5f);
        Assert.InRange(ball.Position.X, 20, 50);
        Assert.All(fighters, static fighter => Assert.Equal(0.88f, fighter.Amount, 0.001f));
    }

    [Fact]
    public void A_snowball_hurts_nobody_whom_it_does_not_touch()
    {
        Spawn(5);
        var fighter = Fighter(0, 8, 0.96f);
        world.Play(5);
        var ball = world.Find("Snowball")!;
        for (var step = 0; step < 150 && fighter.Amount == 1; step++)
            world.Play(0.02f);
        Assert.True(fighter.Amount < 1);
        var away = fighter.Parts.Min(part => Vector2.Distance(part.Position, ball.Position));
        Assert.InRange(away, 0, ball.Scale.X + 1);
    }

    [Fact]
    public void The_whirlwind_lifts_whom_it_meets_and_throws_him_out_above()
    {
        Spawn(6);
        var fighter = Fighter(0, 12, 2.2f);
        var highest = fighter.Chest.HighestIn(6);
        Assert.InRange(highest, 13, 30);
        Assert.Equal(0.94f, fighter.Amount, 0.001f);
    }

    [Fact]
    public void The_whale_takes_its_guests_along_when_it_leaps()
    {
        var whale = Spawn(11).GetBelow<Whale>()!.Object;
        var fighter = Fighter(0, -5, 0);
        world.Play(9.5f);
        Assert.InRange(whale.Position.Y, 5, 9);
        Assert.InRange(fighter.Chest.Position.Y, 8, 20);
        world.Play(4);
        Assert.Equal(0, whale.Position.Y, 0.2f);
        Assert.InRange(fighter.Chest.Position.Y, 2, 16);
        Assert.Equal(1, fighter.Amount);
    }

    [Fact]
    public void The_sign_over_the_road_strikes_people_off_a_roof_and_leaves_them_behind()
    {
        Spawn(28);
        var guest = Fighter(0, 8, 0);
        world.Play(9.3f);
        Assert.Equal(0.93f, guest.Amount, 0.001f);
        Assert.InRange(guest.Chest.Position.X, -10, 4);
    }

    [Fact]
    public void Trunks_go_under_and_come_again_from_above()
    {
        var trunks = Spawn(16).GetBelow<Waterfall>()!.Trunks;
        var (before, most) = (trunks.Select(trunk => trunk.Position.Y).ToArray(), 0f);
        for (var time = 0; time < 30; time++)
        {
            world.Play(1);
            Assert.All(trunks, trunk => Assert.InRange(trunk.Position.Y, -10.1f, 30.1f));
            most = Math.Max(most, trunks.Zip(before, (trunk, height) => trunk.Position.Y - height).Max());
        }
        Assert.InRange(most, 25, 40);
    }

    [Fact]
    public void Who_is_in_the_hourglass_stays_in_it_however_often_it_turns()
    {
        var glass = Spawn(17).GetBelow<SandGlass>()!.Object;
        Health[] fighters = [Fighter(0, -10, -6.8f), Fighter(1, 10, -6.8f), Fighter(2, 0, -6.8f), Fighter(3, 30, -6.8f)];
        world.Play(33);
        Assert.Equal(540, glass.Rotation, 1f);
        Assert.All(fighters, fighter => Assert.InRange(Vector2.Distance(fighter.Chest.Position, glass.Position), 0, 18));
    }

    [Fact]
    public void The_ray_shows_its_way_before_it_burns()
    {
        var prism = Spawn(3).GetBelow<Prism>()!;
        world.Play(3.5f);
        var ray = prism.Rays[0];
        Assert.True(ray.Active);
        var fighter = world.Fighter(ray.Position);
        foreach (var part in fighter.Parts)
            part.Hold(this, Holds.All);
        world.Play(0.8f);
        Assert.Equal(1, fighter.Amount);
        world.Play(0.6f);
        Assert.InRange(fighter.Amount, 0.5f, 0.9f);
    }

    [Fact]
    public void The_bubble_throws_back_who_falls_into_its_skin()
    {
        Spawn(22);
        var fighter = Fighter(0, 9, -3);
        var highest = fighter.Chest.HighestIn(4);
        Assert.InRange(highest, 3, 17);
    }

    [Fact]
    public void The_loose_cannon_goes_off_at_the_end_of_its_way()
    {
        var cannon = Spawn(2).GetBelow<LooseCannon>()!;
        var shots = 0;
        for (var (time, before) = (0f, false); time < 30; time += 0.1f, before = cannon.Ball.Active)
        {
            world.Play(0.1f);
            shots += cannon.Ball.Active && !before ? 1 : 0;
        }
        Assert.InRange(shots, 1, 12);
    }

    private SceneObject Spawn(int arena) => world.Spawn(Arenas.Find(arena)!.Build());

    private Health Fighter(int slot, float x, float ground) => world.Fighter(new Vector2(x, ground + FighterTemplate.HipHeight), slot);
}
