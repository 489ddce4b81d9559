using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>A sign over the road. It comes at full speed, low enough for whoever stands on a roof; one can jump onto it or over it.</summary>
public sealed class Gantry : Component
{
    private const float Speed = 19,
        StartDistance = 50,
        EndDistance = 90,
        SecondsToFirst = 6,
        SecondsToRest = 4;
    private const float LowHeight = 2.6f,
        HighHeight = 5.2f;

    private static readonly Clip Whoosh = new(
        "sign passes",
        s => s.Noise(1.4f).Band(300, 1400).Rise(0.7f).Drive(2).And.Sine(1.4f, 130, 70).Rise(0.6f).Volume(0.5f)
    );
    private static readonly Clip Horn = new(
        "lorry horn",
        s => s.Saw(0.9f, 185).Thick(0.2f).Drive(2).Low(1500).Hold(0.5f).And.Saw(0.9f, 233).Thick(0.2f).Drive(2).Low(1700).Hold(0.5f)
    );

    private static readonly HitSounds Bang = new()
    {
        Hit = [new("sign hits", s => s.Metal(0.6f, 170).Drive(3).And.Sine(0.25f, 200, 60).Drive(4).And.Noise(0.1f).Low(2600))],
    };

    private float rest = SecondsToFirst;
    private bool heard;

    public static SceneObject Build(float road)
    {
        var ahead = Threat.Build(new(-11, 0), width: 20, height: 5, marked: false);
        ahead.Add(new EscapeHint { WayOut = new(0, 1) });
        ahead.Active = true;
        return new SceneObject("Sign", Layer.Ground, new(StartDistance, 0), tag: Tags.Ground)
        {
            new Box(6, HighHeight - LowHeight) { At = new(0, (HighHeight + LowHeight) / 2) },
            new Sprite("drive-sign") { At = new(0, (HighHeight + LowHeight) / 2), Order = 4 },
            new Sprite("drive-mast")
            {
                At = new(2.4f, (LowHeight + road) / 2),
                Size = new(0.6f, LowHeight - road),
                Tiled = true,
                Order = -190,
            },
            new SceneObject("Edge", Layer.Lava)
            {
                new Box(0.8f, HighHeight - LowHeight - 0.4f) { At = new(-3, (HighHeight + LowHeight) / 2), IsTrigger = true },
                new KillZone
                {
                    ThrowDirection = new(-0.07f, 0.06f),
                    Harm = 0.07f,
                    HitSounds = Bang,
                },
            },
            ahead,
            new OneWay(),
            new Gantry(),
        }.Moved();
    }

    protected override void OnStep()
    {
        if (rest > 0)
        {
            rest -= World.Time.Step;
            if (rest <= 0)
                SoundEffects.Play(Horn, 0.5f);
            return;
        }
        var x = Object.Position.X - Speed * World.Time.Step;
        if (x < -EndDistance)
            (Object.Position, rest, heard) = (new(StartDistance, 0), SecondsToRest, false);
        else
            Object.TravelTo(new(x, 0));
        if (heard || x > 24)
            return;
        heard = true;
        Object.PlaySound(Whoosh, 0.3f);
    }
}
