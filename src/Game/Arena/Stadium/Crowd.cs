namespace Brivo.Arena;

/// <summary>People in the stands: a wave runs through them, and at a goal all jump.</summary>
public sealed class Crowd : Component
{
    private const float WaveSpeed = 14,
        WaveEvery = 70;

    private float[] seats = [];
    private float joy;

    public required Sprite[] Groups { get; init; }

    public void Cheer() => joy = 1;

    protected override void OnStart() => seats = [.. Groups.Select(group => group.At.Y)];

    protected override void OnFrame()
    {
        var now = (float)World.Time.Now;
        joy = Math.Max(0, joy - World.Time.Delta / 4);
        for (var i = 0; i < Groups.Length; i++)
        {
            var x = Groups[i].At.X;
            var wave = MathF.IEEERemainder(x - now * WaveSpeed, WaveEvery) / 6;
            var jump = joy * MathF.Abs(MathF.Sin(now * 9 + i * 2.4f));
            Groups[i].At = new(x, seats[i] + 0.3f * MathF.Exp(-wave * wave) + 0.4f * jump);
        }
    }
}
