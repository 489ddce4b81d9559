namespace Brivo.Weapons;

/// <summary>Holds the cone. A scoop that was thrown grows anew while the weapon rests, and has a cherry on top when it is done.</summary>
public sealed class HeldIceCream : HeldWeapon
{
    private const float ScoopSize = 1.5f;

    public required Sprite Cherry { get; init; }

    protected override void Steer()
    {
        base.Steer();
        ReadySprite!.Size = new Vector2(ScoopSize * Math.Max(0.1f, Charge));
        Cherry.Enabled = Charge == 1;
    }
}
