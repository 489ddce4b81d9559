using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class BackgroundTests
{
    private readonly World world = BrivoGame.Create();
    private readonly Camera camera = new() { Size = 10 };

    public BackgroundTests() => world.Spawn(new SceneObject("camera") { camera });

    [Fact]
    public void A_layer_follows_the_camera_and_takes_the_colours_of_the_sky()
    {
        var backdrop = world.Spawn(Backdrop.Build()).Need<Backdrop>();
        backdrop.Show(Sky.Day, Limits.None);
        var sprite = new Sprite("white");
        var layer = world.Spawn(
            new SceneObject("layer")
            {
                new TintedParallax { Speed = 0.5f },
                new SceneObject("part") { sprite },
            }
        );
        world.Frame(0.02f);
        (camera.Object.Position, camera.Size) = (new(8, 4), 20);
        world.Frame(0.02f);
        Assert.Equal(new Vector2(4, 2), layer.Position);
        Assert.Equal(new Vector2(1.2f), layer.LocalScale);
        Assert.Equal((backdrop.Gradient.StartColour.B + backdrop.Gradient.EndColour.B) / 2, sprite.Tint.B, 1f);
    }

    [Theory]
    [MemberData(nameof(ArenaTests.Numbers), MemberType = typeof(ArenaTests))]
    public void No_sky_shows_between_layers_however_high_somebody_jumps(int number)
    {
        const int width = 800;
        using var arena = ArenaPicture.Of(Arenas.Find(number)!);
        var (backdrop, lens) = (arena.Shared<Backdrop>()!, arena.Stage.Camera!);
        backdrop.Gradient.Enabled = false;
        foreach (var limit in backdrop.Limits)
            limit.Active = false;
        using var film = new Film(arena, width, 480);
        foreach (var height in (float[])[5, 12, 18])
        {
            // Beside the arena, where there is only what never ends.
            (lens.Object.Position, lens.Size) = (new(-85, height), 20);
            arena.Frame(0.02f);
            var (dark, light) = (Before(Color.Black), Before(Color.White));
            // A wire or a beam in the sky is no land.
            const int beam = 15;
            var (sky, land) = (false, 0);
            for (var row = 0; row < dark.Length; row += width)
            {
                var open = Enumerable.Range(row, width).Count(i => light[i].G - dark[i].G > 128);
                sky |= open > width / 2;
                land += sky && open == 0 ? 1 : 0;
                Assert.False(land > beam && open > width / 2, $"camera at {height}, row {row / width}");
            }
        }

        Color[] Before(Color sky)
        {
            lens.Background = sky;
            return film.Shoot();
        }
    }

    [Theory]
    [MemberData(nameof(ArenaTests.Numbers), MemberType = typeof(ArenaTests))]
    public void Fighters_stand_out_from_what_is_behind_them_where_they_start(int number)
    {
        const int width = 120,
            height = 240;
        var (plan, ink) = (Arenas.Find(number)!, new Color(0x1b, 0x1d, 0x2e).ToVector3());
        using var arena = ArenaPicture.Of(plan);
        var lens = arena.Stage.Camera!;
        using var film = new Film(arena, width, height);
        foreach (var start in plan.Starts)
        {
            // The picture of a duel is 20 units high. 4 of them are below the feet, and a fighter takes the next 5.
            (lens.Object.Position, lens.Size) = (start + new Vector2(0, 6), 10);
            arena.Frame(0.02f);
            var behind = film.Shoot().Skip(width * height * 11 / 20).Take(width * height / 4);
            Assert.InRange(behind.Average(one => Vector3.Distance(one.ToVector3(), ink) < 0.12f ? 1 : 0), 0, 0.4);
        }
    }

    [Fact]
    public void The_waves_of_a_level_stay_where_they_are_while_the_view_goes_past_them()
    {
        var strip = world.Spawn(Level.Surroundings(0)).GetAllBelow<Sprite>().Find(static sprite => sprite.Drawing == "level-waves")!;
        world.Run(0.02);
        var start = Crest();
        for (var frame = 0; frame < 12; frame++)
        {
            camera.Object.Position += Vector2.UnitX;
            world.Run(0.02);
            world.Interpolation.Show(0.3f);
            Assert.Equal(0, MathF.IEEERemainder(Crest() - start, 10), 0.4f);
            world.Interpolation.ShowNow();
        }

        float Crest() => strip.Object.Position.X - 10 * strip.Scroll.X;
    }

    [Fact]
    public void A_strip_slides_left_and_jumps_back_after_20_units()
    {
        var strip = world.Spawn(new SceneObject("strip") { new BackgroundScroller { Speed = 2 } }, new Vector2(3, 1));
        world.Play(5);
        Assert.Equal(-7, strip.Position.X, 0.001f);
        world.Play(5);
        // It is seen on its way from where it looked the same.
        world.Interpolation.Show(world.Run(0.03));
        Assert.Equal(2.98f, strip.Position.X, 0.001f);
        world.Interpolation.ShowNow();
        Assert.Equal(2.96f, strip.Position.X, 0.001f);
    }
}
