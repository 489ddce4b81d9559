using Rigid = nkast.Aether.Physics2D.Dynamics;

namespace Brivo.Runtime;

/// <summary>Who touches whom: gathers what the solver reports and tells both sides once a step.</summary>
internal sealed class Touches
{
    private readonly Dictionary<ColliderPair, Meeting> known = [];
    private readonly List<Meeting> touches = [];
    private readonly Stack<Meeting> spare = new();

    /// <summary>What lasts of the touches that are played here.</summary>
    private readonly List<(Contact Contact, bool AsTrigger)> played = [];

    private enum Moment
    {
        Begin,
        Stay,
        End,
    }

    /// <summary>Hears what is felt by whatever lives here.</summary>
    public WorldLink? Link { get; set; }

    public bool Begin(Rigid.Contacts.Contact contact)
    {
        var (one, other) = ((Collider)contact.FixtureA.Tag, (Collider)contact.FixtureB.Tag);
        if (one.Serial > other.Serial)
            (one, other) = (other, one);
        var key = new ColliderPair(one, other);
        if (!known.TryGetValue(key, out var touch))
        {
            touch = spare.Count > 0 ? spare.Pop() : new Meeting();
            (touch.One, touch.Other, touch.Key, touch.Lives) = (one, other, key, one.Lives + other.Lives);
            known[key] = touch;
            touches.Add(touch);
        }
        touch.Pieces++;
        touch.Latest = contact;
        if (!touch.Met)
        {
            touch.Met = true;
            touch.First = touch.Meet();
        }
        return true;
    }

    public void End(Rigid.Contacts.Contact contact)
    {
        var (one, other) = ((Collider)contact.FixtureA.Tag, (Collider)contact.FixtureB.Tag);
        var touch = known[new ColliderPair(one, other)];
        touch.Pieces--;
        if (touch.Latest == contact)
            touch.Latest = null;
    }

