using Brivo.Fighters;
using Brivo.Match;
using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>Ties a duel to the same duel on the other player's device: each tells what lives with it, and leads what lives with the other.</summary>
public sealed class DuelLink : Component
{
    /// <summary>The ground's number on both devices. The fighters have those of their slots.</summary>
    private const int Ground = 2;

    /// <summary>The number of the first thing that lies about.</summary>
    private const int Loose = 3;

    /// <summary>The number of the first thing that the first weapon sends out; for the second one, twice that.</summary>
    private const int Sent = 1000;

    /// <summary>How much each new measurement counts in the delay; the first ones count alike.</summary>
    private const double Smoothing = 0.02;

    /// <summary>Without an answer. Neither a bad line nor a short stutter takes so long.</summary>
    private const double SecondsUntilFirstRest = 0.5;

    /// <summary>
    /// How many times as long it takes after each rest of a round: or one would pretend to stall again and again,
    /// and get out of the way meanwhile.
    /// </summary>
    private const double Growth = 1.5;

    /// <summary>However often a device has stalled: nobody is beaten for longer, nor rests much sooner than the other.</summary>
    private const double MostSecondsUntilRest = 1;

    /// <summary>Seconds for which a deadly blow of the host waits at most for what the other one may have struck before it.</summary>
    private const float LongestRespite = 0.15f;

    private readonly Playback playback = new();

    /// <summary>By slot: the bodies that live with that fighter, in the same order on both devices.</summary>
    private readonly List<Body>[] bodies =
    [
        [],
        [],
    ];

    /// <summary>What the weapon of the other one sends out, each with the numbers of its bodies.</summary>
    private readonly List<(SceneObject Thing, int[] Bodies)> shots = [];

    /// <summary>By slot: how many of the things that the weapon can send out have their numbers.</summary>
    private readonly int[] numbered = new int[2];
    private Diary diary = null!;
    private WorldLink link = null!;
    private FairPlay fairPlay = null!;
    private Complaints complaints = null!;

    /// <summary>Only on the host's device.</summary>
    private FairShots? fairShots;

    /// <summary>Until when all that happened there has been done here.</summary>
    private double done;

    private SharedHealth? health;
    private SharedArena? arena;
    private Shoving? shoving;
    private Headway? headway;
    private Fighter[] fighters = [];
    private HeldWeapon[] weapons = [];
    private int match;

    /// <summary>Seconds from what happens here to its answer from there.</summary>
    private double delay;

    /// <summary>How often that has been measured.</summary>
    private int measured;

    /// <summary>The newest moment of this device that was seen there, as far as is known.</summary>
    private double answered;

    /// <summary>When that was told here.</summary>
    private double answeredAt;

    private double secondsUntilRest = SecondsUntilFirstRest;

    /// <summary>When a blow has last thrown him who lives here.</summary>
    private double struckAt;

    /// <summary>The slot of the fighter who lives here. The device of the first runs the match.</summary>
    public required int Here { get; init; }

    /// <summary>Takes messages to the other device, and from there.</summary>
    public required PostOffice Office { get; init; }

    /// <summary>The moment that is seen here of the other device, by its clock.</summary>
    public double Seen => playback.Now;

    /// <summary>
    /// One of both devices stands still, or hears nothing of the other: the fight rests until it is back. Both notice that by themselves,
    /// also where only one way is cut; so nobody goes on alone.
    /// </summary>
    public bool IsCutOff { get; private set; }

    private int There => 1 - Here;

    private Moment Now => new(match, World.Time.Real);

    protected override void OnCreate()
    {
        match = (int)Referee.Instance!.Record.Seed;
        link = new WorldLink(World);
        complaints = Complaints.Here;
        diary = new Diary(match);
        Listen();
    }

    protected override void OnStep()
    {
        if (fighters.Length == 0 && !Meet())
            return;
        arena!.Clock.Step();
        NumberShots();
        playback.Advance(World.Time.Real);
        if (playback.HasBegun)
            Lead();
    }

