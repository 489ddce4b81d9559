namespace Brivo.Weapons;

/// <summary>Draws a fist back into the glove that has shot it out, and shows the spring between them.</summary>
public sealed class BoxingSpring : Component
{
    /// <summary>How hard it pulls, for each unit of its length.</summary>
    private const float Strength = 34;

    /// <summary>Steps after which the fist is back in any case.</summary>
    private const int Late = 45;

    private readonly Coil coil = new();

    private Body fist = null!;
    private SceneObject glove = null!;
    private SceneObject look = null!;
    private int steps;
    private bool returns;

    protected override void OnCreate()
    {
        fist = Object.Need<Body>();
        Object.Add(coil);
    }

    protected override void OnEnable()
    {
        (steps, returns) = (0, false);
        glove = Object.Need<Effect>().LinkedBody.Object;
        look = glove.Find("Look")!;
        look.Active = false;
    }

    protected override void OnDisable() => look.Active = true;

    protected override void OnStep()
    {
        // It has to fly first: who stands too close is hit behind the glove.
        if (steps++ == 0)
            return;
        var back = glove.Position - fist.Position;
        returns |= Vector2.Dot(fist.Velocity, back) > 0;
        if (returns)
            fist.Velocity = back * 12;
        else
            fist.Push(back * (Strength * fist.Mass));
        fist.TurnTo((-back).Angle() - 90);
        // A copy is gone when it is gone on its own device.
        if (steps > Late || !Object.Elsewhere && returns && back.LengthSquared() < 1.5f)
            Object.Active = false;
    }

    protected override void OnLateFrame() => coil.Lay(glove.Position, Object.ToWorld(new(0, -0.5f)));
}
