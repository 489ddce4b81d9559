namespace Brivo.Arena;

/// <summary>Fourteen keys between two cheeks, and the tune that is played on them.</summary>
public sealed class PianoKeyboard : Component
{
    private const int Keys = 14;
    private const float Width = 2.5f,
        Beat = 0.6f;

    /// <summary>Every so many beats three keys are struck at once.</summary>
    private const int Chord = 6;

    private static readonly int[] Tune = [4, 6, 8, 11, 9, 10, 7, 5, 2, 4, 1, 3, 6, 9, 12, 11, 8, 2, 0, 3, 5, 7, 10, 6];
    private static readonly int[] Scale = [0, 2, 4, 5, 7, 9, 11];

    private static readonly Clip[] Notes =
    [
        .. Enumerable
            .Range(0, Keys)
            .Select(key => new Clip(
                $"piano key {key + 1}",
                s =>
                    s.String(1.3f, Pitch(key))
                        .Room(0.25f)
                        .And.Triangle(0.5f, 2 * Pitch(key))
                        .Volume(0.35f)
                        .And.Noise(0.02f)
                        .Band(1800)
                        .Volume(0.4f)
            )),
    ];

    private int beat;

    public required PianoKey[] All { get; init; }

    public static SceneObject Build()
    {
        var places = Enumerable
            .Range(0, Keys)
            .Select(key =>
                PianoKey.Build((key - (Keys - 1) / 2f) * Width, Notes[key], new Color(0.45f + 0.04f * key, 0.95f - 0.03f * key, 1))
            )
            .ToArray();
        var keyboard = new SceneObject("Keyboard")
        {
            places,
            new PianoKeyboard { All = [.. places.Select(place => place.GetBelow<PianoKey>()!)] },
            Cheek(-1),
            Cheek(1),
            new Sprite("piano-frame") { At = new(0, -9.6f), Order = 5 },
        };
        for (var key = 1; key < Keys; key++)
            if (key % 7 is not (0 or 3))
                keyboard.Add(new Sprite("piano-black") { At = new((key - Keys / 2f) * Width, -2.1f), Order = 2 });
        return keyboard;
    }

    protected override void OnStart() => Repeat(Next, 1.2f, Beat);

    private void Next()
    {
        var key = Tune[beat++ % Tune.Length];
        if (beat % Chord != 0)
            All[key].Announce(loud: false);
        else
            for (var near = Math.Max(0, key - 1); near <= Math.Min(key + 1, Keys - 1); near++)
                All[near].Announce(loud: true);
    }

    private static float Pitch(int key) => 261.6f * MathF.Pow(2, key / 7 + Scale[key % 7] / 12f);

    private static SceneObject Cheek(int side) =>
        new("Cheek", Layer.Ground, new(side * 19.1f, 0), tag: Tags.Ground)
        {
            new Box(3.2f, 8.4f) { At = new(0, -3.2f) },
            new Sprite("piano-cheek")
            {
                At = new(0, -3.2f),
                FlipX = side > 0,
                Order = 6,
            },
        };
}