    /// <summary>After the step, like touches of this world: who is taken elsewhere while he is on his way somewhere would be torn.</summary>
    protected override void OnFrame()
    {
        if (fighters.Length == 0)
            return;
        var wasCutOff = IsCutOff;
        IsCutOff = answered > 0 && !Brawl.Here.Decided && World.Time.Real > answeredAt + secondsUntilRest;
        if (wasCutOff && !IsCutOff)
            secondsUntilRest = Math.Min(Growth * secondsUntilRest, MostSecondsUntilRest);
        if (IsCutOff)
            World.Time.Extra = -1;
        else
            arena!.Clock.Advance();
        playback.Advance(World.Time.Real);
        done = diary.PlayUntil(playback.Sure, World.Time.Now);
        health!.Correct(World.Time.Real);
    }

    /// <summary>Once all has moved.</summary>
    protected override void OnLateFrame()
    {
        if (fighters.Length == 0)
            return;
        TellBodies();
        if (Here != 0)
            return;
        // Or the host would win wherever both strike the last blow at once: the other one's is played here so much later.
        var late = (delay + playback.Lead) / 2 + World.Time.Step;
        fighters[There].Health.Respite = Math.Clamp((float)late, 0, LongestRespite);
        health!.Tell(Office, Now, done);
        foreach (var side in bodies)
        foreach (var body in side)
            fairPlay.Watch(body);
    }

    protected override void OnDestroy()
    {
        link.Close();
        Office.Dropped.Remove(Complain);
        Office.Forget<BodyNews>();
        Office.Forget<TouchMessage>();
        Office.Forget<DeedMessage>();
        Office.Forget<JumpMessage>();
        Office.Forget<ShieldMessage>();
        Office.Forget<PodiumMessage>();
        Office.Forget<HealthMessage>();
        Office.Forget<VerdictMessage>();
        arena?.Close();
    }

    /// <summary>Hears what the other device tells.</summary>
    private void Listen()
    {
        Office.Read<BodyNews>(news =>
        {
            if (news.Moment.Match != match)
                return;
            playback.Take(news);
            if (news.Seen > answered)
                (answered, answeredAt) = (Math.Min(news.Seen, World.Time.Real), World.Time.Real);
            // Whoever hasn't seen anything of this device yet, or for a while, can't tell how late he sees it.
            if (news.Seen > 0 && !IsCutOff)
                delay += Math.Max(Smoothing, 1.0 / ++measured) * (World.Time.Real - news.Seen - delay);
        });
        Office.Dropped.Add(Complain);
        diary.Read<TouchMessage>(Office, Feel);
        diary.Read<DeedMessage>(Office, message => Do(message.Deed), canBe: message => fairShots?.IsDue(message.Deed) != false);
        diary.Read<JumpMessage>(Office, _ => fighters[There].JumpAndShield.CopyJump());
        diary.Read<ShieldMessage>(Office, message => fighters[There].JumpAndShield.CopyShield((message.Steps, message.Size)));
        diary.Read<PodiumMessage>(Office, message => fighters[There].Object.Get<Celebration>()?.Elevate(message.Place));
        // Whoever runs the match isn't told how it goes.
        if (Here == 0)
            return;
        // What one's own blow costs has been expected.
        diary.Read<HealthMessage>(Office, message => health?.Take(message), message => message.Slot != Here);
        diary.Read<VerdictMessage>(
            Office,
            message =>
            {
                health!.Settle();
                Referee.Instance!.Decide(message.Winner);
            }
        );
    }

    private void Complain(MessageKind kind) =>
        complaints.Note($"What the other device tells of {kind} makes no sense; such messages are dropped.");

    private static bool IsLoose(Body? body) => body is { Kind: BodyKind.Dynamic };

    /// <summary>Once both fighters stand armed in the arena, everything there gets its number.</summary>
    private bool Meet()
    {
        if (MatchOpening.Instance is not { Ground: { } ground } opening)
            return false;
        fighters = [.. opening.Players.Take(2).Select(static player => player!.Need<Fighter>())];
        weapons = [.. fighters.Select(static fighter => (HeldWeapon)fighter.Weapons[0])];
        NumberThings(ground);
        health = new SharedHealth(fighters, Here);
        arena = new SharedArena(ground, fighters[There].Health, Office, () => Now);
        arena.Listen(diary, Here);
        shoving = new Shoving(link, fighters[Here], fighters[There]);
        headway = new Headway(link, weapons[There]);
        fairPlay = new FairPlay(link, complaints, weapons[There]);
        if (Here == 0)
            fairShots = new FairShots(weapons[There], fairPlay);
        TellDecisions();
        return true;
    }

