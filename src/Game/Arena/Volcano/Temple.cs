namespace Brivo.Arena;

/// <summary>Three steps of stone. The lava takes and gives back all but the top, which is wide enough for a duel.</summary>
internal static class Temple
{
    /// <summary>From the lava to the top: half the width, and the height on which one stands.</summary>
    private static readonly (float Half, float Top)[] Steps = [(20, 0), (13.5f, 3), (8, 6)];

    public static SceneObject Build()
    {
        var temple = new SceneObject("Temple", Layer.Ground, new(0, -7.85f), tag: Tags.Ground)
        {
            new Sprite("temple") { At = new(0, -1.4f) },
        };
        var below = -12f;
        foreach (var (half, top) in Steps)
        {
            temple.Add(new Box(2 * half, top - below) { At = new(0, (top + below) / 2) });
            below = top;
        }
        foreach (var (x, top) in ((float, float)[])[(-18.6f, 0), (15, 0), (-12, 3), (7.2f, 6)])
            temple.Add(Scenery.On("volcano-fern", x, top));
        return new("Temple's place", at: new(0, 7.85f)) { temple.Moved(new LavaLift { Pace = 2.5f, Low = -14.2f }) };
    }
}
