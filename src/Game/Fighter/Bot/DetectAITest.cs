namespace Brivo.Fighter;

/// <summary>A piece of a radar's beam. It lights up in what it has met, and rests for as long.</summary>
internal sealed class DetectAITest : Component
{
    public const float Length = 4;

    private static readonly Color Clear = Color.White * 0.35f, Ground = Color.Black * 0.35f;

    private readonly Sprite sp = new("radar-beam") { Tint = Clear, SortLayer = 10 };

    /// <summary>Steps until it feels again.</summary>
    private int Time;

    /// <summary>Its place in the beam, from 0 outwards.</summary>
    public required int Piece { get; init; }

    public required radarDetect sourceRadar { get; init; }

    public required int Team { get; init; }

    protected override void OnCreate() => Object.Add(sp);

    protected override void OnStep()
    {
        if (Time > 0 && --Time == 0)
            sp.Tint = Clear;
        if (Time > 0)
            return;
        var half = Object.Right * (Length / 2);
        if (World.Physics.Line(Object.Position - half, Object.Position + half, Layer.Mask(Layer.Ground, Layer.Lava) | Layer.Enemies(Team), triggers: true) is not { Collider.Object: var thing })
            return;
        (var echo, Time, sp.Tint) = thing.Layer switch
        {
            Layer.Ground => (Echo.Ground, 2, Ground),
            Layer.Lava => (Echo.Danger, 5, Color.Red),
            _ => (Echo.Enemy, 5, Color.Lime),
        };
        sourceRadar.Hear(Piece, echo, thing);
    }
}
