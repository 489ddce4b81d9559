namespace Brivo.Duel;

/// <summary>A fighter's health and team, its death, and what others do to its body for a while.</summary>
public sealed partial class CharHP : Component
{
    /// <summary>0 to 3.</summary>
    public int TeamP { get; private set; }

    /// <summary>1 is full; at 0 the fighter dies.</summary>
    public float Hp { get; set; } = 1;

    /// <summary>Multiplied into every damage.</summary>
    public float damRedu { get; set; } = 1;

    public bool death { get; set; }

    public bool stun { get; private set; }

    /// <summary>The upper torso.</summary>
    public required Body corps { get; init; }

    /// <summary>Every part of the body, the upper torso first.</summary>
    public required Body[] allRb { get; init; }

    public required PlayerDirection playerData { get; init; }

    /// <summary>Switched off at death and during a stun.</summary>
    public Component[] scriptRemove { get; init; } = [];

    /// <summary>The fighter's own contact damage, ready for its team and switched off.</summary>
    public CollisionWeapon? colWeap { get; init; }

    /// <summary>Put on the layer of the team's weapons.</summary>
    public SceneObject? bout { get; init; }

    public barre? barreHp { get; init; }

    public TournateState? stunTurn { get; init; }

    public congelation? congel { get; init; }

    /// <summary>Never dies of damage, and shows no health.</summary>
    public bool bot { get; init; }

    /// <summary>Its death ends a survival run.</summary>
    public bool Survival { get; init; }

    /// <summary>The one of the map editor's test play, who cannot die.</summary>
    public bool mapEditor { get; init; }

    public bool BossChecker { get; init; }

    /// <summary>Gives the fighter its team and kind; called once, when its weapon is there.</summary>
    public void InitPlayer(int team, int type)
    {
    }

    /// <summary>Takes health away, or gives it where the amount is negative; more than 15 kills at once.</summary>
    public void ApplyDamage(float amount)
    {
    }
}
