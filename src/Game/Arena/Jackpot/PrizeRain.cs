namespace Brivo.Arena;

/// <summary>Things that rain down on the arena, one after the other, each time the machine pays out.</summary>
public sealed class PrizeRain : Component
{
    private const float Height = 19,
        Reach = 16;

    private BlockPool pool = null!;
    private int left;

    public required Func<SceneObject> Thing { get; init; }

    /// <summary>At each payout.</summary>
    public required int Amount { get; init; }

    /// <summary>Seconds from one to the next.</summary>
    public required float Every { get; init; }

    public void Pour()
    {
        left = Amount;
        Repeat(Drop, 0, Every);
    }

    protected override void OnStart() => pool = new(World, Thing, Amount);

    private void Drop()
    {
        pool.Drop(new(OwnRandom.Range(-Reach, Reach), Height), OwnRandom.Range(0f, 360));
        if (--left == 0)
            Cancel(Drop);
    }
}
