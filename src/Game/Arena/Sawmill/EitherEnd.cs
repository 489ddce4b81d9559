namespace Brivo.Arena;

/// <summary>Leaves it to chance at which end a way begins, so that nobody is always its first victim.</summary>
public sealed class EitherEnd : Component
{
    /// <summary>Around the middle of the arena.</summary>
    public required Vector2[] Way { get; init; }

    protected override void OnCreate()
    {
        if (OwnRandom.Chance(0.5f))
            for (var i = 0; i < Way.Length; i++)
                Way[i].X = -Way[i].X;
        Object.Position = Way[0];
    }
}
