namespace Brivo.Weapons;

/// <summary>Draws a fist back into the glove that has shot it out, and shows the spring between them.</summary>
public sealed class BoxingSpring : Component
{
    /// <summary>How hard it pulls, for each unit of its length.</summary>
    private const float Strength = 34;

    /// <summary>Steps after which the fist is back in any case.</summary>
    private const int Late = 45;

    private const int Coils = 12;

    private readonly Line rim = new() { StartWidth = 0.24f, EndWidth = 0.24f, StartColour = Lettering.Ink, EndColour = Lettering.Ink };
    private readonly Line steel = new() { StartWidth = 0.1f, EndWidth = 0.1f, StartColour = Shine, EndColour = Shine };

    private Body fist = null!;
    private SceneObject glove = null!;
    private SceneObject look = null!;
    private int steps;
    private bool returns;

    private static Color Shine => new(0xc9, 0xd6, 0xf4);

    protected override void OnCreate()
    {
        fist = Object.Need<Body>();
        Object.Add(rim);
        Object.Add(steel);
        for (var i = 0; i <= Coils; i++)
        {
            rim.Points.Add(default);
            steel.Points.Add(default);
        }
    }

    protected override void OnEnable()
    {
        (steps, returns) = (0, false);
        glove = Object.Need<Effect>().rbLink.Object;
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
        if (steps > Late || returns && back.LengthSquared() < 1.5f)
            Object.Active = false;
    }

    protected override void OnLateFrame()
    {
        var (from, to) = (glove.Position, Object.ToWorld(new(0, -0.5f)));
        var across = (to - from).Unit().Turned(90) * 0.25f;
        for (var i = 0; i <= Coils; i++)
        {
            var side = i is 0 or Coils ? 0 : i % 2 * 2 - 1;
            rim.Points[i] = steel.Points[i] = Vector2.Lerp(from, to, (float)i / Coils) + across * side;
        }
    }
}
