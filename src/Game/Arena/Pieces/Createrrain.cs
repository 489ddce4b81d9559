namespace Brivo.Arena;

/// <summary>Drops blocks over the course of a survival run.</summary>
public sealed class Createrrain : Component
{
    private BlockPool blockPool = null!;

    /// <summary>Seconds from drop to drop.</summary>
    public float fireTime { get; init; } = 10;

    /// <summary>Builds a block.</summary>
    public required Func<SceneObject> bloc { get; init; }

    public float MinPosition { get; init; }

    public float MaxPosition { get; init; }

    /// <summary>Blocks that can lie around at once.</summary>
    public int pooledAmount { get; init; } = 3;

    public float hauteurObjectmin { get; init; }

    public float hauteurObjectmax { get; init; }

    /// <summary>Seconds until the first drop.</summary>
    public float TimeDepartBloc { get; init; }

    /// <summary>Drops happen only while it is set.</summary>
    public bool active { get; set; } = true;

    protected override void OnStart()
    {
        blockPool = new BlockPool(World, bloc, pooledAmount);
        Repeat(CreaBlocs, TimeDepartBloc, fireTime);
    }

    private void CreaBlocs()
    {
        if (!active)
            return;
        var height = World.Random.Range(hauteurObjectmin, hauteurObjectmax);
        blockPool.Drop(new(World.Random.Range(MinPosition, MaxPosition), height), Object.Rotation);
    }
}
