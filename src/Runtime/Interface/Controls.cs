namespace Brivo.Runtime;

/// <summary>The root of an interface tree, drawn over the world.</summary>
public sealed class Page : Overlay
{
    protected internal override void Paint(Painter painter) { }
}
