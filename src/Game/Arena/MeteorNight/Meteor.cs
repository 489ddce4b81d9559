using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A hot stone that comes down where its mark lies and throws embers about. It burns away where it lies, and until then it is cover.</summary>
public sealed class Meteor : Component
{
    private const float Height = 40,
        Radius = 1.42f;

    private static readonly Vector2 Fall = new(-8, -21);
    private static readonly Clip Impact = new(
        "meteor lands",
        s =>
            s.Sine(0.6f, 110, 30)
                .Drive(4)
                .Room(0.2f)
                .And.Noise(0.35f)
                .Low(1800, 200)
                .Drive(2)
                .And.Noise(0.8f)
                .At(0.1f)
                .Band(3000, 5000)
                .Volume(0.15f)
    );

    private readonly Particles dust = new("puff")
    {
        Spread = 170,
        Speed = (5, 15),
        Drag = 4,
        Life = (0.4f, 0.9f),
        Size = (0.6f, 1.7f),
        Shrink = 0.4f,
        SortLayer = 10,
    };
    private SceneObject mark = null!;
    private Ember[] embers = [];
    private bool falling;

    public required AreaDamage Danger { get; init; }

    public required Particles Flames { get; init; }

    public required Trail Tail { get; init; }

    /// <summary>Meteors over the whole arena.</summary>
    /// <param name="reach">How far from the middle they land.</param>
    /// <param name="every">Seconds from one to the next.</param>
    public static SceneObject Shower(float reach, float every = 2.4f) =>
        new("Shower", at: new(Height * Fall.X / Fall.Y, 0))
        {
            new DropsFromAbove
            {
                Thing = Build,
                Every = every,
                Left = -reach,
                Right = reach,
                Amount = 4,
            },
        };

    protected override void OnCreate()
    {
        mark = Spawn(Threat.Build(Vector2.Zero, width: 5, height: 8), Vector2.Zero);
        Spawn(new SceneObject("Dust") { dust }, Vector2.Zero, 90);
        embers = [Spawn(Ember.Build(), Vector2.Zero).Need<Ember>(), Spawn(Ember.Build(), Vector2.Zero).Need<Ember>()];
    }

    protected override void OnEnable()
    {
        falling = Danger.Enabled = Tail.Emitting = true;
        Tail.Clear();
        Flames.Rate = 60;
        var body = Object.Need<Body>();
        (body.Gravity, body.Velocity) = (0, Fall);
        var (nearest, aside) = (float.MaxValue, Radius * new Vector2(-Fall.Y, Fall.X).Unit());
        for (var side = -1; side <= 1; side++)
            if (
                World.Physics.Ray(Object.Position + side * aside, Fall, 3 * Height, Layer.Mask(Layer.Ground)) is { } ground
                && ground.Distance < nearest
            )
                (nearest, mark.Position, mark.Active) = (ground.Distance, ground.Point, true);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!falling)
            return;
        falling = mark.Active = Danger.Enabled = Tail.Emitting = false;
        Flames.Rate = 8;
        Object.Need<Body>().Gravity = 1;
        dust.Object.Position = contact.Point;
        dust.Emit(18);
        Object.PlaySound(Impact, 0.5f);
        dust.Jolt(0.35f);
        for (var side = -1; side <= 1; side += 2)
            embers[(side + 1) / 2].Throw(Object.Position + new Vector2(side * 1.8f, 1), new(side * 9, 4));
    }

    protected override void OnDisable() => mark.Active = false;

    private static SceneObject Build()
    {
        var danger = new AreaDamage { Damage = 0.5f, IsHeard = true };
        var flames = new Particles("meteor-flame")
        {
            Aligned = true,
            Speed = (0, 0.3f),
            Radius = 0.05f,
            Life = (0.3f, 0.7f),
            Size = (0.2f, 0.45f),
            Shrink = 0.2f,
            Order = -1,
        };
        var tail = new Trail
        {
            Life = 0.4f,
            StartWidth = 2.3f,
            Colours = new((0, new(255, 224, 120, 230)), (0.35f, new(255, 138, 46, 170)), (1, new(255, 60, 60, 0))),
            Order = -2,
        };
        var meteor = new SceneObject("Meteor", Layer.Loose, tag: Tags.Ground)
        {
            new Body { Mass = 4 },
            new Circle(Radius / ShrinkingBlock.Full) { Friction = 0.8f },
            new Sprite("meteor") { Size = new(3.2f / ShrinkingBlock.Full) },
            flames,
            tail,
            danger,
            new ShrinkingBlock(),
            new Meteor
            {
                Danger = danger,
                Flames = flames,
                Tail = tail,
            },
        };
        meteor.LocalScale = new(ShrinkingBlock.Full);
        return meteor;
    }
}
