namespace Brivo.Duel;

/// <summary>Swings a leg, against the other leg, in the rhythm of a walk.</summary>
public sealed class Jambe : Component
{
    public Body rb = null!;

    public Jambe otherLeg = null!;

    public PlayerDirection BrasMove = null!;

    /// <summary>1 swings back, 2 swings forth; a leg in any other state hangs.</summary>
    public int state = 1;

    /// <summary>Degrees a second.</summary>
    public float revSpeed = 250;

    /// <summary>A second stick, for weapons that walk the legs.</summary>
    public Vector2 WeaponMoove;
}
