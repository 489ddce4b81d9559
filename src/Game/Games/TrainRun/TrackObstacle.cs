using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Throws back whoever runs into it: a barrier that stands on a track, or a train that comes along it and breaks the barriers there.</summary>
public sealed class TrackObstacle : Component
{
    private const float ThrowSpeed = 22;

    /// <summary>From the middle of a train to just before it.</summary>
    private const float Nose = 14.2f;

    private const float Speed = 16,
        SecondsToLive = 9;

    private static readonly Clip Bang = new(
        "metro crash",
        s =>
            s.Sine(0.4f, 170, 45)
                .Drive(5)
                .And.Metal(0.6f, 640)
                .Volume(0.5f)
                .And.Noise(0.5f)
                .At(0.06f)
                .High(3200)
                .Tremble(33, 1)
                .Volume(0.45f)
                .And.Noise(0.1f)
                .Low(2400)
    );

    private static readonly Clip Crack = new(
        "barrier breaks",
        s => s.Noise(0.3f).Band(1900, 500).Drive(3).And.Metal(0.35f, 420).Volume(0.5f).And.Sine(0.2f, 190, 70).Drive(3)
    );

    private Health? caught;
    private Vector2 throwDirection;

    private float speed;

    public static SceneObject Train() =>
        new("Train", Layer.Ground, tag: Tags.Ground)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Polygon(new(-13, -1.9f), new(-13.8f, -0.6f), new(-12, 1.2f), new(-10.4f, 1.9f), new(13, 1.9f), new(13, -1.9f)),
            new Sprite("express")
            {
                Size = new(28, 4),
                Tint = new(255, 92, 120),
                Order = 8,
            },
            new Sprite("express-trim") { Size = new(28, 4), Order = 9 },
            new TrackObstacle { speed = Speed },
        };

    public static SceneObject Barrier() =>
        new("Barrier", Layer.Ground, tag: Tags.Ground)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Box(1.6f, 4.6f),
            new Sprite("metro-barrier") { Size = new(2, 5), Order = 7 },
            new TrackObstacle(),
        };

    protected override void OnStart() => Later(() => Object.Destroy(), SecondsToLive);

    protected override void OnContactBegin(in Contact contact)
    {
        if (Guests.Of(contact.OtherObject) is not { } rider || caught != null)
            return;
        (caught, throwDirection) = (rider, (rider.Chest.Position - contact.Point).Unit());
        // Met head on, it sends him over or under it.
        if (MathF.Abs(throwDirection.X) > 0.5f)
            throwDirection = new(-0.5f, rider.Chest.Position.Y > Object.Position.Y ? 1 : -1);
        Object.PlaySound(Bang, 0.7f);
    }

    protected override void OnStep()
    {
        Object.Need<Body>().MoveTo(Object.Position - new Vector2(speed * World.Time.Step, 0));
        if (
            speed > 0
            && World.Physics.Point(Object.Position - new Vector2(Nose, 0), Layer.Mask(Layer.Ground))?.Object.Get<TrackObstacle>()
                is { speed: 0 } barrier
        )
            barrier.Break();
        if (caught.IsAlive())
            caught.Throw(throwDirection * ThrowSpeed);
        caught = null;
    }

    /// <summary>Flies to pieces before a train.</summary>
    private void Break()
    {
        World.Spawn(Splinters(), Object.Position).PlaySound(Crack, 0.6f);
        Object.Destroy();
    }

    private static SceneObject Splinters() =>
        new("Splinters")
        {
            new Particles("white")
            {
                Burst = 14,
                Speed = (8, 26),
                Size = (0.5f, 1.3f),
                Life = (0.4f, 0.9f),
                Drag = 1.5f,
                Aligned = true,
                Colours = new((0, new(255, 194, 26)), (1, new(255, 194, 26, 0))),
                Order = 12,
            },
            new Lifetime { Steps = 60 },
        };
}
