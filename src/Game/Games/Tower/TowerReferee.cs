using Brivo.Arena;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Has a block brought every three seconds, and counts whom the laser has touched.</summary>
public sealed class TowerReferee : Referee
{
    private const float Every = 3;

    /// <summary>Between the top of the tower and the crane.</summary>
    private const float CraneHeight = 13;

    /// <summary>From the middle to the sides of the picture, as far as the tower needs it.</summary>
    private const float Side = 12;

    private readonly List<TowerBlock> blocks = [];
    private readonly Body[] pictureCorners = [Corner(), Corner()];
    private Crane crane = null!;

    public Skyline Skyline { get; } = new();

    public TowerLaser Laser { get; private set; } = null!;

    /// <summary>The block that hangs on the crane, or falls.</summary>
    public TowerBlock? Next { get; private set; }

    /// <summary>The top of the tower.</summary>
    public float TowerHeight => Skyline.Top * Skyline.Size;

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
        crane.Lift(TowerHeight + CraneHeight);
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
        HangNext();
        Repeat(DropBlock, Every, Every);
    }

    /// <summary>Lets the block fall that everybody has seen hanging.</summary>
    private void DropBlock()
    {
        if (!IsOver)
            Next?.Drop(Skyline.Floor(Next.Rooms, Next.Column) * Skyline.Size);
    }

    /// <summary>Hangs the next block on the crane.</summary>
    private void HangNext()
    {
        (Rooms Rooms, int Column)[] sites = [.. Skyline.Sites()];
        // The lower of two, or one end would stay behind.
        var (rooms, column) = new[] { World.Random.Pick(sites), World.Random.Pick(sites) }.MinBy(site =>
            Skyline.Floor(site.Rooms, site.Column)
        );
        Next = new TowerBlock(rooms, column) { Landed = Landed };
        crane.Load(Next, Skyline.Floor(rooms, column) * Skyline.Size);
    }

    private void Landed(TowerBlock block)
    {
        Skyline.Build(block.Rooms, block.Column);
        blocks.Add(block);
        foreach (var sunk in blocks.FindAll(one => one.Top < Laser.Object.Position.Y - 20))
        {
            sunk.Object.Destroy();
            blocks.Remove(sunk);
        }
        HangNext();
    }
}
