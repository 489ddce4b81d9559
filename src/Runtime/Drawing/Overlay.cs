namespace Brivo.Runtime;

/// <summary>Something that paints itself over the world, in page measures.</summary>
public abstract class Overlay : Component
{
    /// <summary>From low to high, each over the one before.</summary>
    public int Order { get; init; }

    protected internal abstract void Paint(Painter painter);

    protected internal override void OnEnable() => World.Stage.Add(this);

    protected internal override void OnDisable() => World.Stage.Remove(this);
}
