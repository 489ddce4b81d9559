namespace Brivo.Games;

/// <summary>Keeps some bodies in the picture, with room around them: for games with a ball or a way of their own.</summary>
public sealed class FollowCamera : Component
{
    /// <summary>By so many seconds it comes after whom it follows.</summary>
    public const float Delay = 2 / Rate;

    /// <summary>How fast its goal follows them, and how fast it follows that: the share of the way that each makes in a second.</summary>
    private const float Rate = 6;

    /// <summary>At once where somebody would be lost, calmly where there is only more room.</summary>
    private const float WideningSpeed = 8,
        NarrowingSpeed = 1;

    /// <summary>Below whoever falls.</summary>
    private const float Margin = 2;

    /// <summary>In an upright window, this share of the picture lies below the ground: sticks and buttons stand there.</summary>
    private const float Foot = 0.15f;

    private readonly List<Body> framed = [];

    /// <summary>Where it is going. It turns there in a moment, and doesn't lurch when somebody is taken elsewhere.</summary>
    private Vector2? goal;

    /// <summary>Around them, in units.</summary>
    public Vector2 Room { get; init; } = new(16, 13);

    /// <summary>How far its middle lies below theirs.</summary>
    public float Below { get; init; } = 2;

    /// <summary>Nothing is to be seen under it.</summary>
    public float Floor { get; init; } = float.NegativeInfinity;

    private Camera Lens => Object.Need<Camera>();

    /// <summary>From now on, these are in the picture of the running match, too.</summary>
    public static void Frame(params IEnumerable<Body> bodies) =>
        World.Current.Stage.Camera!.Object.Need<FollowCamera>().framed.AddRange(bodies);

    /// <summary>From now on, the picture is of nobody else.</summary>
    public static void TurnTo(Body body)
    {
        World.Current.Stage.Camera!.Object.Need<FollowCamera>().framed.Clear();
        Frame(body);
    }

    protected override void OnFrame()
    {
        if (framed.Count == 0)
            return;
        var (low, high) = (framed[0].Position, framed[0].Position);
        foreach (var body in framed)
            (low, high) = (Vector2.Min(low, body.Position), Vector2.Max(high, body.Position));
        var (target, size) = ((low + high) / 2 - new Vector2(0, Below), high - low + Room);
        // Whoever falls is quicker than the picture, and is in it all the same.
        size.Y = Math.Max(size.Y, 2 * (Object.Position.Y - low.Y + Margin));
        var needed = Math.Max(size.X * World.Input.Screen.Y / World.Input.Screen.X, size.Y) / 2;
        Lens.Size += (needed - Lens.Size) * Math.Min(1, (needed > Lens.Size ? WideningSpeed : NarrowingSpeed) * World.Time.Delta);
        var floor = World.Pages.Tall ? Math.Min(Floor, -2 * Foot * Lens.Size) : Floor;
        target.Y = Math.Max(target.Y, floor + Lens.Size);
        var share = Math.Min(1, Rate * World.Time.Delta);
        goal = Vector2.Lerp(goal ?? Object.Position, target, share);
        Object.Position = Vector2.Lerp(Object.Position, goal.Value, share);
    }
}
