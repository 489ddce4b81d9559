using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A small whirlwind that wanders over the sand. It throws everybody high up: that hurts a little, and may be the way to a ledge.</summary>
public sealed class DustDevil : Component
{
    private const float Speed = 6.5f,
        Width = 3,
        Height = 7;

    private const float Harm = 0.05f,
        Respite = 2;

    private static readonly Vector2 Throw = new(4, 15);

    private static readonly Clip Whoosh = new(
        "dust devil",
        s => s.Noise(0.7f).Band(420, 2600).Rise(0.2f).And.Sine(0.5f, 200, 620).Rise(0.1f).Volume(0.4f)
    );

    private readonly Mercy mercy = new();
    private readonly List<Health> caught = [];
    private readonly SceneObject[] rings =
    [
        .. Enumerable
            .Range(0, 7)
            .Select(static number => new SceneObject("Ring", at: new(0, 0.5f + number))
            {
                new Sprite("twister-ring")
                {
                    Size = new(1.4f + 0.55f * number, 1.3f),
                    Order = 8,
                    Alpha = 0.8f,
                },
            }),
    ];

    public static SceneObject Build()
    {
        var devil = new DustDevil();
        return new SceneObject("Dust devil")
        {
            new Box(Width, Height) { At = new(0, Height / 2), IsTrigger = true },
            new SceneObject("Danger", Layer.Lava)
            {
                new Box(2 * Width, Height) { At = new(Width / 2, Height / 2), IsTrigger = true },
            },
            new SceneObject("Dust", turn: 90)
            {
                new Particles("puff")
                {
                    Rate = 18,
                    Spread = 170,
                    Speed = (2, 6),
                    Drag = 2,
                    Life = (0.4f, 0.9f),
                    Size = (0.5f, 1.2f),
                    Tint = new(232, 190, 128),
                    Order = 9,
                },
            },
            devil.rings,
            devil,
        }.Hidden();
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (Guests.Of(other.Object) is not { IsDead: false } fighter || mercy.Spares(fighter))
            return;
        mercy.Spare(fighter, Respite);
        caught.Add(fighter);
        Object.PlaySound(Whoosh, 0.4f);
    }

    protected override void OnStep()
    {
        var ahead = Object.Position + new Vector2(Speed * World.Time.Step, 2);
        Object.Position = World.Physics.GroundBelow(ahead, 12) ?? ahead with { Y = 0 };
        foreach (var fighter in caught)
            if (fighter.IsAlive())
            {
                fighter.Throw(Throw);
                fighter.Fighter.FallAnew();
                fighter.Hurt(Harm, null, Object);
            }
        caught.Clear();
    }

    protected override void OnFrame()
    {
        for (var ring = 0; ring < rings.Length; ring++)
            rings[ring].LocalPosition = new(0.16f * ring * MathF.Sin((float)World.Time.Now * 4 + 0.7f * ring), rings[ring].LocalPosition.Y);
    }
}
