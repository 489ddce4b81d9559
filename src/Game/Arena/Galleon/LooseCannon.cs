using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A cannon that nobody has tied down. It rolls where the deck leans, and goes off whenever it has come to an end.</summary>
public sealed class LooseCannon : Component
{
    /// <summary>How hard a leaning deck pulls at it.</summary>
    private const float Pull = 22;

    private const float SecondsToShot = 0.7f;

    /// <summary>So far from the mast it turns around at the earliest.</summary>
    private const float NearestTurn = 5.5f;

    private const float Kick = 7,
        Lost = -10;

    /// <summary>A ball that lies about would hurt whoever touches it.</summary>
    private const float SecondsToFly = 1.1f;

    private static readonly Vector2 Muzzle = new(1.9f, 0.35f),
        Shot = new(30, 0.5f);

    private static readonly HitSounds Hit = new()
    {
        Hit = [new("cannon ball hits", s => s.Sine(0.25f, 170, 50).Drive(3).And.Noise(0.12f).Low(1600).Drive(2))],
    };

    private static readonly Clip Sizzle = new("fuse", s => s.Noise(0.7f).High(3600).Tremble(24, 0.6f).Rise(0.05f).Hold(0.4f));
    private static readonly Clip Bang = new(
        "cannon",
        s =>
            s.Sine(0.5f, 105, 34)
                .Drive(5)
                .Echo(0.27f, 0.45f)
                .Room(0.3f)
                .And.Noise(0.4f)
                .Low(1900, 200)
                .Drive(2)
                .Echo(0.27f, 0.5f)
                .And.Noise(0.04f)
                .High(1500)
                .Volume(0.6f)
    );

    private Body body = null!;
    private Vector2 home;
    private bool loaded = true;

    public required SceneObject Deck { get; init; }

    public required SceneObject Ball { get; init; }

    public required SceneObject Danger { get; init; }

    public required Particles Smoke { get; init; }

    public static SceneObject Build(SceneObject deck, Vector2 at)
    {
        var ball = new SceneObject("Cannon ball", Layer.Loose)
        {
            new Body
            {
                Mass = 2,
                Gravity = 0.4f,
                Continuous = true,
            },
            new Circle(0.42f) { Bounce = 0.3f },
            new Sprite("galleon-ball") { Order = 3 },
            new Trail
            {
                Life = 0.18f,
                StartWidth = 0.7f,
                Colours = new((0, new(255, 255, 255, 170)), (1, Color.Transparent)),
                Order = 2,
            },
            new KillZone
            {
                Speed = 26,
                Harm = 0.15f,
                HitSounds = Hit,
            },
        }.Hidden();
        var danger = new SceneObject("Danger", Layer.Lava, new(9, 0.6f))
        {
            new Box(14, 3) { IsTrigger = true },
            new EscapeHint { WayOut = Vector2.UnitY },
        }.Hidden();
        var smoke = new Particles("puff")
        {
            Spread = 50,
            Speed = (3, 12),
            Drag = 4,
            Life = (0.4f, 1),
            Size = (0.5f, 1.3f),
            Shrink = 1.6f,
            Order = 6,
        };
        return new("Loose cannon's place")
        {
            new SceneObject("Loose cannon", Layer.Loose, at, tag: Tags.Ground)
            {
                new Body { Mass = 7, AngularDrag = 2 },
                new Box(3, 1.3f) { Friction = 0 },
                new Sprite("galleon-cannon") { At = new(0.2f, 0.1f), Order = 2 },
                new SceneObject("Smoke", at: Muzzle) { smoke },
                danger,
                new LooseCannon
                {
                    Deck = deck,
                    Ball = ball,
                    Danger = danger,
                    Smoke = smoke,
                },
            },
            ball,
        };
    }

    protected override void OnCreate() => (body, home) = (Object.Need<Body>(), Object.Position);

    protected override void OnStep()
    {
        if (Object.Position.Y < Lost)
            (body.Position, body.Rotation, body.Velocity) = (home + new Vector2(7.6f, 12), 0, Vector2.Zero);
        body.Push(new(-Pull * body.Mass * MathF.Sin(MathHelper.ToRadians(Deck.Rotation)), 0));
        var way = Object.Position.X - Deck.Position.X;
        if (MathF.Abs(way) < NearestTurn / 2)
            loaded |= !IsPending(Fire);
        if (!loaded || MathF.Abs(way) < NearestTurn || way * body.Velocity.X > 0)
            return;
        loaded = false;
        Object.LocalScale = new(way > 0 ? -1 : 1, 1);
        Danger.Active = true;
        Object.PlaySound(Sizzle, 0.7f);
        Later(Fire, SecondsToShot);
    }

    private void Fire()
    {
        var side = Object.LocalScale.X;
        Danger.Active = false;
        Ball.Restart(Object.ToWorld(Muzzle));
        Ball.Need<Body>().Velocity = Shot * new Vector2(side, 1);
        Ball.Need<Trail>().Clear();
        body.Velocity -= new Vector2(Kick * side, 0);
        Smoke.Emit(24);
        Object.PlaySound(Bang, 0.5f);
        Brawl.Here.Shaken.Tell(0.2f);
        Later(Spend, SecondsToFly);
    }

    private void Spend() => Ball.Active = false;
}