    public void Tell()
    {
        var kept = 0;
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            Tell(touch);
            if (touch.Told || touch.Pieces > 0)
                touches[kept++] = touch;
            else
            {
                known.Remove(touch.Key);
                touch.Clear();
                spare.Push(touch);
            }
        }
        touches.RemoveRange(kept, touches.Count - kept);
        played.RemoveAll(static touch => touch.Contact.Own.Destroyed || touch.Contact.Other.Destroyed);
        for (var i = 0; i < played.Count; i++)
            Tell(played[i].Contact, Moment.Stay, EarFor(played[i].AsTrigger, Moment.Stay));
    }

    /// <summary>Lets the contact's own side, which lives elsewhere, feel a touch that begins or ends there.</summary>
    public void Play(in Contact contact, bool asTrigger, bool ends)
    {
        var (own, other) = (contact.Own, contact.Other);
        if (played.RemoveAll(touch => touch.Contact.Own == own && touch.Contact.Other == other) > 0)
            Tell(contact, Moment.End, EarFor(asTrigger, Moment.End));
        if (ends)
            return;
        played.Add((contact, asTrigger));
        Tell(contact, Moment.Begin, EarFor(asTrigger, Moment.Begin));
    }

    private void Tell(Meeting touch)
    {
        var (met, touching, lives) = (touch.Met, touch.Pieces > 0, touch.One.Lives + touch.Other.Lives);
        touch.Met = false;
        if (touch.Told && (!(touching || met) || lives != touch.Lives))
        {
            touch.Told = false;
            Tell(touch, Moment.End);
        }
        else if (touch.Told)
            Tell(touch, Moment.Stay);
        touch.Lives = lives;
        if (touch.Told || !(touching || met))
            return;
        if (!met)
            touch.First = touch.Meet();
        touch.Told = true;
        touch.AsTrigger = touch.One.IsTrigger || touch.Other.IsTrigger;
        Tell(touch, Moment.Begin);
        if (touching)
            return;
        touch.Told = false;
        Tell(touch, Moment.End);
    }

    private static Ears EarFor(bool asTrigger, Moment moment) =>
        (asTrigger, moment) switch
        {
            (true, Moment.Stay) => Ears.TriggerStay,
            (true, _) => Ears.Trigger,
            (false, Moment.Stay) => Ears.ContactStay,
            _ => Ears.Contact,
        };

    private void Tell(Meeting touch, Moment moment)
    {
        if (moment != Moment.Stay)
            Link?.Hear(touch.First, touch.AsTrigger, moment == Moment.End);
        var ear = EarFor(touch.AsTrigger, moment);
        var (one, other) = (touch.One, touch.Other);
        if (((one.Ears | other.Ears) & ear) == 0)
            return;
        var contact = moment == Moment.Stay && !touch.AsTrigger ? touch.Now() : touch.First;
        if (!one.Object.Elsewhere)
            Tell(contact, moment, ear);
        if (!other.Object.Elsewhere)
            Tell(contact.Turned, moment, ear);
    }

    private static void Tell(in Contact contact, Moment moment, Ears ear)
    {
        var own = contact.Own.Object;
        var carrier = contact.Own.Body?.Object;
        Tell(own, contact, moment, ear);
        if (carrier != null && carrier != own)
            Tell(carrier, contact, moment, ear);
    }

    private static void Tell(SceneObject hearer, in Contact contact, Moment moment, Ears ear)
    {
        if ((hearer.Ears & ear) == 0)
            return;
        for (var i = 0; i < hearer.Components.Count; i++)
        {
            var component = hearer.Components[i];
            if (component.Destroyed || (component.Hooks.Ears & ear) == 0)
                continue;
            try
            {
                Tell(component, contact, moment, ear);
            }
            catch (Exception fault) when (hearer.World!.Forgives(fault)) { }
        }
    }

    private static void Tell(Component component, in Contact contact, Moment moment, Ears ear)
    {
        switch (ear, moment)
        {
            case (Ears.Contact, Moment.Begin):
                component.OnContactBegin(contact);
                break;
            case (Ears.Contact, _):
                component.OnContactEnd(contact);
                break;
            case (Ears.ContactStay, _):
                component.OnContactStay(contact);
                break;
            case (Ears.Trigger, Moment.Begin):
                component.OnTriggerBegin(contact.Other);
                break;
            case (Ears.Trigger, _):
                component.OnTriggerEnd(contact.Other);
                break;
            default:
                component.OnTriggerStay(contact.Other);
                break;
        }
    }

    private sealed class Meeting
    {
        public Collider One = null!;
        public Collider Other = null!;
        public ColliderPair Key;
        public Contact First;

        /// <summary>Touching pairs of the solver's convex pieces.</summary>
        public int Pieces;

        public Rigid.Contacts.Contact? Latest;
        public int Lives;
        public bool Met;
        public bool Told;
        public bool AsTrigger;

        /// <summary>The touch as it begins, seen from <see cref="One"/>.</summary>
        public Contact Meet()
        {
            First = new Contact(One, Other, One.Object.Position, Vector2.Zero, Vector2.Zero);
            var met = Now();
            return met with { RelativeVelocity = VelocityOf(Other, met.Point) - VelocityOf(One, met.Point) };
        }

        /// <summary>Where it is now; how fast they met does not change.</summary>
        public Contact Now()
        {
            if (Latest == null || Latest.Manifold.PointCount == 0)
                return First;
            Latest.GetWorldManifold(out var normal, out var points);
            return First with { Point = points[0], Normal = Latest.FixtureA.Tag == One ? -normal : normal };
        }

        public void Clear()
        {
            (One, Other, First, Latest) = (null!, null!, default, null);
            (Pieces, Met, Told) = (0, false, false);
        }

        private static Vector2 VelocityOf(Collider collider, Vector2 point) =>
            collider.Body?.Solid.GetLinearVelocityFromWorldPoint(point) ?? Vector2.Zero;
    }
}
