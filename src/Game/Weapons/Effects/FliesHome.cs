using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets a shot fly back to the weapon that sent it, harder and harder, and vanish there.</summary>
public sealed class FliesHome : Component
{
    /// <summary>After them it hits harder.</summary>
    private const int SoftSteps = 30;

    /// <summary>It can't be home before.</summary>
    private const int LeastSteps = 10;

    private const float HomeDistanceSquared = 7,
        BrakedSpeedSquared = 1000;

    private Body body = null!;
    private Collider[] shape = [];
    private float pull;
    private int steps;

    /// <summary>What it does to whom it passes.</summary>
    public required AreaDamage AreaDamage { get; init; }

    /// <summary>Drags along whom it passes.</summary>
    public required AreaEffector DragArea { get; init; }

    /// <summary>The ghost of a blade, which drags along whom it sweeps.</summary>
    public static SceneObject Build()
    {
        const float radius = 1.1f;
        var (hurt, drag) = (new AreaDamage { Pause = 10, IsHeard = true }, new AreaEffector { Mask = Layer.Movable0 });
        return new("Ghost", Layer.Ability0)
        {
            new Body { Mass = 0.3f, Gravity = 0 },
            new Circle(radius) { IsTrigger = true },
            new Sprite("crescent"),
            new Trail
            {
                At = new(-radius, -0.6f),
                Edge = new(radius, -0.6f),
                Life = 0.13f,
                Colours = Trails.Fading(0.5f),
                Order = -1,
            },
            new TeamTint(),
            hurt,
            drag,
            new FliesHome { AreaDamage = hurt, DragArea = drag },
            new Lifetime { Steps = 150 },
        };
    }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        shape = Object.GetAll<Collider>().ToArray();
    }

    protected override void OnEnable()
    {
        (steps, pull) = (0, 1);
        Harm(0, 0, 0);
        Touch(true);
    }

    protected override void OnStep()
    {
        pull += 0.1f;
        var way = Object.Need<Effect>().LinkedBody.Position - body.Position;
        if (steps <= SoftSteps)
            Harm(0.03f, 20, 10);
        else
            Harm(0.05f, 65, 3);
        body.Push(way * pull);
        if (body.Velocity.LengthSquared() > BrakedSpeedSquared)
            body.Velocity /= 1.05f;
        Heading.Face(body);
        DragArea.Angle = body.Velocity.Angle();
        if (way.LengthSquared() < HomeDistanceSquared && steps > LeastSteps)
            Object.Active = false;
        steps++;
    }

    protected override void OnDisable()
    {
        Harm(0, 0, 0);
        Touch(false);
    }

    private void Harm(float damage, float force, float drag) => (AreaDamage.Damage, DragArea.Force, DragArea.Drag) = (damage, force, drag);

    private void Touch(bool on)
    {
        AreaDamage.Enabled = on;
        foreach (var piece in shape)
            piece.Enabled = on;
    }
}
