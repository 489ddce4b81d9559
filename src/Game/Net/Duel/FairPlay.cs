using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>
/// The host's look at what the other device tells of its player. Whatever can't be so is dropped;
/// but what a bad line alone may have brought about is believed.
/// </summary>
internal sealed class FairPlay
{
    /// <summary>Steps by which firings and blows may be ahead of their rest, all together: what is told may come late, and several at once.</summary>
    private const int Haste = 25;

    /// <summary>Seconds in a step of the fight.</summary>
    private const double Step = 0.02;

    /// <summary>Steps that are remembered, and for which something may be on its way after it is seen here.</summary>
    private const int Remembered = 50,
        Told = 20;

    /// <summary>Steps by which both may have been elsewhere sooner or later than it seems here.</summary>
    private const int Blur = 8;

    /// <summary>Units that weapon and victim may have been apart all the same, all together; and by how many each blow makes that good.</summary>
    private const float Gap = 3,
        Slack = 0.25f;

    /// <summary>Units from somebody's chest to whoever he can reach with an arm and what he holds, at most.</summary>
    private const float Reach = 6;

    /// <summary>Seconds for which something may have flown on since the other device told of it.</summary>
    private const float Lateness = 0.1f;

    /// <summary>How far a blast reaches.</summary>
    private const float Blast = 5;

    /// <summary>Units that nobody goes in a step; so near to its exit is he seen whom a portal has put elsewhere.</summary>
    private const float Leap = 5;

    /// <summary>Units a step by which he may have gone on of whom nothing was heard.</summary>
    private const float Unheard = 1;

    /// <summary>Steps for which nobody strikes who has turned up out of nowhere.</summary>
    private const int Doubt = 50;

    private readonly WorldLink link;
    private readonly Complaints complaints;
    private readonly HeldWeapon weapon;
    private readonly Belongings belongings;
    private readonly Dictionary<Body, Trace> traces = [];

    /// <summary>When each striker has begun to rest, and by how many steps it has been ahead.</summary>
    private readonly Dictionary<IStriker, (double Last, int Haste)> blows = [];

    /// <summary>By how many units the blows so far went too far.</summary>
    private float stray;

    /// <summary>By how many steps the firings so far, and the repeated shots, were ahead.</summary>
    private int hasteOfFiring,
        hasteOfShots;

    /// <summary>Where a portal has last put him, and where he was after his last leap.</summary>
    private Vector2 exit = new(float.PositiveInfinity),
        landing;

    /// <summary>Steps until that leap is forgotten.</summary>
    private int doubt;

    /// <param name="weapon">The copy of his.</param>
    public FairPlay(WorldLink link, Complaints complaints, HeldWeapon weapon)
    {
        (this.link, this.complaints, this.weapon, belongings) = (link, complaints, weapon, new(weapon));
        Brawl.Here.Teleported.Add(passage =>
        {
            if (passage.Fighter == weapon.Owner)
                exit = passage.To;
        });
    }

    /// <summary>He was somewhere else just now, and no portal has brought him.</summary>
    private bool IsOutOfNowhere => doubt > 0 && Vector2.Distance(exit, landing) > Leap;

    /// <summary>Notes where a body is, in every step.</summary>
    public void Watch(Body body)
    {
        if (!body.Object.ActiveInTree)
            return;
        var hasLeapt = TraceOf(body).Add();
        if (body != weapon.Owner.Chest)
            return;
        doubt--;
        if (hasLeapt)
            (doubt, landing) = (Doubt, body.Position);
    }

    /// <summary>A shot has left: that is all the way that it has had so far. It may be gone before it is seen here.</summary>
    public void Start(Body shot, Vector2 at) => TraceOf(shot).Begin(at);

