namespace Brivo.Arena;

/// <summary>A piece of a floor. It bears the first stroke of the ball and breaks at the second.</summary>
public sealed class Brickwork : Component
{
    private static readonly Clip Crack = new("slab cracks", s => s.Noise(0.3f).Band(700, 300).Drive(4).And.Sine(0.25f, 140, 50).Drive(3));
    private static readonly Clip Crash = new(
        "slab breaks",
        s => s.Noise(0.9f).Low(1500, 260).Drive(3).Tremble(15, 0.6f).And.Sine(0.5f, 100, 34).Drive(4)
    );

    private bool cracked;

    public required Sprite Face { get; init; }

    public required Particles Rubble { get; init; }

    public static SceneObject Build(float x, float top)
    {
        var face = new Sprite("wreck-slab") { At = new(0, -0.45f), Order = -10 };
        var rubble = new Particles("wreck-brick")
        {
            Spread = 200,
            Radius = 0.8f,
            Speed = (3, 12),
            Gravity = 1.6f,
            Life = (0.8f, 1.6f),
            Size = (0.4f, 1),
            Order = 8,
        };
        return new("Slab's place", at: new(x, top))
        {
            new SceneObject("Slab", Layer.Ground, tag: Tags.Ground)
            {
                new Box(3.2f, 0.9f) { At = new(0, -0.45f) },
                new OneWay(),
                face,
                new Brickwork { Face = face, Rubble = rubble },
            },
            new SceneObject("Rubble", turn: 90) { rubble },
        };
    }

    public void Strike()
    {
        Rubble.Emit(cracked ? 26 : 8);
        Object.PlaySound(cracked ? Crash : Crack, 0.5f);
        if (cracked)
        {
            Object.Active = false;
            Rubble.Jolt(0.6f);
        }
        (cracked, Face.Drawing) = (true, "wreck-slab-cracked");
    }
}
