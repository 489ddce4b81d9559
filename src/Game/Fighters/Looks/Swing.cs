namespace Brivo.Fighters;

/// <summary>Lets a piece of a look trail behind its wearer and spring back: scarves, tails, capes.</summary>
internal sealed class Swing : Component
{
    /// <summary>In degrees.</summary>
    private const float Farthest = 55;

    /// <summary>Degrees for each unit of speed across it.</summary>
    private const float Drag = 5;

    private const float Stiffness = 0.06f,
        Damping = 0.86f;

    private float turn,
        speed;

    public required Body Wearer { get; init; }

    /// <summary>Where its middle is, seen from its hinge, while it hangs still.</summary>
    public required Vector2 Rest { get; init; }

    protected override void OnStep()
    {
        var way = (Wearer.Object.ToWorld(Rest * Object.LocalScale) - Wearer.Position).Unit();
        var wind = -Wearer.Velocity;
        var wanted = Math.Clamp(Drag * (way.X * wind.Y - way.Y * wind.X), -Farthest, Farthest);
        speed = Damping * (speed + Stiffness * (wanted - turn));
        Object.LocalRotation = turn += speed;
    }
}