    /// <summary>Both can have met.</summary>
    /// <param name="late">Seconds since what is seen here was like that.</param>
    /// <param name="delay">Seconds by which the other player sees late whoever lives here.</param>
    public bool Allows(in PlayedTouch touch, double late, double delay)
    {
        if (link.Find(touch.Own) is not { Object.Elsewhere: true } own || link.Find(touch.Other) is not { } other)
            return Refuse("a touch of what isn't there");
        // The ground, and what moves there, feels nothing; and what a player does to himself is up to him.
        if (touch.Ends || other.Body == null || other.Object.Elsewhere || !traces.TryGetValue(other.Body, out var there))
            return true;
        var victim = there.Around(late + delay);
        var tooFar = Math.Max(0, stray + Apart(own, late, victim) - Slack);
        if (tooFar > Gap + Drift(own.Body) || own.Body != null && belongings.Has(own.Body) && !IsInReach(touch, late, victim))
            return Refuse("a touch from afar");
        stray = tooFar;
        return true;
    }

    /// <summary>Wherever he says that his weapon is, it is in his hand.</summary>
    private bool IsInReach(in PlayedTouch touch, double late, (Vector2 Low, Vector2 High) victim)
    {
        var chest = weapon.Owner.Chest;
        return !IsOutOfNowhere
            && TraceOf(chest).Apart(victim, late) < Reach + Drift(chest)
            && (touch.AsTrigger || touch.Reach.Length() < Reach);
    }

    /// <summary>How far something may have gone on since the other device told of it: no faster than it went before, whatever speed it claims.</summary>
    public float Drift(Body? body) => body == null ? 0 : Lateness * Math.Min(body.Velocity.Length(), TraceOf(body).Speed);

    /// <summary>What has struck a part had rested long enough to hurt again.</summary>
    /// <param name="time">Of the blow, by the clock of the other device.</param>
    public bool IsRested(IStriker striker, SceneObject part, double time)
    {
        var (last, haste) = blows.GetValueOrDefault(striker, (double.NegativeInfinity, 0));
        var left = striker.RestLeft(part);
        // Whoever catches up with the other device makes two steps in a frame, which has one time.
        var tooSoon = left > 0 && time < last + (striker.StepsToRest / 2f - 1) * Step;
        if (tooSoon || !IsRested(left, ref haste))
            return Refuse("blows without a pause");
        blows[striker] = (time, haste);
        return true;
    }

    /// <summary>The weapon has rested long enough.</summary>
    public bool Allows(in Deed deed) =>
        deed.What switch
        {
            DeedKind.Fire => IsRested(Math.Max(weapon.CooldownStepsLeft, weapon.GraceStepsLeft), ref hasteOfFiring),
            DeedKind.Shoot => IsRested(weapon.ShotInterval - weapon.StepsSinceShot, ref hasteOfShots),
            _ => true,
        } || Refuse("a firing before its time");

    /// <summary>Tells the log what isn't believed.</summary>
    /// <returns>False, always.</returns>
    public bool Refuse(string what)
    {
        complaints.Note($"The other device told of {what}; such things are dropped.");
        return false;
    }

    /// <summary>How far a body has been from a place of late.</summary>
    public float Apart(Body body, Vector2 at) =>
        IsOutOfNowhere && belongings.Has(body) ? float.PositiveInfinity : TraceOf(body).ApartOfLate((at, at));

    /// <summary>How far something that lives on the other device was from there.</summary>
    private float Apart(Collider own, double late, (Vector2 Low, Vector2 High) there)
    {
        // A blast has no body. It may have ended here before it is told what it has met.
        if (own.Body == null)
            return Apart((own.Object.Position - new Vector2(Blast), own.Object.Position + new Vector2(Blast)), there);
        // It may have come into play in this step.
        Watch(own.Body);
        return TraceOf(own.Body).Apart(there, late);
    }

    private static float Apart((Vector2 Low, Vector2 High) one, (Vector2 Low, Vector2 High) other) =>
        Vector2.Max(Vector2.Zero, Vector2.Max(one.Low - other.High, other.Low - one.High)).Length();

