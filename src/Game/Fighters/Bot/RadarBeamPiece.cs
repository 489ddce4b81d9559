namespace Brivo.Fighters;

/// <summary>A piece of a radar's beam. It lights up in what it has met, and rests for as long.</summary>
internal sealed class RadarBeamPiece : Component
{
    public const float Length = 4;

    private static readonly Color ClearTint = Color.White * 0.35f,
        GroundTint = Color.Black * 0.35f;

    private readonly Sprite beam = new("radar-beam") { Tint = ClearTint, SortLayer = 10 };

    /// <summary>Steps until it feels again.</summary>
    private int restLeft;

    /// <summary>Its place in the beam, from 0 outwards.</summary>
    public required int Number { get; init; }

    public required RadarBot Radar { get; init; }

    public required int Team { get; init; }

    protected override void OnCreate() => Object.Add(beam);

    protected override void OnStep()
    {
        if (restLeft > 0 && --restLeft == 0)
            beam.Tint = ClearTint;
        if (restLeft > 0)
            return;
        var half = Object.Right * (Length / 2);
        if (
            World.Physics.Line(
                Object.Position - half,
                Object.Position + half,
                Layer.Mask(Layer.Ground, Layer.Lava) | Layer.Enemies(Team),
                triggers: true
            )
            is not { Collider.Object: var thing }
        )
            return;
        (var echo, restLeft, beam.Tint) = thing.Layer switch
        {
            Layer.Ground => (Echo.Ground, 2, GroundTint),
            Layer.Lava => (Echo.Danger, 5, Color.Red),
            _ => (Echo.Enemy, 5, Color.Lime),
        };
        Radar.Hear(Number, echo, thing);
    }
}
