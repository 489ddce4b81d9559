namespace Brivo.Fighters;

/// <summary>Mirrors a piece of a look towards the side to which the fighter points.</summary>
internal sealed class Facing : Component
{
    /// <summary>How far the hand must be on the other side: nobody looks to and fro while he holds it up.</summary>
    private const float Sure = 0.5f;

    public required Fighter Fighter { get; init; }

    protected override void OnFrame()
    {
        var way = Fighter.Chest.Object.ToLocal(Fighter.Hand.Position).X;
        if (MathF.Abs(way) < Sure || MathF.Sign(way) == MathF.Sign(Object.LocalScale.X))
            return;
        Object.LocalScale *= new Vector2(-1, 1);
        Object.LocalPosition *= new Vector2(-1, 1);
    }
}
