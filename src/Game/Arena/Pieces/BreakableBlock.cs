namespace Brivo.Arena;

/// <summary>A block that weapons wear down until it is gone; switched on again, it is whole.</summary>
public sealed class BreakableBlock : Component, IReactive
{
    private const float Wear = 0.06f;

    public float Strength { get; private set; }

    public float FullStrength { get; init; } = 1;

    /// <summary>Darkens with the damage.</summary>
    public required Visual Face { get; init; }

    public Clip? FirstHitSound { get; init; }

    public Clip? SecondHitSound { get; init; }

    public Clip? ThirdHitSound { get; init; }

    /// <summary>Hits are heard.</summary>
    public bool SoundsWhenHit { get; init; }

    /// <summary>It breaks.</summary>
    public void React() => Object.Active = false;

    protected override void OnCreate() => Strength = FullStrength;

    protected override void OnContactBegin(in Contact contact)
    {
        if (!contact.Touches(Tags.WeaponPart) || Object.Parent != null && contact.OtherObject.Parent == Object.Parent)
            return;
        Strength = Math.Max(0, Strength - Wear);
        if (Strength == 0)
        {
            this.Do();
            return;
        }
        Face.Tint = new Color(new Vector3(Strength / FullStrength));
        if (SoundsWhenHit)
            Object.PlaySound(
                World.EffectRandom.Range(0, 3) switch
                {
                    0 => FirstHitSound,
                    1 => SecondHitSound,
                    _ => ThirdHitSound,
                },
                Strength
            );
    }

    protected override void OnDisable()
    {
        Strength = FullStrength;
        Face.Tint = Color.White;
    }
}
