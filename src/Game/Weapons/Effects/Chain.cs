namespace Brivo.Weapons;

/// <summary>A row of links between two places. What is slack of it hangs down in the middle.</summary>
public sealed class Chain : Component
{
    private const float LinkLength = 0.36f,
        LeastLinkScale = 0.6f;

    /// <param name="link">The drawing of one link, upright.</param>
    public static SceneObject Build(string link, int links)
    {
        var chain = new SceneObject("Chain") { new Chain() };
        for (var i = 0; i < links; i++)
            chain.Add(new SceneObject("Link") { new Sprite(link) });
        return chain;
    }

    /// <summary>Lays the links between two places; called in every late frame.</summary>
    /// <param name="length">Of the whole chain.</param>
    public void Hang(Vector2 start, Vector2 end, float length)
    {
        var slack = MathF.Sqrt(Math.Max(0, length * length - Vector2.DistanceSquared(start, end)));
        var low = (start + end) / 2 - new Vector2(0, slack);
        var links = Object.Children;
        var before = start;
        for (var i = 0; i < links.Count; i++)
        {
            var share = (i + 1f) / links.Count;
            var after = Vector2.Lerp(Vector2.Lerp(start, low, share), Vector2.Lerp(low, end, share), share);
            (links[i].Position, links[i].Rotation) = ((before + after) / 2, (after - before).Angle() - 90);
            links[i].LocalScale = new Vector2(1, Math.Max(LeastLinkScale, Vector2.Distance(before, after) / LinkLength));
            before = after;
        }
    }
}
