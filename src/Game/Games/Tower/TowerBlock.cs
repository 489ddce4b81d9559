using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A block of rooms that falls, tumbles over what lies there, and belongs to the tower for good once it has come to rest.</summary>
/// <param name="column">Over which its left end hangs.</param>
public sealed class TowerBlock(Rooms rooms, int column) : Component
{
    private const int StepsToSettle = 176;

    /// <summary>Not 0: the next block shakes all that lies loose.</summary>
    private const float RestingSpeed = 0.3f;

    /// <summary>Of a room.</summary>
    private const float Weight = 12;

    private const float DroppingSpeed = 4;

    /// <summary>Between two blocks side by side, so that they don't jam.</summary>
    private const float Gap = 0.02f;

    private static readonly Clip Thud = new(
        "rooms land",
        s => s.Sine(0.35f, 120, 38).Drive(4).And.Noise(0.18f).Band(900, 180).Drive(2).Volume(0.7f)
    );

    private readonly Body body = new()
    {
        Mass = Weight * rooms.Columns.Sum(static column => column.To - column.From),
        Gravity = 2.5f,
        AngularDrag = 1,
        Simulated = false,
    };
    private int calmSteps;

    public Rooms Rooms => rooms;

    public int Column => column;

    public Vector2 Size { get; } = Skyline.Size * new Vector2(rooms.Columns.Length, rooms.Height);

    /// <summary>It is a part of the tower.</summary>
    public bool Stands => body.Kind == BodyKind.Static;

    /// <summary>The height of its highest corner.</summary>
    public float Top => Object.GetAll<Box>().Max(static box => box.Bounds.High.Y);

    public required Action<TowerBlock> Stood { get; init; }

    /// <summary>It hangs until it is dropped.</summary>
    public SceneObject Build(Vector2 at) =>
        new("Rooms", Layer.Loose, at, tag: Tags.Ground)
        {
            body,
            rooms.Columns.Select(Wall),
            new Sprite(rooms.Draw()) { SortLayer = -1 },
            this,
        };

    public void Drop()
    {
        Object.SetParent(null);
        body.Simulated = true;
        body.Velocity = new(0, -DroppingSpeed);
    }

    protected override void OnStep()
    {
        if (!body.Simulated || Stands)
            return;
        calmSteps = MathF.Abs(body.Velocity.Y) > RestingSpeed ? 0 : calmSteps + 1;
        if (calmSteps < StepsToSettle)
            return;
        body.Kind = BodyKind.Static;
        Stood(this);
    }

    /// <summary>From its first touch on, it counts as ground.</summary>
    protected override void OnContactBegin(in Contact contact)
    {
        if (Object.Layer == Layer.Ground || contact.OtherObject.Tag != Tags.Ground)
            return;
        Object.Layer = Layer.Ground;
        Object.PlaySound(Thud, 0.7f);
        Brawl.Here.Shaken.Tell(0.25f);
    }

    private Box Wall((int From, int To) storeys, int at)
    {
        var size = Skyline.Size * new Vector2(1, storeys.To - storeys.From);
        return new(size.X - Gap, size.Y - Gap) { At = Skyline.Size * new Vector2(at, storeys.From) + (size - Size) / 2, Friction = 0.3f };
    }
}