    private Trace TraceOf(Body body) => traces.TryGetValue(body, out var trace) ? trace : traces[body] = new(body);

    /// <param name="haste">What was too early once has to be made good at the next time.</param>
    private static bool IsRested(int left, ref int haste)
    {
        var early = Math.Max(0, left + haste);
        if (early > Haste)
            return false;
        haste = early;
        return true;
    }

    /// <summary>How much room a body has taken in each of the last steps.</summary>
    private sealed class Trace(Body body)
    {
        private readonly Collider[] colliders = [.. body.Object.GetAllBelow<Collider>(withInactive: true).Where(part => part.Body == body)];
        private readonly (Vector2 Low, Vector2 High)[] boxes = new (Vector2, Vector2)[Remembered];
        private int count,
            still;

        /// <summary>In units a second, in the fastest of the last steps.</summary>
        public float Speed
        {
            get
            {
                var furthest = 0f;
                for (var i = Math.Max(1, count - Told); i < count; i++)
                    furthest = Math.Max(furthest, IsLeap(i) ? 0 : Way(i));
                return furthest / (float)Step;
            }
        }

        public void Begin(Vector2 at) => (boxes[0], count) = ((at, at), 1);

        /// <returns>It can't have gone here from where it was.</returns>
        public bool Add()
        {
            var box = (Low: body.Position, High: body.Position);
            foreach (var collider in colliders)
                if (collider.Running)
                    box = Around(box, collider.Bounds);
            boxes[count++ % Remembered] = box;
            var (way, before) = (count > 1 ? Way(count - 1) : 0, still);
            // While nothing is heard of it, it stands still.
            still = way == 0 ? still + 1 : 0;
            return way > Leap + Unheard * before;
        }

        /// <summary>Around all of it at about a moment.</summary>
        /// <param name="ago">In seconds.</param>
        public (Vector2 Low, Vector2 High) Around(double ago) => Box(End(ago) - 2 * Blur, End(ago));

        /// <summary>How far it was from there at about a moment.</summary>
        /// <inheritdoc cref="Around(double)"/>
        public float Apart((Vector2 Low, Vector2 High) there, double ago) => Apart(there, End(ago) - 2 * Blur, End(ago));

        /// <summary>How far it has been from there of late; endlessly if it was never in play.</summary>
        public float ApartOfLate((Vector2 Low, Vector2 High) there) => Apart(there, count - Told, count);

        /// <summary>Whatever was put elsewhere was nowhere in between.</summary>
        private float Apart((Vector2 Low, Vector2 High) there, int first, int end)
        {
            var nearest = float.PositiveInfinity;
            for (var i = first = Math.Max(0, first); i < end; i++)
                if (i + 1 == end || IsLeap(i + 1))
                {
                    nearest = Math.Min(nearest, FairPlay.Apart(Box(first, i + 1), there));
                    first = i + 1;
                }
            return nearest;
        }

        private int End(double ago) => count - (int)Math.Clamp(ago / Step - Blur, 0, Math.Max(0, Math.Min(count, Remembered) - 2 * Blur));

        private (Vector2 Low, Vector2 High) Box(int first, int end)
        {
            var box = (Low: new Vector2(float.PositiveInfinity), High: new Vector2(float.NegativeInfinity));
            for (var i = Math.Max(0, first); i < end; i++)
                box = Around(box, boxes[i % Remembered]);
            return box;
        }

        private bool IsLeap(int step) => Way(step) > Leap;

        /// <summary>How far it went to where it was in a step.</summary>
        private float Way(int step) => Vector2.Distance(Middle(step), Middle(step - 1));

        private Vector2 Middle(int step) => (boxes[step % Remembered].Low + boxes[step % Remembered].High) / 2;

        private static (Vector2 Low, Vector2 High) Around((Vector2 Low, Vector2 High) one, (Vector2 Low, Vector2 High) other) =>
            (Vector2.Min(one.Low, other.Low), Vector2.Max(one.High, other.High));
    }
}