    /// <summary>Both fighters, the ground, and what lies loose on it.</summary>
    private void NumberThings(SceneObject ground)
    {
        for (var slot = 0; slot < 2; slot++)
            Add(slot, slot, fighters[slot].Object);
        link.Add(Ground, ground);
        var loose = ground
            .GetAllBelow<Body>(withInactive: true)
            .Where(static body => IsLoose(body) && !IsLoose(body.Object.Parent?.GetAbove<Body>()));
        foreach (var (i, body) in loose.Index())
            Add(0, Loose + i, body.Object);
    }

    /// <summary>From now on, tells what is felt and decided here.</summary>
    private void TellDecisions()
    {
        link.Felt.Add(Tell);
        weapons[Here].Told.Add(deed => Office.Send(new DeedMessage(Now, deed)));
        Brawl.Here.Jumped.Add(fighter =>
        {
            if (fighter == fighters[Here])
                Office.Send(new JumpMessage(Now));
        });
        Brawl.Here.Shielded.Add(fighter =>
        {
            if (fighter == fighters[Here])
                Office.Send(new ShieldMessage(Now, fighter.JumpAndShield.Strength.Steps, fighter.JumpAndShield.Strength.Size));
        });
        Brawl.Here.Elevated.Add(podium =>
        {
            if (podium.Winner == fighters[Here])
                Office.Send(new PodiumMessage(Now, podium.Place));
        });
        if (Here == 0)
            Referee.Instance!.Decided.Add(() => Office.Send(new VerdictMessage(Now, (short)Referee.Instance!.WinningTeam)));
    }

    /// <summary>Numbers what the weapons can send out, also what they make later.</summary>
    private void NumberShots()
    {
        for (var slot = 0; slot < 2; slot++)
        for (; numbered[slot] < weapons[slot].Things.Count; numbered[slot]++)
        {
            var (number, thing) = (Sent * (slot + 1) + numbered[slot], weapons[slot].Things[numbered[slot]]);
            Add(slot, number, thing);
            if (slot == There && link.Bodies(number).Count > 0)
                shots.Add((thing, [.. link.Bodies(number).Select(body => bodies[There].IndexOf(body))]));
        }
    }

    /// <summary>Makes a thing known on both devices by its number, and its bodies by their places among those of a slot.</summary>
    private void Add(int slot, int number, SceneObject thing)
    {
        link.Add(number, thing);
        foreach (var body in link.Bodies(number))
            if (!bodies[slot].Contains(body))
                bodies[slot].Add(body);
    }

    /// <summary>Takes all that lives there to where it is seen at this moment.</summary>
    private void Lead()
    {
        var (stick, fighter) = (playback.Stick, fighters[There]);
        fighter.CopyStick(stick.Pushed, stick.Real, stick.Held);
        if (playback.See(bodies[There].IndexOf(fighter.Chest), out var chest))
            headway!.Foresee(chest?.Velocity ?? default, delay / 2);
        for (var i = 0; i < bodies[There].Count; i++)
            if (playback.See(i, out var state))
                Lead(
                    bodies[There][i],
                    state is { } seen && fairPlay.MayBeSeen(bodies[There][i]) ? headway!.Shown(bodies[There][i], seen) : null
                );
        // What is foreseen needs no answer.
        shoving!.Weigh((1 - Headway.Trust) * delay);
        // A shot that has ended there may not have noticed it here.
        foreach (var (thing, parts) in shots)
            if (thing.Active && AreGone(parts))
                thing.Active = false;
    }

    /// <summary>Takes a body to where it is seen. Nothing is drawn along a way that it never went.</summary>
    private void Lead(Body body, BodyState? seen)
    {
        if (seen is { On: null } there && Playback.IsLeap(new(body.Position, 0, body.Velocity, 0), there, World.Time.Step))
            foreach (var trail in body.Object.GetAllBelow<Trail>())
                trail.Clear();
        link.Lead(body, seen);
    }

    private bool AreGone(int[] parts)
    {
        foreach (var part in parts)
            if (!playback.IsGone(part))
                return false;
        return true;
    }

    private void Tell(PlayedTouch touch)
    {
        // Each device moves the arena itself.
        if (touch.Own.Thing == Ground)
            return;
        // It may be over because one of them is gone. And the fight may begin there a moment sooner than here, where nothing strikes yet.
        var (striker, part) = Brawl.Here.IsAhead ? default : Find(touch);
        var speed = touch.RelativeVelocity.Length();
        Office.Send(new TouchMessage(Now, touch, striker?.CanHurt(part!, speed) == true, striker?.CanPush(part!, speed) == true));
    }

