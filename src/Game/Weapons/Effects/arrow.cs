namespace Brivo.Weapons;

/// <summary>Flies point first, sticks in the body that it hits, and vanishes soon after any hit.</summary>
public sealed class arrow : Component
{
    /// <summary>Steps after which an arrow that meets nothing is gone.</summary>
    private const int Flight = 120;

    private Body body = null!;
    private Sticking sticking = null!;
    private int steps;
    private int flown;

    /// <summary>It has met something and no longer turns into its flight.</summary>
    public bool HasTouch { get; private set; }

    /// <summary>It sticks in a body.</summary>
    public bool TouchBody => sticking.Struck != null;

    /// <summary>A hidden part of the arrow, shown where it vanishes; it hides itself when it is done.</summary>
    public SceneObject? shootExplosion { get; init; }

    /// <summary>Vanishes sooner after it hit a weapon.</summary>
    public bool DestroyOnHit { get; init; }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        sticking = Object.With(new Sticking());
    }

    protected override void OnEnable()
    {
        (HasTouch, steps, flown) = (false, 0, 0);
        Object.Need<Collider>().Enabled = true;
        shootExplosion?.SetParent(null);
    }

    protected override void OnDisable()
    {
        body.Release(this);
        if (sticking.Struck is { } struck)
            struck.Drag = 0;
        sticking.Loosen();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        HasTouch = true;
        body.Hold(this, Holds.Rotation);
        var other = contact.OtherObject;
        if (other.Tag is Tags.Head or Tags.Limb or Tags.SmallLimb && contact.OtherBody is { } part && !TouchBody)
            Stick(part, other.Tag == Tags.SmallLimb ? 1 : 0.1f);
        if (steps < 1)
            steps = other.Tag switch
            {
                Tags.Head or Tags.Limb or Tags.SmallLimb => 10,
                Tags.WeaponPart => DestroyOnHit ? 5 : 12,
                Tags.Ground or Tags.SpringGround or Tags.Wall => 3,
                _ => 0,
            };
    }

    protected override void OnStep()
    {
        if (--steps == 1 || ++flown > Flight)
        {
            Object.Active = false;
            shootExplosion?.Show(Object.Position);
        }
        else if (!HasTouch)
            Heading.Face(body);
    }

    private void Stick(Body part, float drag)
    {
        Object.Need<Collider>().Enabled = false;
        part.Drag = drag;
        sticking.Stick(part);
    }
}
