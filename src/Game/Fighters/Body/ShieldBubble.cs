namespace Brivo.Fighters;

/// <summary>The bubble of the energy shield: grows until it is full or hit, and shrinks with every hit once it is full.</summary>
public sealed class ShieldBubble : Component
{
    /// <summary>The shrinking bubble meets the same blade again and again.</summary>
    private const int StepsBetweenHits = 10;

    public const float GrowthPerStep = 0.3f;

    /// <summary>Units a second for each unit that its owner is ahead of it.</summary>
    private const float FollowingSpeed = 12;

    /// <summary>Nobody gets so many units ahead of it by himself.</summary>
    private const float Leap = 5;

    /// <summary>On which it was raised: a vehicle would drive its owner out of it.</summary>
    private readonly MovingGround ground = new();

    private readonly Sprite picture = new("shield") { SortLayer = 10 };
    private Body body = null!;
    private Fighter owner = null!;
    private float firstSize;
    private int pauseLeft;
    private bool wasHit;
    private bool wasFull;

    /// <summary>Scale to which it grows.</summary>
    public float FullSize { get; set; }

    public float Size { get; private set; }

    /// <summary>Counts as a weapon, so that others clash with it.</summary>
    public static SceneObject Build()
    {
        var bubble = new ShieldBubble();
        return new SceneObject("Shield", Layer.Weapon0, tag: Tags.WeaponPart)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Circle(0.62f),
            bubble.picture,
            bubble,
            new Lifetime(),
        }.Hidden();
    }

    protected override void OnCreate() =>
        (body, owner, firstSize) = (Object.Need<Body>(), Object.GetAbove<Fighter>()!, Object.LocalScale.X);

    protected override void OnEnable()
    {
        wasHit = wasFull = false;
        picture.Tint = TeamColour.Bright[Math.Max(0, Layer.TeamOf(Object.Layer))];
        Resize(firstSize);
        ground.StandOn(owner.Ridden());
    }

    protected override void OnStep()
    {
        pauseLeft--;
        if (FullSize > Size && !wasHit)
            Resize(Size + GrowthPerStep);
        if (Size > FullSize / 1.2f)
            wasFull = true;
        if (Brawl.Here.Rules.HasOtherTricks)
            Follow();
        else if (ground.Piece != null && ground.Way() is { } way && way != Vector2.Zero)
            body.MoveBy(way);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.OtherObject.Tag != Tags.WeaponPart || !wasFull || pauseLeft > 0)
            return;
        pauseLeft = StepsBetweenHits;
        wasHit = true;
        Resize(Math.Max(0, Size - 1));
    }

    private void Follow()
    {
        var way = owner.Chest.Position - body.Position;
        // Whoever comes out of a portal has it there at once: it would shove everybody on its way.
        if (way.Length() > Leap)
            body.Position += way;
        else
            body.MoveBy(FollowingSpeed * World.Time.Step * way);
    }

    private void Resize(float to)
    {
        Size = to;
        Object.LocalScale = new Vector2(to);
    }
}
