namespace Brivo.Weapons;

/// <summary>Throws the card in front. One of its kind that is still out is called back.</summary>
public sealed class CardAbility : ABILITY_CLASS
{
    private SceneObject[] bullets = [];

    /// <summary>Where a card leaves.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 30;

    protected override void Make() => bullets = [Make(Cards.Burst(), weapon.Rb!), Make(Cards.Binding(), weapon.Rb!), Make(Cards.Exchange(), weapon.Rb!)];

    protected override void Begin()
    {
        Play(Cards.Flick);
        Shoot(bullets[numAb], SpawnPoint.Position, PowerHit * SpeedBullet);
    }
}
