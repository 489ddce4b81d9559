namespace Brivo.Arena;

/// <summary>Drops its object a little and tilts it, once, right after the start; how deep is up to chance.</summary>
public sealed class DropsAndTilts : Component
{
    protected override void OnStart() => Later(Drop, 0.2f);

    private void Drop()
    {
        Object.Position += new Vector2(0, OwnRandom.Range(-10, -7));
        Object.Depth += 30;
        Object.Rotation += 45;
    }
}
