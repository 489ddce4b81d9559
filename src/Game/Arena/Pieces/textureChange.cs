namespace Brivo.Arena;

/// <summary>A wall of lamps that takes new colours every two seconds, each a little off its neighbour's.</summary>
public sealed class textureChange : Component
{
    /// <summary>The lamps by column and row.</summary>
    public required Sprite[,] texture { get; init; }

    protected override void OnStart() => Repeat(saveall, 1, 2);

    private void saveall()
    {
        var chance = World.EffectRandom;
        var colour = new Vector3(chance.Range(0, 0.3f), chance.Range(0.3f, 1), chance.Range(0.6f, 1));
        for (var x = 0; x < texture.GetLength(0); x++)
            for (var y = 0; y < texture.GetLength(1); y++)
            {
                texture[x, y].Tint = new Color(colour);
                colour += new Vector3(chance.Range(-0.3f, 0.3f), chance.Range(-0.3f, 0.3f), chance.Range(-0.3f, 0.3f));
            }
    }
}
