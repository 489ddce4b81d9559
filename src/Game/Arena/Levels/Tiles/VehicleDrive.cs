namespace Brivo.Arena;

/// <summary>What engines, rotors and pins do to the piece under them. On a piece that moves freely each of them makes all the others stronger.</summary>
internal sealed class VehicleDrive : Component
{
    /// <summary>How much faster than still ground an engine moves what falls.</summary>
    private const float Boost = 1.0975f;

    private readonly List<Vector2> pushes = [];
    private readonly List<float> spins = [];
    private Body body = null!;
    private Vector2 home;

    /// <summary>Pieces of the same body that have engines: each adds its share.</summary>
    private int pushers;
    private bool pinned;

    public static VehicleDrive Of(SceneObject piece)
    {
        if (piece.GetAbove<Body>() == null)
            piece.Moved();
        return piece.Get<VehicleDrive>() ?? piece.With(new VehicleDrive());
    }

    /// <summary>Units a second.</summary>
    public void Push(Vector2 velocity) => pushes.Add(velocity);

    /// <summary>Degrees a second.</summary>
    public void Spin(float speed) => spins.Add(speed);

    /// <summary>Holds the piece by its middle, around which it can turn.</summary>
    public void Pin() => pinned = true;

    protected override void OnCreate()
    {
        body = Object.GetAbove<Body>()!;
        (home, pushers) = (body.Position, body.Object.GetAllBelow<VehicleDrive>().Count(static piece => piece.pushes.Count > 0));
        if (pinned && body.Kind == BodyKind.Dynamic)
            body.Object.Add(new Hinge { Anchor = body.Object.ToLocal(Object.Position) });
    }

    protected override void OnStep()
    {
        var free = body.Kind == BodyKind.Dynamic;
        var strength = free ? pushes.Count + spins.Count : 1;
        if (pinned && !free)
            // Shuttles and lifts would go on.
            body.MoveTo(home);
        else if (pushes.Count > 0 && !pinned)
            body.MoveBy(Sum(pushes) * (free ? Boost * strength / pushes.Count / pushers : 1) * World.Time.Step);
        if (spins.Count > 0)
            body.TurnTo(body.Rotation + spins.Sum() * (free ? (float)strength / spins.Count : 1) * World.Time.Step);
    }

    private static Vector2 Sum(List<Vector2> vectors)
    {
        var sum = Vector2.Zero;
        foreach (var vector in vectors)
            sum += vector;
        return sum;
    }
}
