using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>What can be seen of one world: its camera, what that sees, and what lies over it.</summary>
public sealed class Stage
{
    private readonly List<Visual> visuals = [];
    private readonly List<Camera> cameras = [];
    private readonly List<Overlay> overlays = [];

    /// <summary>Through which the world is seen: of several that are on, the one that has been so for the longest time.</summary>
    public Camera? Camera => cameras.Count > 0 ? cameras[0] : null;

    /// <summary>How often it has been drawn.</summary>
    public long Pictures { get; internal set; }

    /// <summary>From the one that lies lowest to the highest.</summary>
    internal ReadOnlySpan<Overlay> Overlays => CollectionsMarshal.AsSpan(overlays);

    internal ReadOnlySpan<Visual> Visuals => CollectionsMarshal.AsSpan(visuals);

    internal void Add(Visual visual) => visuals.Add(visual);

    internal void Remove(Visual visual) => visuals.Remove(visual);

    internal void Add(Camera camera) => cameras.Add(camera);

    internal void Remove(Camera camera) => cameras.Remove(camera);

    internal void Add(Overlay overlay)
    {
        var after = overlays.FindIndex(other => other.Order > overlay.Order);
        overlays.Insert(after < 0 ? overlays.Count : after, overlay);
    }

    internal void Remove(Overlay overlay) => overlays.Remove(overlay);

    /// <summary>Reads the drawings of all that is there, so that the first picture doesn't wait for them.</summary>
    internal void Prepare()
    {
        foreach (var visual in visuals)
            _ = visual.Bounds;
    }

    /// <summary>From back to front.</summary>
    internal ReadOnlySpan<Visual> Sorted()
    {
        // Between two frames the order hardly ever changes.
        for (var i = 1; i < visuals.Count; i++)
            if (visuals[i - 1].CompareTo(visuals[i]) > 0)
            {
                visuals.Sort(static (one, other) => one.CompareTo(other));
                break;
            }
        return Visuals;
    }
}
