using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>What the other one's blows have done to a fighter.</summary>
/// <param name="Hits">On him; and those of them whose weapon was never near him on his own screen.</param>
/// <param name="Seen">Touches of the other's weapon that he saw; and those of them that were no hit.</param>
/// <param name="Throws">By how much each blow has changed his speed.</param>
/// <param name="Fastest">How fast he was at most: in the fight, and after its end.</param>
public sealed record Suffering((int All, int Far) Hits, (int All, int Empty) Seen, List<float> Throws, float[] Fastest);

/// <summary>Notes what the other one's blows do to the fighter of a slot, in the world in which he lives.</summary>
public sealed class Gauge(Rehearsal play, int slot)
{
    /// <summary>Touches that follow each other within these seconds are one blow.</summary>
    private const float Apart = 0.25f;

    /// <summary>Seconds until a blow has thrown somebody.</summary>
    private const float Flight = 0.1f;

    // A touch that he sees may be told as a hit a little before that, or after it.
    private const float SecondsBefore = 0.1f,
        SecondsAfter = 0.4f;

    /// <summary>Units by which a weapon may miss and still is near him.</summary>
    private const float Near = 1;

    /// <summary>Steps before its hit is told, in one of which that is enough.</summary>
    private const int Glimpse = 6;

    private readonly List<(float At, Vector2 Before)> struck = [];
    private readonly List<float> seen = [],
        hits = [],
        throws = [];

    /// <summary>In the fight, and after its end.</summary>
    private readonly float[] fastest = new float[2];

    private int told,
        far;

    /// <summary>What was near him, in each of the last steps.</summary>
    private readonly Queue<HashSet<Collider>> around = [];

    /// <summary>All that the other one can hit with.</summary>
    private readonly List<Collider> pieces = [];

    /// <summary>What of that was there in the last step.</summary>
    private HashSet<Collider> shown = [];

    /// <summary>All of it, without the world in which it happened.</summary>
    public Suffering Sum()
    {
        var touches = new List<(float From, float To)>();
        foreach (var time in seen)
            if (touches.Count > 0 && time - touches[^1].To < Apart)
                touches[^1] = (touches[^1].From, time);
            else
                touches.Add((time, time));
        var empty = touches.Count(touch => !hits.Exists(hit => hit > touch.From - SecondsBefore && hit < touch.To + SecondsAfter));
        return new((told, far), (touches.Count, empty), throws, fastest);
    }

    /// <summary>After each step.</summary>
    public void Look()
    {
        if (
            play.Fighter(slot) is not { Health.IsDead: false, Weapons.Count: > 0 } fighter
            || play.Fighter(1 - slot) is not { Weapons: [HeldWeapon weapon] }
        )
            return;
        if (pieces.Count == 0)
            Begin(fighter, weapon);
        around.Enqueue([.. fighter.Health.Parts.SelectMany(static part => part.Object.GetAll<Collider>()).SelectMany(Around)]);
        if (around.Count > Glimpse)
            around.Dequeue();
        shown = [.. pieces.Where(static piece => piece.Running)];
        var (when, speed) = (play.Match.IsOver ? 1 : 0, fighter.Chest.Velocity);
        fastest[when] = Math.Max(fastest[when], speed.Length());
        throws.AddRange(struck.Where(IsThrown).Select(blow => (speed - blow.Before).Length()));
        struck.RemoveAll(IsThrown);
    }

    private bool IsThrown((float At, Vector2 Before) blow) => play.Time >= blow.At + Flight;

    private void Begin(Fighter fighter, HeldWeapon weapon)
    {
        using var visit = play.World.Enter();
        foreach (
            var piece in weapon
                .Things.Append(weapon.Object)
                .SelectMany(static thing => thing.GetAllBelow<WeaponDamage>(withInactive: true))
                .Select(static piece => piece.Object)
                .Distinct()
        )
        {
            piece.Add(new Feeler { Felt = contact => Hit(fighter, contact) });
            pieces.AddRange(piece.GetAllBelow<Collider>(withInactive: true));
        }
        foreach (var part in fighter.Health.Parts)
            part.Object.Add(new Feeler { Felt = See });
    }

    /// <summary>A weapon has struck, as its owner tells.</summary>
    private void Hit(Fighter fighter, Contact contact)
    {
        if (fighter.Health.IsDead || Health.Of(contact.OtherObject) != fighter.Health)
            return;
        // What has just been sent out was nowhere before.
        if (shown.Contains(contact.Own))
            (told, far) = (told + 1, far + (around.Any(step => step.Contains(contact.Own)) ? 0 : 1));
        if (hits.Count == 0 || play.Time - hits[^1] > Apart)
            struck.Add((play.Time, fighter.Chest.Velocity));
        hits.Add(play.Time);
    }

    private void See(Contact contact)
    {
        if ((contact.Other.Object.Get<WeaponDamage>() ?? contact.OtherObject.Get<WeaponDamage>()) is { HurtPauseLeft: < 0 })
            seen.Add(play.Time);
    }

    private List<Collider> Around(Collider part)
    {
        var (low, high) = part.Bounds;
        return play.World.Physics.InBox((low + high) / 2, high - low + new Vector2(2 * Near));
    }

    private sealed class Feeler : Component
    {
        public required Action<Contact> Felt { get; init; }

        protected override void OnContactBegin(in Contact contact) => Felt(contact);
    }
}
