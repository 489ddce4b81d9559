namespace Brivo.Arena;

/// <summary>Two walls and an arch, which close a room all around.</summary>
/// <param name="Half">From its middle to a wall.</param>
/// <param name="Bottom">Where the walls begin.</param>
/// <param name="Shoulder">Where the arch begins.</param>
/// <param name="Rise">From there to its top.</param>
internal sealed record Vault(float Half, float Bottom, float Shoulder, float Rise)
{
    private const float Thickness = 6;
    private const int Pieces = 16;

    public float Bounce { get; init; }

    /// <param name="share">From the left end of the arch to its right end.</param>
    /// <param name="outside">How far beyond the inner side.</param>
    public Vector2 OnArch(float share, float outside = 0)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.PI);
        return new(-(Half + outside) * cos, Shoulder + (Rise + outside) * sin);
    }

    /// <summary>In plain pieces: what flies against them never gets caught inside.</summary>
    public SceneObject Build()
    {
        var vault = new SceneObject("Vault", Layer.Ground, tag: Tags.Wall) { Wall(-1), Wall(1) };
        for (var i = 0; i < Pieces; i++)
        {
            var (from, to) = ((float)i / Pieces, (i + 1f) / Pieces);
            vault.Add(new Polygon(OnArch(from), OnArch(to), OnArch(to, Thickness), OnArch(from, Thickness)) { Bounce = Bounce });
        }
        return vault;
    }

    private Box Wall(int side) =>
        new(Thickness, Shoulder - Bottom) { At = new(side * (Half + Thickness / 2), (Shoulder + Bottom) / 2), Bounce = Bounce };
}
