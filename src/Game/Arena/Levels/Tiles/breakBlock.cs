namespace Brivo.Arena;

/// <summary>Hangs in the air until a hard blow tears it loose.</summary>
public sealed class breakBlock : Component
{
    /// <summary>The squared speed of such a blow.</summary>
    private const float Blow = 850;

    private static readonly Clip Crack = new("rock tears loose", s => s.Noise(0.12f).Band(1400, 500).Drive(3).And.Noise(0.5f).At(0.06f).Low(500, 120).Volume(0.7f));

    private Body rb = null!;

    public static SceneObject Build(TileData data)
    {
        var block = Piece.Heavy(data);
        block.Add(new breakBlock());
        return block;
    }

    protected override void OnCreate()
    {
        rb = Object.Need<Body>();
        rb.Hold(this, Holds.All);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (rb.Held == Holds.None || contact.RelativeVelocity.LengthSquared() <= Blow)
            return;
        rb.Release(this);
        Object.Say(Crack, 0.5f);
    }
}
