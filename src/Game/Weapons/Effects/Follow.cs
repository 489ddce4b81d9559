using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Lets a shot fly back to the weapon that sent it, harder and harder, and vanish there.</summary>
public sealed class Follow : Component
{
    /// <summary>Steps until it hits harder, and steps in which it can't be home yet.</summary>
    private const int Soft = 30, Away = 10;

    /// <summary>Squared distance within which it is home, and squared speed from which it is slowed.</summary>
    private const float Home = 7, Fast = 1000;

    private Body rb = null!;
    private Collider[] shape = [];
    private float speedReturn;
    private int time;

    /// <summary>What it does to whom it passes.</summary>
    public required ColisionAera ca { get; init; }

    /// <summary>Drags along whom it passes.</summary>
    public required AreaEffector ae { get; init; }

    /// <summary>The ghost of a blade, which drags along whom it sweeps.</summary>
    /// <param name="drawing">Its edge up; white takes the owner's colour.</param>
    public static SceneObject Build(string drawing = "crescent", float radius = 1.1f)
    {
        var (hurt, drag) = (new ColisionAera { ContactRed = true, DefaultTime = 10, Sound = true }, new AreaEffector { Mask = Layer.Movable0 });
        return new("Ghost", Layer.Ability0)
        {
            new Body { Mass = 0.3f, Gravity = 0 },
            new Circle(radius) { IsTrigger = true },
            new Sprite(drawing),
            new Trail { At = new(-radius, -0.6f), Edge = new(radius, -0.6f), Life = 0.13f, Colours = Trails.Fading(0.5f), Order = -1 },
            new SpriteColTeam(),
            hurt,
            drag,
            new Follow { ca = hurt, ae = drag },
            new DestroyInTime { timeToDesactive = 150 },
        };
    }

    protected override void OnCreate()
    {
        rb = Object.Need<Body>();
        shape = Object.GetAll<Collider>().ToArray();
    }

    protected override void OnEnable()
    {
        (time, speedReturn) = (0, 1);
        Harm(0, 0, 0);
        Touch(true);
    }

    protected override void OnStep()
    {
        speedReturn += 0.1f;
        var way = Object.Need<Effect>().rbLink.Position - rb.Position;
        if (time <= Soft)
            Harm(0.03f, 20, 10);
        else
            Harm(0.05f, 65, 3);
        rb.Push(way * speedReturn);
        if (rb.Velocity.LengthSquared() > Fast)
            rb.Velocity /= 1.05f;
        Heading.Face(rb);
        ae.Angle = rb.Velocity.Angle();
        if (way.LengthSquared() < Home && time > Away)
            Object.Active = false;
        time++;
    }

    protected override void OnDisable()
    {
        Harm(0, 0, 0);
        Touch(false);
    }

    private void Harm(float damage, float force, float drag) => (ca.DAMAGE, ae.Force, ae.Drag) = (damage, force, drag);

    private void Touch(bool on)
    {
        ca.Enabled = on;
        foreach (var piece in shape)
            piece.Enabled = on;
    }
}
