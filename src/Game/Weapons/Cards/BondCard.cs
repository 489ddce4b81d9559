using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Stops in the air where it hits somebody, and pulls him back to that place for two seconds, the harder the further he gets.</summary>
public sealed class BondCard : carteTrow
{
    /// <summary>Steps for which it holds.</summary>
    private const int Bound = 100;

    /// <summary>Of the pull for each unit of distance, and its highest.</summary>
    private const float Pull = 0.8f, Hardest = 40;

    private Body[] attracBody = [];

    /// <summary>What is seen of the bond.</summary>
    public required SceneObject lienO { get; init; }

    private bool Lien => attracBody.Length > 0;

    protected override void OnContactBegin(in Contact contact)
    {
        var touched = contact.OtherObject;
        if (Lien || contact.OtherBody is not { } body || !Layer.IsBody(touched.Layer) && touched.Tag != Tags.WeaponPart)
            return;
        // By his weapon he is caught as well.
        attracBody = touched.GetAbove<CharHP>()?.Parts ?? [body];
        Object.Need<Collider>().Enabled = false;
        card.Hold(this, Holds.All);
        Object.Need<DestroyInTime>().time = Flight - Bound;
        lienO.Need<Cord>().Tie(Object.Weapon().Owner, Object, default, attracBody[0].Object, default);
        soundEffectManag.Play(Cards.Bond, 0.8f);
    }

    protected override void OnStep()
    {
        if (!Lien)
            return;
        if (!lienO.Active)
        {
            Object.Active = false;
            return;
        }
        var way = card.Position - attracBody[0].Position;
        var pull = way * Math.Min(Pull * way.LengthSquared(), Hardest);
        foreach (var part in attracBody)
            part.Push(pull * part.Mass);
    }

    protected override void OnDisable()
    {
        attracBody = [];
        Object.Need<Collider>().Enabled = true;
        card.Release(this);
        lienO.Active = false;
    }
}
