namespace Brivo.Fighters;

/// <summary>Pulls a fighter back who drifts away from the fight, where no gravity does, so that blows decide and not the limits of the arena.</summary>
public sealed class PullBack : Component
{
    private const float PullPerStep = 40;

    /// <summary>He comes back by himself: pulled on, he would fly out on the other side.</summary>
    private const float ReturningSpeed = 10;

    /// <summary>Nobody is pulled against ground that is as near: he couldn't get away from it any more.</summary>
    private const float OpenWay = 3;

    private static readonly Vector2 OverGround = new(0, 8),
        FloatingRoom = new(26, 14);

    public required Body Chest { get; init; }

    /// <summary>The ground in the middle of the arena.</summary>
    public Vector2 MiddleGround { get; set; }

    /// <summary>What it stays near to, for games that move through the world; none: the middle of the arena.</summary>
    public SceneObject? StaysNear { get; set; }

    protected override void OnStep()
    {
        if (StaysNear == null && Brawl.Here.Rules.HasGravity)
            return;
        var place = Chest.Position - (StaysNear.IsAlive() ? StaysNear.Position : MiddleGround + OverGround);
        var back = Vector2.Clamp(place, -FloatingRoom, FloatingRoom) - place;
        if (back != Vector2.Zero && Vector2.Dot(Chest.Velocity, back.Unit()) < ReturningSpeed && IsOpen(back))
            Chest.Kick(back.Unit() * PullPerStep);
    }

    private bool IsOpen(Vector2 way) => World.Physics.Ray(Chest.Position, way, OpenWay, Layer.Mask(Layer.Ground, Layer.Lava)) == null;
}
