namespace Brivo.Weapons;

/// <summary>Flies point first, sticks in the body that it hits, and vanishes soon after any hit.</summary>
public sealed class Arrow : Component
{
    private const int FlightSteps = 120;

    private Body body = null!;
    private Sticking sticking = null!;
    private int stepsLeft;
    private int flown;

    /// <summary>It has met something and no longer turns into its flight.</summary>
    public bool HasTouched { get; private set; }

    public bool SticksInBody => sticking.Struck != null;

    /// <summary>A hidden part of the arrow, shown where it vanishes after a hit; it hides itself when it is done.</summary>
    public SceneObject? EndEffect { get; init; }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        sticking = Object.With(new Sticking());
    }

    protected override void OnEnable()
    {
        (HasTouched, stepsLeft, flown) = (false, 0, 0);
        Object.Need<Collider>().Enabled = true;
        EndEffect?.SetParent(null);
    }

    protected override void OnDisable()
    {
        body.LetGo(this);
        if (sticking.Struck is { } struck)
            struck.Drag = 0;
        sticking.Loosen();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        HasTouched = true;
        body.Hold(this, Holds.Rotation);
        var other = contact.OtherObject;
        if (other.Tag is Tags.Head or Tags.Limb or Tags.SmallLimb && contact.OtherBody is { } part && !SticksInBody)
            Stick(part, other.Tag == Tags.SmallLimb ? 1 : 0.1f);
        if (stepsLeft < 1)
            stepsLeft = other.Tag switch
            {
                Tags.Head or Tags.Limb or Tags.SmallLimb => 10,
                Tags.WeaponPart => 12,
                Tags.Ground or Tags.SpringGround or Tags.Wall => 3,
                _ => 0,
            };
    }

    protected override void OnStep()
    {
        if (--stepsLeft == 1 || ++flown > FlightSteps)
        {
            Object.Active = false;
            if (stepsLeft == 1)
                EndEffect?.Show(Object.Position);
        }
        else if (!HasTouched)
            Heading.Face(body);
    }

    private void Stick(Body part, float drag)
    {
        Object.Need<Collider>().Enabled = false;
        part.Drag = drag;
        sticking.Stick(part);
    }
}
