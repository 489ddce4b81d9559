namespace Brivo.Weapons;

/// <summary>A seed that becomes a mountain where it touches the arena, a fighter or a weapon. It grows away from there; into a fighter it grows like a thorn.</summary>
public sealed class MontagneApp : Component
{
    private Body rb = null!;
    private int time;

    /// <summary>A hidden part of the seed, shown where it touches; it hides itself when it is done.</summary>
    public required Montagne montScript { get; init; }

    /// <summary>Another one, which throws off whoever stands there.</summary>
    public required SceneObject MontagneCollision { get; init; }

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnEnable()
    {
        time = 0;
        montScript.Object.SetParent(Object.Parent);
        MontagneCollision.SetParent(Object.Parent);
    }

    protected override void OnStep() => time++;

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        var (weapon, ground) = (other.Tag == Tags.WeaponPart, other.Layer == Layer.Ground);
        if (!Object.Active || !weapon && !ground && !Layer.IsBody(other.Layer))
            return;
        var away = contact.Normal.Angle();
        var angle = weapon ? away - 90
            // Fired into the ground it has had no way yet: it grows against the aim.
            : ground ? time == 0 ? Object.Need<Effect>().Owner.dirPower.Angle() + 90 : away - 90
            : away + 90;
        montScript.Object.Restart(rb.Position, angle);
        if (weapon || ground)
        {
            montScript.Object.Need<Body>().Velocity = rb.Velocity;
            montScript.Later(weapon ? montScript.lowPush : montScript.push, 0.2f);
        }
        MontagneCollision.Restart(rb.Position, angle);
        Object.Active = false;
    }
}
