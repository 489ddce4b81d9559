namespace Brivo.Arena;

/// <summary>A wall of lamps that takes new colours every two seconds, each a little off its neighbour's.</summary>
public sealed class LampWall : Component
{
    /// <summary>The lamps by column and row.</summary>
    public required Sprite[,] Lamps { get; init; }

    protected override void OnStart() => Repeat(Recolour, 1, 2);

    private void Recolour()
    {
        var chance = World.EffectRandom;
        var colour = new Vector3(chance.Range(0, 0.3f), chance.Range(0.3f, 1), chance.Range(0.6f, 1));
        for (var x = 0; x < Lamps.GetLength(0); x++)
        for (var y = 0; y < Lamps.GetLength(1); y++)
        {
            Lamps[x, y].Tint = new Color(colour);
            colour += new Vector3(chance.Range(-0.3f, 0.3f), chance.Range(-0.3f, 0.3f), chance.Range(-0.3f, 0.3f));
        }
    }
}
