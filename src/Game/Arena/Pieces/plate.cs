namespace Brivo.Arena;

/// <summary>Drops its object a little and tilts it, once, right after the start; how deep is up to chance.</summary>
public sealed class plate : Component
{
    protected override void OnStart() => Later(Dep, 0.2f);

    private void Dep()
    {
        Object.Position += new Vector2(0, World.Random.Range(-10, -7));
        Object.Depth += 30;
        Object.Rotation += 45;
    }
}
