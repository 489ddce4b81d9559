using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A beam along its object's own up: it ends at the first thing that it meets, pushes that, and hurts enemies again and again.</summary>
public sealed class Beam : Component
{
    private readonly Line rim = new() { SortLayer = 10, Colour = Lettering.Ink };
    private readonly Line light = new() { SortLayer = 10, Order = 1 };
    private readonly Line core = new() { SortLayer = 10, Order = 2 };
    private readonly SceneObject end = new("End")
    {
        new Sprite("flash") { SortLayer = 10, Order = 3 },
        new Particles("ray")
        {
            Rate = 50,
            Life = (0.1f, 0.25f),
            Speed = (6, 16),
            Size = (0.2f, 0.5f),
            Drag = 4,
            Aligned = true,
            SortLayer = 10,
            Order = 2,
        },
        new TeamTint(),
    };

    private int restStepsLeft;

    /// <summary>How far it reaches where nothing stops it.</summary>
    public float Reach { get; init; } = 14;

    public float Width { get; init; } = 0.4f;

    /// <summary>Of a full health, before the part of the body is counted.</summary>
    public float Damage { get; init; } = 0.03f;

    /// <summary>Steps from one hurt to the next.</summary>
    public int Pace { get; init; } = 8;

    /// <summary>The speed that each of them gives along the beam.</summary>
    public float Shove { get; init; } = 2;

    /// <summary>How long it is just now.</summary>
    public float Length { get; private set; }

    /// <summary>A hidden beam that shines as long as it is shown; put it where it leaves the weapon.</summary>
    public static SceneObject Build(Beam beam) => new SceneObject("Beam") { beam, beam.rim, beam.light, beam.core, beam.end }.Hidden();

    protected override void OnCreate()
    {
        rim.Width = Width + 0.16f;
        light.Width = Width;
        core.Width = Width * 0.4f;
    }

    protected override void OnEnable()
    {
        restStepsLeft = 0;
        light.Colour = TeamColour.Bright[Object.Weapon().Team];
        Shine();
    }

    protected override void OnStep()
    {
        var hit = Shine();
        if (--restStepsLeft > 0 || hit is not { Collider: var met } || Object.Weapon().Copied)
            return;
        var pushed = Object.Strike(met.Object, Damage)?.Chest ?? met.Body;
        if (pushed is not { Kind: BodyKind.Dynamic })
            return;
        restStepsLeft = Pace;
        pushed.Shove(Object.Up * Shove);
    }

    protected override void OnLateFrame()
    {
        var (from, to) = (Object.Position, Object.Position + Object.Up * Length);
        foreach (var line in (ReadOnlySpan<Line>)[rim, light, core])
        {
            line.Points.Clear();
            line.Points.Add(from);
            line.Points.Add(to);
        }
        // It trembles a little, as light does.
        light.Width = Width * (1 + 0.15f * MathF.Sin((float)World.Time.Now * 70));
        end.Position = to;
    }

    private RayHit? Shine()
    {
        var weapon = Object.Weapon();
        var (enemies, chest) = (Layer.Enemies(weapon.Team), weapon.Owner.Chest.Position);
        // Whoever is right before the lens, or in it, is met on the way there.
        var hit = World.Physics.Ray(chest, Object.Position - chest, Vector2.Distance(chest, Object.Position), enemies) is { } near
            ? near with
            {
                Distance = 0,
            }
            : World.Physics.Ray(
                Object.Position,
                Object.Up,
                Reach,
                Layer.EnemiesAndArms(weapon.Team) | Layer.Mask(Layer.Ground, Layer.Loose)
            );
        Length = hit?.Distance ?? Reach;
        end.Active = hit != null;
        return hit;
    }
}
