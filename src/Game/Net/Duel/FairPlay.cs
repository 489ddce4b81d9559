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

    /// <summary>Units that weapon and victim may have been apart all the same, all blows together.</summary>
    private const float Gap = 3;

    /// <summary>Units by which each blow makes that good.</summary>
    private const float Amends = 0.25f;

    /// <summary>Units from somebody's chest to whoever he can reach with an arm and what he holds, at most.</summary>
    private const float Reach = 8;

    /// <summary>Seconds for which something may have flown on since the other device told of it.</summary>
    private const float Lateness = 0.1f;

    /// <summary>How far a blast reaches.</summary>
    private const float Blast = 5;

    private readonly WorldLink link;
    private readonly Complaints complaints;
    private readonly HeldWeapon weapon;
    private readonly Belongings belongings;
    private readonly Dictionary<Body, Trace> traces = [];

    /// <summary>When each striker has begun to rest, and by how many steps it has been ahead.</summary>
    private readonly Dictionary<IStriker, (double Last, int Haste)> blows = [];

    /// <summary>By how many units the blows so far went too far.</summary>
    private float stray;

    /// <summary>Steps by which the firings so far were ahead.</summary>
    private int hasteOfFiring;

    /// <summary>Steps by which the repeated shots so far were ahead.</summary>
    private int hasteOfShots;

    /// <summary>Steps for which he strikes nobody after he has turned up out of nowhere: each time it takes longer.</summary>
    private int doubt = 50;

    /// <param name="weapon">The copy of his.</param>
    public FairPlay(WorldLink link, Complaints complaints, HeldWeapon weapon)
    {
        (this.link, this.complaints, this.weapon, belongings) = (link, complaints, weapon, new(weapon));
        Brawl.Here.Teleported.Add(passage => TraceOf(passage.Body).Expect(passage.To));
    }

    /// <summary>Notes where a body is, in every step.</summary>
    public void Watch(Body body)
    {
        if (!body.Object.ActiveInTree)
            return;
        var trace = TraceOf(body);
        trace.Add();
        var chest = weapon.Owner.Chest;
        if (body == chest && trace.StepsOutOfNowhere > doubt)
        {
            trace.Pardon();
            doubt *= 2;
        }
        else if (body != chest && belongings.Has(body) && Vector2.Distance(body.Position, chest.Position) < Reach)
            trace.Follow(TraceOf(chest));
    }

    /// <summary>A shot that leaps to somebody would push him, though it strikes nobody.</summary>
    public bool MayBeSeen(Body body) => belongings.Has(body) || !IsOutOfNowhere(body);

    /// <summary>A shot has left: that is all the way that it has had so far. It may be gone before it is seen here.</summary>
    public void Start(Body shot, Vector2 at, float speed) => TraceOf(shot).Begin(at, speed);

    /// <summary>Both can have met.</summary>
    /// <param name="late">Seconds since what is seen here was like that.</param>
    /// <param name="delay">Seconds by which the other player sees late whoever lives here.</param>
    public bool Allows(in PlayedTouch touch, double late, double delay)
    {
        if (link.Find(touch.Own) is not { Object.Elsewhere: true } own || link.Find(touch.Other) is not { } other)
            return Refuse("a touch of what isn't there");
        // Nobody strikes with his bare body, though fast shots meet it. The ground, and what moves there, feels nothing;
        // and what a player does to himself is up to him.
        if (
            touch.Ends
            || IsBare(own, touch)
            || other.Body == null
            || other.Object.Elsewhere
            || !traces.TryGetValue(other.Body, out var there)
        )
            return true;
        var victim = there.Around(late + delay);
        var tooFar = Math.Max(0, stray + Apart(own, late, victim) - Amends);
        // However far a fast shot has gone too far, a blow that didn't counts.
        if (
            tooFar > Math.Max(stray, Gap + Drift(own.Body))
            || own.Body is { } body && (IsOutOfNowhere(body) || belongings.Has(body) && !IsInReach(touch, late, victim))
        )
            // His death may be known here before his last touches are seen.
            return !weapon.Owner.Health.IsDead && Refuse("a touch from afar");
        stray = tooFar;
        return true;
    }

    private static bool IsBare(Collider own, in PlayedTouch touch) =>
        Layer.IsBody(own.Object.Layer) && IStriker.Of(own, touch.AsTrigger) == null;

    /// <summary>Wherever he says that his weapon is, it is in his hand.</summary>
    private bool IsInReach(in PlayedTouch touch, double late, (Vector2 Low, Vector2 High) victim)
    {
        var chest = weapon.Owner.Chest;
        return TraceOf(chest).Apart(victim, late) < Reach + Drift(chest) && (touch.AsTrigger || touch.Reach.Length() < Reach);
    }

    /// <summary>How far something may have gone on since the other device told of it: no faster than it went before, whatever speed it claims.</summary>
    public float Drift(Body? body) =>
        body == null ? 0 : Lateness * Math.Max(TraceOf(body).FirstSpeed, Math.Min(body.Velocity.Length(), TraceOf(body).Speed));

    /// <summary>What has struck a part had rested long enough to hurt again.</summary>
    /// <param name="time">Of the blow, by the clock of the other device.</param>
    public bool IsRested(IStriker striker, SceneObject part, double time)
    {
        var (last, haste) = blows.GetValueOrDefault(striker, (double.NegativeInfinity, 0));
        var left = striker.RestLeft(part);
        // Whoever catches up with the other device makes two steps in a frame, which has one time.
        // And where a touch hurts nobody, one step is left by that.
        var tooSoon = left > 1 && time < last + (striker.StepsToRest / 2f - 1) * Trace.Step;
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
    public float Apart(Body body, Vector2 at)
    {
        // It may have got there, and come to its end, in this step.
        TraceOf(body).Add();
        // He may have fired right before he went through a portal, and be seen behind it before that is told.
        return body != weapon.Owner.Chest && IsOutOfNowhere(body) ? float.PositiveInfinity : TraceOf(body).ApartOfLate(at);
    }

    /// <summary>It has got to where it is by leaps; or he has who holds it.</summary>
    private bool IsOutOfNowhere(Body body) => TraceOf(belongings.Has(body) ? weapon.Owner.Chest : body).StepsOutOfNowhere > 0;

    /// <summary>How far something that lives on the other device was from there.</summary>
    private float Apart(Collider own, double late, (Vector2 Low, Vector2 High) there)
    {
        // A blast has no body. It may have ended here before it is told what it has met.
        if (own.Body == null)
            return Trace.Apart((own.Object.Position - new Vector2(Blast), own.Object.Position + new Vector2(Blast)), there);
        // It may have come into play in this step.
        Watch(own.Body);
        return TraceOf(own.Body).Apart(there, late);
    }

    private Trace TraceOf(Body body) => traces.TryGetValue(body, out var trace) ? trace : traces[body] = NewTrace(body);

    /// <summary>Whoever runs, falls or is struck is slower than what he shoots.</summary>
    private Trace NewTrace(Body body) => body == weapon.Owner.Chest ? new(body, pace: 0.5f, lead: 15) : new(body, pace: 3, lead: 6);

    /// <param name="haste">What was too early once has to be made good at the next time.</param>
    private static bool IsRested(int left, ref int haste)
    {
        var early = Math.Max(0, left + haste);
        if (early > Haste)
            return false;
        haste = early;
        return true;
    }
}
