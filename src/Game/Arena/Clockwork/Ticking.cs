namespace Brivo.Arena;

/// <summary>Ticks whenever its object turns back, now high, now low.</summary>
public sealed class Ticking : Component
{
    private static readonly Clip Tick = new(
        "clock tick",
        s => s.Triangle(0.05f, 1900, 1300).And.Noise(0.02f).Band(4200).And.Metal(0.12f, 900).Volume(0.4f)
    );
    private static readonly Clip Tock = new(
        "clock tock",
        s => s.Triangle(0.06f, 1300, 900).And.Noise(0.02f).Band(3000).And.Metal(0.14f, 640).Volume(0.4f)
    );

    private float angle;
    private int way;

    protected override void OnStart() => angle = Object.Rotation;

    protected override void OnStep()
    {
        var turned = MathF.Sign(Object.Rotation - angle);
        angle = Object.Rotation;
        if (turned == 0 || turned == way)
            return;
        way = turned;
        Object.PlaySound(way > 0 ? Tick : Tock, 0.3f);
    }
}
