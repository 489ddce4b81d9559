namespace Brivo.Runtime;

/// <summary>Another place for its object, and another scale, in windows that are clearly higher than wide. It never becomes wider than the window.</summary>
/// <param name="growth">How much larger it becomes at most in others that are higher than a page needs.</param>
/// <param name="spread">How much larger it becomes at most in those that are broader than a page needs.</param>
public sealed class TallPlace(Vector2 anchor, Vector2 at, float scale, float growth = 1, float spread = 1) : Component
{
    /// <summary>Page units that stay free on each side.</summary>
    private const float Margin = 20;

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
        var (isTall, page, place) = (World.Pages.Tall, World.Pages.Size, Object.Need<Place>());
        var most = isTall ? scale * Math.Clamp(page.X / Pages.Width, 1, spread) : Math.Clamp(page.Y / Pages.Height, 1, growth);
        var wanted = (isTall, most > 1 && place.Size.X > 0 ? Math.Clamp((page.X - 2 * Margin) / place.Size.X, 1, most) : most);
        if (wanted == now)
            return;
        now = wanted;
        place.AnchorMin = place.AnchorMax = place.Pivot = isTall ? anchor : wideAnchor;
        place.At = isTall ? at : wideAt;
        Object.LocalScale = isTall ? new Vector2(now.Scale) : wideScale * now.Scale;
    }
}
