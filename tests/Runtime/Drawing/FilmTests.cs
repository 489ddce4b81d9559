namespace Brivo.Tests.Runtime;

public sealed class FilmTests : IDisposable
{
    private const string Square =
        """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect width="100" height="100" fill="#fff"/></svg>""";

    private readonly World world = new();

    public FilmTests() =>
        world.Spawn(
            new SceneObject("eye")
            {
                new Camera { Size = 5, Background = Color.Black },
            }
        );

    public void Dispose() => world.Dispose();

    [Fact]
    public void Layer_then_order_then_depth_then_age_decide_what_lies_in_front()
    {
        Sprite[] fromBack = [new(Square) { SortLayer = -1, Order = 9 }, new(Square) { Order = -1 }, new(Square), new(Square), new(Square)];
        float[] depths = [-9, -9, 1, 0, 0];
        foreach (var index in new[] { 3, 1, 4, 0, 2 })
            world.Spawn(new SceneObject("square") { fromBack[index] }).Depth = depths[index];
        world.Frame(0.02f);
        for (var top = fromBack.Length - 1; top >= 0; top--)
        {
            fromBack[top].Tint = Color.Red;
            Assert.Equal(Color.Red, At(0, 0));
            fromBack[top].Enabled = false;
        }
        Assert.Equal(Color.Black, At(0, 0));
    }

    [Fact]
    public void Alpha_lets_the_background_through_and_keeps_the_hue()
    {
        world.Spawn(new SceneObject("square") { new Sprite(Square) { Tint = new Color(255, 0, 0, 128) } });
        Assert.InRange(At(0, 0).R, 127, 129);
        Assert.Equal(0, At(0, 0).G);
    }

    [Fact]
    public void A_sprite_follows_its_object_in_place_turn_and_scale()
    {
        var parent = world.Spawn(
            new SceneObject("parent", at: new(1, 1), turn: 90)
            {
                new SceneObject("square", at: new(2, 0)) { new Sprite(Square) { Size = new(2, 0.5f) } },
            }
        );
        Assert.Equal(Color.White, At(1, 3.8f));
        Assert.Equal(Color.Black, At(1.8f, 3));
        parent.LocalScale = new Vector2(0.5f);
        Assert.Equal(Color.White, At(1, 2.4f));
        Assert.Equal(Color.Black, At(1, 2.6f));
    }

    [Fact]
    public void A_small_drawing_blown_up_fills_its_size_to_the_edge()
    {
        const string dot = """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 4"><rect width="4" height="4" fill="#fff"/></svg>""";
        world.Spawn(new SceneObject("wall") { new Sprite(dot) { Size = new(8, 6) } });
        Assert.Equal(Color.White, At(3.9f, 2.9f));
        Assert.Equal(Color.Black, At(4.2f, 2.9f));
    }

    [Fact]
    public void Copies_side_by_side_show_nothing_from_beyond_their_drawing()
    {
        const string spill =
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect y="50" width="100" height="80" fill="#fff"/></svg>""";
        world.Spawn(
            new SceneObject("strip")
            {
                new Sprite(spill) { Size = new(6, 1), Tiled = true },
            }
        );
        Assert.Equal(Color.White, At(-0.95f, -0.25f));
        Assert.Equal(Color.Black, At(0, 0.35f));
    }

    [Fact]
    public void The_outer_rows_of_a_strip_go_on_beyond_it()
    {
        const string flag =
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><path d="M0 0H100V50H0Z" fill="#f00"/><path d="M0 50H50V100H0Z" fill="#0f0"/></svg>""";
        world.Spawn(
            new SceneObject("strip")
            {
                new Sprite(flag)
                {
                    Size = new(6, 1),
                    Tiled = true,
                    Beyond = (2, 3),
                },
            }
        );
        Assert.Equal([Color.Black, Color.Red, Color.Red], [At(0.25f, 2.6f), At(0.25f, 2.4f), At(0.25f, 0.25f)]);
        Assert.Equal([new(0, 255, 0), new(0, 255, 0), Color.Black], [At(0.25f, -0.4f), At(0.25f, -3.4f), At(0.25f, -3.6f)]);
        Assert.Equal(Color.Black, At(0.75f, -2));
    }

