namespace Brivo.Arena;

/// <summary>Lets meteors fall from high above, somewhere around its own place.</summary>
public sealed class DropsFromAbove : Component
{
    private const float Height = 40;

    private BlockPool pool = null!;

    /// <summary>Seconds from drop to drop.</summary>
    public float Every { get; init; } = 10;

    /// <summary>Builds a meteor.</summary>
    public required Func<SceneObject> Thing { get; init; }

    /// <summary>Against its own place, like the next.</summary>
    public float Left { get; init; }

    public float Right { get; init; }

    /// <summary>Meteors that can be about at once.</summary>
    public int Amount { get; init; } = 3;

    protected override void OnStart()
    {
        pool = new BlockPool(World, Thing, Amount);
        Repeat(Drop, Every, Every);
    }

    private void Drop()
    {
        if (Object.ActiveInTree)
            pool.Drop(new(Object.Position.X + OwnRandom.Range(Left, Right), Height), 0);
    }
}
