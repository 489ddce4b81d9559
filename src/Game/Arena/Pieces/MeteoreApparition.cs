namespace Brivo.Arena;

/// <summary>Lets meteors fall from high above, somewhere around its own place.</summary>
public sealed class MeteoreApparition : Component
{
    private const float Height = 40;

    private BlockPool blockPool = null!;

    /// <summary>Seconds from drop to drop.</summary>
    public float fireTime { get; init; } = 10;

    /// <summary>Builds a meteor.</summary>
    public required Func<SceneObject> bloc { get; init; }

    /// <summary>Against its own place, like the next.</summary>
    public float MinPosition { get; init; }

    public float MaxPosition { get; init; }

    /// <summary>Meteors that can be about at once.</summary>
    public int pooledAmount { get; init; } = 3;

    protected override void OnStart()
    {
        blockPool = new BlockPool(World, bloc, pooledAmount);
        Repeat(CreaBlocs, fireTime, fireTime);
    }

    private void CreaBlocs()
    {
        if (Object.ActiveInTree)
            blockPool.Drop(new(Object.Position.X + World.Random.Range(MinPosition, MaxPosition), Height), 0);
    }
}
