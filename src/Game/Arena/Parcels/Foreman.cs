using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>Turns all belts around now and then; his arrow tells where the lowest one runs, and blinks before it changes its mind.</summary>
public sealed class Foreman : Component
{
    private const float SecondsBetweenStamps = 8,
        SecondsToWarn = 1.4f;

    private static readonly Color Calm = new(140, 255, 180),
        Alarm = new(255, 90, 80);

    private static readonly Clip Siren = new(
        "belts turn",
        s =>
            s.Square(0.3f, 660)
                .Low(2400)
                .And.Square(0.3f, 495)
                .At(0.32f)
                .Low(2400)
                .And.Square(0.3f, 660)
                .At(0.64f)
                .Low(2400)
                .And.Square(0.4f, 495)
                .At(0.96f)
                .Low(2400)
    );
    private static readonly Clip Motor = new(
        "belts start",
        s => s.Saw(0.9f, 45, 120).Thick(0.3f).Low(700, 1300).Drive(3).Rise(0.2f).And.Noise(0.7f).Band(300, 800).Rise(0.2f).Volume(0.6f)
    );

    public required Belt[] Belts { get; init; }

    public required Sprite Arrow { get; init; }

    public static SceneObject Build(Vector2 top, SceneObject[] belts)
    {
        var arrow = new Sprite("parcel-arrow")
        {
            At = new(0, -1.6f),
            Tint = Calm,
            Order = -19,
        };
        return new("Sign", Layer.Ground, top, tag: Tags.Ground)
        {
            new Box(8, 0.6f) { At = new(0, -0.3f) },
            new OneWay(),
            new Sprite("parcel-sign") { At = new(0, -1.5f), Order = -20 },
            arrow,
            new Foreman { Belts = [.. belts.Select(belt => belt.Need<Belt>())], Arrow = arrow },
        };
    }

    protected override void OnStart() => Repeat(Warn, SecondsBetweenStamps - SecondsToWarn, SecondsBetweenStamps);

    private void Warn()
    {
        Arrow.Tint = Alarm;
        SoundEffects.Play(Siren, 0.5f);
        Later(Turn, SecondsToWarn);
    }

    private void Turn()
    {
        foreach (var belt in Belts)
            belt.Speed = -belt.Speed;
        (Arrow.FlipX, Arrow.Tint) = (!Arrow.FlipX, Calm);
        SoundEffects.Play(Motor, 0.4f);
    }
}
