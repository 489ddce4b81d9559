namespace Brivo.Fighters;

/// <summary>The bubble of the energy shield: grows until it is full or hit, and shrinks with every hit once it is full.</summary>
public sealed class ShieldBubble : Component
{
    /// <summary>The shrinking bubble meets the same blade again and again.</summary>
    private const int StepsBetweenHits = 10;

    public const float GrowthPerStep = 0.3f;

    /// <summary>Scale to which it grows.</summary>
    public float FullSize = 6;

    public required Sprite Picture { get; init; }

    private float firstSize;
    private int pauseLeft;
    private bool wasHit;
    private bool wasFull;

    public float Size { get; private set; }

    protected override void OnCreate() => firstSize = Object.LocalScale.X;

    protected override void OnEnable()
    {
        wasHit = wasFull = false;
        Picture.Tint = TeamColour.Bright[Math.Max(0, Layer.TeamOf(Object.Layer))];
        Resize(firstSize);
    }

    protected override void OnStep()
    {
        pauseLeft--;
        if (FullSize > Size && !wasHit)
            Resize(Size + GrowthPerStep);
        if (Size > FullSize / 1.2f)
            wasFull = true;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.OtherObject.Tag != Tags.WeaponPart || !wasFull || pauseLeft > 0)
            return;
        pauseLeft = StepsBetweenHits;
        wasHit = true;
        Resize(Math.Max(0, Size - 1));
    }

    private void Resize(float to)
    {
        Size = to;
        Object.LocalScale = new Vector2(to);
    }
}
