using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A fish with teeth that leaps from one side of the pond's middle to the other. Bubbles tell where it comes out.</summary>
public sealed class Pike : Component
{
    private const float SecondsToRest = 4.5f,
        SecondsToWarn = 1.3f,
        SecondsToFly = 1.5f;
    private const float Height = 8;
    private const float Deep = 2.5f;

    private static readonly HitSounds Bite = new()
    {
        Hit =
        [
            new("pike bite", s => s.Noise(0.05f).Band(2600).And.Triangle(0.09f, 500, 160).Drive(3).And.Noise(0.04f).At(0.07f).Band(1800)),
        ],
    };

    private static readonly Clip Leap = new("pike leaps", s => s.Noise(0.35f).Band(500, 3000).Rise(0.03f).And.Sine(0.25f, 120, 420));

    private float time;
    private int side = 1;

    public required SceneObject Bubbles { get; init; }

    public required SceneObject Above { get; init; }

    public required float Surface { get; init; }

    /// <summary>How far from the middle it comes out and dives in.</summary>
    public required float Reach { get; init; }

    public static SceneObject Build(float surface, float reach)
    {
        var bubbles = new SceneObject("Bubbles", turn: 90)
        {
            new Particles("pond-bubble")
            {
                Rate = 26,
                Spread = 150,
                Speed = (0.5f, 3),
                Size = (0.15f, 0.5f),
                Life = (0.3f, 0.8f),
                Order = 52,
            },
        }.Hidden();
        var above = Threat.Build(new(0, surface), 2 * reach + 2, Height, marked: false);
        return new("Pike's place")
        {
            bubbles,
            above,
            new SceneObject("Pike", Layer.Lava, new(0, surface - 8), tag: Tags.Hazard)
            {
                new Capsule(3, 0.9f) { IsTrigger = true },
                new Sprite("pike") { Order = -1 },
                new KillZone
                {
                    ThrowDirection = new(0, 0.16f),
                    Harm = 0.3f,
                    HitSounds = Bite,
                },
                new Pike
                {
                    Surface = surface,
                    Reach = reach,
                    Bubbles = bubbles,
                    Above = above,
                },
            }.Moved(),
        };
    }

    protected override void OnStep()
    {
        var before = time;
        time += World.Time.Step;
        if (time < SecondsToRest)
            return;
        if (before < SecondsToRest)
            Announce();
        var flight = (time - SecondsToRest - SecondsToWarn) / SecondsToFly;
        if (flight < 0)
            return;
        if (Bubbles.Active)
        {
            Bubbles.Active = false;
            Object.PlaySound(Leap, 0.5f);
        }
        var (x, y) = (side * Reach * (2 * flight - 1), Surface - Deep + 4 * (Height + Deep) * flight * (1 - flight));
        var climb = MathF.Atan2(4 * (Height + Deep) * (1 - 2 * flight), 2 * Reach);
        Object.TravelTo(new(x, y));
        Object.Rotation = side * MathHelper.ToDegrees(climb);
        if (flight < 1)
            return;
        time = 0;
        Above.Active = false;
    }

    private void Announce()
    {
        side = -side;
        Object.LocalScale = new(side, 1);
        Object.Position = new(-side * Reach, Surface - Deep);
        Bubbles.Position = new(-side * (Reach - 0.5f), Surface);
        Bubbles.Active = Above.Active = true;
    }
}
