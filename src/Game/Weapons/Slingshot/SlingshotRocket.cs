using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A rocket that the first touch lights. Whomever it meets it hooks, or whatever lies loose, and hauls that where its owner points.</summary>
public sealed class SlingshotRocket : Component
{
    /// <summary>Since the last touch.</summary>
    private const int HaulingSteps = 101,
        SteeredSteps = 14;

    /// <summary>Whoever is further off has gone elsewhere, and isn't hauled on.</summary>
    private const float LostDistance = 8;

    private const float FreeSpeed = 21,
        HaulingSpeed = 11;

    /// <summary>Of what is missing to its speed, in a step.</summary>
    private const float ThrustShare = 0.12f;

    /// <summary>Of what is missing to its prey's speed, in a step.</summary>
    private const float HaulShare = 0.15f;

    private Body body = null!;
    private Body? caught;
    private Vector2 way;
    private bool isLit;
    private int hookedSteps;

    /// <summary>Burns behind it.</summary>
    public required SceneObject Flame { get; init; }

    /// <summary>A <see cref="Cord"/> to its prey.</summary>
    public required SceneObject Tether { get; init; }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        if (isLit)
            Burn();
        Heading.Face(body);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Object.Active)
            return;
        if (!isLit)
        {
            (isLit, Flame.Active) = (true, true);
            // Off the ground it flies on; off a fighter it keeps its way.
            way = (contact.Normal * 0.6f - contact.RelativeVelocity.Unit()).Unit();
            SoundEffects.Play(Slingshot.Ignite, 0.5f);
        }
        var fighter = Health.Of(contact.OtherObject);
        if (fighter == null && !contact.OtherBody.LiesAbout())
            return;
        hookedSteps = 0;
        if (caught != null)
            return;
        caught = fighter?.Chest ?? contact.OtherBody;
        if (caught != null)
            Tether.Need<Cord>().Tie(Object.Weapon().Owner, Object, new(0, -0.6f), caught.Object, Vector2.Zero);
    }

    protected override void OnDisable()
    {
        (caught, isLit, hookedSteps) = (null, false, 0);
        Flame.Active = Tether.Active = false;
    }

    private void Burn()
    {
        if (caught.IsAlive())
            Drag(caught);
        body.Velocity = Vector2.Lerp(body.Velocity, way * (caught == null ? FreeSpeed : HaulingSpeed), ThrustShare);
    }

    private void Drag(Body prey)
    {
        if (++hookedSteps > HaulingSteps || Vector2.Distance(prey.Position, body.Position) > LostDistance)
        {
            (caught, Tether.Active) = (null, false);
            return;
        }
        if (hookedSteps <= SteeredSteps)
            way = Object.Weapon().Owner.Aim;
        if (Health.Of(prey.Object) is { } fighter)
            fighter.Sweep(body.Velocity, HaulShare);
        else
            prey.Sweep(body.Velocity, HaulShare);
    }
}
