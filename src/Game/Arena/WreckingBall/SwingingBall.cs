using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Hangs from a crane, which pulls it aside and lets it go. It swings until it is slow, and is pulled aside again.</summary>
public sealed class SwingingBall : Component
{
    private const float MostDegrees = 50,
        Gravity = 34,
        Loss = 0.22f;

    private const float PullingSpeed = 26;

    /// <summary>It is caught again once it swings no farther.</summary>
    private const float CatchingDegrees = 30;

    private const float SecondsToWait = 2.4f,
        Radius = 1.9f;

    private const float StrikingSpeed = 6;

    private static readonly Clip Swing = new(
        "ball swings",
        s => s.Noise(1.5f).Band(180, 420).Rise(0.6f).Drive(2).And.Metal(1.2f, 90).Rise(0.4f).Volume(0.4f)
    );
    private static readonly Clip Winch = new("winch", s => s.Saw(0.9f, 90, 130).Tremble(22).Low(1400).Drive(2).Hold(0.5f));

    private static readonly HitSounds Blow = new()
    {
        Hit = [new("ball hits", s => s.Sine(0.5f, 130, 32).Drive(6).And.Metal(0.7f, 120).Volume(0.7f).And.Noise(0.08f).Low(2200))],
    };

    private float angle = MostDegrees,
        speed,
        rest = SecondsToWait;
    private int side = 1;
    private bool swings;

    public required Vector2 Hook { get; init; }

    public required float Length { get; init; }

    public required Line Rope { get; init; }

    public required KillZone Zone { get; init; }

    public static SceneObject Build(Vector2 hook, float length)
    {
        var rope = new Line
        {
            Points = { default, default },
            Width = 0.24f,
            Colour = Colours.Hex(0x2a2548),
            Order = -6,
        };
        var zone = new KillZone { Harm = 0.1f, HitSounds = Blow };
        return new("Crane")
        {
            new Sprite("wreck-jib")
            {
                At = hook + new Vector2(0, 0.7f),
                Size = new(200, 0.8f),
                Tiled = true,
                Order = -190,
            },
            new Sprite("wreck-trolley") { At = hook + new Vector2(0, -0.18f), Order = -190 },
            new SceneObject("Ball", Layer.Lava, hook - new Vector2(0, length), tag: Tags.Hazard)
            {
                new Body { Kind = BodyKind.Kinematic, ReportsAll = true },
                new Circle(Radius) { IsTrigger = true },
                new Sprite("wreck-ball") { At = new(0, 0.3f), Order = 5 },
                zone,
                rope,
                new SwingingBall
                {
                    Hook = hook,
                    Length = length,
                    Rope = rope,
                    Zone = zone,
                },
            },
        };
    }

    protected override void OnCreate() => Object.Position = Place();

    protected override void OnStep()
    {
        if (swings)
            Fly();
        else if (MathF.Abs(angle) < MostDegrees)
            angle += side * PullingSpeed * World.Time.Step;
        else if ((rest -= World.Time.Step) <= 0)
        {
            (swings, speed) = (true, 0);
            Object.PlaySound(Swing, 0.5f);
        }
        Object.TravelTo(Place());
        Zone.IsOff = !swings || MathHelper.ToRadians(MathF.Abs(speed)) * Length < StrikingSpeed;
    }

    protected override void OnFrame() => (Rope.Points[0], Rope.Points[1]) = (Hook, Object.Position);

    protected override void OnTriggerBegin(Collider other)
    {
        if (swings)
            other.Object.Get<Brickwork>()?.Strike();
    }

    private void Fly()
    {
        var before = speed;
        speed -= (MathHelper.ToDegrees(Gravity / Length) * MathF.Sin(MathHelper.ToRadians(angle)) + Loss * speed) * World.Time.Step;
        angle += speed * World.Time.Step;
        Zone.ThrowDirection = new(0.1f * MathF.Sign(speed), 0.11f);
        if (before * speed > 0)
            return;
        side = MathF.Sign(angle);
        if (MathF.Abs(angle) > CatchingDegrees)
            return;
        (swings, rest) = (false, SecondsToWait);
        Object.PlaySound(Winch, 0.3f);
    }

    private Vector2 Place()
    {
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(angle));
        return Hook + Length * new Vector2(sin, -cos);
    }
}
