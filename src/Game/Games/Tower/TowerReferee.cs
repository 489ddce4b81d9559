using Brivo.Arena;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Lets a block fall every three seconds, and counts whom the laser has touched.</summary>
public sealed class TowerReferee : Referee
{
    private const float SecondsToFirstBlock = 0.1f,
        SecondsBetweenBlocks = 3;

    private const int BlockCount = 40;

    /// <summary>A block comes back once it lies so deep under the laser.</summary>
    private const float ReturnDepth = 12;

    /// <summary>While no block is left, the tower counts as so much higher each time.</summary>
    private const float GrowthPerMiss = 0.5f;

    private const float CraneOverTower = 14;

    /// <summary>From the middle to the sides of the picture, as far as the tower needs it.</summary>
    private const float Side = 12;

    private readonly Rooms[] shapes = new Rooms[BlockCount];

    /// <summary>Of each shape, its block while that hangs, falls or stands.</summary>
    private readonly TowerBlock?[] blocks = new TowerBlock?[BlockCount];
    private readonly Body[] pictureCorners = [Corner(), Corner()];
    private Crane crane = null!;

    public Skyline Skyline => field ??= new(World.Physics);

    public TowerLaser Laser { get; private set; } = null!;

    /// <summary>The block that hangs on the crane; none while all are in the tower.</summary>
    public TowerBlock? Next { get; private set; }

    /// <summary>The top of all that stands for good. The laser follows it.</summary>
    public float TowerHeight { get; private set; }

    public override IEnumerable<(string Name, double Value)> Figures =>
        [("touches1", Laser.Touches[0]), ("touches2", Laser.Touches[1]), ("height", TowerHeight)];

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var limit in World.Shared<Backdrop>()!.Limits)
            limit.Active = false;
        Later(Begin, 0.02f);
    }

    protected override void OnStep()
    {
        if (crane == null)
            return;
        // What hasn't come to rest yet needs room, too.
        crane.Lift(Math.Max(TowerHeight, Skyline.Top) + CraneOverTower);
        (pictureCorners[0].Position, pictureCorners[1].Position) = (
            new(-Side, Laser.Object.Position.Y),
            new(Side, crane.Object.Position.Y)
        );
    }

    private static Body Corner() => new() { Kind = BodyKind.Static };

    private void Begin()
    {
        (crane, Laser) = (World.Find<Crane>()!, World.Find<TowerLaser>()!);
        foreach (var corner in pictureCorners)
            World.Spawn(new SceneObject("Corner of the picture") { corner });
        FollowCamera.Frame([.. pictureCorners, .. Living.Select(static fighter => fighter.Chest)]);
        foreach (var fighter in Living)
            fighter.Object.Add(new WayUp { Fighter = fighter, Skyline = Skyline });
        for (var i = 0; i < BlockCount; i++)
            shapes[i] = World.Random.Pick(Rooms.All);
        HangNext();
        Repeat(DropNext, SecondsToFirstBlock, SecondsBetweenBlocks);
    }

    private void DropNext()
    {
        if (IsOver)
            return;
        TakeBack();
        if (Next != null)
            crane.Drop(Next);
        else
            TowerHeight += GrowthPerMiss;
        HangNext();
    }

    /// <summary>Hangs the next block on the crane, turned anyhow, over any place.</summary>
    private void HangNext()
    {
        Next = null;
        var free = Array.IndexOf(blocks, null);
        if (free < 0)
            return;
        var rooms = shapes[free];
        for (var turns = World.Random.Range(0, 4); turns > 0; turns--)
            rooms = rooms.Turned();
        var left = World.Random.Range(0, Skyline.Columns) - rooms.Columns.Length / 2;
        Next = blocks[free] = new TowerBlock(rooms, Math.Clamp(left, 0, Skyline.Columns - rooms.Columns.Length)) { Stood = Grow };
        crane.Load(Next);
    }

    private void Grow(TowerBlock block) => TowerHeight = Math.Max(TowerHeight, block.Top);

    /// <summary>What has sunk out of the picture can fall again.</summary>
    private void TakeBack()
    {
        for (var i = 0; i < BlockCount; i++)
            if (blocks[i] is { Stands: true } block && block.Object.Position.Y < Laser.Object.Position.Y - ReturnDepth)
            {
                block.Object.Destroy();
                blocks[i] = null;
            }
    }
}
