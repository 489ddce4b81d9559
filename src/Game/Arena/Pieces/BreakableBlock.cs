namespace Brivo.Arena;

/// <summary>A block that weapons wear down until it is gone; switched on again, it is whole.</summary>
public sealed class BreakableBlock : Component, IReactive
{
    private const float Wear = 0.06f;

    public float Strength { get; private set; }

    public float FullStrength { get; init; } = 1;

    /// <summary>Darkens with the damage.</summary>
    public required Visual Face { get; init; }

    /// <summary>One of them is heard at each hit.</summary>
    public Clip[] Sounds { get; init; } = [];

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
        if (Sounds.Length > 0)
            Object.PlaySound(World.EffectRandom.Pick(Sounds), Strength);
    }

    protected override void OnDisable()
    {
        Strength = FullStrength;
        Face.Tint = Color.White;
    }
}
