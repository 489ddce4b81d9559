namespace Brivo.Arena;

/// <summary>A block that weapons wear down until it is gone; switched on again, it is whole.</summary>
public sealed class BlockDes : Component
{
    private const float Wear = 0.06f;

    public float Hp { get; private set; }

    public float MaxHp { get; init; } = 1;

    /// <summary>Darkens with the damage.</summary>
    public required Visual AppBlock { get; init; }

    public Clip? CoupArme1 { get; init; }

    public Clip? CoupArme2 { get; init; }

    public Clip? CoupArme3 { get; init; }

    /// <summary>Hits are heard.</summary>
    public bool Block { get; init; }

    protected override void OnCreate() => Hp = MaxHp;

    protected override void OnContactBegin(in Contact contact)
    {
        if (!contact.Touches(Tags.WeaponPart) || Object.Parent != null && contact.OtherObject.Parent == Object.Parent)
            return;
        Hp -= Wear;
        if (Hp <= 0)
        {
            Object.Active = false;
            return;
        }
        AppBlock.Tint = new Color(new Vector3(Hp / MaxHp));
        if (Block)
            Object.Say(World.EffectRandom.Range(0, 3) switch { 0 => CoupArme1, 1 => CoupArme2, _ => CoupArme3 }, Hp);
    }

    protected override void OnDisable()
    {
        Hp = MaxHp;
        AppBlock.Tint = Color.White;
    }
}
