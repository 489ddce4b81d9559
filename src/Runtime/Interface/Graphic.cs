namespace Brivo.Runtime;

/// <summary>Something that is painted in its object's place on a page, before the object's children.</summary>
public abstract class Graphic : Component
{
    /// <summary>Fingers don't reach what lies behind it.</summary>
    public bool Solid { get; set; }

    /// <param name="area">The object's own rectangle; its lower left corner is (0, 0).</param>
    protected internal abstract void Paint(Painter painter, Area area);
}
