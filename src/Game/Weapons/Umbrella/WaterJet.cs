using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A stream of water along its object's own up. It falls as water does, ends where it meets something, and pushes that.</summary>
public sealed class WaterJet : Component
{
    private const int PieceCount = 22,
        PointsPerGlint = 3;

    private const float SecondsPerPiece = 0.028f,
        Gravity = -22;

    /// <summary>The share of the water's way that the nozzle's own turn adds in a step: the stream lags behind.</summary>
    private const float Lag = 0.3f;

    private const float WashSpeed = 11;

    /// <summary>Of what is missing to that speed, in a step.</summary>
    private const float WashShare = 0.11f;

    private const float LooseSpeedPerStep = 1.2f;

    private readonly Line rim = new()
    {
        SortLayer = 10,
        Colour = Lettering.Ink,
        StartWidth = 0.42f,
        EndWidth = 0.78f,
    };
    private readonly Line water = new()
    {
        SortLayer = 10,
        Order = 1,
        StartColour = new(0x3a, 0x9c, 0xff),
        EndColour = new(0x6a, 0xd8, 0xff),
        StartWidth = 0.28f,
        EndWidth = 0.62f,
    };

    /// <summary>They run along with the water, which else would seem to stand still.</summary>
    private readonly Line[] glints = [Glint(), Glint(), Glint(), Glint()];
    private readonly SceneObject splash = new("Splash")
    {
        new Particles("umbrella-drop")
        {
            Rate = 90,
            Radius = 0.2f,
            Speed = (3, 11),
            Gravity = 2.2f,
            Life = (0.2f, 0.45f),
            Size = (0.2f, 0.45f),
            Shrink = 0.4f,
            SortLayer = 10,
            Order = 3,
        },
        new Particles("puff")
        {
            Rate = 45,
            Radius = 0.25f,
            Speed = (1, 5),
            Life = (0.15f, 0.3f),
            Size = (0.5f, 1),
            Shrink = 0.3f,
            SortLayer = 10,
            Order = 2,
        },
    };

    private Vector2 way;

    /// <summary>With which the water leaves, in units a second.</summary>
    public float Speed { get; set; }

    /// <summary>By somebody who stands closer than the nozzle.</summary>
    public bool IsStopped { get; private set; }

    /// <summary>A hidden jet that flows as long as it is shown.</summary>
    public static SceneObject Build()
    {
        var jet = new WaterJet();
        return new SceneObject("Jet") { jet, jet.rim, jet.water, jet.glints, jet.splash }.Hidden();
    }

    private static Line Glint() =>
        new()
        {
            SortLayer = 10,
            Order = 2,
            Colour = new(0xe8, 0xfb, 0xff),
            Width = 0.16f,
        };

    protected override void OnEnable()
    {
        way = Object.Up;
        Flow();
    }

    protected override void OnStep()
    {
        way = Vector2.Lerp(way, Object.Up, Lag).Unit();
        if (Flow() is not { } hit || Object.Weapon().Copied)
            return;
        if (Health.Of(hit.Collider.Object) is { } fighter)
            fighter.Sweep(way * WashSpeed, WashShare);
        else
            hit.Collider.Body?.Shove(way * LooseSpeedPerStep);
    }

    /// <summary>Lays the stream up to what it meets; all of it where that is nothing.</summary>
    private RayHit? Flow()
    {
        rim.Points.Clear();
        var (team, chest, from) = (Object.Weapon().Team, Object.Weapon().Owner.Chest.Position, Object.Position);
        var solid = Layer.EnemiesAndArms(team) | Layer.Mask(Layer.Ground, Layer.Loose);
        // Who stands closer than the nozzle gets it where he is, out of the hand that holds it.
        var hit = World.Physics.Ray(chest, from - chest, Vector2.Distance(chest, from), Layer.Enemies(team));
        IsStopped = hit != null;
        rim.Points.Add(hit == null ? from : Object.Weapon().HoldingLimb.Position);
        if (hit is { } near)
            rim.Points.Add(from = near.Point);
        for (var i = 1; i < PieceCount && hit == null; i++)
        {
            var seconds = i * SecondsPerPiece;
            var to = Object.Position + way * (Speed * seconds) + new Vector2(0, Gravity / 2 * seconds * seconds);
            hit = World.Physics.Ray(from, to - from, Vector2.Distance(from, to), solid);
            from = hit?.Point ?? to;
            rim.Points.Add(from);
        }
        water.Points.Clear();
        water.Points.AddRange(rim.Points);
        for (var i = 0; i < glints.Length; i++)
        {
            var first = ((int)(World.Time.Now / SecondsPerPiece) + i * PieceCount / glints.Length) % PieceCount;
            glints[i].Points.Clear();
            for (var point = first; point < Math.Min(first + PointsPerGlint, rim.Points.Count); point++)
                glints[i].Points.Add(rim.Points[point]);
        }
        splash.Position = from;
        return hit;
    }
}
