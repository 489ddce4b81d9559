namespace Brivo.Weapons;

/// <summary>Keeps a shot that has met somebody close ahead of the shooter, who may still be running after it. Off the ground it bounces as it likes.</summary>
public sealed class NeverTurnsBack : Component
{
    /// <summary>How near to him it goes along with him, and for how many steps: by then he can have come to a stand.</summary>
    private const float Near = 3;
    private const int Steps = 35;

    private Vector2 way;
    private int stepsLeft;

    protected override void OnEnable() => (way, stepsLeft) = (Object.Weapon().Owner.Aim, 0);

    protected override void OnStep()
    {
        if (stepsLeft-- > 0)
            StayAhead();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.OtherObject.Layer == Layer.Ground)
            return;
        stepsLeft = Steps;
        StayAhead();
    }

    private void StayAhead()
    {
        var (body, shooter) = (Object.Need<Body>(), Object.Weapon().Owner.Chest);
        var pace = Vector2.Distance(body.Position, shooter.Position) < Near ? Math.Max(0, Vector2.Dot(shooter.Velocity, way)) : 0;
        body.Velocity += way * Math.Max(0, pace - Vector2.Dot(body.Velocity, way));
    }
}
