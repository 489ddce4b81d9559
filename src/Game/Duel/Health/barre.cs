namespace Brivo.Duel;

/// <summary>The small health bar above a fighter, shown for a while after every change.</summary>
public sealed class barre : Component
{
    public required CharHP hp { get; set; }

    /// <summary>Background and fill.</summary>
    public required Sprite[] bar { get; init; }

    /// <summary>What a full bar means.</summary>
    public float MaxHp { get; private set; } = 1;

    public void ChangeHP(float hp)
    {
    }
}