    /// <summary>Plays a touch.</summary>
    private void Feel(TouchMessage message)
    {
        // What he fired last before he died may never have been shown here.
        if (fighters[There].Health.IsDead && link.Find(message.Touch.Own) is { Object.ActiveInTree: false })
            return;
        // Once it is decided nothing hurts any more, and slow motion stretches the steps by which it would be judged.
        if (Here == 0 && !Brawl.Here.Decided && !fairPlay.Allows(message.Touch, playback.Now - message.Moment.Time, delay))
            return;
        if (!message.Touch.Ends && Find(message.Touch) is ({ } striker, { } part))
            Prepare(message, striker, part);
        link.Play(message.Touch);
    }

    /// <summary>
    /// Whether the weapon had rested is decided there, too: here it may come a step sooner or later.
    /// And whom it has met there doesn't slip through it here.
    /// </summary>
    private void Prepare(in TouchMessage message, IStriker striker, SceneObject part)
    {
        part.Get<SlipThrough>()?.Stand();
        var pushes = message.Pushes && !HasFlownOff(message.Touch);
        var rested = Here != 0 || !message.Hurts || fairPlay.IsRested(striker, part, message.Moment.Time);
        striker.SetRested(part, message.Hurts && rested, pushes && rested);
    }

    /// <summary>What strikes by a touch, and what it strikes.</summary>
    private (IStriker? Striker, SceneObject? Part) Find(in PlayedTouch touch) =>
        link.Find(touch.Own) is { } own && link.Find(touch.Other) is { } other
            ? (IStriker.Of(own, touch.AsTrigger), other.Body?.Object ?? other.Object)
            : default;

    /// <summary>
    /// Whoever is struck flies off, and the striker sees it late: so he may strike him once more, and by now from the front.
    /// That would stop him dead.
    /// </summary>
    private bool HasFlownOff(in PlayedTouch touch)
    {
        if (link.Find(touch.Other) is not { Object.Elsewhere: false } part || Health.Of(part.Object) is not { } fighter)
            return false;
        var ahead = Vector2.Dot(part.Object.ToWorld(touch.Point) - fighter.Chest.Position, fighter.Chest.Velocity) > 0;
        if (ahead && World.Time.Real < struckAt + delay + 2 * Shoving.Reflex)
            return true;
        struckAt = World.Time.Real;
        return false;
    }

    private void Do(in Deed deed)
    {
        // His death may be known here before his last deeds are seen.
        if (fighters[There].Health.IsDead && deed.What is (DeedKind.Fire or DeedKind.Shoot))
            return;
        var weapon = weapons[There];
        var most = deed.What switch
        {
            DeedKind.Fire => weapon.PowerCount,
            DeedKind.Shoot => weapon.Shoots ? 1 : 0,
            DeedKind.Finish => weapon.Abilities.Count,
            _ => weapon.Things.Count,
        };
        // Anything may appear, but only a body flies off.
        var flies = deed.What == DeedKind.Send && deed.Way != Vector2.Zero;
        if (deed.Number >= most || flies && weapon.Things[deed.Number].Get<Body>() == null)
            fairPlay.Refuse("what its weapon can't do");
        // Once it is decided nothing hurts any more, and whoever celebrates may be carried to where there is room.
        else if (Here != 0 || Brawl.Here.Decided || fairPlay.Allows(deed) && fairShots!.Allows(deed))
            weapon.Do(deed);
    }

    /// <summary>In as many messages as it takes.</summary>
    private void TellBodies()
    {
        var own = fighters[Here];
        var news = new BodyNews
        {
            Moment = Now,
            Seen = Math.Max(0, playback.Now),
            Stick = new(own.Direction, own.RawStick, own.HoldsStick),
        };
        for (var i = 0; i < bodies[Here].Count; i++)
        {
            if (link.Read(bodies[Here][i]) is { } state)
                news.Add(i, state, (int)World.Time.Frame);
            news.End = (short)(i + 1);
            if (news.Count < BodyNews.Most)
                continue;
            Office.Send(news);
            (news.First, news.Count) = (news.End, 0);
        }
        if (news.First < news.End)
            Office.Send(news);
    }
}
