namespace Brivo.Weapons;

/// <summary>A jagged arc of light that never stands still, upwards from its object.</summary>
public sealed class Arc : Component
{
    private const int Pieces = 9;

    /// <summary>How often a second it jumps, and how far to the sides.</summary>
    private const float Pace = 26,
        Width = 0.13f;

    private readonly Line line = new()
    {
        InWorld = false,
        StartWidth = 0.1f,
        EndWidth = 0.05f,
        Order = 3,
    };

    public float Length { get; init; } = 1;

    protected override void OnCreate() => Object.Add(line);

    protected override void OnFrame()
    {
        var beat = (int)(World.Time.Now * Pace);
        line.Points.Clear();
        for (var i = 0; i <= Pieces; i++)
            line.Points.Add(new(Width * MathF.Sin(beat * 12.9f + i * 78.2f), Length * i / Pieces));
    }
}
