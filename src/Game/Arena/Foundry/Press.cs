using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The press over its anvil, whose top is at height 0. It comes down soon after the start, and later lifts up who stands on it.</summary>
public sealed class Press : Component
{
    /// <summary>Where its own measures begin: whoever lies under it has a little room.</summary>
    private const float Foot = 4.02f;

    /// <summary>The height from which on its way down it is a threat.</summary>
    private const float Near = 16;

    /// <summary>The tint of rods that are in nobody's way.</summary>
    public static readonly Color InTheBack = new(150, 118, 132);

    private static readonly Color Dark = new(90, 40, 56),
        Red = new(255, 70, 70);

    private static readonly Clip Slam = new(
        "press slams",
        s => s.Sine(0.7f, 90, 28).Drive(5).And.Metal(0.9f, 140).Room(0.4f).Volume(0.8f).And.Noise(0.9f).At(0.08f).High(2500).Volume(0.3f)
    );
    private static readonly Clip Siren = new("press siren", s => s.Square(0.3f, 620, 440).Hold(0.15f).Low(1800).Room(0.3f));

    private static readonly HitSounds Squeeze = new()
    {
        Hit = [new("press squeezes", s => s.Noise(0.25f).Low(1500, 200).Drive(5).And.Sine(0.3f, 160, 40).Drive(3))],
    };

    private float height;
    private double alarm;

    public required Sprite Lamp { get; init; }

    public required SceneObject Under { get; init; }

    public static SceneObject Build()
    {
        var under = Threat.Build(Vector2.Zero, width: 12, height: 9);
        var killBox = new SceneObject("Kill box", Layer.Lava, new(0, -2.1f))
        {
            new Box(11, 0.5f) { IsTrigger = true },
            new KillZone
            {
                Harm = 0.2f,
                Crushes = (3, float.PositiveInfinity),
                Speed = 26,
                HitSounds = Squeeze,
            },
        };
        var lamp = new Sprite("press-lamp")
        {
            At = new(0, 0.75f),
            Tint = Dark,
            Order = 1,
        };
        var steam = new Particles("steam")
        {
            Spread = 180,
            Radius = 3,
            Speed = (6, 20),
            Drag = 3,
            Life = (0.7f, 1.6f),
            Size = (1, 2.6f),
            Shrink = 2,
            Order = 6,
        };
        var press = new SceneObject("Press", Layer.Ground, new(0, PressMotion.High), tag: Tags.Ground)
        {
            new Polygon(
                new(-5.9f, 1.7f),
                new(-5.7f, 1.9f),
                new(5.7f, 1.9f),
                new(5.9f, 1.7f),
                new(5.9f, -0.9f),
                new(5.3f, -1.9f),
                new(-5.3f, -1.9f),
                new(-5.9f, -0.9f)
            ),
            new Sprite("press"),
            new Sprite("press-rod")
            {
                At = new(0, 21.8f),
                Size = new(3, 40),
                Tiled = true,
                Tint = InTheBack,
                Order = -150,
            },
            lamp,
            killBox,
            new Press { Lamp = lamp, Under = under },
            new Stamp { Dust = steam, Thud = Slam },
        };
        return new("Press's place")
        {
            new SceneObject("Anvil", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(
                    new(-6.1f, 0),
                    new(6.1f, 0),
                    new(6.1f, -1.4f),
                    new(4.7f, -2.2f),
                    new(4.7f, -8),
                    new(-4.7f, -8),
                    new(-4.7f, -2.2f),
                    new(-6.1f, -1.4f)
                ),
                new Sprite("anvil") { At = new(0, -4.4f) },
            },
            new SceneObject("Guide", at: new(0, Foot))
            {
                press.Moved(
                    new PressMotion
                    {
                        KillBox = killBox,
                        Raised = true,
                        Pace = 1.5f,
                        Rest = 6,
                    }
                ),
            },
            under,
            new SceneObject("Steam", turn: 90) { steam },
        };
    }

    protected override void OnStart() => height = Object.Position.Y;

    protected override void OnStep()
    {
        var sinks = Object.Position.Y < height - 0.001f;
        height = Object.Position.Y;
        Under.Active = sinks && height < Near;
        var now = World.Time.Now;
        Lamp.Tint = sinks && now % 0.6 < 0.3 ? Red : Dark;
        if (!sinks || now < alarm)
            return;
        alarm = now + 1.2;
        Object.PlaySound(Siren, 0.6f);
    }
}
