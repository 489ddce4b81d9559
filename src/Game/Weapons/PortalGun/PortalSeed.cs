namespace Brivo.Weapons;

/// <summary>Opens its portal at the first touch, or after a short flight.</summary>
public sealed class PortalSeed : Component
{
    private const int MostFlightSteps = 30;

    private int steps;

    public required SceneObject Portal { get; init; }

    protected override void OnCreate() => Object.Weapon().Make(Portal, Object.Need<Body>());

    protected override void OnEnable() => steps = 0;

    protected override void OnStep()
    {
        if (++steps >= MostFlightSteps)
            Open();
    }

    protected override void OnContactBegin(in Contact contact) => Open();

    private void Open()
    {
        if (!Object.Active)
            return;
        Object.Weapon().Send(Portal, Upright(Object.Position));
        Object.Active = false;
    }

    /// <summary>A portal stands on the ground and beside a wall, and not in them.</summary>
    private Vector2 Upright(Vector2 at)
    {
        foreach (var side in (ReadOnlySpan<Vector2>)[new(0, 1), new(1, 0), new(-1, 0), new(0, -1)])
        {
            var reach = Math.Abs(Vector2.Dot(side, PortalGun.HalfSize));
            if (World.Physics.Ray(at, side, reach, Layer.Mask(Layer.Ground)) is { } wall)
                at -= side * (reach - wall.Distance);
        }
        return at;
    }
}
