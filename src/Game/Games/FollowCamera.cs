using Brivo.Match;

namespace Brivo.Games;

/// <summary>Keeps some bodies in the picture, with room around them: for games with a ball or a way of their own.</summary>
public sealed class FollowCamera : Component
{
    /// <summary>By so many seconds it comes after whom it follows.</summary>
    public const float Delay = 1 / Rate + 1 / MatchCamera.TurningSpeed;

    /// <summary>How fast it follows: the share of its way that it makes in a second.</summary>
    private const float Rate = 3;

    /// <summary>At once where somebody would be lost, calmly where there is only more room.</summary>
    private const float WideningSpeed = 8,
        NarrowingSpeed = 1;

    /// <summary>In an upright window, this share of the picture lies below the ground: sticks and buttons stand there.</summary>
    private const float Foot = 0.15f;

    private readonly List<Body> framed = [];

    /// <summary>Where it is going. Like the camera of a duel it turns there in a moment, and doesn't lurch when somebody is taken elsewhere.</summary>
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
        target = Vector2.Lerp(goal ?? target, target, Math.Min(1, MatchCamera.TurningSpeed * World.Time.Delta));
        goal = target;
        var needed = Math.Max(size.X * World.Input.Screen.Y / World.Input.Screen.X, size.Y) / 2;
        Lens.Size += (needed - Lens.Size) * Math.Min(1, (needed > Lens.Size ? WideningSpeed : NarrowingSpeed) * World.Time.Delta);
        var floor = World.Pages.Tall ? Math.Min(Floor, -2 * Foot * Lens.Size) : Floor;
        target.Y = Math.Max(target.Y, floor + Lens.Size);
        Object.Position += (target - Object.Position) * Math.Min(1, Rate * World.Time.Delta);
    }
}
