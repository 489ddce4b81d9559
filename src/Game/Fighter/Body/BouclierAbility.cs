namespace Brivo.Fighter;

/// <summary>The bubble of the energy shield: grows until it is full or hit, and shrinks with every hit once it is full.</summary>
public sealed class BouclierAbility : Component
{
    /// <summary>Steps after a hit in which no other counts: the shrinking bubble meets the same blade again and again.</summary>
    private const int HitPause = 10;

    /// <summary>Scale to which it grows.</summary>
    public float sizeMax = 6;

    /// <summary>Growth in a step.</summary>
    public float growFactor = 0.3f;

    public required Sprite Picture { get; init; }

    private float sizeStart;
    private int pause;
    private bool attackedShield;
    private bool reachMaxSize;

    public float size { get; private set; }

    protected override void OnCreate() => sizeStart = Object.LocalScale.X;

    protected override void OnEnable()
    {
        attackedShield = reachMaxSize = false;
        Picture.Tint = TeamColour.Bright[Math.Max(0, Layer.TeamOf(Object.Layer))];
        Resize(sizeStart);
    }

    protected override void OnStep()
    {
        pause--;
        if (sizeMax > size && !attackedShield)
            Resize(size + growFactor);
        if (size > sizeMax / 1.2f)
            reachMaxSize = true;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.OtherObject.Tag != Tags.WeaponPart || !reachMaxSize || pause > 0)
            return;
        pause = HitPause;
        attackedShield = true;
        Resize(Math.Max(0, size - 1));
    }

    private void Resize(float to)
    {
        size = to;
        Object.LocalScale = new Vector2(to);
    }
}
