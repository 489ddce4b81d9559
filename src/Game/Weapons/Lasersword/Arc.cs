namespace Brivo.Weapons;

/// <summary>A jagged arc of light that never stands still, upwards from its object.</summary>
public sealed class Arc : Component
{
    private const int Pieces = 9;

    private const float JumpsPerSecond = 26,
        HalfWidth = 0.13f;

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
        var beat = (int)(World.Time.Now * JumpsPerSecond);
        line.Points.Clear();
        for (var i = 0; i <= Pieces; i++)
            line.Points.Add(new(HalfWidth * MathF.Sin(beat * 12.9f + i * 78.2f), Length * i / Pieces));
    }
}
