using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Stops in the air where it hits somebody, and pulls him back to that place for two seconds, the harder the further he gets.</summary>
public sealed class BondCard : FlyingCard
{
    private const int HoldingSteps = 100;

    private const float PullPerDistance = 0.8f,
        HighestPull = 40;

    private Body[] caughtParts = [];

    /// <summary>What is seen of the bond.</summary>
    public required SceneObject Bond { get; init; }

    private bool HasCaught => caughtParts.Length > 0;

    protected override void OnContactBegin(in Contact contact)
    {
        var touched = contact.OtherObject;
        if (HasCaught || contact.OtherBody is not { } body || !Layer.IsBody(touched.Layer) && touched.Tag != Tags.WeaponPart)
            return;
        // By his weapon he is caught as well.
        caughtParts = touched.Holder()?.Parts ?? [body];
        Object.Need<Collider>().Enabled = false;
        Body.Hold(this, Holds.All);
        Object.Need<Lifetime>().Age = FlightSteps - HoldingSteps;
        Bond.Need<Cord>().Tie(Object.Weapon().Owner, Object, default, caughtParts[0].Object, default);
        SoundEffects.Play(Cards.Bond, 0.8f);
    }

    protected override void OnStep()
    {
        if (!HasCaught)
            return;
        if (!Bond.Active)
        {
            Object.Active = false;
            return;
        }
        var way = Body.Position - caughtParts[0].Position;
        var pull = way * Math.Min(PullPerDistance * way.LengthSquared(), HighestPull);
        foreach (var part in caughtParts)
            part.Push(pull * part.Mass);
    }

    protected override void OnDisable()
    {
        caughtParts = [];
        Object.Need<Collider>().Enabled = true;
        Body.LetGo(this);
        Bond.Active = false;
    }
}
