namespace Brivo.Weapons;

/// <summary>A bomb whose fuse burns faster with every touch. It is gone when its blast is over.</summary>
public sealed class LitBomb : Component
{
    /// <summary>The share of its speed that is left when it has hit somebody: bounced off him, it would go off behind whoever threw it.</summary>
    private const float KeptSpeed = 0.2f;

    private Visual[] looks = [];
    private Collider[] shape = [];
    private Body body = null!;
    private int burntSteps;
    private bool hasExploded,
        hitSomebody;

    public int FuseSteps { get; init; } = 150;

    /// <summary>By which each touch multiplies what has burnt.</summary>
    public int Haste { get; init; } = 2;

    /// <summary>Touches leave its fuse alone.</summary>
    public bool IgnoresTouches { get; init; }

    /// <summary>Its blast, which hides itself when it is done.</summary>
    public required SceneObject Explosion { get; init; }

    /// <summary>A part that shows while the fuse burns.</summary>
    public SceneObject? Sparks { get; init; }

    /// <summary>A round bomb that rolls, with a burning fuse.</summary>
    /// <param name="radius">Of the blast, in units.</param>
    /// <param name="damage">Of a full health, before the part of the body is counted.</param>
    /// <param name="force">With which it throws.</param>
    public static SceneObject Build(float radius = 2.8f, float damage = 0.2f, float force = 170, int fuse = 110, float size = 1) =>
        Build(Blast.Build(radius, damage, force), fuse, size);

    /// <param name="ignoresTouches">Touches leave its fuse alone.</param>
    public static SceneObject Build(SceneObject blast, int fuse, float size, bool ignoresTouches = false)
    {
        var sparks = new SceneObject("Fuse", at: new(0.34f, 0.82f))
        {
            new Particles("ray")
            {
                Rate = 70,
                Life = (0.1f, 0.3f),
                Speed = (3, 8),
                Size = (0.15f, 0.35f),
                Gravity = 1,
                Aligned = true,
                Order = 2,
                Tint = new(0xff, 0xd2, 0x5a),
            },
        };
        var bomb = new SceneObject("Bomb", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.5f,
                Gravity = 2,
                AngularDrag = 2,
                Continuous = true,
            },
            new Circle(0.58f) { Friction = 0.6f, Bounce = 0.35f },
            new Sprite("round-bomb") { At = new(0, 0.11f) },
            new LitBomb
            {
                FuseSteps = fuse,
                IgnoresTouches = ignoresTouches,
                Explosion = blast,
                Sparks = sparks,
            },
            new SceneObject("Band")
            {
                new Sprite("round-bomb-band") { Order = 1 },
                new TeamTint(),
            },
            sparks,
        };
        bomb.LocalScale = new Vector2(size);
        return bomb;
    }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        looks = Object.GetAllBelow<Visual>(withInactive: true).ToArray();
        shape = Object.GetAll<Collider>().ToArray();
        Object.Weapon().Make(Explosion, body);
    }

    protected override void OnEnable()
    {
        (burntSteps, hasExploded, hitSomebody) = (0, false, false);
        Explosion.Active = false;
        Show(true);
    }

    protected override void OnStep()
    {
        if (hasExploded && !Explosion.Active)
            Object.Active = false;
        if (hasExploded)
            return;
        if (hitSomebody)
            body.Velocity *= KeptSpeed;
        hitSomebody = false;
        if (++burntSteps >= FuseSteps)
            Object.Weapon().Send(Explosion, Object.Position);
        if (Explosion.Active)
            GoOff();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        hitSomebody |= Layer.IsBody(other.Layer);
        if (!IgnoresTouches && !(other.Tag == Tags.Ground && other.Layer == Layer.Ground))
            burntSteps = Math.Min(burntSteps * Haste, FuseSteps);
    }

    protected override void OnDisable() => body.LetGo(this);

    private void GoOff()
    {
        hasExploded = true;
        Show(false);
        body.Hold(this, Holds.All);
    }

    private void Show(bool on)
    {
        foreach (var look in looks)
            look.Enabled = on;
        foreach (var piece in shape)
            piece.Enabled = on;
        if (Sparks != null)
            Sparks.Active = on;
    }
}
