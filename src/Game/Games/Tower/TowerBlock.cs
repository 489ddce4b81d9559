using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A block of rooms that falls into its place and stays there. Whoever stands in its way is knocked aside; it is solid as soon as nobody is in it.</summary>
public sealed class TowerBlock(Rooms rooms, int column) : Component
{
    private const float Weight = 42,
        Fastest = 26;

    /// <summary>How high over the next roof it knocks somebody.</summary>
    private const float Over = 1;

    /// <summary>Units a second with which it lifts whoever is still in it so many seconds after it has landed.</summary>
    private const float Lift = 9,
        Late = 0.8f;

    private static readonly Clip Thud = new(
        "rooms land",
        s => s.Sine(0.35f, 120, 38).Drive(4).And.Noise(0.18f).Band(900, 180).Drive(2).Volume(0.7f)
    );
    private static readonly Clip Bonk = new(
        "knocked by a block",
        s => s.Triangle(0.16f, 520, 170).Drive(3).And.Noise(0.04f).Band(2600, 900)
    );

    private readonly HashSet<Health> struck = [];
    private float speed,
        floor;
    private double landed;
    private bool falls,
        stands;

    public Rooms Rooms => rooms;

    /// <summary>The one on its left end.</summary>
    public int Column => column;

    public required Action<TowerBlock> Landed { get; init; }

    /// <summary>The height of its highest roof.</summary>
    public float Top => Object.Position.Y + rooms.Height * Skyline.Size;

    /// <summary>Where its left end will stand.</summary>
    public float Left => Skyline.X(column) - Skyline.Size / 2;

    private float Width => rooms.Columns.Length * Skyline.Size;

    /// <summary>Its place is the left end of its foot.</summary>
    public SceneObject Build(Vector2 at)
    {
        var block = new SceneObject("Rooms", Layer.Ground, at, tag: Tags.Ground)
        {
            new Sprite(rooms.Draw()) { At = new(Width / 2, rooms.Height * Skyline.Size / 2), SortLayer = -1 },
            this,
        };
        for (var i = 0; i < rooms.Columns.Length; i++)
        {
            var (from, to) = rooms.Columns[i];
            block.Add(
                new Box(Skyline.Size, (to - from) * Skyline.Size)
                {
                    At = new((i + 0.5f) * Skyline.Size, (from + to) / 2f * Skyline.Size),
                    Friction = 0.5f,
                    Enabled = false,
                }
            );
        }
        return block;
    }

    /// <param name="onto">The height on which it comes to stand.</param>
    public void Drop(float onto)
    {
        Object.SetParent(null);
        (falls, floor) = (true, onto);
    }

    protected override void OnStep()
    {
        if (falls)
            Fall();
        if (!falls && !stands)
            return;
        var free = MakeRoom();
        if (!stands || !free)
            return;
        foreach (var box in Object.GetAll<Box>())
            box.Enabled = true;
        Enabled = false;
    }

    private void Fall()
    {
        speed = Math.Min(speed + Weight * World.Time.Step, Fastest);
        var height = Math.Max(Object.Position.Y - speed * World.Time.Step, floor);
        Object.Position = new(Left, height);
        if (height > floor)
            return;
        (falls, stands, landed) = (false, true, World.Time.Now);
        Object.PlaySound(Thud, 0.7f);
        Brawl.Here.Shaken.Tell(0.25f);
        Landed(this);
    }

    /// <summary>Gets everybody out of it.</summary>
    /// <returns>Nobody is in it any more.</returns>
    private bool MakeRoom()
    {
        var free = true;
        foreach (var fighter in Brawl.Here.Living)
            if (fighter.Health.Parts.Any(Holds))
            {
                free = false;
                if (struck.Add(fighter.Health))
                    Knock(fighter);
                else if (stands && World.Time.Now > landed + Late)
                    Raise(fighter.Health);
            }
        return free;
    }

    private bool Holds(Body part)
    {
        var place = (part.Position - Object.Position) / Skyline.Size;
        return place.X > 0
            && place.X < rooms.Columns.Length
            && rooms.Columns[(int)place.X] is var (from, to)
            && place.Y > from
            && place.Y < to;
    }

    /// <summary>To the side where he falls the deeper, or has a side at all.</summary>
    private void Knock(Fighter fighter)
    {
        var skyline = ((TowerReferee)Match.Referee.Instance!).Skyline;
        var (before, after) = (column - 1, column + rooms.Columns.Length);
        var left = before < 0 ? int.MaxValue : skyline[before];
        var right = after == Skyline.Columns ? int.MaxValue : skyline[after];
        var place = fighter.Chest.Position;
        var goesLeft = left == right ? place.X < Left + Width / 2 : left < right;
        var goal = goesLeft ? before : after;
        fighter.Health.Throw(skyline.Throw(place, goal, Over));
        fighter.Object.Get<HurtFlash>()?.Show();
        fighter.Object.PlaySound(Bonk, 0.8f);
    }

    private static void Raise(Health fighter)
    {
        foreach (var part in fighter.Parts)
            part.Velocity = new(part.Velocity.X, Math.Max(part.Velocity.Y, Lift));
    }
}
