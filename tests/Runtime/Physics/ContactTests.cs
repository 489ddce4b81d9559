namespace Brivo.Tests.Runtime;

public class ContactTests
{
    private readonly World world = new();

    public ContactTests() => world.Physics.Gravity = Vector2.Zero;

    public enum Kind
    {
        Free,
        Held,
        Kinematic,
        Reporting,
        Fixed,
        Ground,
    }

    [Fact]
    public void A_dropped_box_lands_on_the_ground_and_both_are_told()
    {
        world.Physics.Gravity = new Vector2(0, -9.81f);
        var (ground, box) = (new Hearer(), new Hearer());
        world.Spawn(new SceneObject("ground") { new Box(20, 1), ground }, new Vector2(0, -0.5f));
        var thing = world.Spawn(new SceneObject("box") { new Body(), new Box(1, 1), box }, new Vector2(0, 3));
        world.Play(2);
        Assert.Equal(0.5f, thing.Position.Y, 0.03f);
        var met = Assert.Single(box.Contacts);
        Assert.Equal(1, met.Normal.Y, 0.001f);
        Assert.Equal(7, met.RelativeVelocity.Y, 0.3f);
        Assert.Equal(0, met.Point.Y, 0.1f);
        Assert.Equal(-1, Assert.Single(ground.Contacts).Normal.Y, 0.001f);
        Assert.True(box.Count("stay") is > 50 and < 100);
        Assert.Equal(0, box.Count("end"));

        thing.Need<Body>().MeetAnew();
        world.Play(0.1f);
        Assert.Equal((1, 2), (box.Count("end"), box.Count("begin")));
        Assert.Equal(0, box.Contacts[^1].RelativeVelocity.Y, 0.3f);
    }

    [Theory]
    [InlineData(Kind.Free, Kind.Free, true, true)]
    [InlineData(Kind.Free, Kind.Ground, true, true)]
    [InlineData(Kind.Free, Kind.Kinematic, true, true)]
    [InlineData(Kind.Held, Kind.Ground, true, true)]
    [InlineData(Kind.Held, Kind.Held, true, true)]
    [InlineData(Kind.Kinematic, Kind.Kinematic, false, true)]
    [InlineData(Kind.Kinematic, Kind.Ground, false, true)]
    [InlineData(Kind.Reporting, Kind.Kinematic, true, true)]
    [InlineData(Kind.Reporting, Kind.Ground, true, true)]
    [InlineData(Kind.Fixed, Kind.Ground, false, false)]
    public void Who_tells_of_a_touch(Kind one, Kind other, bool solid, bool asTrigger)
    {
        foreach (var trigger in (bool[])[false, true])
        {
            var (first, second) = (new Hearer(), new Hearer());
            world.Spawn(Make(one, first, false), new Vector2(0, trigger ? 10 : 0));
            world.Spawn(Make(other, second, trigger), new Vector2(0.9f, trigger ? 10 : 0));
            world.Play(0.1f);
            var told = trigger ? "enter" : "begin";
            Assert.Equal((trigger ? asTrigger : solid) ? 1 : 0, first.Count(told));
            Assert.Equal(first.Count(told), second.Count(told));
        }
    }

    [Fact]
    public void A_collider_below_a_body_is_heard_on_both_objects_also_by_what_is_switched_off()
    {
        var (onBody, onPart) = (new Hearer { Enabled = false }, new Hearer());
        world.Spawn(
            new SceneObject("sword")
            {
                new Body(),
                onBody,
                new SceneObject("blade") { new Box(1, 1), onPart },
            }
        );
        world.Spawn(new SceneObject("rock") { new Box(1, 1) }, new Vector2(0.9f, 0));
        world.Frame(0.02f);
        Assert.Equal(["begin"], onBody.Told);
        Assert.Equal(["begin"], onPart.Told);
    }

    [Theory]
    [InlineData("rest", "inside")]
    [InlineData("resize", "inside")]
    [InlineData("switch off", "leave")]
    [InlineData("switch its shape off", "leave")]
    [InlineData("restart", "leave enter")]
    [InlineData("another layer", "leave")]
    [InlineData("ignore", "leave")]
    [InlineData("destroy", "leave")]
    [InlineData("carry away", "leave")]
    [InlineData("make solid", "leave begin")]
    public void What_a_fighter_in_a_blast_is_told_when_the_blast_changes(string change, string expected)
    {
        var hearer = new Hearer();
        var area = new Circle(2) { IsTrigger = true };
        world.Physics.Layers.Set(4, 5, false);
        var blast = world.Spawn(new SceneObject("blast", 3) { area });
        var fighter = world.Spawn(new SceneObject("fighter", 4) { new Body(), new Box(1, 1), hearer });
        world.Play(0.04f);
        Assert.Equal(["enter", "inside"], hearer.Told);
        hearer.Told.Clear();
        Action act = change switch
        {
            "resize" => () => area.Radius = 3,
            "switch off" => () => blast.Active = false,
            "switch its shape off" => () => area.Enabled = false,
            "restart" => () => (blast.Active, blast.Active) = (false, true),
            "another layer" => () => blast.Layer = 5,
            "ignore" => () => world.Physics.Ignore(area, fighter.Need<Box>()),
            "destroy" => () => world.Roster.End(blast),
            "carry away" => () => fighter.Position += new Vector2(50, 0),
            "make solid" => () => area.IsTrigger = false,
            _ => () => { },
        };
        act();
        world.Frame(0.02f);
        Assert.Equal(expected, string.Join(' ', hearer.Told));
    }

