using Microsoft.Xna.Framework.Graphics;

namespace Brivo.Runtime;

/// <summary>The graphics card's own pictures, one for each surface.</summary>
internal sealed class Textures(Game game) : IDisposable
{
    private readonly Dictionary<PixelSurface, Texture2D> used = [];
    private readonly Stack<Texture2D> spare = new();

    public long Bytes => 4L * PixelSurface.Side * PixelSurface.Side * (used.Count + spare.Count);

    public Texture2D Of(PixelSurface surface)
    {
        if (!used.TryGetValue(surface, out var texture))
            used[surface] = texture = spare.TryPop(out var left) ? left : Build();
        return texture;
    }

    /// <summary>Takes back those of surfaces that are gone.</summary>
    public void Collect()
    {
        foreach (var (surface, texture) in used)
            if (surface.IsGone)
            {
                used.Remove(surface);
                spare.Push(texture);
            }
    }

    /// <summary>
    /// Gives back what is left over, but for one that the play will soon need: to make it takes time that a frame hasn't.
    /// Only for a moment when a picture may take its time.
    /// </summary>
    public void Prepare()
    {
        while (spare.Count > 1)
            spare.Pop().Dispose();
        if (spare.Count == 0)
            spare.Push(Build());
    }

    public void Dispose()
    {
        foreach (var texture in used.Values.Concat(spare))
            texture.Dispose();
    }

    private Texture2D Build() => new(game.GraphicsDevice, PixelSurface.Side, PixelSurface.Side);
}
