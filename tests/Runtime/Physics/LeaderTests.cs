namespace Brivo.Tests.Runtime;

public class LeaderTests
{
    /// <summary>Both show a hammer that lives in the first, and a ball that lives in the second.</summary>
    private readonly Side first = new(hasHammer: true),
        second = new(hasHammer: false);

    public LeaderTests()
    {
        first.Leader.Felt.Add(second.Leader.Play);
        second.Leader.Felt.Add(first.Leader.Play);
    }

    [Theory]
    [InlineData("push")]
    [InlineData("kick")]
    [InlineData("throw")]
    [InlineData("move")]
    [InlineData("turn")]
    [InlineData("put")]
    [InlineData("carry")]
    [InlineData("hold")]
    [InlineData("tie")]
    [InlineData("blow")]
    [InlineData("hang under")]
    public void Only_its_leader_moves_what_lives_elsewhere(string deed)
    {
        var (ball, copy, rock) = (second.Ball, first.Ball, new Body());
        first.World.Spawn(new SceneObject("rock") { rock }, new Vector2(0, 20));
        rock.Velocity = new(7, 0);
        Action act = deed switch
        {
            "push" => () => copy.Push(new(5000, 0)),
            "kick" => () =>
            {
                copy.Kick(new(500, 0));
                copy.TwistKick(-500);
            },
            "throw" => () => (copy.Velocity, copy.AngularVelocity) = (new(50, 50), 900),
            "move" => () => copy.MoveTo(new(3, 3)),
            "turn" => () => copy.TurnTo(90),
            "put" => () => (copy.Position, copy.Rotation) = (new(5, 5), 45),
            "carry" => () => copy.Object.Carry(new(9, 0)),
            "hold" => () => copy.Hold(this, Holds.All),
            "tie" => () => copy.Object.Add(new Hinge { Other = rock }),
            "blow" => () =>
                first.World.Spawn(
                    new SceneObject("wind")
                    {
                        new Circle(9) { IsTrigger = true },
                        new AreaEffector { Force = 900, Drag = 9 },
                    },
                    copy.Position
                ),
            _ => () => copy.Object.SetParent(rock.Object),
        };
        (ball.Velocity, ball.AngularVelocity) = (new(2, 1), 30);
        Step();
        for (var step = 0; step < 30; step++)
        {
            var (place, turn) = (ball.Position, ball.Rotation);
            if (step % 10 == 5)
                act();
            Step();
            Assert.Equal(0, Vector2.Distance(place, copy.Position), 1e-4f);
            Assert.Equal(turn, copy.Rotation, 0.01f);
        }
        Assert.Equal(7, rock.Velocity.X, 0.01f);
    }

    /// <summary>An arrow in somebody's leg.</summary>
    [Fact]
    public void What_sticks_in_something_of_the_other_world_is_seen_there_on_the_same_spot_and_pulls_at_nothing()
    {
        first.Hammer.Position = new(2, 0);
        first.World.Play(0.02f);
        first.Hammer.Object.Add(new Weld { Other = first.Ball });
        second.Ball.Velocity = new(20, 0);
        for (var step = 0; step < 30; step++)
            Step();
        Assert.Equal(2, second.Hammer.Position.X - second.Ball.Position.X, 0.1f);
        Assert.Equal(2, first.Hammer.Position.X - first.Ball.Position.X, 0.5f);
        Assert.Equal(20, second.Ball.Velocity.X, 0.01f);
    }

    [Fact]
    public void A_blow_is_felt_in_both_worlds_and_throws_only_the_original()
    {
        first.Hammer.Velocity = new(10, 0);
        for (var step = 0; step < 50; step++)
            Step();
        foreach (var side in (Side[])[first, second])
            Assert.Equal((1, 1), (side.Blows.Count("begin"), side.Blows.Count("end")));
        Assert.Equal(first.Blows.Contacts[0].RelativeVelocity, second.Blows.Contacts[0].RelativeVelocity);
        Assert.InRange(second.Ball.Velocity.Y, Blow.Up * 0.7f, Blow.Up * 1.3f);
        Assert.Equal(second.Ball.Position.Y, first.Ball.Position.Y, 0.2f);
    }

    [Fact]
    public void Whoever_has_moved_on_meanwhile_is_struck_on_the_same_spot_from_the_same_side_and_as_hard()
    {
        (second.Ball.Position, second.Ball.Rotation) = (new(5, 5), 90);
        first.Hammer.Velocity = new(10, 1);
        first.World.Play(0.5f);
        var (seen, felt) = (first.Hammer.Object.Need<Blow>(), second.Hammer.Object.Need<Blow>());
        foreach (var (one, other) in seen.How!.Zip(felt.How!))
            Assert.Equal(0, Vector2.Distance(one, other), 0.01f);
        Assert.Equal((new(-3, 0), Vector2.Zero), (second.Hammer.Position, second.Hammer.Velocity));
    }

    [Fact]
    public void A_touch_that_is_played_lasts_until_its_end()
    {
        var touch = new PlayedTouch(new(1, 0), new(2, 0), default, default, default, default, default, AsTrigger: true, Ends: false);
        second.Leader.Play(touch);
        second.World.Play(0.06f);
        second.Leader.Play(touch with { Ends = true });
        second.World.Play(0.06f);
        Assert.Equal(["enter", "inside", "inside", "inside", "leave"], second.Blows.Told);
    }

