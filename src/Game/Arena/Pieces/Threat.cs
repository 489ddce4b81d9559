namespace Brivo.Arena;

/// <summary>A place that something is about to strike. While it is switched on, people see its mark and bots leave it.</summary>
public sealed class Threat : Component
{
    private const float SecondsPerBeat = 0.6f;

    private Sprite? mark;

    /// <param name="foot">The middle of its lower edge.</param>
    /// <param name="marked">False where something else shows it.</param>
    public static SceneObject Build(Vector2 foot, float width, float height, bool marked = true)
    {
        var place = new SceneObject("Threat", Layer.Lava, foot)
        {
            new Box(width, height) { At = new(0, height / 2), IsTrigger = true },
        };
        if (marked)
        {
            place.Add(new Sprite("threat-mark") { Size = new(width, 1.5f), Order = 6 });
            place.Add(new Threat());
        }
        place.Active = false;
        return place;
    }

    /// <summary>What flies up to both sides where something heavy lands.</summary>
    public static Particles Dust() =>
        new("dust")
        {
            Spread = 170,
            Radius = 1.6f,
            Speed = (4, 15),
            Drag = 4,
            Life = (0.4f, 0.9f),
            Size = (0.5f, 1.3f),
            Shrink = 1.6f,
            Order = 6,
        };

    protected override void OnCreate() => mark = Object.Need<Sprite>();

    protected override void OnFrame() => mark!.Alpha = 0.75f + 0.25f * MathF.Sin((float)World.Time.Now * MathF.Tau / SecondsPerBeat);
}
