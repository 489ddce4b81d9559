using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Rolls down the slope and grows with every turn. It throws everybody who doesn't jump over it, and rolls on.</summary>
public sealed class Snowball : Component
{
    private const float Radius = 0.9f;

    /// <summary>With each unit of its way. One that grew faster would stick under the boughs of a fir.</summary>
    private const float Growth = 0.03f;

    /// <summary>The hills of survival are longer than the slope: there it would grow taller than a fighter.</summary>
    private const float Largest = 2;

    private const float Lost = -7;

    private const float TopSpeed = 12,
        Acceleration = 9;

    private static readonly HitSounds Crunch = new()
    {
        Hit =
        [
            new(
                "snowball hits",
                s =>
                    s.Noise(0.25f)
                        .Low(2400, 500)
                        .Drive(2)
                        .And.Sine(0.2f, 170, 60)
                        .Drive(2)
                        .And.Noise(0.3f)
                        .At(0.05f)
                        .High(3000)
                        .Volume(0.3f)
            ),
        ],
    };

    private Body body = null!;
    private float start;

    public static SceneObject Build()
    {
        var flakes = new Particles("slope-flake")
        {
            Speed = (4, 13),
            Gravity = 1,
            Life = (0.4f, 0.9f),
            Size = (0.3f, 0.8f),
            Order = 6,
        };
        return new SceneObject("Snowball", Layer.Passing)
        {
            new Body { Mass = 7, Continuous = true },
            new Circle(Radius) { Friction = 0.9f },
            new Sprite("snowball") { Order = 4 },
            new SceneObject("Snow", Layer.Lava)
            {
                new Circle(Radius) { IsTrigger = true },
                new KillZone
                {
                    Harm = 0.12f,
                    Speed = 21,
                    HitSounds = Crunch,
                    Spray = flakes,
                },
            },
            new SceneObject("Danger", Layer.Lava)
            {
                new Circle(2.6f) { IsTrigger = true },
                new EscapeHint { WayOut = Vector2.UnitY },
            },
            new SceneObject("Flakes") { flakes },
            new Snowball(),
        }.Hidden();
    }

    /// <summary>Held in the air for some seconds, then let go.</summary>
    public void Form(float seconds)
    {
        Object.LocalScale = new(0.2f);
        Object.ScaleTo(1, seconds * 0.8f);
        body.Hold(this, Holds.All);
        Later(LetGo, seconds);
    }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        if (body.Held != Holds.None)
            return;
        if (body.Velocity.X < TopSpeed)
            body.Push(new(Acceleration * body.Mass, 0));
        Object.LocalScale = new(Math.Min(Largest, 1 + Growth * (Object.Position.X - start)));
        if (Object.Position.Y < Lost)
            Object.Active = false;
    }

    private void LetGo()
    {
        body.LetGo(this);
        start = Object.Position.X;
    }
}
