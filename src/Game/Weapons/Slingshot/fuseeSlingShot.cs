using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A rocket that the first touch lights. Whomever it meets it hooks, and hauls him where its owner points.</summary>
public sealed class fuseeSlingShot : Component
{
    /// <summary>Steps for which it hauls, and for which its owner still turns it.</summary>
    private const int Hooked = 45, Led = 30;

    /// <summary>Its speed in units a second: alone, and with somebody on the line.</summary>
    private const float Fast = 21, Loaded = 11;

    /// <summary>The share of what is missing to its speed that each step adds, and by which its prey follows.</summary>
    private const float Thrust = 0.12f, Haul = 0.15f;

    private Body rb = null!;
    private CharHP? rbGrab;
    private Vector2 way;
    private bool push;
    private int timeConnect;

    /// <summary>Burns behind it.</summary>
    public required SceneObject pushSFX { get; init; }

    /// <summary>A <see cref="Cord"/> to its prey.</summary>
    public required SceneObject lineGrab { get; init; }

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnStep()
    {
        if (push)
            Burn();
        Heading.Face(rb);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Object.Active)
            return;
        if (!push)
        {
            (push, pushSFX.Active) = (true, true);
            // Off the ground it flies on; off a fighter it keeps its way.
            way = (contact.Normal * 0.6f - contact.RelativeVelocity.Unit()).Unit();
            soundEffectManag.Play(Slingshot.Ignite, 0.5f);
        }
        if (rbGrab != null || timeConnect > 0 || CharHP.Of(contact.OtherObject) is not { } fighter)
            return;
        rbGrab = fighter;
        lineGrab.Need<Cord>().Tie(Object.Weapon().Owner, Object, new(0, -0.6f), fighter.Chest.Object, Vector2.Zero);
    }

    protected override void OnDisable()
    {
        (rbGrab, push, timeConnect) = (null, false, 0);
        pushSFX.Active = lineGrab.Active = false;
    }

    private void Burn()
    {
        if (rbGrab.IsAlive())
            Drag(rbGrab);
        rb.Velocity = Vector2.Lerp(rb.Velocity, way * (rbGrab == null ? Fast : Loaded), Thrust);
    }

    private void Drag(CharHP prey)
    {
        if (++timeConnect > Hooked)
        {
            (rbGrab, lineGrab.Active) = (null, false);
            return;
        }
        if (timeConnect <= Led)
            way = Object.Weapon().Owner.dirPower;
        prey.Sweep(rb.Velocity, Haul);
    }
}
