using Brivo.Arena;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Has a block brought every three seconds, and counts whom the laser has touched.</summary>
public sealed class towerDropManager : StickmanManag
{
    private const float Every = 3;

    /// <summary>Between the top of the tower and the crane.</summary>
    private const float BlocPosY = 13;

    /// <summary>From the middle to the sides of the picture, as far as the tower needs it.</summary>
    private const float Side = 12;

    private readonly List<towerDropBloc> BlocList = [];
    private readonly Body[] pointCam = [Corner(), Corner()];
    private Crane crane = null!;

    public Skyline Skyline { get; } = new();

    public towerDropLaser Laser { get; private set; } = null!;

    /// <summary>The block that hangs on the crane, or falls.</summary>
    public towerDropBloc? Next { get; private set; }

    /// <summary>The top of the tower.</summary>
    public float camHeight => Skyline.Top * Skyline.Size;

    public override IEnumerable<(string Name, double Value)> Figures => [("touches1", Laser.Touches[0]), ("touches2", Laser.Touches[1]), ("height", camHeight)];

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
        crane.Lift(camHeight + BlocPosY);
        (pointCam[0].Position, pointCam[1].Position) = (new(-Side, Laser.Object.Position.Y), new(Side, crane.Object.Position.Y));
    }

    private static Body Corner() => new() { Kind = BodyKind.Static };

    private void Begin()
    {
        (crane, Laser) = (World.Find<Crane>()!, World.Find<towerDropLaser>()!);
        foreach (var corner in pointCam)
            World.Spawn(new SceneObject("Corner of the picture") { corner });
        FollowCamera.Frame([.. pointCam, .. targets.Select(static fighter => fighter.Chest)]);
        Order();
        Repeat(blocCreate, Every, Every);
    }

    /// <summary>Lets the block fall that everybody has seen hanging.</summary>
    private void blocCreate()
    {
        if (!endGame)
            Next?.Drop(Skyline.Floor(Next.Rooms, Next.Column) * Skyline.Size);
    }

    /// <summary>Hangs the next block on the crane.</summary>
    private void Order()
    {
        (Rooms Rooms, int Column)[] sites = [.. Skyline.Sites()];
        // The lower of two, or one end would stay behind.
        var (rooms, column) = new[] { World.Random.Pick(sites), World.Random.Pick(sites) }.MinBy(site => Skyline.Floor(site.Rooms, site.Column));
        Next = new towerDropBloc(rooms, column) { Landed = Landed };
        crane.Load(Next, Skyline.Floor(rooms, column) * Skyline.Size);
    }

    private void Landed(towerDropBloc block)
    {
        Skyline.Build(block.Rooms, block.Column);
        BlocList.Add(block);
        foreach (var sunk in BlocList.FindAll(one => one.Top < Laser.Object.Position.Y - 20))
        {
            sunk.Object.Destroy();
            BlocList.Remove(sunk);
        }
        Order();
    }
}
