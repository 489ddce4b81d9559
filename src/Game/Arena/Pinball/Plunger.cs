namespace Brivo.Arena;

/// <summary>Takes a platform that drives up back to its spring.</summary>
public sealed class Plunger : Component
{
    private const float Foot = -4,
        Low = 1,
        High = 16.5f;

    /// <summary>Its spring is as solid as a pillar: nobody gets into the shaft under it.</summary>
    private const float Pillar = 17.5f;

    private const int StepsAbove = 40;
    private const float SpeedDown = 7;

    private static readonly Clip Twang = new("pinball plunger", s => s.String(0.5f, 110).Drive(3).And.Sine(0.5f, 160, 620).Volume(0.5f));

    private TouchDrivenPlatform drive = null!;
    private int waited;
    private bool returns;

    public required Body Plate { get; init; }

    public required SceneObject Spring { get; init; }

    public static SceneObject Build(float x)
    {
        var spring = new SceneObject("Spring", at: new(0, Foot))
        {
            new Sprite("plunger-spring")
            {
                At = new(0, 2),
                Size = new(3.6f, 4),
                Order = 1,
            },
        };
        var (body, face) = (
            new Body
            {
                Mass = 60,
                Gravity = 0,
                Drag = 1000,
            },
            new Sprite("plunger")
        );
        return new("Plunger", at: new(x, 0))
        {
            spring,
            new SceneObject("Plate", Layer.Ground, new(0, Low), tag: Tags.Ground)
            {
                body,
                new Box(4.2f, 0.6f) { Friction = 2 },
                new Box(3.6f, Pillar) { At = new(0, -0.3f - Pillar / 2), Friction = 0 },
                face,
                new TouchDrivenPlatform
                {
                    Body = body,
                    Face = face,
                    Speed = 11,
                    Tints = [Color.White, new(215, 205, 235)],
                    Sound = Twang,
                },
                new Plunger { Plate = body, Spring = spring },
            },
        };
    }

    protected override void OnStart()
    {
        drive = Object.Need<TouchDrivenPlatform>();
        Plate.Hold(this, Holds.X | Holds.Rotation);
    }

    protected override void OnStep()
    {
        var height = Object.Position.Y;
        if (returns)
            returns = !Object.TravelTowards(new(Object.Position.X, Low), SpeedDown);
        else if (height >= High)
        {
            Plate.Velocity = Vector2.Zero;
            returns = ++waited % StepsAbove == 0;
        }
        else
            returns = !drive.Enabled && height > Low + 0.1f;
    }

    protected override void OnFrame() => Spring.LocalScale = new(1, (Object.Position.Y - 0.3f - Foot) / 4);
}
