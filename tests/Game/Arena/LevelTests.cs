using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Rehearse;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Arena;

public sealed class LevelTests : IDisposable
{
    private static readonly TileData Floor = new(0, new(0, -1), 0, new(60, 2));

    private readonly World world = BrivoGame.Create();
    private readonly World.Visit visit;

    public LevelTests()
    {
        visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera { Size = 20 } });
    }

    public void Dispose() => visit.Dispose();

    [Fact]
    public void Blinking_blocks_take_turns()
    {
        Build(new(4, new(-5, 0), 0, Vector2.One), new(23, new(5, 0), 0, Vector2.One));
        world.Play(0.08f);
        Assert.Equal((true, false), (IsSolid(-5), IsSolid(5)));
        world.Play(3);
        Assert.Equal((false, true), (IsSolid(-5), IsSolid(5)));
    }

    /// <summary>It held him by the neck, or squeezed him flat and shot him up into the sky. Out of a wall of many he climbed from one to the next.</summary>
    [Theory]
    [InlineData(12.5f, 1.25f, 4, 4.625f)]
    [InlineData(12.5f, 1.25f, 2.5f, 3.125f)]
    [InlineData(10, 6, 3, 0)]
    [InlineData(25, 12.5f, 6.25f, 12.5f)]
    [InlineData(40, 19.5f, 9.75f, 19.5f)]
    [InlineData(5, 7.5f, 3.75f, 7.5f, 5)]
    [InlineData(2.5f, 15, 7.5f, 0, 60, 6)]
    public void Whoever_is_in_a_block_as_it_turns_solid_comes_out_of_it(
        float width,
        float height,
        float middle,
        float feet,
        float island = 60,
        int pieces = 1
    )
    {
        var part = height / pieces;
        Build([
            new(0, new(0, -1), 0, new(island, 2)),
            .. Enumerable
                .Range(0, pieces)
                .Select(n => new TileData(23, new(0, middle - height / 2 + (n + 0.5f) * part), 0, new(width, part))),
        ]);
        var fighter = world.Fighter(new Vector2(0.5f, FighterTemplate.HipHeight));
        var highest = fighter.Chest.HighestIn(4.5f);
        Assert.InRange(highest - feet, 3, 4);
        Assert.InRange(fighter.Chest.Position.Y - feet, 3, 4);
    }

    /// <summary>Blocks threw him up to thirty units high. A roof over him is no reason to climb, nor is what lets him through.</summary>
    [Theory]
    [InlineData(0, 5, 2.5f, 5)]
    [InlineData(24, 1.25f, 3, 3.625f)]
    [InlineData(0, 2.5f, 6.25f, 0)]
    [InlineData(17, 5, 2.5f, 0)]
    public void Whoever_would_begin_in_a_piece_begins_on_it(int kind, float height, float middle, float feet)
    {
        var level = new LevelData([Floor, new(kind, new(-9, middle), 0, new(5, height))]);
        Assert.Equal([feet, 0, 0, 0], level.Starts.Select(static start => start.Y));
    }

    [Theory]
    [InlineData(20, 2.5f, 6.25f)]
    [InlineData(5, 5.5f, 5.5f)]
    [InlineData(7.5f, 7.5f, 7.5f)]
    [InlineData(15, 5, 5)]
    public void Nobody_comes_out_of_a_block_through_the_roof(float width, float height, float roof)
    {
        Build(Floor, new(0, new(0, roof + 1), 0, new(60, 2)), new(23, new(0, height / 2), 0, new(width, height)));
        var fighter = world.Fighter(new Vector2(0.5f, FighterTemplate.HipHeight));
        Assert.InRange(fighter.Chest.HighestIn(4.5f), 0, 6);
    }

    /// <summary>All that his limbs strained to straighten shot him up to fifty units high.</summary>
    [Theory]
    [InlineData(WeaponKind.Lasersword, 2.5f, 2.5f, -8)]
    [InlineData(WeaponKind.Hammer, 5, 1.25f, -11)]
    public void Whoever_is_pressed_flat_by_a_lift_only_gets_up(WeaponKind weapon, float width, float height, float place)
    {
        var lift = new TileData(9, new(place, 9.6f + height / 2), 0, new(width, -height));
        var level = new Level(Arenas.FirstOwn, "lift", new([Floor, lift]));
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [(int)weapon, -1, -1, -1],
                Level = level,
            }
        );
        var highest = 0f;
        play.Play(7, () => highest = Math.Max(highest, play.Fighter(0)!.Chest.Position.Y));
        Assert.InRange(highest, 3, 12);
    }

    /// <summary>With a long weapon pressed against it from below, he flew off on it like on a carpet.</summary>
    [Fact]
    public void Nobody_lifts_the_loose_block_on_which_he_stands()
    {
        var level = new Level(Arenas.FirstOwn, "loose", new([Floor, new(24, new(-9, 0.625f), 0, new(10, 1.25f))]));
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [(int)WeaponKind.Trident, -1, -1, -1],
                Level = level,
            }
        );
        play.Play(2);
        play.Push(0, new(0.05f, -0.6f));
        play.Play(4);
        Assert.InRange(play.Fighter(0)!.Chest.Position.Y, 3, 6);
    }

    [Fact]
    public void What_falls_off_a_level_is_gone_for_good()
    {
        Build(Floor, new(1, new(0, 2), 0, new(2)), new(13, new(50, 0), 0, Vector2.One), new(12, new(-50, 0), 0, new(2)));
        world.Play(8);
        Assert.Equal((true, false, false), (Piece(1).ActiveInTree, Piece(13).ActiveInTree, Piece(12).ActiveInTree));
    }

    [Fact]
    public void Whoever_begins_under_the_sea_comes_out_of_it()
    {
        Build(Floor);
        var diver = world.Fighter(new Vector2(3, -40));
        world.Play(12);
        Assert.True(diver.Chest.Position.Y > 0);
    }

    [Theory, InlineData(29, false), InlineData(29.4f, true)]
    public void Only_a_hard_blow_tears_a_cracked_rock_loose(float speed, bool falls)
    {
        Build(new TileData(3, Vector2.Zero, 0, new(2)));
        world.Physics.Gravity = Vector2.Zero;
        var ball = world.Spawn(
            new SceneObject("ball", Layer.Loose)
            {
                new Body { Continuous = true },
                new Circle(0.5f),
            },
            new Vector2(4, 0)
        );
        ball.Need<Body>().Velocity = new(-speed, 0);
        world.Play(0.5f);
        Assert.Equal(falls, Piece(3).Need<Body>().Held == Holds.None);
    }

    [Fact]
    public void Touched_ice_shrinks_in_its_shape_until_it_is_gone()
    {
        Build(new TileData(5, Vector2.Zero, 0, new(5, 2)));
        world.Play(1);
        Assert.Equal(new Vector2(5, 2), Piece(5).Scale);
        Drop(new(0, 1.8f));
        world.Play(1);
        Assert.Equal(2.5f, Piece(5).Scale.X / Piece(5).Scale.Y, 0.01f);
        Assert.InRange(Piece(5).Scale.X, 3, 4.5f);
        world.Play(2);
        Assert.False(IsSolid(0));
    }

    [Fact]
    public void Bumper_and_spikes_throw_a_fighter_and_only_spikes_hurt()
    {
        Build(Floor, new(6, new(-12, 1), 0, Vector2.One), new(11, new(12, 0.5f), 0, new(4, 1)));
        var (bumped, pricked) = (world.Fighter(new Vector2(-12, 6)), world.Fighter(new Vector2(12, 5), 1));
        var (high, alsoHigh) = (0f, 0f);
        for (var i = 0; i < 150; i++)
        {
            world.Frame(0.02f);
            (high, alsoHigh) = (Math.Max(high, bumped.Chest.Position.Y), Math.Max(alsoHigh, pricked.Chest.Position.Y));
        }
        Assert.InRange(high, 10, 25);
        Assert.InRange(alsoHigh, 7, 20);
        Assert.Equal(1, bumped.Amount);
        Assert.InRange(pricked.Amount, 0.6f, 0.95f);
    }

    [Fact]
    public void A_switch_changes_all_blocks_once_at_a_hit()
    {
        Build(
            new(15, Vector2.Zero, 0, Vector2.One),
            new(15, new(20, 0), 0, Vector2.One),
            new(16, new(-10, 0), 0, Vector2.One),
            new(17, new(10, 0), 0, Vector2.One)
        );
        Assert.Equal((true, false), (IsSolid(-10), IsSolid(10)));
        Drop(new(0, 2));
        world.Play(0.8f);
        Assert.Equal((false, true), (IsSolid(-10), IsSolid(10)));
        Assert.All(world.FindAll<SwitchTile>(), other => Assert.False(other.IsOn));
    }

    [Fact]
    public void Bodywork_that_touches_is_one_body_and_a_rotor_turns_the_wheel_and_not_the_car()
    {
        // Mirror images of each other, and the wheel lies on the first of them.
        Build(
            Floor,
            new(12, new(-2.5f, 3), 0, new(5, 1)),
            new(12, new(2.5f, 3), 0, new(5, 1)),
            new(12, new(0, 9), 0, new(5, 1)),
            new(13, new(-3, 2), 0, Vector2.One),
            new(13, new(3, 2), 0, Vector2.One),
            new(20, new(-3, 2.2f), 0, Vector2.One)
        );
        var blocks = world.FindAll<BodyworkTile>().Select(block => block.Object.GetAbove<Body>()!).ToArray();
        Assert.Equal(2, blocks.Distinct().Count());
        world.Play(3);
        Assert.InRange(blocks[0].Position.X, 5, 20);
        Assert.InRange(MathF.IEEERemainder(blocks[0].Rotation, 360), -15, 15);
    }

    [Fact]
    public void A_car_carries_a_fighter_uphill_for_a_minute_and_neither_breaks_nor_trembles()
    {
        Build(
            Floor,
            new(0, new(118, 23.3f), 15, new(200, 2)),
            new(0, new(300, 72), 15, new(200, 2)),
            new(12, new(0, 2.5f), 0, new(10, 1.25f)),
            new(12, new(-4.375f, 4.375f), 0, new(1.25f, 2.5f)),
            new(12, new(4.375f, 4.375f), 0, new(1.25f, 2.5f)),
            new(13, new(-3, 1.6f), 0, Vector2.One),
            new(13, new(3, 1.6f), 0, Vector2.One),
            new(20, new(-3, 1.6f), 0, Vector2.One),
            new(20, new(3, 1.6f), 0, Vector2.One)
        );
        var (fighter, car) = (
            world.Fighter(new Vector2(0, 3.2f + FighterTemplate.HipHeight)),
            world.Find<BodyworkTile>()!.Object.GetAbove<Body>()!
        );
        world.Play(10);
        var (start, spin, jerk) = (car.Position, car.AngularVelocity, 0f);
        for (var step = 0; step < 2500; step++)
        {
            world.Frame(0.02f);
            jerk = Math.Max(jerk, Math.Abs(car.AngularVelocity - spin));
            spin = car.AngularVelocity;
        }
        Assert.InRange(car.Position.Y - start.Y, 45, 75);
        Assert.Equal(15, car.Rotation, 2f);
        Assert.InRange(jerk, 0, 25);
        Assert.True(Vector2.Distance(fighter.Chest.Position, car.Position) < 6);
    }

    [Theory]
    [InlineData(1, new[] { 18 }, 5 * 1.0975f)]
    [InlineData(1, new[] { 18, 18 }, 10 * 1.0975f)]
    [InlineData(1, new[] { 18, 19 }, 10 * 1.0975f)]
    [InlineData(1, new[] { 18, 21 }, 0)]
    [InlineData(0, new[] { 18 }, 5)]
    [InlineData(0, new[] { 18, 21 }, 0)]
    [InlineData(8, new[] { 18 }, 5 + 3)]
    [InlineData(8, new[] { 21 }, 0)]
    [InlineData(11, new[] { 18 }, 0)]
    public void Engines_push_what_lies_under_them_the_way_they_point(int piece, int[] functions, float speed)
    {
        Build([new(piece, Vector2.Zero, 0, new(4, 2)), .. functions.Select(id => new TileData(id, Vector2.Zero, 270, Vector2.One))]);
        world.Physics.Gravity = Vector2.Zero;
        world.Play(1);
        Assert.Equal(speed, Piece(piece).Position.X, 0.05f);
    }

    [Fact]
    public void Engines_on_two_pieces_of_a_vehicle_both_push_it()
    {
        Build(
            new(12, new(-2, 0), 0, new(4, 2)),
            new(12, new(2, 0), 0, new(4, 2)),
            new(18, new(-2, 0), 0, Vector2.One),
            new(18, new(2, 0), 270, Vector2.One)
        );
        world.Physics.Gravity = Vector2.Zero;
        world.Play(1);
        Assert.Equal((2.7f, 2.7f), (MathF.Round(Piece(12).Position.X + 2, 1), MathF.Round(Piece(12).Position.Y, 1)));
    }

    [Fact]
    public void A_level_of_its_own_gives_the_sky_its_colours_and_has_a_sea_everywhere()
    {
        var sky = world.Spawn(Backdrop.Build()).Need<Backdrop>();
        sky.Show(Level.Air, Limits.None);
        world.Spawn(new Level(Arenas.FirstOwn, "test", new LevelData([Floor]).WithSky(Color.Red, Color.Lime)).Build());
        var fighter = world.Fighter(new Vector2(-500, -9));
        world.Play(1);
        Assert.Equal((Color.Red, Color.Lime), (sky.Gradient.StartColour, sky.Gradient.EndColour));
        Assert.True(fighter.Chest.Velocity.Y > 0 || fighter.Amount < 1);
    }

    [
        Theory,
        InlineData("Amphibious Truck"),
        InlineData("Bounce Castle"),
        InlineData("Lava Lifts"),
        InlineData("Switchyard"),
        InlineData("Wobbly Harbour")
    ]
    public void All_four_stand_on_free_ground_in_the_levels_that_come_with_the_game(string name)
    {
        using var text = new StreamReader(typeof(Level).Assembly.GetManifestResourceStream(name + LevelFile.Extension)!);
        var level = new Level(Arenas.FirstOwn, name, LevelFile.Read(text.ReadToEnd()));
        world.Spawn(level.Build());
        foreach (var start in level.Starts)
        {
            Assert.Equal(
                start.Y,
                world.Physics.Ray(start + new Vector2(0, 1), -Vector2.UnitY, 3, Layer.Mask(Layer.Ground))?.Point.Y ?? float.NaN,
                0.1f
            );
            Assert.Empty(
                world.Physics.InBox(start + new Vector2(0, 2.7f), new(1.2f, 5), mask: Layer.Mask(Layer.Ground, Layer.Lava), triggers: true)
            );
        }
    }

    [Fact]
    public void The_longest_name_of_a_level_is_read_in_an_upright_window_too()
    {
        var name = new string('M', LevelFolder.LongestName);
        using var play = new Rehearsal(
            new Script { Players = [0, 0, -1, -1], Level = new Level(Arenas.FirstOwn, name, new LevelData([Floor])) },
            static _ => World.Current.Input.Screen = new(700, 900)
        );
        play.Play(2.4f);
        var title = play.World.Find<LevelTitle>()!.Object.Need<WorldText>();
        Assert.InRange(title.Size.X, 1, play.World.Stage.Camera!.View.Size.X);
    }

    /// <summary>He was drawn down to where other arenas are.</summary>
    [Theory]
    [InlineData(50)]
    [InlineData(0)]
    public void Without_gravity_one_floats_over_a_level_that_lies_high(float start)
    {
        // Whose start is below stands on it, too.
        var level = new LevelData([new(0, new(0, 25), 0, new(60, 50))]).WithSpawn(LevelData.DefaultSpawn + new Vector2(0, start));
        using var play = new Rehearsal(
            new Script { Players = [0, 0, -1, -1], Level = new Level(Arenas.FirstOwn, "high", level) },
            static choices => choices.Rules = choices.Rules with { HasGravity = false }
        );
        play.Play(2);
        play.Fighter(0)!.Health.Throw(new(0, 6));
        play.Play(2);
        Assert.InRange(play.Fighter(0)!.Chest.Position.Y, 58, 75);
    }

    [Fact]
    public void Who_begins_high_up_is_in_the_picture_at_once()
    {
        var level = new LevelData([Floor]).WithSpawn(new(0, 50));
        using var play = new Rehearsal(new Script { Players = [0, 0, -1, -1], Level = new Level(Arenas.FirstOwn, "high", level) });
        play.Play(0.1f);
        var view = play.World.Stage.Camera!.View;
        Assert.All(play.World.FindAll<Fighter>(), fighter => Assert.True(view.Contains(fighter.Chest.Position)));
    }

    private void Build(params TileData[] tiles) => world.Spawn(new Level(Arenas.FirstOwn, "test", new([.. tiles])).Build());

    private SceneObject Piece(int id) => world.FindAll<TileVisual>(withInactive: true).First(tile => tile.Data.Id == id).Object;

    private bool IsSolid(float x) => world.Physics.Point(new(x, 0), Layer.Mask(Layer.Ground)) != null;

    private void Drop(Vector2 from) => world.Spawn(new SceneObject("ball", Layer.Loose) { new Body(), new Circle(0.5f) }, from);
}
