namespace Brivo.Weapons;

/// <summary>An object that moves by itself: to and fro like a piston, around its owner, or on its way like a falling rock.</summary>
public sealed class moveObj : Component
{
    /// <summary>The fastest that it drifts aside, in units a second.</summary>
    private const float Drift = 40;

    private Body rb = null!;
    private float num;
    private bool mode;

    public required Moves Type { get; init; }

    /// <summary>By which its speed changes in a step, in units a second.</summary>
    public float acc { get; init; }

    /// <summary>To and fro: the highest speed. Around: the speed at first, and the degrees by which it turns in a step.</summary>
    public float MAXNUM { get; init; }

    /// <summary>To and fro: begins the other way.</summary>
    public bool player2 { get; init; }

    /// <summary>On its way: what goes off where it hits, such as a blast; it hides itself when it is done.</summary>
    public SceneObject? expl { get; init; }

    /// <summary>Its drawing leans to the right.</summary>
    private bool Turned => MathF.IEEERemainder(Object.Rotation, 360) < 0;

    protected override void OnCreate()
    {
        rb = Object.Need<Body>();
        if (expl != null)
            Object.Weapon().Make(expl, rb);
    }

    protected override void OnEnable() => (num, mode) = Type switch
    {
        Moves.ToAndFro => (MAXNUM / 2, Turned != player2),
        Moves.Around => (Turned ? -MAXNUM : MAXNUM, !Turned),
        _ => (0, false),
    };

    protected override void OnStep()
    {
        switch (Type)
        {
            case Moves.ToAndFro:
                num += mode ? acc : -acc;
                mode = mode ? num <= MAXNUM : num < -MAXNUM;
                rb.Velocity = Object.Up * num;
                break;
            case Moves.Around:
                rb.Rotation += MAXNUM;
                rb.Velocity = Object.Weapon().Owner.Belly.Velocity + Object.Right * num;
                num = Math.Clamp(num + (mode ? acc : -acc), -Drift, Drift);
                break;
            case Moves.OnItsWay:
                rb.Velocity = Object.Up * num;
                num -= acc;
                break;
        }
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (Type != Moves.OnItsWay || !Object.Active || Object.Strike(other.Object, 0.06f) is not { } fighter)
            return;
        fighter.stunAct(Math.Clamp(MathF.Abs(num / 11), 2, 5));
        if (expl != null)
            Object.Weapon().Send(expl, Object.Position);
        Object.Active = false;
    }
}

public enum Moves
{
    /// <summary>Along its own up and back.</summary>
    ToAndFro,

    /// <summary>Along with its owner, spinning, and further and further away from him.</summary>
    Around,

    /// <summary>Against its own up, faster and faster, until it stuns a fighter.</summary>
    OnItsWay,
}
