namespace Brivo.Weapons;

/// <summary>A steel spring between two places; it gets thinner as it stretches.</summary>
public sealed class Coil : Component
{
    private readonly Line rim = new() { Colour = Lettering.Ink };
    private readonly Line steel = new() { Colour = Shine };

    private static Color Shine => new(0xc9, 0xd6, 0xf4);

    /// <summary>How often it turns back.</summary>
    public int Turns { get; init; } = 12;

    /// <summary>From its middle to its side.</summary>
    public float Width { get; init; } = 0.25f;

    /// <summary>How thick the steel is.</summary>
    public float Wire { get; init; } = 0.1f;

    public int Order { get; init; }

    /// <summary>Lays it anew; called in every late frame.</summary>
    public void Lay(Vector2 from, Vector2 to)
    {
        var across = (to - from).Unit().Turned(90) * Width;
        rim.Points.Clear();
        steel.Points.Clear();
        for (var i = 0; i <= Turns; i++)
        {
            var side = i == 0 || i == Turns ? 0 : i % 2 * 2 - 1;
            var point = Vector2.Lerp(from, to, (float)i / Turns) + across * side;
            rim.Points.Add(point);
            steel.Points.Add(point);
        }
    }

    protected override void OnCreate()
    {
        rim.Order = steel.Order = Order;
        rim.Width = Wire + 0.14f;
        steel.Width = Wire;
        Object.Add(rim);
        Object.Add(steel);
    }
}
