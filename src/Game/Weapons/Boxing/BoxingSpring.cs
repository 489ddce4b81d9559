namespace Brivo.Weapons;

/// <summary>Draws a fist back into the glove that has shot it out, and shows the spring between them.</summary>
public sealed class BoxingSpring : Component
{
    private const float PullPerLength = 34;

    private const int MostSteps = 45;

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
            fist.Push(back * (PullPerLength * fist.Mass));
        fist.TurnTo((-back).Angle() - 90);
        // A copy is gone when it is gone on its own device.
        if (steps > MostSteps || !Object.Elsewhere && returns && back.LengthSquared() < 1.5f)
            Object.Active = false;
    }

    protected override void OnLateFrame() => coil.Lay(glove.Position, Object.ToWorld(new(0, -0.5f)));
}
