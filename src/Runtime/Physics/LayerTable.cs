namespace Brivo.Runtime;

/// <summary>Which layers touch which: symmetric; all do at first.</summary>
public sealed class LayerTable
{
    private readonly int[] masks = Enumerable.Repeat(~0, 32).ToArray();

    /// <summary>Changes with the table, so that colliders know when to ask again.</summary>
    internal int Version { get; private set; }

    public void Set(int one, int other, bool touch)
    {
        Version++;
        masks[one] = touch ? masks[one] | (1 << other) : masks[one] & ~(1 << other);
        masks[other] = touch ? masks[other] | (1 << one) : masks[other] & ~(1 << one);
    }

    /// <summary>All that a layer touches.</summary>
    public int Mask(int layer) => masks[layer];
}
