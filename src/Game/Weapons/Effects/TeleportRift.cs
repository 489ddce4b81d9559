using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Brings its owner to where it is, a moment after it was shown. Nothing touches him around the jump.</summary>
public sealed class TeleportRift : Component
{
    /// <summary>At which it leaves. No blow makes it faster: it would take its owner out of the world.</summary>
    public const float Speed = 26;

    /// <summary>Nothing touches him any more.</summary>
    private const int FadeStep = 33;

    private const int JumpStep = 34,
        ArrivalStep = 35;

    private static readonly Vector2 ExitVelocity = new(0, 6);

    private readonly Changes changes = new();
    private Body body = null!;
    private Fighter owner = null!;
    private int steps;

    /// <summary>Shown where he arrives; it hides itself when it is done.</summary>
    public required SceneObject Arrival { get; init; }

    /// <summary>Goes off where he arrives.</summary>
    public SceneObject? Blast { get; init; }

    /// <summary>A hole in the air that flies ahead.</summary>
    public static SceneObject Build(SceneObject? blast = null)
    {
        var arrival = new SceneObject("Arrival")
        {
            new RenewsParts(),
            new Lifetime { Steps = 40 },
            new Particles("ray")
            {
                Burst = 26,
                Speed = (8, 22),
                Drag = 5,
                Size = (0.4f, 0.9f),
                Aligned = true,
                SortLayer = 10,
                Tint = new(0xff, 0, 0xff),
            },
            Weapons.Blast.Ring(3, 0.4f, seconds: 0.3f),
        };
        return new("Rift", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.2f,
                Gravity = 0,
                Drag = 1.2f,
                Continuous = true,
            },
            new Circle(0.6f),
            new Sprite("rift"),
            new Particles("ray")
            {
                Rate = 40,
                Life = (0.2f, 0.4f),
                Speed = (-6, -3),
                Radius = 1.8f,
                Size = (0.2f, 0.5f),
                Aligned = true,
                Attached = true,
                Order = -1,
            },
            new TeamTint(),
            new TeleportRift { Arrival = arrival, Blast = blast },
        };
    }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        Object.Weapon().Make(Arrival, body);
        if (Blast != null)
            Object.Weapon().Make(Blast, body);
    }

    protected override void OnEnable() => steps = 0;

    protected override void OnStep()
    {
        body.Velocity = body.Velocity.AtMost(Speed);
        switch (++steps)
        {
            case FadeStep:
                owner = Object.Weapon().Owner;
                foreach (var collider in owner.Object.GetAllBelow<Collider>())
                    if (collider.Object.Get<Lifetime>() == null)
                        changes.Set(Trait.On, collider, false);
                break;
            case JumpStep when owner.Fights():
                // A tenth of the jump beyond, so that he comes out of it.
                Teleport.MoveBeyond(owner, Object.Position, 0.1f);
                break;
            case ArrivalStep:
                if (owner.Fights())
                {
                    owner.Health.Throw(ExitVelocity);
                    Object.Weapon().Send(Arrival, owner.Chest.Position);
                    if (Blast != null)
                        Object.Weapon().Send(Blast, owner.Chest.Position);
                }
                Object.Active = false;
                break;
        }
    }

    protected override void OnDisable() => changes.End();
}
