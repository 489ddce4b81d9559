namespace Brivo.Fighters;

/// <summary>What a bot knows of a weapon's ability: from and up to which distance of its enemy it is worth firing.</summary>
/// <param name="Aimed">The stick has to point at the enemy.</param>
public sealed record FiringHint(float From, float UpTo, bool Aimed = true)
{
    /// <summary>Hits whoever is near enough, as most do.</summary>
    public static readonly FiringHint Hit = new(0, 17.3f);

    /// <summary>Protects its owner, or strikes all around him.</summary>
    public static readonly FiringHint Shield = new(0, 4.5f, Aimed: false);

    /// <summary>Takes its owner to an enemy whom he can't reach yet.</summary>
    public static readonly FiringHint Move = new(6, 25);

    /// <summary>Lies in wait for somebody.</summary>
    public static readonly FiringHint Trap = new(3, 14, Aimed: false);

    /// <summary>Nothing that a bot should fire now.</summary>
    public static readonly FiringHint Never = new(0, 0);

    /// <summary>Fired as soon as it can be, wherever the enemy is.</summary>
    public static readonly FiringHint Always = new(0, float.MaxValue, Aimed: false);

    /// <summary>It is worth firing at an enemy who is so far away.</summary>
    public bool Reaches(float distance) => distance >= From && distance < UpTo;
}
