namespace Brivo.Arena;

/// <summary>Light that runs through a row of lamps.</summary>
public sealed class RunningLight : Component
{
    private const float SecondsPerLamp = 0.14f;
    private const int Apart = 3;

    private static readonly Color Lit = new(255, 226, 122),
        Dim = new(150, 70, 150);

    private int turn;

    public required Sprite[] Lamps { get; init; }

    protected override void OnStart() => Repeat(Next, 0, SecondsPerLamp);

    private void Next()
    {
        turn++;
        for (var i = 0; i < Lamps.Length; i++)
            Lamps[i].Tint = (i + turn) % Apart == 0 ? Lit : Dim;
    }
}
