namespace Brivo;

/// <summary>The tags that tell things apart on contact.</summary>
public static class Tags
{
    /// <summary>Every piece of a weapon: a clash when hit, skipped when a stickman is resized.</summary>
    public const string WeaponPart = "weapon part";

    public const string SmallLimb = "small limb";
    public const string Limb = "limb";
    public const string Head = "head";

    /// <summary>Ground that feet stand on.</summary>
    public const string Ground = "ground";

    /// <summary>Ground that throws feet up.</summary>
    public const string SpringGround = "spring ground";

    /// <summary>Ground that only stops shots.</summary>
    public const string Wall = "wall";

    /// <summary>What the bots avoid like lava, and where no hook holds.</summary>
    public const string Hazard = "hazard";

    /// <summary>Whether something belongs to the arena, be it fixed or loose.</summary>
    public static bool IsArena(SceneObject thing) => thing.Layer == Layer.Ground || thing.Tag is Ground or SpringGround or Wall;
}
