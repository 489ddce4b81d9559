namespace Brivo.Runtime;

/// <summary>Another place for its object, and another scale, in windows that are clearly higher than wide.</summary>
public sealed class TallPlace(Vector2 anchor, Vector2 at, float scale) : Component
{
    private Vector2 wideAnchor,
        wideAt,
        wideScale;
    private bool tall;

    protected internal override void OnStart()
    {
        var place = Object.Need<Place>();
        (wideAnchor, wideAt, wideScale) = (place.AnchorMin, place.At, Object.LocalScale);
    }

    protected internal override void OnFrame()
    {
        if (World.Pages.Tall == tall)
            return;
        tall = !tall;
        var place = Object.Need<Place>();
        place.AnchorMin = place.AnchorMax = place.Pivot = tall ? anchor : wideAnchor;
        place.At = tall ? at : wideAt;
        Object.LocalScale = tall ? new Vector2(scale) : wideScale;
    }
}
