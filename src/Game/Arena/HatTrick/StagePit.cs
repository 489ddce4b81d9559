using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>What is under the stage. It costs a little health, and the hat over the stage lets out whoever fell.</summary>
public sealed class StagePit : Component
{
    private static readonly HitSounds Trick = new()
    {
        Hit =
        [
            new(
                "vanishes",
                s => s.Sine(0.5f, 1200, 160).Vibrato(14, 1).Room(0.4f).And.Noise(0.4f).Band(3000, 600).Rise(0.05f).Volume(0.6f)
            ),
        ],
    };

    private readonly List<Health> fallen = [];

    public required Vector2 Exit { get; init; }

    public required Particles Smoke { get; init; }

    public static SceneObject Build(float from, Vector2 to)
    {
        var smoke = new Particles("puff")
        {
            Speed = (3, 11),
            Drag = 3,
            Life = (0.5f, 1),
            Size = (0.8f, 2),
            Shrink = 0.3f,
            Tint = new(255, 190, 240),
            SortLayer = 10,
        };
        return new("Trick")
        {
            new SceneObject("Nothing", Layer.Lava, new(0, from))
            {
                new Box(Sea.Width, 10) { At = new(0, -5), IsTrigger = true },
                new KillZone
                {
                    Harm = 0.1f,
                    IsFall = true,
                    ThrowDirection = new(0, 0.01f),
                    HitSounds = Trick,
                },
                new StagePit { Exit = to, Smoke = smoke },
            },
            new SceneObject("Hat above", at: to)
            {
                new Sprite("trick-hat-above") { At = new(0, 1.6f), Order = 41 },
                smoke,
                new Sway { Degrees = 4, Seconds = 3 },
            },
        };
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (Guests.Of(other.Object) is { IsDead: false } fighter && !fallen.Contains(fighter))
            fallen.Add(fighter);
    }

    protected override void OnStep()
    {
        foreach (var fighter in fallen)
            if (fighter is { IsDead: false } && fighter.IsAlive())
            {
                fighter.Appear(Exit - new Vector2(0, 1));
                fighter.Throw(new(OwnRandom.Range(-5f, 5f), -4));
                Smoke.Emit(16);
            }
        fallen.Clear();
    }
}
