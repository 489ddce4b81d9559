namespace Brivo.Weapons;

/// <summary>Holds the cone. A scoop that was thrown grows anew while the weapon rests, and has a cherry on top when it is done.</summary>
public sealed class HeldIceCream : HeldWeapon
{
    /// <summary>How large the whole scoop is, in units.</summary>
    private const float Whole = 1.5f;

    public required Sprite Cherry { get; init; }

    protected override void Steer()
    {
        base.Steer();
        ReadySprite!.Size = new Vector2(Whole * Math.Max(0.1f, Charge));
        Cherry.Enabled = Ready;
    }
}
