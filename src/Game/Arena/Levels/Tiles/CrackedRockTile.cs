namespace Brivo.Arena;

/// <summary>Hangs in the air until a hard blow tears it loose.</summary>
public sealed class CrackedRockTile : Component
{
    /// <summary>The squared speed of such a blow.</summary>
    private const float Blow = 850;

    private static readonly Clip Crack = new(
        "rock tears loose",
        s => s.Noise(0.12f).Band(1400, 500).Drive(3).And.Noise(0.5f).At(0.06f).Low(500, 120).Volume(0.7f)
    );

    private Body body = null!;

    public static SceneObject Build(TileData data)
    {
        var block = PlainTiles.Heavy(data);
        block.Add(new CrackedRockTile());
        return block;
    }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        body.Hold(this, Holds.All);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (body.Held == Holds.None || contact.RelativeVelocity.LengthSquared() <= Blow)
            return;
        body.LetGo(this);
        Object.PlaySound(Crack, 0.5f);
    }
}
