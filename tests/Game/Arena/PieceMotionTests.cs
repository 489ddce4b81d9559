using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class PieceMotionTests
{
    private readonly World world = BrivoGame.Create();

    public static TheoryData<string, Func<SceneObject, Component>, float, float> Heights =>
        new()
        {
            { "sinks after a rest", _ => new LavaLift(), 42, -17.41f },
            { "comes out of the lava again", _ => new LavaLift(), 77.4f, -7.85f },
            { "goes down", _ => new Lift(), 13, -15 },
            { "comes up", _ => new Lift(), 26, -4.5f },
            {
                "first rock",
                lids => new DroppingRock { FirstDrop = 1, Eyelids = lids },
                2,
                0.8f
            },
            {
                "second rock",
                lids => new DroppingRock { FirstDrop = 2, Eyelids = lids },
                3,
                0.8f
            },
            {
                "third rock",
                lids => new DroppingRock { FirstDrop = 3, Eyelids = lids },
                4,
                0.8f
            },
            {
                "the third rock is up",
                lids => new DroppingRock { FirstDrop = 3, Eyelids = lids },
                7.04f,
                12.15f
            },
        };

    [Theory]
    [MemberData(nameof(Heights))]
    public void A_piece_is_at_its_height_in_time(string what, Func<SceneObject, Component> motion, float seconds, float height)
    {
        var lids = new SceneObject("lids");
        var piece = world.Spawn(new SceneObject(what) { lids, motion(lids) }, new Vector2(0, 5));
        world.Play(seconds - 1);
        Assert.NotEqual(height, piece.Position.Y, 0.0003f);
        world.Play(1.04f);
        Assert.Equal(height, piece.Position.Y, 0.0005f);
    }

    [Fact]
    public void Whoever_stands_on_a_platform_travels_with_it()
    {
        using var visit = world.Enter();
        world.Spawn(new SceneObject("camera") { new Camera() });
        var platform = world.Spawn(
            Ground.Block(GroundMaterial.Grass, 0, 0, 5).Moved(new RingFollower { Waypoints = [new(30, -0.4f)], Speed = 3 })
        );
        var fighter = world.Fighter(new(0, FighterTemplate.HipHeight));
        world.Play(6);
        Assert.Equal(18, platform.Position.X, 0.2f);
        Assert.Equal(platform.Position.X, fighter.Chest.Position.X, 1.5f);
    }

    [Fact]
    public void The_press_kills_only_at_the_end_of_its_way_down()
    {
        var box = new Box(1, 1);
        var killBox = new SceneObject("kill box") { box };
        world.Spawn(
            new SceneObject("press")
            {
                new PressMotion { KillBox = killBox },
                killBox,
            }
        );
        var deadly = new List<(float From, float To)>();
        for (var time = 0f; time < 153; time += 0.02f)
        {
            world.Frame(0.02f);
            if (!box.Enabled)
                continue;
            if (deadly.Count > 0 && time - deadly[^1].To < 0.03f)
                deadly[^1] = deadly[^1] with { To = time };
            else
                deadly.Add((time, time));
        }
        Assert.Equal(3, deadly.Count);
        for (var round = 0; round < 3; round++)
        {
            Assert.Equal(49 + 51 * round, deadly[round].From, 0.2f);
            Assert.Equal(51 + 51 * round, deadly[round].To, 0.2f);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_platforms_of_an_arena_go_group_by_group_and_on_two_devices_all_of_them(bool networked)
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { HasOtherTricks = networked };
        var platforms = Enumerable.Range(0, 15).Select(i => new SceneObject($"{i}")).ToArray();
        world.Spawn(
            new SceneObject("all")
            {
                platforms,
                new VanishingPlatforms
                {
                    Groups =
                    [
                        platforms[..2],
                        platforms[2..4],
                        platforms[4..5],
                        platforms[5..7],
                        platforms[7..9],
                        platforms[9..10],
                        platforms[10..12],
                    ],
                    LastGroups = [platforms[12..14], platforms[14..]],
                },
            }
        );
        var (left, ends) = (15, new List<(float At, int Left)>());
        for (var time = 0f; time < 70; time += 0.02f)
        {
            world.Frame(0.02f);
            if (platforms.Count(platform => platform.Active) is var now && now != left)
                ends.Add((MathF.Round(time), left = now));
        }
        (float, int)[] usual = [(10, 13), (15, 11), (20, 10), (30, 8), (35, 6), (40, 5), (50, 3)];
        Assert.Equal(networked ? [.. usual, (55, 1), (60, 0)] : usual, ends);
    }

    [Fact]
    public void A_mover_rests_first_and_then_drives_both_ways_along_its_own_axes()
    {
        var mover = new Shuttle
        {
            FirstVelocity = new(0, 10),
            FirstSteps = 50,
            SecondVelocity = new(0, -5),
            SecondSteps = 20,
            RestSteps = 10,
        };
        var piece = world.Spawn(new SceneObject("mover") { mover }, Vector2.Zero, rotation: 90);
        world.Play(0.2f);
        Assert.Equal(0, piece.Position.X, 0.001f);
        world.Play(1);
        Assert.Equal(-10, piece.Position.X, 0.001f);
        world.Play(0.4f);
        Assert.Equal(-8, piece.Position.X, 0.001f);
        Assert.Equal(ShuttlePhase.Rest, mover.Phase);
    }

    [Fact]
    public void The_danger_on_a_track_comes_and_goes_with_its_train()
    {
        var (long1, short1) = (
            new Shuttle
            {
                FirstVelocity = new(10, 0),
                FirstSteps = 1000,
                SecondSteps = 10,
                RestSteps = 5,
            },
            new Shuttle
            {
                FirstSteps = 800,
                SecondSteps = 10,
                RestSteps = 5,
            }
        );
        var (zone1, zone2) = (new SceneObject("upper") { Active = false }, new SceneObject("lower") { Active = false });
        var (lamp1, lamp2) = (new Sprite(), new Sprite());
        var (train1, train2) = (new SceneObject("train", at: new(-99, 0)) { long1 }, new SceneObject("train") { short1 });
        world.Spawn(
            new SceneObject("station")
            {
                train1,
                train2,
                zone1,
                zone2,
                lamp1,
                lamp2,
                new StationSignals
                {
                    UpperTrain = train1,
                    LowerTrain = train2,
                    UpperShuttle = long1,
                    LowerShuttle = short1,
                    UpperDanger = zone1,
                    LowerDanger = zone2,
                    UpperLamp = lamp1,
                    LowerLamp = lamp2,
                },
            }
        );
        world.Play(1.8f);
        Assert.False(zone1.Active);
        Assert.Equal(0, lamp1.Tint.R);
        world.Play(0.5f);
        Assert.True(zone1.Active);
        Assert.Equal(255, lamp1.Tint.R);
        world.Play(17.9f);
        Assert.False(zone1.Active);
        Assert.False(zone2.Active);
    }

    [Fact]
    public void Wheels_stay_in_mesh()
    {
        var driver = new SceneObject("driver") { new DelayedTurn { DegreesPerStep = 3 } }.Moved();
        var driven = new SceneObject("driven", turn: 10)
        {
            new MeshedWheel { Driver = driver, Ratio = -1.5f },
        }.Moved();
        world.Spawn(new SceneObject("works") { driver, driven });
        world.Play(10);
        Assert.Equal(1050, MathF.Abs(driver.Rotation), 3.1f);
        Assert.Equal(10 - 1.5f * driver.Rotation, driven.Rotation, 4.6f);
    }

    [Fact]
    public void Followers_keep_the_order_of_their_waypoints()
    {
        Vector2[] ring = [new(0, 0), new(1, 0), new(2, 0)];
        var forth = world.Spawn(
            new SceneObject("forth")
            {
                new RingFollower { Waypoints = ring, Speed = 5 },
            }
        );
        var back = world.Spawn(
            new SceneObject("back")
            {
                new RingFollower
                {
                    Waypoints = ring,
                    Speed = 5,
                    GoesForward = false,
                },
            }
        );
        var (forthVisits, backVisits) = (new List<float>(), new List<float>());
        for (var step = 0; step < 100; step++)
        {
            world.Frame(0.02f);
            Note(forthVisits, forth);
            Note(backVisits, back);
        }
        Assert.Equal([0, 1, 2, 0, 1], forthVisits.Take(5));
        Assert.Equal([0, 2, 1, 0], backVisits.Take(4));

        static void Note(List<float> visits, SceneObject piece)
        {
            if (piece.Position.X % 1 == 0 && (visits.Count == 0 || visits[^1] != piece.Position.X))
                visits.Add(piece.Position.X);
        }
    }

    [Fact]
    public void What_chance_turns_either_way_swings_evenly_or_never_stops()
    {
        var swing = world.Spawn(new SceneObject("swing") { new PendulumSwing { DegreesPerStep = 1 } });
        var wheel = world.Spawn(new SceneObject("wheel") { new DelayedTurn { DegreesPerStep = 2 } });
        world.Play(1.5f);
        var side = swing.Rotation;
        Assert.Equal(75, MathF.Abs(side), 0.01f);
        world.Play(1.5f);
        Assert.Equal(0, wheel.Rotation);
        world.Play(1.52f);
        Assert.Equal(-side, swing.Rotation, 0.01f);
        Assert.Equal(152, MathF.Abs(wheel.Rotation), 0.01f);
    }
}
