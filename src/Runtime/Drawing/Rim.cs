namespace Brivo.Runtime;

/// <summary>A line around what a sprite shows, in a colour of its own. It goes where the sprite goes, and lies behind it.</summary>
public sealed class Rim(Sprite sprite) : Visual
{
    public override Area Bounds => sprite.Bounds;

    protected internal override void Paint(Painter painter)
    {
        if (sprite.Running)
            sprite.PaintRim(painter, Tint);
    }
}
