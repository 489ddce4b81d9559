using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Drops a cage on the place where it first touches anything.</summary>
public sealed class CageMarker : Component
{
    private const float StartHeight = 20,
        LandingHeight = 2;

    /// <summary>It lands at least so far from its owner, who would be caught with his enemy.</summary>
    private const float Clear = 3.3f;

    private static readonly Clip Whistle = new(
        "cage falls",
        s => s.Triangle(0.65f, 1500, 500).Vibrato(9, 0.3f).Volume(0.5f).And.Noise(0.65f).Band(2600, 700, 4).Rise(0.5f).Volume(0.5f)
    );
    private static readonly Clip Clang = new(
        "cage lands",
        s => s.Metal(1.2f, 260).Drive(2).Room(0.3f).And.Metal(0.8f, 610).Volume(0.6f).And.Sine(0.4f, 95, 34).Drive(4)
    );

    private Body body = null!;
    private bool drops;

    /// <summary>On which side of its owner it falls: 1 for the right.</summary>
    private int side;

    /// <summary>It stays where it lands, and hides itself when it is done.</summary>
    public required SceneObject Cage { get; init; }

    /// <summary>A part of it that shows on the ground where the cage will land.</summary>
    public required SceneObject Shadow { get; init; }

    /// <summary>A shot that leaves along the aim and marks the place with its first touch.</summary>
    /// <param name="shot">Its drawing, pointing up.</param>
    public static SceneObject Build(string shot)
    {
        var shadow = new SceneObject("Shadow")
        {
            new Sprite("cage-mark") { Order = 7 },
            new TeamTint(),
        };
        return new("Marker", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.1f,
                Gravity = 0.7f,
                Continuous = true,
            },
            new Circle(0.2f),
            new Sprite(shot),
            new Trail
            {
                Life = 0.15f,
                StartWidth = 0.25f,
                Colours = Trails.Fading(0.7f),
            },
            new TeamTint(),
            new CageMarker { Cage = Iron(), Shadow = shadow },
            new Lifetime { Steps = 160 },
            shadow,
        };
    }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        Object.Weapon().Make(Cage, body);
    }

    protected override void OnEnable()
    {
        drops = Shadow.Active = Cage.Active = false;
    }

    protected override void OnStep()
    {
        if (!drops && Cage.Active)
            Drop();
        if (!drops)
            return;
        KeepClear();
        if (Cage.Position.Y >= body.Position.Y + LandingHeight)
            return;
        SoundEffects.Play(Clang);
        // It stands on the ground, in the way of enemies only.
        Cage.Layer = Layer.Ability(Object.Weapon().Team);
        Object.Active = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (Cage.Active)
            return;
        Object.Weapon().Send(Cage, body.Position + new Vector2(0, StartHeight));
    }

    protected override void OnDisable() => body.LetGo(this);

    /// <summary>Its owner may run after his bolt meanwhile.</summary>
    private void KeepClear()
    {
        var lack = Clear - side * (Cage.Position.X - Object.Weapon().Owner.Chest.Position.X);
        if (lack > 0)
            Cage.Position += new Vector2(side * lack, 0);
        Shadow.Position = new(Cage.Position.X, Shadow.Position.Y);
    }

    private void Drop()
    {
        drops = true;
        side = body.Position.X < Object.Weapon().Owner.Chest.Position.X ? -1 : 1;
        body.Hold(this, Holds.All);
        var below = new Vector2(Cage.Position.X, body.Position.Y);
        var ground = World.Physics.Ray(below, -Vector2.UnitY, StartHeight, Layer.Mask(Layer.Ground));
        (Shadow.Active, Shadow.Position, Shadow.Rotation) = (true, ground?.Point ?? below, 0);
        SoundEffects.Play(Whistle, 0.5f);
        Cage.Layer = Layer.Weapon(Object.Weapon().Team);
        Cage.Need<Body>().Velocity = new Vector2(0, -26);
        KeepClear();
    }

    /// <summary>Bars on both sides and a roof; whoever is inside stays there until it is gone.</summary>
    private static SceneObject Iron()
    {
        var dust = new SceneObject("Dust")
        {
            new Particles("puff")
            {
                Burst = 12,
                Speed = (3, 9),
                Drag = 4,
                Radius = 1.6f,
                Size = (0.4f, 0.9f),
                Shrink = 0.3f,
                HidesWhenDone = true,
                SortLayer = 10,
            },
        };
        return new("Cage", Layer.Weapon0)
        {
            new Body
            {
                Mass = 25,
                AngularDrag = 25,
                Continuous = true,
            },
            new Box(0.3f, 5.4f) { At = new(-2.1f, 0.8f) },
            new Box(0.3f, 5.4f) { At = new(2.1f, 0.8f) },
            new Box(4.5f, 0.5f) { At = new(0, 3.6f) },
            new Sprite("cage") { At = new(0, 0.9f), Order = 5 },
            new SceneObject("Roof", at: new(0, 3.75f))
            {
                new Sprite("cage-roof") { Order = 6 },
                new TeamTint(),
            },
            new Lifetime { Steps = 150 },
            new LeavesBehind { Remains = dust, KeepsRotation = false },
        };
    }
}