    [Fact]
    public void What_is_tiled_does_not_shine_through_at_its_neighbours_edge()
    {
        const string clear =
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect x="40" y="40" width="20" height="20" fill="#f00"/></svg>""";
        world.Spawn(
            new SceneObject("strip", at: new(-5, 3))
            {
                new Sprite(Square) { Size = new(2, 1), Tiled = true },
            }
        );
        for (var i = 0; i < 6; i++)
            world.Spawn(new SceneObject("next", at: new(2 * i - 5, -1 - 0.003f * i)) { new Sprite(clear) { Size = new(2) } });
        using var film = new Film(world);
        var seen = film.Shoot();
        for (var i = 200 * 1280; i < seen.Length; i++)
            Assert.Equal(0, seen[i].G);
    }

    [Fact]
    public void Particles_start_anew_when_switched_on()
    {
        var burst = new Particles(Square)
        {
            Burst = 5,
            Life = (0.1f, 0.2f),
            HidesWhenDone = true,
        };
        var thing = world.Spawn(new SceneObject("burst") { burst });
        world.Play(0.1f);
        Assert.True(burst.Alive);
        world.Play(0.3f);
        Assert.False(thing.Active);
        thing.Active = true;
        world.Play(0.02f);
        Assert.True(burst.Alive);
        Assert.NotEqual(Color.Black, At(0, 0));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.5f, 0)]
    [InlineData(0, 1)]
    [InlineData(0.5f, 1, 1)]
    public void Between_two_frames_particles_fly_on_from_where_they_began(float share, int framesBefore, float way = 0)
    {
        world.Spawn(
            new SceneObject("spark")
            {
                new Particles(Square)
                {
                    Burst = 1,
                    Spread = 0,
                    Speed = (100, 100),
                    Size = (1, 1),
                    Tail = 1,
                },
            }
        );
        world.Play((framesBefore + 1) * 0.02f);
        using var atlas = new Atlas { Patience = { Most = TimeSpan.MaxValue } };
        var list = new DrawList();
        new Painter(atlas, list).Paint(world, 100, 100, share);
        var (tail, particle) = (list.Corners[..4].ToArray(), list.Corners[4..].ToArray());
        Assert.Equal(50 + 10 * way, (particle[0].Position.X + particle[2].Position.X) / 2, 0.1f);
        Assert.Equal(50, tail.Min(static corner => corner.Position.X), 0.1f);
    }

    [Fact]
    public void A_trail_is_the_same_curve_whatever_was_shown_between_two_frames()
    {
        using var atlas = new Atlas { Patience = { Most = TimeSpan.MaxValue } };
        var list = new DrawList();
        Assert.Equal(Swing(1), Swing(0.2f));

        Vector2[] Swing(float shown)
        {
            var blade = world.Spawn(
                new SceneObject("blade")
                {
                    new Trail { At = new(3, 0), Edge = new(1, 0) },
                    new Actor { WhenFramed = static me => me.Object.Rotation += 40 },
                }
            );
            for (var frame = 0; frame < 4; frame++)
            {
                world.Run(0.02);
                new Painter(atlas, list).Paint(world, 100, 100, shown);
            }
            new Painter(atlas, list).Paint(world, 100, 100, 1);
            blade.Destroy();
            return [.. list.Corners.ToArray().Select(static corner => Vector2.Round(corner.Position))];
        }
    }

    [Fact]
    public void A_trail_stays_for_its_life_and_neither_across_a_restart_nor_along_a_way_that_nobody_went()
    {
        var thing = world.Spawn(
            new SceneObject("comet", at: new(-3, 0))
            {
                new Trail
                {
                    Life = 0.5f,
                    StartWidth = 1,
                    EndWidth = 1,
                    Colours = new((0, Color.White), (1, Color.White)),
                },
            }
        );
        Fly();
        Assert.Equal(Color.White, At(-1, 0));
        thing.Active = false;
        thing.Active = true;
        world.Frame(0.02f);
        Assert.Equal(Color.Black, At(-1, 0));
        Fly();
        world.Play(0.6f);
        Assert.Equal(Color.Black, At(2, 0));
        thing.Position -= new Vector2(8, 0);
        world.Frame(0.02f);
        Assert.Equal(Color.Black, At(2, 0));

        void Fly()
        {
            for (var i = 0; i < 10; i++)
            {
                world.Frame(0.02f);
                thing.Position += new Vector2(0.4f, 0);
            }
        }
    }

    [Fact]
    public void A_missing_drawing_is_named_when_its_object_is_made()
    {
        var error = Assert.Throws<InvalidOperationException>(() => world.Spawn(new SceneObject("thing") { new Sprite("no such thing") }));
        Assert.Contains("no such thing.svg", error.Message);
    }

    [Fact]
    public void What_can_t_be_painted_is_told_and_left_out_while_the_play_goes_on()
    {
        var (torn, image) = (new Sprite(Square), new Image(Square));
        world.Spawn(new SceneObject("thing") { torn });
        world.Spawn(new SceneObject("page") { new Page(), image });
        world.Spawn(new SceneObject("square", at: new(2, 0)) { new Sprite(Square) });
        torn.Drawing = image.Drawing = "no such thing";
        Assert.Throws<InvalidOperationException>(() => At(2, 0));
        world.PlaysOn = true;
        Assert.Equal((Color.Black, Color.White), (At(0, 0), At(2, 0)));
        Assert.Equal(2, world.Log.Lines.Count);
    }

    [Fact]
    public void Another_world_plays_in_its_place_on_a_page()
    {
        var vista = new WorldView();
        world.Spawn(
            new SceneObject("page")
            {
                new Page(),
                new SceneObject("window") { Place.Fixed(Anchor.BottomLeft, 0, 0, 640, 640), vista },
            }
        );
        vista.Show(() =>
        {
            var other = new World();
            other.Spawn(
                new SceneObject("eye", at: new(7, 0))
                {
                    new Camera { Size = 2, Background = Color.Blue },
                }
            );
            other.Spawn(
                new SceneObject("wall", at: new(8, 0))
                {
                    new Sprite(Square) { Size = new(2, 20), Tint = Color.Red },
                }
            );
            return other;
        });
        for (var i = 0; i < 1000 && At(-4, -3) != Color.Blue; i++)
        {
            Thread.Sleep(5);
            world.Frame(0.02f);
        }
        Assert.Equal((Color.Blue, Color.Red), (At(-4, -3), At(-1, -3)));
        Assert.Equal((Color.Black, Color.Black), (At(-1, 1), At(1, -3)));
    }

    [Fact]
    public void No_world_is_built_where_nobody_sees_it()
    {
        var (seen, unseen, outside) = (0, 0, 0);
        world.Spawn(Window(() => Small(ref seen, Window(() => Small(ref unseen)))));
        world.Spawn(Window(() => Small(ref outside), aside: 2000));
        // However long the first takes, the others would have time after it.
        for (var (i, after) = (0, 0); i < 5000 && after < 100; i++, after += seen)
        {
            Thread.Sleep(2);
            At(0, 0);
            world.Frame(0.02f);
        }
        Assert.Equal((1, 0, 0), (seen, unseen, outside));

        static World Small(ref int built, params ReadOnlySpan<SceneObject> things)
        {
            var small = new World();
            small.Spawn(new SceneObject("eye") { new Camera() });
            foreach (var thing in things)
                small.Spawn(thing);
            built++;
            return small;
        }

        static SceneObject Window(Func<World> build, float aside = 0)
        {
            var vista = new WorldView();
            vista.Show(build);
            return new("page")
            {
                new Page(),
                new SceneObject("window") { Place.Fixed(Anchor.BottomLeft, aside, 0, 640, 640), vista },
            };
        }
    }

    [Fact]
    public void Filling_a_frame_leaves_no_garbage()
    {
        using var exhibit = Exhibit.Open();
        using var atlas = new Atlas { Patience = { Most = TimeSpan.MaxValue } };
        var painter = new Painter(atlas, new DrawList());
        painter.Paint(exhibit, 1280, 720, share: 1);
        painter.Paint(exhibit, 1280, 720, share: 0.5f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        painter.Paint(exhibit, 1280, 720, share: 0.5f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private Color At(float x, float y)
    {
        using var film = new Film(world, 100, 100);
        return film.Shoot()[(int)(50 - y * 10) * 100 + (int)(50 + x * 10)];
    }
}