    [Theory]
    [InlineData(0, 3.5f, 1, 7)]
    [InlineData(3.5f, 0, 9, 0.5f)]
    public void Neither_what_was_held_up_nor_what_leaps_sweeps_anybody_away(float leap, float speed, float wall, float fastest)
    {
        var box = new Body { Mass = 0.1f };
        first.World.Spawn(new SceneObject("wall") { new Box(0.2f, 9) }, new Vector2(wall, 0));
        first.World.Spawn(new SceneObject("box") { box, new Box(0.4f, 0.4f) }, new Vector2(2, 0));
        second.Ball.Position += new Vector2(leap, 0);
        second.Ball.Velocity = new(speed, 0);
        for (var step = 0; step < 50; step++)
        {
            Step();
            Assert.InRange(box.Velocity.Length(), 0, fastest);
        }
        Assert.Equal(3.5f, first.Ball.Position.X, 0.2f);
    }

    /// <summary>A shield that grows.</summary>
    [Fact]
    public void What_nothing_moves_is_where_its_leader_has_it_too()
    {
        var there = new Vector2(5, 0);
        first.Ball.Kind = BodyKind.Kinematic;
        first.Leader.Lead(first.Ball, new BodyState(there, 0, default, 0));
        first.World.Frame(0.02f);
        first.Ball.Object.LocalScale *= 2;
        Assert.Equal((there, there), (first.Ball.Position, (first.Ball.Colliders[0].Bounds.Low + first.Ball.Colliders[0].Bounds.High) / 2));
    }

    /// <summary>A hand may be told at 60 units a second while its weapon holds it where it is.</summary>
    [Fact]
    public void What_is_fast_but_goes_nowhere_strikes_nobody()
    {
        var box = new Body();
        first.World.Spawn(new SceneObject("box") { box, new Box(0.4f, 0.4f) }, new Vector2(1, 0));
        for (var step = 0; step < 10; step++)
        {
            first.Leader.Lead(first.Ball, new BodyState(default, 0, new(60, 0), 0));
            first.World.Frame(0.02f);
        }
        Assert.Equal(Vector2.Zero, box.Velocity);
    }

    [Fact]
    public void Nonsense_from_the_other_world_changes_nothing()
    {
        var place = first.Ball.Position;
        first.Leader.Lead(first.Ball, new BodyState(new(float.NaN, 0), 0, default, 0));
        foreach (var part in (ColliderNumber[])[new(77, 0), new(2, -1), new(2, 5)])
            first.Leader.Play(new(part, new(1, 0), default, default, default, default, default, false, false));
        // Nor does anybody else play touches to what lives here.
        first.Leader.Play(new(new(1, 0), new(2, 0), default, default, default, default, default, false, false));
        first.World.Play(0.1f);
        Assert.Equal(place, first.Ball.Position);
        Assert.Empty(first.Blows.Told);
    }

    [Fact]
    public void All_that_hangs_on_it_or_comes_from_it_lives_there_too()
    {
        var led = new SceneObject("led") { new SceneObject("part") { new Hearer() } };
        led.Elsewhere = true;
        var hearer = first.World.Spawn(led).GetBelow<Hearer>()!;
        Assert.True(hearer.Object.Elsewhere);
        Assert.True(hearer.Spawn(new SceneObject("shot"), default).Elsewhere);
        Assert.Throws<InvalidOperationException>(() => led.Elsewhere = false);
    }

    /// <summary>A step in both worlds; then each tells the other where its own things are.</summary>
    private void Step()
    {
        first.World.Frame(0.02f);
        second.World.Frame(0.02f);
        second.Leader.Lead(second.Hammer, first.Leader.Read(first.Hammer));
        first.Leader.Lead(first.Ball, second.Leader.Read(second.Ball));
    }

    private sealed class Side
    {
        public Side(bool hasHammer)
        {
            World.Physics.Gravity = Vector2.Zero;
            Leader = new WorldLink(World);
            var (hammer, ball) = (
                new SceneObject("hammer") { Hammer, new Box(1, 1), Blows, new Blow() },
                new SceneObject("ball") { Ball, new Circle(0.5f) }
            );
            (hammer.Elsewhere, ball.Elsewhere) = (!hasHammer, hasHammer);
            Leader.Add(1, World.Spawn(hammer, new Vector2(-3, 0)));
            Leader.Add(2, World.Spawn(ball));
        }

        public World World { get; } = new();

        public WorldLink Leader { get; }

        public Body Hammer { get; } = new();

        public Body Ball { get; } = new();

        public Hearer Blows { get; } = new();
    }

    /// <summary>Throws up whomever it hits.</summary>
    private sealed class Blow : Component
    {
        public const float Up = 5;

        /// <summary>Where on the other, from where and how fast.</summary>
        public Vector2[]? How { get; private set; }

        protected internal override void OnContactBegin(in Contact contact)
        {
            How = [contact.OtherObject.ToLocal(contact.Point), contact.Point - Object.Position, contact.Own.Body!.Velocity];
            contact.OtherBody!.Kick(new(0, Up));
        }
    }
}
