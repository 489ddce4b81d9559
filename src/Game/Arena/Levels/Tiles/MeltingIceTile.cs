namespace Brivo.Arena;

/// <summary>Ice that shrinks once somebody has touched it, and keeps its shape until it is gone.</summary>
public sealed class MeltingIceTile : Component
{
    private const float WidthPerStep = 1 / 25f,
        LeastWidth = 1;

    private Vector2 lossPerStep;

    public static SceneObject Build(TileData data)
    {
        var block = PlainTiles.Still(data);
        block.Add(new MeltingIceTile());
        return block;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (lossPerStep == Vector2.Zero)
            lossPerStep = Object.LocalScale * (WidthPerStep / MathF.Abs(Object.LocalScale.X));
    }

    protected override void OnStep()
    {
        Object.LocalScale -= lossPerStep;
        if (MathF.Abs(Object.LocalScale.X) < LeastWidth && lossPerStep != Vector2.Zero)
            Object.Active = false;
    }
}