    [Fact]
    public void What_ignores_each_other_passes_through_until_told_otherwise()
    {
        var wall = new Box(1, 10);
        world.Spawn(new SceneObject("wall") { wall }, new Vector2(3, 0));
        var ball = world.Spawn(
            new SceneObject("ball")
            {
                new Body { Velocity = new Vector2(10, 0) },
                new Circle(0.3f),
            }
        );
        world.Physics.Ignore(ball.Need<Circle>(), wall);
        world.Play(0.6f);
        Assert.Equal(6, ball.Position.X, 0.1f);
        world.Physics.Ignore(wall, ball.Need<Circle>(), false);
        ball.Need<Body>().Velocity = new Vector2(-10, 0);
        world.Play(0.6f);
        Assert.True(ball.Position.X > 3.7f);
    }

    [Theory]
    [InlineData(150, true)]
    [InlineData(150, false)]
    public void Even_the_fastest_shot_stops_at_a_thin_wall_and_a_continuous_one_at_a_thin_fighter(float speed, bool isWall)
    {
        var target = new SceneObject("target") { new Box(0.1f, 5) };
        if (!isWall)
            target.Add(new Body { Mass = 1000 });
        world.Spawn(target, new Vector2(10.3f, 0));
        var hearer = new Hearer();
        var shot = world.Spawn(
            new SceneObject("shot")
            {
                new Body { Velocity = new Vector2(speed, 0), Continuous = !isWall },
                new Circle(0.1f),
                hearer,
            }
        );
        world.Play(0.3f);
        Assert.Equal(1, hearer.Count("begin"));
        Assert.Equal(-speed, hearer.Contacts[0].RelativeVelocity.X, 1f);
        Assert.True(shot.Position.X < 10.3f);
    }

    [Fact]
    public void Nothing_gets_out_of_a_cage_of_thin_bars_however_it_spins_and_is_struck()
    {
        foreach (var (x, y) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) })
            world.Spawn(new SceneObject("bar") { new Box(x == 0 ? 20 : 0.2f, y == 0 ? 20 : 0.2f) }, new Vector2(x, y) * 8);
        var chance = new Random(1);
        for (var i = 0; i < 16; i++)
            world.Spawn(
                new SceneObject("splinter")
                {
                    new Body
                    {
                        Velocity = chance.InCircle(180),
                        AngularVelocity = chance.Range(-2000f, 2000f),
                        Continuous = i % 2 == 0,
                    },
                    new Box(0.6f, 0.1f) { Bounce = 1 },
                },
                new Vector2(i % 4 * 3 - 4.5f, i / 4 * 3 - 4.5f)
            );
        world.Play(5);
        Assert.All(world.Roots().Where(thing => thing.Name == "splinter"), thing => Assert.InRange(thing.Position.Length(), 0, 11.5f));
    }

    [Fact]
    public void Handlers_may_destroy_and_create_while_they_are_told()
    {
        world.Spawn(new SceneObject("wall") { new Box(1, 10) }, new Vector2(2, 0));
        for (var i = 0; i < 5; i++)
            world.Spawn(
                new SceneObject("bomb")
                {
                    new Body { Velocity = new Vector2(5, 0) },
                    new Circle(0.3f),
                    new Bomb(),
                },
                new Vector2(0, i * 2 - 4)
            );
        world.Play(1);
        Assert.Null(world.Find("bomb"));
        Assert.Equal(5, world.Roots().Count(thing => thing.Name == "crater"));
    }

    private static SceneObject Make(Kind kind, Hearer hearer, bool trigger)
    {
        var thing = new SceneObject("thing")
        {
            new Box(1, 1) { IsTrigger = trigger },
            hearer,
        };
        if (kind == Kind.Ground)
            return thing;
        var body = new Body
        {
            Kind = kind switch
            {
                Kind.Kinematic or Kind.Reporting => BodyKind.Kinematic,
                Kind.Fixed => BodyKind.Static,
                _ => BodyKind.Dynamic,
            },
            ReportsAll = kind == Kind.Reporting,
        };
        if (kind == Kind.Held)
            body.Hold(hearer, Holds.All);
        thing.Add(body);
        return thing;
    }

    private sealed class Bomb : Component
    {
        protected internal override void OnContactBegin(in Contact contact)
        {
            Object.Active = false;
            Object.Destroy();
            Spawn(
                new SceneObject("crater")
                {
                    new Circle(0.5f),
                    new Body { Kind = BodyKind.Static },
                },
                contact.Point
            );
        }
    }
}
