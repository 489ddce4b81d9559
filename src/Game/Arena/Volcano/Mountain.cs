using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The volcano behind the lake; now and then it spits fire, and the ground trembles a little.</summary>
public sealed class Mountain : Component
{
    private const float SecondsToFirst = 3,
        SecondsBetween = 9;

    private static readonly Clip Rumble = new(
        "volcano rumbles",
        s => s.Noise(2.2f).Low(260, 90).Drive(4).Rise(0.2f).Hold(0.6f).And.Sine(1.4f, 60, 32).Drive(4).Rise(0.05f).Volume(0.8f)
    );

    public required Particles Fire { get; init; }

    public static SceneObject Build()
    {
        var fire = new Particles("volcano-spark")
        {
            Attached = true,
            Spread = 50,
            Speed = (4, 11),
            Gravity = 0.5f,
            Life = (1.6f, 3.2f),
            Size = (0.15f, 0.4f),
            Tail = 0.22f,
            TailColours = new((0, new(255, 170, 70)), (1, Color.Transparent)),
            SortLayer = -10,
            Order = -968,
        };
        return new("Mountain")
        {
            new Parallax { Speed = 0.97f },
            new SceneObject("Smoke", at: new(4.4f, 10.6f))
            {
                new Sprite("volcano-smoke") { SortLayer = -10, Order = -970 },
                new Sway { Degrees = 1.5f, Seconds = 11 },
            },
            new Sprite("volcano-cone")
            {
                At = new(0, 1),
                SortLayer = -10,
                Order = -969,
            },
            new SceneObject("Crater", at: new(0.1f, 5.6f), turn: 90) { fire },
            new Mountain { Fire = fire },
        };
    }

    protected override void OnStart() => Repeat(Erupt, SecondsToFirst, SecondsBetween);

    private void Erupt()
    {
        Fire.Emit(70);
        Fire.Object.PlaySound(Rumble, 0.4f);
        Brawl.Here.Shaken.Tell(0.12f);
    }
}
