using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Lets things fall from above, somewhere around its own place.</summary>
public sealed class DropsFromAbove : Component
{
    private BlockPool pool = null!;

    /// <summary>Seconds from drop to drop.</summary>
    public float Every { get; init; } = 10;

    /// <summary>Builds one of them.</summary>
    public required Func<SceneObject> Thing { get; init; }

    /// <summary>Against its own place, like the next.</summary>
    public float Left { get; init; }

    public float Right { get; init; }

    /// <summary>Where they begin to fall.</summary>
    public float Height { get; init; } = 40;

    /// <summary>As many can be about at once.</summary>
    public int Amount { get; init; } = 3;

    protected override void OnStart()
    {
        pool = new BlockPool(World, Thing, Amount);
        Repeat(Drop, Every, Every);
    }

    private void Drop()
    {
        if (Object.ActiveInTree && !Brawl.Here.Decided)
            pool.Drop(new(Object.Position.X + OwnRandom.Range(Left, Right), Height), 0);
    }
}
