using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>
/// The host's look at what the other device tells of its player. Whatever can't be so is dropped;
/// but what a bad line alone may have brought about is believed.
/// </summary>
internal sealed class FairPlay(WorldLink link, Complaints complaints)
{
    /// <summary>Steps by which firings and blows may be ahead of their rest, all together: what is told may come late, and several at once.</summary>
    private const int Haste = 25;

    /// <summary>Seconds in a step of the fight.</summary>
    private const double Step = 0.02;

    /// <summary>Steps for which one may have seen the other where he was; and for which a touch may be on its way after the weapon is seen here.</summary>
    private const int Seen = 50,
        Told = 20;

    /// <summary>Units that weapon and victim may have been apart all the same.</summary>
    private const float Gap = 3;

    /// <summary>Seconds for which something may have flown on since the other device told of it.</summary>
    public const float Lateness = 0.1f;

    /// <summary>How far a blast reaches.</summary>
    private const float Blast = 5;

    private readonly Dictionary<Body, Trace> traces = [];

    /// <summary>When each striker has begun to rest, and by how many steps it has been ahead.</summary>
    private readonly Dictionary<IStriker, (double Last, int Haste)> blows = [];

    /// <summary>By how many steps the firings so far, and the repeated shots, were ahead.</summary>
    private int hasteOfFiring,
        hasteOfShots;

    /// <summary>Notes where a body is, in every step.</summary>
    public void Watch(Body body)
    {
        if (body.Object.ActiveInTree)
            TraceOf(body).Add();
    }

    /// <summary>A shot has left: that is all the way that it has had so far. It may be gone before it is seen here.</summary>
    public void Start(Body shot, Vector2 at) => TraceOf(shot).Begin(at);

    /// <summary>Both can have met.</summary>
    public bool Allows(in PlayedTouch touch)
    {
        if (link.Find(touch.Own) is not { Object.Elsewhere: true } own || link.Find(touch.Other) is not { } other)
            return Refuse("a touch of what isn't there");
        // The ground, and what moves there, feels nothing; and what a player does to himself is up to him.
        if (touch.Ends || other.Body == null || other.Object.Elsewhere || !traces.TryGetValue(other.Body, out var there))
            return true;
        return Apart(own, there.Box(Seen)) < Gap + Lateness * (own.Body?.Velocity.Length() ?? 0) || Refuse("a touch from afar");
    }

    /// <summary>What has struck a part had rested long enough to hurt again.</summary>
    /// <param name="time">Of the blow, by the clock of the other device.</param>
    /// <param name="rests">It is a blow after which it rests.</param>
    public bool IsRested(IStriker striker, SceneObject part, double time, bool rests)
    {
        var (last, haste) = blows.GetValueOrDefault(striker, (double.NegativeInfinity, 0));
        var left = striker.RestLeft(part);
        // Whoever catches up with the other device makes two steps in a frame, which has one time.
        var tooSoon = left > 0 && time < last + (striker.StepsToRest / 2f - 1) * Step;
        if (tooSoon || !IsRested(left, ref haste))
            return Refuse("blows without a pause");
        blows[striker] = (rests ? time : last, haste);
        return true;
    }

    /// <summary>The weapon has rested long enough.</summary>
    public bool Allows(in Deed deed, HeldWeapon weapon) =>
        deed.What switch
        {
            DeedKind.Fire => IsRested(Math.Max(weapon.CooldownStepsLeft, weapon.GraceStepsLeft), ref hasteOfFiring),
            DeedKind.Shoot => weapon.Shoots && IsRested(weapon.ShotInterval - weapon.StepsSinceShot, ref hasteOfShots),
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
    public float Apart(Body body, Vector2 at) => Apart((at, at), TraceOf(body).Box(Told));

    /// <summary>How far something that lives on the other device has been from there of late.</summary>
    private float Apart(Collider own, (Vector2 Low, Vector2 High) there)
    {
        // A blast has no body. It may have ended here before it is told what it has met.
        var (low, high) =
            own.Body == null ? (own.Object.Position - new Vector2(Blast), own.Object.Position + new Vector2(Blast)) : Near(own.Body);
        return Apart((low, high), there);
    }

    private static float Apart((Vector2 Low, Vector2 High) one, (Vector2 Low, Vector2 High) other) =>
        Vector2.Max(Vector2.Zero, Vector2.Max(one.Low - other.High, other.Low - one.High)).Length();

    private (Vector2 Low, Vector2 High) Near(Body body)
    {
        // It may have come into play in this step.
        Watch(body);
        return TraceOf(body).Box(Told);
    }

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
        private readonly (Vector2 Low, Vector2 High)[] boxes = new (Vector2, Vector2)[Seen];
        private int count;

        public void Begin(Vector2 at) => (boxes[0], count) = ((at, at), 1);

        public void Add()
        {
            var box = (Low: body.Position, High: body.Position);
            foreach (var collider in colliders)
                if (collider.Running)
                    box = Around(box, collider.Bounds);
            boxes[count++ % Seen] = box;
        }

        /// <summary>Around all of it for some steps; nowhere if it was never in play.</summary>
        public (Vector2 Low, Vector2 High) Box(int steps)
        {
            var box = (Low: new Vector2(float.PositiveInfinity), High: new Vector2(float.NegativeInfinity));
            for (var i = Math.Max(0, count - steps); i < count; i++)
                box = Around(box, boxes[i % Seen]);
            return box;
        }

        private static (Vector2 Low, Vector2 High) Around((Vector2 Low, Vector2 High) one, (Vector2 Low, Vector2 High) other) =>
            (Vector2.Min(one.Low, other.Low), Vector2.Max(one.High, other.High));
    }
}
