namespace Brivo.Arena;

/// <summary>Drops blocks over the course of a survival run.</summary>
public sealed class BlockRain : Component
{
    private BlockPool pool = null!;

    /// <summary>Seconds from drop to drop.</summary>
    public float Every { get; init; } = 10;

    /// <summary>Builds a block.</summary>
    public required Func<SceneObject> Thing { get; init; }

    public float Left { get; init; }

    public float Right { get; init; }

    /// <summary>Blocks that can lie around at once.</summary>
    public int Amount { get; init; } = 3;

    public float Lowest { get; init; }

    public float Highest { get; init; }

    /// <summary>Seconds until the first drop.</summary>
    public float FirstAfter { get; init; }

    /// <summary>Drops happen only while it is set.</summary>
    public bool Drops { get; set; } = true;

    protected override void OnStart()
    {
        pool = new BlockPool(World, Thing, Amount);
        Repeat(Drop, FirstAfter, Every);
    }

    private void Drop()
    {
        if (!Drops)
            return;
        var height = OwnRandom.Range(Lowest, Highest);
        pool.Drop(new(OwnRandom.Range(Left, Right), height), Object.Rotation);
    }
}
