namespace Brivo.Runtime;

/// <summary>Another place for its object, and another scale, in windows that are clearly higher than wide.</summary>
/// <param name="growth">How much larger it becomes at most in others that are higher than a page needs.</param>
public sealed class TallPlace(Vector2 anchor, Vector2 at, float scale, float growth = 1) : Component
{
    private Vector2 wideAnchor,
        wideAt,
        wideScale;
    private (bool IsTall, float Scale) now = (false, 1);

    protected internal override void OnStart()
    {
        var place = Object.Need<Place>();
        (wideAnchor, wideAt, wideScale) = (place.AnchorMin, place.At, Object.LocalScale);
    }

    protected internal override void OnFrame()
    {
        var (isTall, height) = (World.Pages.Tall, World.Pages.Size.Y / Pages.Height);
        var wanted = (isTall, isTall ? scale : Math.Clamp(height, 1, growth));
        if (wanted == now)
            return;
        now = wanted;
        var place = Object.Need<Place>();
        place.AnchorMin = place.AnchorMax = place.Pivot = isTall ? anchor : wideAnchor;
        place.At = isTall ? at : wideAt;
        Object.LocalScale = isTall ? new Vector2(scale) : wideScale * now.Scale;
    }
}
